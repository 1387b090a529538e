/**
 * Supplies the Tamil text of the focus timer: session controls, goal line, clock style names and
 * the sound picker. Double-brace names are slots filled by name, so they must survive any
 * rewording. In goalProgress the hour suffix is part of the string, so hours is a bare number
 * while duration must arrive with its units. Sheet strings nest: a value of 12 gives "12 MB"
 * through megabytes, which can then fill size in withSize beside a sound's description. Keys under
 * sounds and clockStyles are identifiers and stay untranslated; every sound carries both a name
 * and a description.
 */
export const focus = {
  paused: 'இடைநிறுத்தம்',
  goalProgress: '{{duration}} / {{hours}}ம',
  goalRestDay: '{{duration}} · ஓய்வு நாள்',
  showQuotes: 'மேற்கோள்கள் காட்டு',
  quotes: 'மேற்கோள்கள்',
  pauseSession: 'செஷனை இடைநிறுத்து',
  resumeSession: 'செஷனைத் தொடர்',
  clockStyle: 'கடிகார ஸ்டைல்',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'ஃபிளிப்',
    odometer: 'ஓடோமீட்டர்',
    minimal: 'மினிமல்',
    editorial: 'எடிட்டோரியல்',
    outline: 'அவுட்லைன்',
    bauhaus: 'பௌஹாஸ்',
    aurora: 'அரோரா',
    levels: 'லெவல்கள்',
    analog: 'அனலாக்',
    dial: 'டயல்',
    orbit: 'ஆர்பிட்',
    bloom: 'ப்ளூம்',
    binary: 'பைனரி',
    matrix: 'மேட்ரிக்ஸ்',
    retro: 'ரெட்ரோ',
    terminal: 'டெர்மினல்',
    nixie: 'நிக்ஸி',
    neon: 'நியான்',
  },
  editorialUnits: {
    hours: 'மணி',
    minutes: 'நிமிடம்',
    seconds: 'விநாடி',
  },
  soundButton: {
    focusSound: 'ஃபோகஸ் ஒலி',
    downloading: 'டவுன்லோட் ஆகிறது…',
    downloadingA11y: 'ஃபோகஸ் ஒலி டவுன்லோட் ஆகிறது. ஒலிப் பட்டியலைத் திறக்கும்',
    chooseA11y: 'செஷனின்போது கேட்க ஒரு ஃபோகஸ் ஒலியைத் தேர்வுசெய்',
    playA11y: '{{sound}} இயக்கு',
    pauseA11y: '{{sound}} இடைநிறுத்து',
    changeA11y: 'ஃபோகஸ் ஒலியை மாற்று',
  },
  sheet: {
    title: 'ஃபோகஸ் ஒலிகள்',
    subtitle: 'உங்கள் செஷனின்போது கேட்கும் இதமான ஒலி',
    downloading: 'டவுன்லோட் ஆகிறது… {{percent}}%',
    downloadFailed: 'டவுன்லோட் செய்ய முடியவில்லை. இணைப்பைச் சரிபார்த்து, மீண்டும் முயலத் தட்டவும்.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'ஒலியை நிறுத்து',
    stopSubtitle: 'ஒலியை நிறுத்தி, தேர்வை அழிக்கும்',
  },
  soundGroups: {
    rainWater: 'மழை & நீர்',
    forest: 'காடு',
    indoors: 'உட்புறம்',
    meditative: 'தியானம்',
    noise: 'நாய்ஸ் & அதிர்வெண்கள்',
  },
  sounds: {
    rain: {
      name: 'மழை',
      description: 'பூங்காவில் பெய்யும் மெல்லிய மழை',
    },
    stream: {
      name: 'ஓடும் ஓடை',
      description: 'கற்கள் மீது சலசலக்கும் ஓடை',
    },
    ocean: {
      name: 'கடல் அலைகள்',
      description: 'அமைதியான கரையில் மெதுவான அலைகள்',
    },
    rain_window: {
      name: 'ஜன்னலில் மழை',
      description: 'அருகே கண்ணாடியில் சீராக விழும் மழை',
    },
    thunderstorm: {
      name: 'தொலை இடி',
      description: 'கனமழை, தூரத்தில் இடிமுழக்கம்',
    },
    forest: {
      name: 'காட்டுப் பறவைகள்',
      description: 'மரங்களுக்கிடையே பறவைகளின் பாட்டு',
    },
    forest_rain: {
      name: 'காட்டு மழை',
      description: 'இரவில் இலைகள் மீது விழும் மழை',
    },
    forest_creek: {
      name: 'காட்டு ஓடை',
      description: 'காட்டில் ஒரு சிற்றோடை, சில பறவைகள்',
    },
    rainforest: {
      name: 'மழைக்காடு',
      description: 'ஹவாயின் மூடுபனி சூழ்ந்த மலைக்காடு',
    },
    night_forest: {
      name: 'இரவுக் காடு',
      description: 'இருட்டியதும் மரத்தடியில் சில்வண்டுகள்',
    },
    wind: {
      name: 'மரங்களில் காற்று',
      description: 'தென்றலில் அசையும் இலைகள்',
    },
    library: {
      name: 'அமைதியான நூலகம்',
      description: 'பக்கங்கள், பேனாக்கள், அமைதி',
    },
    fireplace: {
      name: 'கணப்பு அடுப்பு',
      description: 'மெல்ல எரியும் விறகின் இதமான சடசடப்பு',
    },
    cafe: {
      name: 'கஃபே',
      description: 'சிறிய கஃபேயின் மெல்லிய பேச்சொலி',
    },
    train: {
      name: 'ரயில் பயணம்',
      description: 'ஓடும் ரயிலின் சீரான தாளம்',
    },
    singing_bowl: {
      name: 'சிங்கிங் பௌல்',
      description: 'நீண்ட, சீரான தியான நாதம்',
    },
    brown_noise: {
      name: 'பிரவுன் நாய்ஸ்',
      description: 'ஆழமான, மென்மையான முழக்கம்',
    },
    pink_noise: {
      name: 'பிங்க் நாய்ஸ்',
      description: 'தூறல் போன்ற சீரான இரைச்சல்',
    },
    white_noise: {
      name: 'வைட் நாய்ஸ்',
      description: 'பேச்சுச் சத்தத்தை மறைக்கும் கூர்மையான, சீரான இரைச்சல்',
    },
    gamma_40hz: {
      name: '40 Hz காமா',
      description: '40 Hz பைனரல் பீட் · ஹெட்ஃபோன் பயன்படுத்தவும்',
    },
    beta_14hz: {
      name: '14 Hz பீட்டா',
      description: '14 Hz பைனரல் பீட் · ஹெட்ஃபோன் பயன்படுத்தவும்',
    },
    alpha_10hz: {
      name: '10 Hz ஆல்ஃபா',
      description: 'மெதுவான 10 Hz பைனரல் பீட் · ஹெட்ஃபோன் பயன்படுத்தவும்',
    },
    isochronic_40hz: {
      name: '40 Hz பல்ஸ்',
      description: 'விநாடிக்கு 40 முறை துடிக்கும் மென்மையான 400 Hz ஒலி · ஸ்பீக்கரிலும் கேட்கலாம்',
    },
  },
} as const;
