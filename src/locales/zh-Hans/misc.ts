/**
 * Simplified Chinese texts for shared parts of the app: screen titles, the error screen, update
 * prompts and the rating dialog. Each update message exists twice, once plain and once with a
 * `{{version}}` slot, so a change of wording has to be made in both. The `\n` in `idleBody` is a
 * deliberate line break between its two sentences.
 */
export const misc = {
  close: '关闭',
  closeMenu: '关闭菜单',
  goBack: '返回',
  otherTab: {
    title: 'Marlevo 已在另一个标签页中打开',
    advice: '关闭那个标签页，即可在这里继续。',
  },
  segments: {
    daily: '日',
    weekly: '周',
    monthly: '月',
    advanced: '高级',
  },
  screens: {
    logSession: '补记专注',
    feedback: '发送反馈',
    sessionDetail: '专注详情',
    widgets: '小组件',
    focusAlarm: '专注闹铃',
    appBlocker: '应用拦截',
    allSessions: '全部专注记录',
    shareRecap: '分享你的进度',
    dailyGoals: '每日目标',
    rearrangeSubjects: '调整科目顺序',
  },
  errorBoundary: {
    title: '出了点问题',
    message: '你已保存的专注记录都还在，请重试；如果问题反复出现，请重启应用。',
    tryAgain: '重试',
    full: '此设备已没有可用空间。请先腾出一些空间，然后重试。',
    damaged: '存放学习数据的文件已损坏。如果重试无效，请重置应用数据。',
    resetMessage: '损坏的文件会另行保留，并启用新文件。已在线同步或备份的内容会恢复。',
  },
  update: {
    requiredTitle: '需要更新',
    requiredMessage:
      '需要更新到 Marlevo 新版本才能继续使用。本次更新包含导出和导入、多设备自动同步以及多项重要改进。',
    requiredMessageVersion:
      '需要更新到 Marlevo 新版本（{{version}}）才能继续使用。本次更新包含导出和导入、多设备自动同步以及多项重要改进。',
    availableTitle: '发现新版本',
    availableMessage: 'Marlevo 新版本已发布，带来导出和导入、多设备自动同步以及更多改进。',
    availableMessageVersion:
      'Marlevo 新版本（{{version}}）已发布，带来导出和导入、多设备自动同步以及更多改进。',
    updateNow: '立即更新',
    later: '稍后',
  },
  rating: {
    idleBody: '我们一直在努力带来更好的体验。\n如果你愿意评个分，我们会非常感激。',
    lowTitle: '哎呀！',
    lowBody: '请给我们留下一些反馈吧。',
    highTitle: '我们也喜欢你！',
    highBody: '感谢你的反馈。',
    starA11y_other: '{{count}}星',
    bestHint: '这是对我们最大的肯定 :)',
    rateOnPlay: '在 Google Play 上评分',
    rate: '评分',
  },
} as const;
