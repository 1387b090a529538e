/**
 * Supplies Korean text for shared navigation labels, the error screen, update prompts and the
 * rating dialog, with `as const` keeping keys and strings as literal types. Slots in double braces
 * are filled at lookup, so their names must match what callers pass. Update messages come in
 * pairs: only the Version variants hold a version slot, which leaves the plain ones usable when no
 * number is known. Korean has a single plural category, so starA11y_other has no _one partner; a
 * count of 1 gives 별 1개.
 */
export const misc = {
  close: '닫기',
  closeMenu: '메뉴 닫기',
  goBack: '뒤로 가기',
  otherTab: {
    title: 'Marlevo가 다른 탭에서 열려 있어요',
    advice: '그 탭을 닫으면 여기서 이어져요.',
  },
  segments: {
    daily: '일간',
    weekly: '주간',
    monthly: '월간',
    advanced: '고급',
  },
  screens: {
    logSession: '세션 기록하기',
    feedback: '피드백 보내기',
    sessionDetail: '세션 상세',
    widgets: '위젯',
    focusAlarm: '집중 알람',
    appBlocker: '앱 차단',
    allSessions: '전체 세션',
    shareRecap: '내 기록 공유하기',
    dailyGoals: '요일별 목표',
    rearrangeSubjects: '과목 순서 변경',
  },
  errorBoundary: {
    title: '문제가 발생했어요',
    message: '저장한 세션은 안전해요. 다시 시도해 보고, 문제가 계속되면 앱을 다시 시작해 주세요.',
    tryAgain: '다시 시도',
    full: '이 기기에 남은 공간이 없어요. 공간을 확보한 뒤 다시 시도해 주세요.',
    damaged: '공부 데이터 파일이 손상됐어요. 다시 시도해도 안 되면 앱 데이터를 초기화해 주세요.',
    resetMessage:
      '손상된 파일은 따로 보관하고 새 파일을 시작해요. 온라인에 동기화되거나 백업된 데이터는 돌아와요.',
  },
  update: {
    requiredTitle: '업데이트가 필요해요',
    requiredMessage:
      '계속하려면 Marlevo 새 버전이 필요해요. 이번 업데이트에는 내보내기/가져오기, 여러 기기 자동 동기화와 중요한 개선 사항이 담겨 있어요.',
    requiredMessageVersion:
      '계속하려면 Marlevo 새 버전({{version}})이 필요해요. 이번 업데이트에는 내보내기/가져오기, 여러 기기 자동 동기화와 중요한 개선 사항이 담겨 있어요.',
    availableTitle: '업데이트가 있어요',
    availableMessage:
      'Marlevo 새 버전이 나왔어요. 내보내기/가져오기, 여러 기기 자동 동기화 등 여러 개선 사항이 담겨 있어요.',
    availableMessageVersion:
      'Marlevo 새 버전({{version}})이 나왔어요. 내보내기/가져오기, 여러 기기 자동 동기화 등 여러 개선 사항이 담겨 있어요.',
    updateNow: '지금 업데이트',
    later: '나중에',
  },
  rating: {
    idleBody: '더 좋은 앱을 만들려고 열심히 노력하고 있어요.\n평가를 남겨 주시면 큰 힘이 돼요.',
    lowTitle: '아쉬워요!',
    lowBody: '의견을 남겨 주세요.',
    highTitle: '저희도 좋아요!',
    highBody: '소중한 의견 고마워요.',
    starA11y_other: '별 {{count}}개',
    bestHint: '최고의 평가예요 :)',
    rateOnPlay: 'Google Play에서 평가하기',
    rate: '평가하기',
  },
} as const;
