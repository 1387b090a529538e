/**
 * Carries the Korean text for achievements, XP and levels, with items, levels and collections
 * looked up by id. Counted keys have just an _other form because Korean has a single plural
 * category; callers use the name without that ending. Placeholders are named since Korean puts the
 * total first: total 12 and earned 3 give "12개 중 3개 달성". Thresholds are written out in each
 * description, so sessions_25 says 25회, and editing the text does not move the threshold itself.
 * daySuffix_other has no leading blank because a Korean counter joins its number, as in 7일,
 * whereas xpSuffix starts with a space that must be kept.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: '누적 기록 & 다음 목표',
    nextUp: '다음 목표',
    collections: '컬렉션',
    levelCostFootnote: '레벨이 오를수록 필요한 XP가 늘어나요.',
    xpHistory: 'XP 기록',
    historySubtitle_other: '업적 {{count}}개로 {{xp}} XP',
  },
  levelCard: {
    aboutLevels: '레벨 안내',
    level: '레벨',
    xpSuffix: ' XP',
    topLevel: '최고 레벨에 도달했어요.',
    xpToLevel: '레벨 {{level}}까지 {{xp}} XP',
    medalA11y: '{{medal}} {{count}}개, 모두 보기',
    earnedOfTotal: '{{total}}개 중 {{earned}}개 달성',
    xpHistory: 'XP 기록',
  },
  levelsSheet: {
    title: '레벨',
    subtitle_other: '{{count}}개 레벨 · 올라갈수록 더 많은 XP가 필요해요',
    intro:
      '업적을 달성할 때마다 XP가 쌓이고, 그 XP로 레벨이 정해져요. 레벨은 앱에 머문 시간이 아니라 해낸 일로만 올라가요.',
    start: '시작',
    xpAmount: '{{xp}} XP',
    you: '나',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: '달성 · +{{xp}} XP',
    notYet: '미달성 · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} / {{goal}}',
    sessions_other: '세션 {{done}} / {{goal}}회',
    days_other: '{{done}} / {{goal}}일',
    subjects_other: '과목 {{done}} / {{goal}}개',
    weeks_other: '{{done}} / {{goal}}주',
    months_other: '{{done}} / {{goal}}개월',
  },
  nextUp: {
    sessionsToGo_other: '세션 {{count}}회 남음',
    daysToGo_other: '{{count}}일 남음',
    subjectsToGo_other: '과목 {{count}}개 남음',
    minutesToGo_other: '{{count}}분 남음',
    hoursToGo_other: '{{count}}시간 남음',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}}개 중 {{earned}}개 달성',
    allEarned_other: '{{count}}개 모두 달성',
    earnedOf: '{{earned}} / {{total}}',
  },
  collectionSheet: {
    subtitle: '{{total}}개 중 {{earned}}개 달성 · {{blurb}}',
  },
  totals: {
    sessions: '세션',
    hours_other: '시간',
    minutes_other: '분',
    currentStreak: '현재 연속 기록',
    daySuffix_other: '일',
    activeDays: '공부한 날',
  },
  collections: {
    sessions: {
      label: '세션',
      blurb: '완료한 세션',
    },
    duration: {
      label: '시간',
      blurb: '집중한 시간',
    },
    streak: {
      label: '연속 기록',
      blurb: '연속으로 공부한 날',
    },
    goal_met: {
      label: '목표',
      blurb: '달성한 하루 목표',
    },
    subjects: {
      label: '과목',
      blurb: '공부한 과목',
    },
    special: {
      label: '스페셜',
      blurb: '특별한 업적',
    },
  },
  groups: {
    gettingStarted: '첫걸음',
    deepFocus: '깊은 집중',
    bigDays: '열공한 날',
    daysStudied: '공부한 날',
    weekends: '주말',
    subjectDepth: '과목 파고들기',
    earlyBird: '아침형 인간',
    nightOwl: '올빼미',
    busyDays: '바쁜 날',
    perfectWeeks: '완벽한 주',
    longevity: '꾸준함',
    oneOffs: '한 번뿐인 업적',
  },
  medals: {
    bronze: '브론즈',
    silver: '실버',
    gold: '골드',
    legendary: '레전드',
  },
  medalBlurbs: {
    bronze: '브론즈 단계',
    silver: '실버 단계',
    gold: '골드 단계',
    legendary: '가장 어려운 단계',
  },
  levels: {
    novice: {
      title: '새싹',
      meaning: '이제 막 시작했어요',
    },
    apprentice: {
      title: '견습생',
      meaning: '공부하는 법을 배우는 중',
    },
    student: {
      title: '학생',
      meaning: '연필 깎고 출석 완료',
    },
    scholar: {
      title: '학자',
      meaning: '각주까지 챙겨 읽어요',
    },
    adept: {
      title: '숙련자',
      meaning: '시간 쓰는 법을 알아요',
    },
    specialist: {
      title: '전문가',
      meaning: '한 우물을 깊게 파요',
    },
    expert: {
      title: '엑스퍼트',
      meaning: '어려운 단원도 술술',
    },
    veteran: {
      title: '베테랑',
      meaning: '시험 기간에도 끄떡없어요',
    },
    master: {
      title: '마스터',
      meaning: '시키기 전에 알아서 해요',
    },
    grandmaster: {
      title: '그랜드마스터',
      meaning: '세 단원 앞을 내다봐요',
    },
    champion: {
      title: '챔피언',
      meaning: '시험 전에 이미 이겼어요',
    },
    luminary: {
      title: '등불',
      meaning: '도서관 전체를 밝히는 빛',
    },
    virtuoso: {
      title: '거장',
      meaning: '어떤 과목이든 자유자재',
    },
    sage: {
      title: '현자',
      meaning: '더 좋은 질문으로 답해요',
    },
    paragon: {
      title: '모범',
      meaning: '모두가 빌려 가는 노트의 주인',
    },
    titan: {
      title: '타이탄',
      meaning: '교과서 한 권은 식은 죽 먹기',
    },
    legend: {
      title: '전설',
      meaning: '독서실에 전해 오는 이름',
    },
    myth: {
      title: '신화',
      meaning: '시험 기간을 즐긴다는 소문',
    },
    immortal: {
      title: '불멸',
      meaning: '어떤 교육 과정보다 오래가요',
    },
    transcendent: {
      title: '초월',
      meaning: '증명은 끝, 배움은 무한',
    },
  },
  items: {
    sessions_1: {
      title: '첫걸음',
      description: '첫 공부 세션 완료하기',
    },
    sessions_3: {
      title: '해트트릭',
      description: '공부 세션 3회 완료하기',
    },
    sessions_5: {
      title: '하이파이브',
      description: '공부 세션 5회 완료하기',
    },
    sessions_10: {
      title: '두 자릿수',
      description: '공부 세션 10회 완료하기',
    },
    sessions_15: {
      title: '리듬 타는 중',
      description: '공부 세션 15회 완료하기',
    },
    sessions_25: {
      title: '몸에 밴 습관',
      description: '공부 세션 25회 완료하기',
    },
    sessions_50: {
      title: '50번의 새 출발',
      description: '공부 세션 50회 완료하기',
    },
    sessions_100: {
      title: '엘리트 100',
      description: '공부 세션 100회 완료하기',
    },
    sessions_250: {
      title: '책상 붙박이',
      description: '공부 세션 250회 완료하기',
    },
    sessions_500: {
      title: '또 시작했어요',
      description: '공부 세션 500회 완료하기',
    },
    sessions_750: {
      title: '책상의 단짝',
      description: '공부 세션 750회 완료하기',
    },
    sessions_1000: {
      title: '천 회 클럽',
      description: '공부 세션 1,000회 완료하기',
    },
    duration_1: {
      title: '1시간 클럽',
      description: '총 1시간 공부하기',
    },
    duration_2: {
      title: '두 편 연속 상영',
      description: '총 2시간 공부하기',
    },
    duration_5: {
      title: '따끈해진 의자',
      description: '총 5시간 공부하기',
    },
    duration_10: {
      title: '10시간 저축',
      description: '총 10시간 공부하기',
    },
    duration_15: {
      title: '자리 잡는 중',
      description: '총 15시간 공부하기',
    },
    duration_25: {
      title: '25시간 베테랑',
      description: '총 25시간 공부하기',
    },
    duration_50: {
      title: '50시간 학자',
      description: '총 50시간 공부하기',
    },
    duration_75: {
      title: '75시간 버팀목',
      description: '총 75시간 공부하기',
    },
    duration_100: {
      title: '100시간 전설',
      description: '총 100시간 공부하기',
    },
    duration_150: {
      title: '150시간 숙련자',
      description: '총 150시간 공부하기',
    },
    duration_250: {
      title: '250시간 마스터',
      description: '총 250시간 공부하기',
    },
    duration_350: {
      title: '350시간 거장',
      description: '총 350시간 공부하기',
    },
    duration_500: {
      title: '500시간 현자',
      description: '총 500시간 공부하기',
    },
    duration_750: {
      title: '750시간 타이탄',
      description: '총 750시간 공부하기',
    },
    duration_1000: {
      title: '1,000시간 불멸',
      description: '총 1,000시간 공부하기',
    },
    duration_1500: {
      title: '1,500시간 신화',
      description: '총 1,500시간 공부하기',
    },
    streak_2: {
      title: '또 왔어요',
      description: '2일 연속 공부하기',
    },
    streak_3: {
      title: '3일 연속',
      description: '3일 연속 공부하기',
    },
    streak_5: {
      title: '주 5일 개근',
      description: '5일 연속 공부하기',
    },
    streak_7: {
      title: '7전 7승',
      description: '7일 연속 공부하기',
    },
    streak_10: {
      title: '승승장구',
      description: '10일 연속 공부하기',
    },
    streak_14: {
      title: '2주 몰입',
      description: '14일 연속 공부하기',
    },
    streak_21: {
      title: '거를 수 없는 일과',
      description: '21일 연속 공부하기',
    },
    streak_30: {
      title: '달력 한 장 가득',
      description: '30일 연속 공부하기',
    },
    streak_40: {
      title: '40일의 항해',
      description: '40일 연속 공부하기',
    },
    streak_60: {
      title: '한결같은 60일',
      description: '60일 연속 공부하기',
    },
    streak_75: {
      title: '4분의 3 지점',
      description: '75일 연속 공부하기',
    },
    streak_90: {
      title: '분기 마스터',
      description: '90일 연속 공부하기',
    },
    streak_100: {
      title: '100일의 불꽃',
      description: '100일 연속 공부하기',
    },
    streak_150: {
      title: '멈출 수 없어요',
      description: '150일 연속 공부하기',
    },
    streak_200: {
      title: '200번의 노을',
      description: '200일 연속 공부하기',
    },
    streak_300: {
      title: '마지막 직선 주로',
      description: '300일 연속 공부하기',
    },
    streak_365: {
      title: '꼬박 1년',
      description: '365일 연속 공부하기',
    },
    goal_1: {
      title: '명중',
      description: '하루 공부 목표 달성하기',
    },
    goal_3: {
      title: '세 번째 달성',
      description: '하루 목표 3번 달성하기',
    },
    goal_5: {
      title: '한 손 가득 승리',
      description: '하루 목표 5번 달성하기',
    },
    goal_10: {
      title: '10점 만점',
      description: '하루 목표 10번 달성하기',
    },
    goal_15: {
      title: '목표 사냥꾼',
      description: '하루 목표 15번 달성하기',
    },
    goal_20: {
      title: '약속 지킴이',
      description: '하루 목표 20번 달성하기',
    },
    goal_30: {
      title: '비가 오나 눈이 오나',
      description: '하루 목표 30번 달성하기',
    },
    goal_50: {
      title: '흔들림 없는 조준',
      description: '하루 목표 50번 달성하기',
    },
    goal_75: {
      title: '시계처럼 정확하게',
      description: '하루 목표 75번 달성하기',
    },
    goal_100: {
      title: '목표 100번',
      description: '하루 목표 100번 달성하기',
    },
    goal_150: {
      title: '거의 백발백중',
      description: '하루 목표 150번 달성하기',
    },
    goal_200: {
      title: '목표의 천적',
      description: '하루 목표 200번 달성하기',
    },
    subjects_2: {
      title: '두 마리 토끼',
      description: '서로 다른 과목 2개 공부하기',
    },
    subjects_3: {
      title: '삼박자',
      description: '서로 다른 과목 3개 공부하기',
    },
    subjects_4: {
      title: '동서남북',
      description: '서로 다른 과목 4개 공부하기',
    },
    subjects_5: {
      title: '골라 담는 재미',
      description: '서로 다른 과목 5개 공부하기',
    },
    subjects_6: {
      title: '묵직한 책가방',
      description: '서로 다른 과목 6개 공부하기',
    },
    subjects_8: {
      title: '팔방미인',
      description: '서로 다른 과목 8개 공부하기',
    },
    subjects_10: {
      title: '르네상스 학자',
      description: '서로 다른 과목 10개 공부하기',
    },
    subjects_12: {
      title: '호기심 대장',
      description: '서로 다른 과목 12개 공부하기',
    },
    power_hour: {
      title: '파워 아워',
      description: '1시간짜리 세션 1회 완료하기',
    },
    deep_work: {
      title: '딥 워크',
      description: '2시간짜리 세션 1회 완료하기',
    },
    marathoner: {
      title: '마라토너',
      description: '3시간짜리 세션 1회 완료하기',
    },
    ultra_focus: {
      title: '알림도 잊은 채',
      description: '4시간짜리 세션 1회 완료하기',
    },
    iron_focus: {
      title: '강철 집중력',
      description: '5시간짜리 세션 1회 완료하기',
    },
    hyper_focus: {
      title: '반나절 근무',
      description: '하루에 4시간 공부하기',
    },
    big_day_6: {
      title: '집콕 열공 데이',
      description: '하루에 6시간 공부하기',
    },
    big_day_8: {
      title: '풀타임',
      description: '하루에 8시간 공부하기',
    },
    big_day_10: {
      title: '역사적인 하루',
      description: '하루에 10시간 공부하기',
    },
    days_10: {
      title: '10일째',
      description: '서로 다른 날에 총 10일 공부하기',
    },
    days_25: {
      title: '단골손님',
      description: '서로 다른 날에 총 25일 공부하기',
    },
    days_50: {
      title: '알찬 50일',
      description: '서로 다른 날에 총 50일 공부하기',
    },
    days_100: {
      title: '우등생',
      description: '서로 다른 날에 총 100일 공부하기',
    },
    days_200: {
      title: '1년의 절반 이상',
      description: '서로 다른 날에 총 200일 공부하기',
    },
    days_365: {
      title: '하루하루 모은 1년',
      description: '서로 다른 날에 총 365일 공부하기',
    },
    weekend_conqueror: {
      title: '알찬 주말',
      description: '한 주말 동안 3시간 공부하기',
    },
    weekend_10: {
      title: '미리 온 월요일',
      description: '한 주말 동안 10시간 공부하기',
    },
    weekend_25: {
      title: '책상에서 1박 2일',
      description: '한 주말 동안 25시간 공부하기',
    },
    subject_specialist: {
      title: '기초 졸업',
      description: '한 과목을 10시간 공부하기',
    },
    subject_expert: {
      title: '과목 엑스퍼트',
      description: '한 과목을 25시간 공부하기',
    },
    subject_authority: {
      title: '교과서 저자급',
      description: '한 과목을 50시간 공부하기',
    },
    early_bird: {
      title: '아침형 인간',
      description: '오전 8시 전에 세션 시작하기',
    },
    early_bird_10: {
      title: '알람보다 먼저',
      description: '오전 8시 전에 세션 10회 시작하기',
    },
    early_bird_50: {
      title: '해를 깨우는 사람',
      description: '오전 8시 전에 세션 50회 시작하기',
    },
    night_owl: {
      title: '올빼미',
      description: '오후 9시 이후에 세션 시작하기',
    },
    night_owl_10: {
      title: '달빛 공부',
      description: '오후 9시 이후에 세션 10회 시작하기',
    },
    night_owl_50: {
      title: '달님과 아는 사이',
      description: '오후 9시 이후에 세션 50회 시작하기',
    },
    busy_3: {
      title: '삼시 세끼 공부',
      description: '하루에 세션 3회 완료하기',
    },
    busy_5: {
      title: '하루 5세션',
      description: '하루에 세션 5회 완료하기',
    },
    busy_8: {
      title: '쏟아지는 앙코르',
      description: '하루에 세션 8회 완료하기',
    },
    perfect_1: {
      title: '싹쓸이',
      description: '한 주 동안 공부한 날마다 목표 달성하기',
    },
    perfect_4: {
      title: '무결점 한 달',
      description: '완벽한 주 4번 달성하기',
    },
    perfect_12: {
      title: '흠잡을 데 없는 분기',
      description: '완벽한 주 12번 달성하기',
    },
    months_3: {
      title: '정착 완료',
      description: '서로 다른 3개의 달에 공부하기',
    },
    months_6: {
      title: '어느덧 반년',
      description: '서로 다른 6개의 달에 공부하기',
    },
    months_12: {
      title: '달력 열두 장',
      description: '서로 다른 12개의 달에 공부하기',
    },
    welcome: {
      title: '환영해요',
      description: 'Marlevo 처음 열기',
    },
    midday_focus: {
      title: '마음의 양식',
      description: '오후 12시~2시 사이에 공부하기',
    },
    weekend_warrior: {
      title: '주말의 전사',
      description: '같은 주말에 이틀 모두 공부하기',
    },
  },
} as const;
