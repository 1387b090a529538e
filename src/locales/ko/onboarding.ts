/**
 * Holds the Korean text of the onboarding flow, grouped by step, from the welcome through groups,
 * metrics, app blocking, subjects and goal to notifications. The accent tags mark the words to be
 * emphasised, so each opening tag needs its closing tag and the name must stay the same in every
 * title. Slots may be reordered but not renamed: stepOf puts the total first, so step 2 of 5 reads
 * 5단계 중 2단계. Entries under metrics pair a label with a fixed sample value such as 12일; those
 * figures are literal text, not computed from a user's data. The \n in the welcome subtitle is a
 * deliberate line break.
 */
export const onboarding = {
  goBack: '뒤로 가기',
  stepOf: '{{total}}단계 중 {{step}}단계',
  fallbackSubject: '공부',
  getStarted: '시작하기',
  allowNotifications: '알림 허용',
  continue: '계속',
  notNow: '나중에',
  notNowA11y: '나중에, 알림 켜지 않기',
  welcome: {
    title: '<accent>Marlevo</accent>에 오신 걸 환영해요',
    subtitle: '즐겁게 이어갈 수 있는\n집중 공부 습관을 만들어요.',
  },
  groups: {
    title: '함께 <accent>공부해요.</accent>',
    subtitle: '그룹에 참여하고 주간 순위표 정상에 도전해요.',
    sampleGroup: '공부 친구들',
    sceneA11y: '공부 그룹의 주간 순위표와 지금 공부 중인 친구들',
  },
  metricsStep: {
    title: '<accent>모든 걸</accent> 기록해요.',
    subtitle: '연속 기록, 시간, 과목 — 전부 자동으로.',
  },
  metrics: {
    currentStreak: {
      label: '현재 연속 기록',
      value: '12일',
    },
    timeFocused: {
      label: '집중 시간',
      value: '1시간 40분',
    },
    bestDay: {
      label: '최고의 날',
      value: '3시간 20분',
    },
    momentum: {
      label: '상승세',
      value: '1.4배',
    },
    longestSession: {
      label: '최장 세션',
      value: '2시간 15분',
    },
    goldenHours: {
      label: '황금 시간대',
      value: '수 오전 9시',
    },
    topSubject: {
      label: '최다 과목',
      value: '수학',
    },
    focusPunchCard: {
      label: '집중 펀치 카드',
      value: '피크 오전 9시',
    },
    activeDays: {
      label: '공부한 날',
      value: '30일 중 21일',
    },
    sessionDepth: {
      label: '세션 깊이',
      value: '중앙값 45분',
    },
    personalRecords: {
      label: '개인 기록',
      value: '전체 기간',
    },
    subjectDeepDive: {
      label: '과목 심층 분석',
      value: '과목 6개',
    },
    peakHour: {
      label: '피크 시간',
      value: '오후 2시',
    },
    activityCalendar: {
      label: '활동 캘린더',
      value: '세션 128회',
    },
    weeklyProgress: {
      label: '주간 진행',
      value: '12시간 30분',
    },
    subjectEvolution: {
      label: '과목별 변화',
      value: '+2.4시간',
    },
    goalsHit: {
      label: '목표 달성',
      value: '18회',
    },
    dailyAverage: {
      label: '하루 평균',
      value: '2시간 16분',
    },
    averageSession: {
      label: '평균 세션',
      value: '38분',
    },
    achievementsEarned: {
      label: '달성한 업적',
      value: '104개 중 34개',
    },
  },
  appBlocker: {
    title: '<accent>앱을</accent> 차단해요.',
    subtitle: '타이머가 끝날 때까지 잠겨 있어요.',
    sceneA11y: '집중 타이머가 작동하는 동안 방해되는 앱이 잠기는 모습',
    focusMode: '집중 모드',
  },
  subjects: {
    title: '<accent>무엇이든</accent> 공부해요.',
    subtitle: '지금 몇 개만 고르고, 언제든 더 추가하세요.',
    addPlaceholder: '직접 추가',
    addA11y: '과목 추가',
  },
  goal: {
    title: '<accent>작게</accent> 시작해요.',
    subtitle: '작은 하루가 쌓여 큰 한 달이 돼요.',
    weekly: '일주일에 약 {{hours}}시간',
    presetEasy: '가볍게',
    presetSteady: '꾸준히',
    presetFocused: '집중',
    presetA11y: '{{label}}, 하루 {{goal}}',
  },
  notifications: {
    title: '<accent>매일</accent> 공부해요.',
    subtitle: '하루 한 번, {{time}}에만 알려 드려요.',
    timerTitle: '⚡ 공부 중: {{subject}}',
    timerBody: '⏱️ 공부 세션 진행 중',
    pause: '일시정지',
    stop: '정지',
  },
} as const;
