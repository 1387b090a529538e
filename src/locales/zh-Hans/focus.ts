/**
 * Simplified Chinese texts for the focus timer: its controls, clock styles, sound picker and the
 * sounds themselves. Callers fill the `{{...}}` slots; `goalProgress` adds the hour unit after
 * `hours`, so that slot takes a bare number, and `withSize` joins a sound's description to its
 * size. Each entry under `sounds` pairs a name with a description. The binaural entries ask for
 * headphones, because such a beat arises from a different tone in each ear, while
 * `isochronic_40hz` says that loudspeakers work too. Keys that carry a frequency repeat it in the
 * name, as `gamma_40hz` does with "40 Hz".
 */
export const focus = {
  paused: '已暂停',
  goalProgress: '{{duration}} / {{hours}}小时',
  goalRestDay: '{{duration}} · 休息日',
  showQuotes: '显示名言',
  quotes: '名言',
  pauseSession: '暂停专注',
  resumeSession: '继续专注',
  clockStyle: '时钟样式',
  quoted: '“{{quote}}”',
  clockStyles: {
    flip: '翻页',
    odometer: '滚轮',
    minimal: '极简',
    editorial: '杂志',
    outline: '描边',
    bauhaus: '包豪斯',
    aurora: '极光',
    levels: '电平',
    analog: '指针',
    dial: '表盘',
    orbit: '轨道',
    bloom: '绽放',
    binary: '二进制',
    matrix: '矩阵',
    retro: '复古',
    terminal: '终端',
    nixie: '辉光管',
    neon: '霓虹',
  },
  editorialUnits: {
    hours: '小时',
    minutes: '分钟',
    seconds: '秒',
  },
  soundButton: {
    focusSound: '专注音效',
    downloading: '下载中…',
    downloadingA11y: '专注音效下载中。打开音效列表',
    chooseA11y: '选择专注时播放的音效',
    playA11y: '播放{{sound}}',
    pauseA11y: '暂停{{sound}}',
    changeA11y: '更换专注音效',
  },
  sheet: {
    title: '专注音效',
    subtitle: '专注时播放的舒缓声音',
    downloading: '下载中… {{percent}}%',
    downloadFailed: '下载失败，请检查网络后点按重试。',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: '停止音效',
    stopSubtitle: '关闭声音并清除选择',
  },
  soundGroups: {
    rainWater: '雨与水',
    forest: '森林',
    indoors: '室内',
    meditative: '冥想',
    noise: '噪声与频率',
  },
  sounds: {
    rain: {
      name: '雨声',
      description: '公园里的绵绵细雨',
    },
    stream: {
      name: '潺潺溪流',
      description: '溪水淌过石头',
    },
    ocean: {
      name: '海浪',
      description: '海浪缓缓拍上宁静的岸',
    },
    rain_window: {
      name: '雨打窗',
      description: '近在耳边，雨点不停敲着玻璃',
    },
    thunderstorm: {
      name: '远方雷声',
      description: '大雨滂沱，远处雷声隆隆',
    },
    forest: {
      name: '林间鸟鸣',
      description: '鸟儿在树间歌唱',
    },
    forest_rain: {
      name: '林中雨',
      description: '夜雨落在树叶上',
    },
    forest_creek: {
      name: '林间小溪',
      description: '林中一道小溪，伴着几声鸟鸣',
    },
    rainforest: {
      name: '雨林',
      description: '夏威夷雾气缭绕的云雾林',
    },
    night_forest: {
      name: '森林之夜',
      description: '入夜后树下的蟋蟀声',
    },
    wind: {
      name: '风过树梢',
      description: '微风中树叶沙沙作响',
    },
    library: {
      name: '安静的图书馆',
      description: '翻书声、写字声与宁静',
    },
    fireplace: {
      name: '壁炉',
      description: '柴火慢燃，温暖地噼啪作响',
    },
    cafe: {
      name: '咖啡馆',
      description: '小咖啡馆里的低声交谈',
    },
    train: {
      name: '火车之旅',
      description: '列车行进的平稳节奏',
    },
    singing_bowl: {
      name: '颂钵',
      description: '悠长平稳的冥想之音',
    },
    brown_noise: {
      name: '棕噪声',
      description: '低沉柔和的轰鸣',
    },
    pink_noise: {
      name: '粉红噪声',
      description: '均匀平稳的沙沙声，像小雨',
    },
    white_noise: {
      name: '白噪声',
      description: '明亮均匀的嘶嘶声，能盖住人声',
    },
    gamma_40hz: {
      name: '40 Hz 伽马波',
      description: '40 Hz 双耳节拍 · 请佩戴耳机',
    },
    beta_14hz: {
      name: '14 Hz 贝塔波',
      description: '14 Hz 双耳节拍 · 请佩戴耳机',
    },
    alpha_10hz: {
      name: '10 Hz 阿尔法波',
      description: '舒缓的 10 Hz 双耳节拍 · 请佩戴耳机',
    },
    isochronic_40hz: {
      name: '40 Hz 脉冲',
      description: '柔和的 400 Hz 音调，每秒脉动40次 · 外放也有效',
    },
  },
} as const;
