/**
 * Supplies the Korean text for a focus session under the same key paths as the Kannada focus
 * object, so a key added or renamed in one needs the same change in the other. Templates add their
 * own units and signs: hours 2 ends goalProgress with "/ 2시간", and percent 40 shows as 40%.
 * withSize joins a sound's description to an already formatted size, for which megabytes supplies
 * the "MB" pattern. Sound ids such as rain_window are lookup keys and stay untranslated, unlike
 * the name and description inside. The A11y strings are fuller than the visible labels because
 * they also say what the control does, such as opening the sound list during a download.
 */
export const focus = {
  paused: '일시정지',
  goalProgress: '{{duration}} / {{hours}}시간',
  goalRestDay: '{{duration}} · 쉬는 날',
  showQuotes: '명언 보기',
  quotes: '명언',
  pauseSession: '세션 일시정지',
  resumeSession: '세션 재개',
  clockStyle: '시계 스타일',
  quoted: '“{{quote}}”',
  clockStyles: {
    flip: '플립',
    odometer: '주행계',
    minimal: '미니멀',
    editorial: '에디토리얼',
    outline: '아웃라인',
    bauhaus: '바우하우스',
    aurora: '오로라',
    levels: '레벨',
    analog: '아날로그',
    dial: '다이얼',
    orbit: '궤도',
    bloom: '블룸',
    binary: '바이너리',
    matrix: '매트릭스',
    retro: '레트로',
    terminal: '터미널',
    nixie: '닉시',
    neon: '네온',
  },
  editorialUnits: {
    hours: '시간',
    minutes: '분',
    seconds: '초',
  },
  soundButton: {
    focusSound: '집중 사운드',
    downloading: '다운로드 중…',
    downloadingA11y: '집중 사운드 다운로드 중. 사운드 목록 열기',
    chooseA11y: '세션 중에 재생할 집중 사운드 선택',
    playA11y: '{{sound}} 재생',
    pauseA11y: '{{sound}} 일시정지',
    changeA11y: '집중 사운드 변경',
  },
  sheet: {
    title: '집중 사운드',
    subtitle: '세션 중에 흐르는 차분한 소리',
    downloading: '다운로드 중… {{percent}}%',
    downloadFailed: '다운로드하지 못했어요. 연결을 확인하고 탭해서 다시 시도하세요.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: '사운드 끄기',
    stopSubtitle: '소리를 끄고 선택을 해제해요',
  },
  soundGroups: {
    rainWater: '비 & 물',
    forest: '숲',
    indoors: '실내',
    meditative: '명상',
    noise: '노이즈 & 주파수',
  },
  sounds: {
    rain: {
      name: '빗소리',
      description: '공원에 내리는 잔잔한 비',
    },
    stream: {
      name: '흐르는 시냇물',
      description: '돌 위로 흐르는 시냇물',
    },
    ocean: {
      name: '파도 소리',
      description: '고요한 해변의 느린 파도',
    },
    rain_window: {
      name: '창문에 내리는 비',
      description: '바로 옆 유리창을 꾸준히 두드리는 비',
    },
    thunderstorm: {
      name: '먼 천둥',
      description: '세찬 비, 멀리서 울리는 천둥',
    },
    forest: {
      name: '숲속 새소리',
      description: '나무 사이로 들리는 새소리',
    },
    forest_rain: {
      name: '숲속의 비',
      description: '밤에 나뭇잎 위로 떨어지는 비',
    },
    forest_creek: {
      name: '숲속 개울',
      description: '숲속 작은 개울, 간간이 새소리',
    },
    rainforest: {
      name: '열대우림',
      description: '하와이의 안개 낀 운무림',
    },
    night_forest: {
      name: '밤의 숲',
      description: '해 진 뒤 나무 아래 귀뚜라미 소리',
    },
    wind: {
      name: '나무 사이 바람',
      description: '산들바람에 흔들리는 나뭇잎',
    },
    library: {
      name: '조용한 도서관',
      description: '책장 소리, 펜 소리, 그리고 고요함',
    },
    fireplace: {
      name: '벽난로',
      description: '타닥타닥 천천히 타는 따뜻한 불',
    },
    cafe: {
      name: '카페',
      description: '작은 카페의 나직한 웅성거림',
    },
    train: {
      name: '기차 여행',
      description: '달리는 기차의 일정한 리듬',
    },
    singing_bowl: {
      name: '싱잉볼',
      description: '길고 고르게 울리는 명상의 소리',
    },
    brown_noise: {
      name: '브라운 노이즈',
      description: '깊고 부드러운 울림',
    },
    pink_noise: {
      name: '핑크 노이즈',
      description: '가랑비처럼 고르게 이어지는 소리',
    },
    white_noise: {
      name: '화이트 노이즈',
      description: '말소리를 덮어 주는 밝고 고른 소리',
    },
    gamma_40hz: {
      name: '40 Hz 감마',
      description: '40 Hz 바이노럴 비트 · 헤드폰 사용',
    },
    beta_14hz: {
      name: '14 Hz 베타',
      description: '14 Hz 바이노럴 비트 · 헤드폰 사용',
    },
    alpha_10hz: {
      name: '10 Hz 알파',
      description: '느린 10 Hz 바이노럴 비트 · 헤드폰 사용',
    },
    isochronic_40hz: {
      name: '40 Hz 펄스',
      description: '1초에 40번 울리는 부드러운 400 Hz 톤 · 스피커로도 OK',
    },
  },
} as const;
