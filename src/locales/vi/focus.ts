/**
 * Vietnamese text for the running focus session: its controls, clock faces and background sounds.
 * goalProgress adds the letter h itself, so hours must be a bare number: "1h 20m" and 4 give "1h
 * 20m / 4h", while goalRestDay shows the duration with no target. quoted supplies the curly
 * quotation marks, so the quote should arrive without its own. megabytes yields text such as "3
 * MB", which suits the size slot of withSize. The binaural entries ask for headphones because that
 * effect needs a different tone in each ear; the isochronic one pulses a single 400 Hz tone and
 * says it works on speakers. Frequencies in names and descriptions must match the audio.
 */
export const focus = {
  paused: 'Đã tạm dừng',
  goalProgress: '{{duration}} / {{hours}}h',
  goalRestDay: '{{duration}} · ngày nghỉ',
  showQuotes: 'Hiện trích dẫn',
  quotes: 'Trích dẫn',
  pauseSession: 'Tạm dừng phiên',
  resumeSession: 'Tiếp tục phiên',
  clockStyle: 'Kiểu đồng hồ',
  quoted: '“{{quote}}”',
  clockStyles: {
    flip: 'Lật',
    odometer: 'Đồng hồ cơ',
    minimal: 'Tối giản',
    editorial: 'Tạp chí',
    outline: 'Viền',
    bauhaus: 'Bauhaus',
    aurora: 'Cực quang',
    levels: 'Mức',
    analog: 'Kim',
    dial: 'Mặt số',
    orbit: 'Quỹ đạo',
    bloom: 'Nở hoa',
    binary: 'Nhị phân',
    matrix: 'Matrix',
    retro: 'Cổ điển',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'GIỜ',
    minutes: 'PHÚT',
    seconds: 'GIÂY',
  },
  soundButton: {
    focusSound: 'Âm thanh tập trung',
    downloading: 'Đang tải…',
    downloadingA11y: 'Đang tải âm thanh tập trung. Mở danh sách âm thanh',
    chooseA11y: 'Chọn âm thanh tập trung để phát trong phiên học',
    playA11y: 'Phát {{sound}}',
    pauseA11y: 'Tạm dừng {{sound}}',
    changeA11y: 'Đổi âm thanh tập trung',
  },
  sheet: {
    title: 'Âm thanh tập trung',
    subtitle: 'Âm thanh êm dịu phát trong lúc bạn học',
    downloading: 'Đang tải… {{percent}}%',
    downloadFailed: 'Không tải được. Hãy kiểm tra kết nối rồi chạm để thử lại.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Tắt âm thanh',
    stopSubtitle: 'Tắt tiếng và bỏ lựa chọn',
  },
  soundGroups: {
    rainWater: 'Mưa & nước',
    forest: 'Rừng',
    indoors: 'Trong nhà',
    meditative: 'Thiền',
    noise: 'Tiếng ồn & tần số',
  },
  sounds: {
    rain: {
      name: 'Mưa',
      description: 'Mưa nhẹ trong công viên',
    },
    stream: {
      name: 'Suối chảy',
      description: 'Suối róc rách qua ghềnh đá',
    },
    ocean: {
      name: 'Sóng biển',
      description: 'Sóng vỗ chậm lên bờ yên ả',
    },
    rain_window: {
      name: 'Mưa bên cửa sổ',
      description: 'Mưa rơi đều, sát bên ô kính',
    },
    thunderstorm: {
      name: 'Sấm xa',
      description: 'Mưa nặng hạt, sấm rền xa xa',
    },
    forest: {
      name: 'Chim rừng',
      description: 'Tiếng chim hót giữa tán cây',
    },
    forest_rain: {
      name: 'Mưa rừng',
      description: 'Mưa đêm rơi trên lá',
    },
    forest_creek: {
      name: 'Suối rừng',
      description: 'Khe suối nhỏ trong rừng, lác đác tiếng chim',
    },
    rainforest: {
      name: 'Rừng mưa',
      description: 'Rừng mây mờ sương ở Hawaii',
    },
    night_forest: {
      name: 'Rừng đêm',
      description: 'Tiếng dế dưới tán cây khi đêm xuống',
    },
    wind: {
      name: 'Gió qua cây',
      description: 'Lá xào xạc trong gió nhẹ',
    },
    library: {
      name: 'Thư viện yên tĩnh',
      description: 'Tiếng lật sách, tiếng bút và sự tĩnh lặng',
    },
    fireplace: {
      name: 'Lò sưởi',
      description: 'Tiếng củi tí tách, chậm và ấm',
    },
    cafe: {
      name: 'Quán cà phê',
      description: 'Tiếng rì rầm trong quán nhỏ',
    },
    train: {
      name: 'Chuyến tàu',
      description: 'Nhịp đều đều của đoàn tàu đang chạy',
    },
    singing_bowl: {
      name: 'Chuông xoay',
      description: 'Một tiếng ngân thiền dài và đều',
    },
    brown_noise: {
      name: 'Tiếng ồn nâu',
      description: 'Tiếng ù trầm và êm',
    },
    pink_noise: {
      name: 'Tiếng ồn hồng',
      description: 'Tiếng rì rào đều đặn, như mưa nhỏ',
    },
    white_noise: {
      name: 'Tiếng ồn trắng',
      description: 'Tiếng xì cao và đều, át tiếng nói chuyện',
    },
    gamma_40hz: {
      name: 'Gamma 40 Hz',
      description: 'Nhịp binaural 40 Hz · dùng tai nghe',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Nhịp binaural 14 Hz · dùng tai nghe',
    },
    alpha_10hz: {
      name: 'Alpha 10 Hz',
      description: 'Nhịp binaural 10 Hz chậm · dùng tai nghe',
    },
    isochronic_40hz: {
      name: 'Xung 40 Hz',
      description: 'Âm 400 Hz nhẹ, ngắt quãng 40 lần mỗi giây · nghe được qua loa',
    },
  },
} as const;
