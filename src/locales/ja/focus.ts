/**
 * Supplies the Japanese wording for a focus session: the timer and its controls, the clock styles,
 * and the sheet for picking a background sound. Names in double braces are filled in when the text
 * is shown, so they must keep their exact spelling. Units and punctuation already sit in the
 * templates, so values are expected bare: percent 45 gives "ダウンロード中… 45%", value 3.2 gives "3.2
 * MB", and a quote needs no brackets of its own because quoted adds 「」. Clock styles and sounds
 * are looked up by key, and each sound pairs a name with a description, so translate the values
 * and leave the keys alone.
 */
export const focus = {
  paused: '一時停止中',
  goalProgress: '{{duration}} / {{hours}}時間',
  goalRestDay: '{{duration}}・休息日',
  showQuotes: '名言を表示',
  quotes: '名言',
  pauseSession: 'セッションを一時停止',
  resumeSession: 'セッションを再開',
  clockStyle: '時計のスタイル',
  quoted: '「{{quote}}」',
  clockStyles: {
    flip: 'フリップ',
    odometer: 'オドメーター',
    minimal: 'ミニマル',
    editorial: 'エディトリアル',
    outline: 'アウトライン',
    bauhaus: 'バウハウス',
    aurora: 'オーロラ',
    levels: 'レベル',
    analog: 'アナログ',
    dial: 'ダイヤル',
    orbit: 'オービット',
    bloom: 'ブルーム',
    binary: 'バイナリ',
    matrix: 'マトリックス',
    retro: 'レトロ',
    terminal: 'ターミナル',
    nixie: 'ニキシー',
    neon: 'ネオン',
  },
  editorialUnits: {
    hours: '時間',
    minutes: '分',
    seconds: '秒',
  },
  soundButton: {
    focusSound: '集中サウンド',
    downloading: 'ダウンロード中…',
    downloadingA11y: '集中サウンドをダウンロード中。サウンド一覧を開きます',
    chooseA11y: 'セッション中に流す集中サウンドを選ぶ',
    playA11y: '{{sound}}を再生',
    pauseA11y: '{{sound}}を一時停止',
    changeA11y: '集中サウンドを変更',
  },
  sheet: {
    title: '集中サウンド',
    subtitle: 'セッション中に流れる落ち着いたサウンド',
    downloading: 'ダウンロード中… {{percent}}%',
    downloadFailed: 'ダウンロードできませんでした。接続を確認し、タップして再試行してください。',
    withSize: '{{description}}・{{size}}',
    megabytes: '{{value}} MB',
    stop: 'サウンドを停止',
    stopSubtitle: '音を止めて選択を解除します',
  },
  soundGroups: {
    rainWater: '雨・水',
    forest: '森',
    indoors: '屋内',
    meditative: '瞑想',
    noise: 'ノイズ・周波数',
  },
  sounds: {
    rain: {
      name: '雨',
      description: '公園に降るやさしい雨',
    },
    stream: {
      name: '小川のせせらぎ',
      description: '石の上を流れるせせらぎ',
    },
    ocean: {
      name: '波の音',
      description: '穏やかな浜辺にゆっくり寄せる波',
    },
    rain_window: {
      name: '窓に当たる雨',
      description: 'すぐそばの窓を打ち続ける雨',
    },
    thunderstorm: {
      name: '遠くの雷',
      description: '激しい雨、遠くで鳴る雷',
    },
    forest: {
      name: '森の鳥',
      description: '木立に響く鳥のさえずり',
    },
    forest_rain: {
      name: '森の雨',
      description: '夜の木の葉に落ちる雨',
    },
    forest_creek: {
      name: '森の小川',
      description: '森を流れる小川、ときどき鳥の声',
    },
    rainforest: {
      name: '熱帯雨林',
      description: 'ハワイの霧に包まれた雲霧林',
    },
    night_forest: {
      name: '夜の森',
      description: '日暮れの木陰で鳴くコオロギ',
    },
    wind: {
      name: '木々を渡る風',
      description: 'そよ風に揺れる木の葉',
    },
    library: {
      name: '静かな図書館',
      description: 'ページの音、ペンの音、静けさ',
    },
    fireplace: {
      name: '暖炉',
      description: 'パチパチと静かにはぜる暖かな火',
    },
    cafe: {
      name: 'カフェ',
      description: '小さなカフェのかすかなざわめき',
    },
    train: {
      name: '電車の旅',
      description: '走る電車の規則正しいリズム',
    },
    singing_bowl: {
      name: 'シンギングボウル',
      description: '長く静かに響く瞑想の音',
    },
    brown_noise: {
      name: 'ブラウンノイズ',
      description: '低くやわらかな響き',
    },
    pink_noise: {
      name: 'ピンクノイズ',
      description: '小雨のような、むらのないサーッという音',
    },
    white_noise: {
      name: 'ホワイトノイズ',
      description: '話し声をかき消す、高めで均一なノイズ',
    },
    gamma_40hz: {
      name: '40 Hz ガンマ',
      description: '40 Hzのバイノーラルビート・ヘッドホン推奨',
    },
    beta_14hz: {
      name: '14 Hz ベータ',
      description: '14 Hzのバイノーラルビート・ヘッドホン推奨',
    },
    alpha_10hz: {
      name: '10 Hz アルファ',
      description: 'ゆっくりした10 Hzのバイノーラルビート・ヘッドホン推奨',
    },
    isochronic_40hz: {
      name: '40 Hz パルス',
      description: '1秒に40回脈打つやわらかな400 Hzの音・スピーカーでもOK',
    },
  },
} as const;
