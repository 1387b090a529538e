export const focus = {
  paused: 'താൽക്കാലികമായി നിർത്തി',
  goalProgress: '{{duration}} / {{hours}}മ',
  goalRestDay: '{{duration}} · വിശ്രമദിനം',
  showQuotes: 'മൊഴികൾ കാണിക്കുക',
  quotes: 'മൊഴികൾ',
  pauseSession: 'സെഷൻ പോസ് ചെയ്യുക',
  resumeSession: 'സെഷൻ തുടരുക',
  clockStyle: 'ക്ലോക്ക് സ്റ്റൈൽ',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'ഫ്ലിപ്പ്',
    odometer: 'ഓഡോമീറ്റർ',
    minimal: 'മിനിമൽ',
    editorial: 'എഡിറ്റോറിയൽ',
    outline: 'ഔട്ട്\u200Cലൈൻ',
    bauhaus: 'ബൗഹൗസ്',
    aurora: 'അറോറ',
    levels: 'ലെവൽസ്',
    analog: 'അനലോഗ്',
    dial: 'ഡയൽ',
    orbit: 'ഓർബിറ്റ്',
    bloom: 'ബ്ലൂം',
    binary: 'ബൈനറി',
    matrix: 'മാട്രിക്സ്',
    retro: 'റെട്രോ',
    terminal: 'ടെർമിനൽ',
    nixie: 'നിക്സി',
    neon: 'നിയോൺ',
  },
  editorialUnits: {
    hours: 'മണിക്കൂർ',
    minutes: 'മിനിറ്റ്',
    seconds: 'സെക്കൻഡ്',
  },
  soundButton: {
    focusSound: 'ഫോക്കസ് ശബ്ദം',
    downloading: 'ഡൗൺലോഡ് ചെയ്യുന്നു…',
    downloadingA11y: 'ഫോക്കസ് ശബ്ദം ഡൗൺലോഡ് ചെയ്യുന്നു. ശബ്ദങ്ങളുടെ പട്ടിക തുറക്കും',
    chooseA11y: 'സെഷനിൽ കേൾക്കാൻ ഒരു ഫോക്കസ് ശബ്ദം തിരഞ്ഞെടുക്കുക',
    playA11y: '{{sound}} പ്ലേ ചെയ്യുക',
    pauseA11y: '{{sound}} പോസ് ചെയ്യുക',
    changeA11y: 'ഫോക്കസ് ശബ്ദം മാറ്റുക',
  },
  sheet: {
    title: 'ഫോക്കസ് ശബ്ദങ്ങൾ',
    subtitle: 'സെഷൻ നടക്കുമ്പോൾ കേൾക്കാൻ ശാന്തമായ ശബ്ദം',
    downloading: 'ഡൗൺലോഡ് ചെയ്യുന്നു… {{percent}}%',
    downloadFailed: 'ഡൗൺലോഡ് ചെയ്യാനായില്ല. കണക്ഷൻ പരിശോധിച്ച് വീണ്ടും ശ്രമിക്കാൻ ടാപ്പ് ചെയ്യൂ.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'ശബ്ദം നിർത്തുക',
    stopSubtitle: 'ശബ്ദം നിർത്തി, തിരഞ്ഞെടുത്തത് ഒഴിവാക്കും',
  },
  soundGroups: {
    rainWater: 'മഴയും വെള്ളവും',
    forest: 'കാട്',
    indoors: 'അകത്തളം',
    meditative: 'ധ്യാനം',
    noise: 'നോയ്സും ഫ്രീക്വൻസികളും',
  },
  sounds: {
    rain: {
      name: 'മഴ',
      description: 'പാർക്കിലെ ചാറ്റൽമഴ',
    },
    stream: {
      name: 'ഒഴുകുന്ന അരുവി',
      description: 'കല്ലുകളിൽ തട്ടിയൊഴുകുന്ന നീർച്ചാൽ',
    },
    ocean: {
      name: 'കടൽത്തിരകൾ',
      description: 'ശാന്തമായ തീരത്തെ പതിഞ്ഞ തിരകൾ',
    },
    rain_window: {
      name: 'ജനലിലെ മഴ',
      description: 'തൊട്ടരികെ ചില്ലിൽ തോരാതെ പെയ്യുന്ന മഴ',
    },
    thunderstorm: {
      name: 'അകലെ ഇടിമുഴക്കം',
      description: 'കനത്ത മഴയും ദൂരെ ഇടിയും',
    },
    forest: {
      name: 'കാട്ടുകിളികൾ',
      description: 'മരങ്ങൾക്കിടയിലെ കിളിപ്പാട്ട്',
    },
    forest_rain: {
      name: 'കാട്ടിലെ മഴ',
      description: 'രാത്രി ഇലകളിൽ വീഴുന്ന മഴ',
    },
    forest_creek: {
      name: 'കാട്ടരുവി',
      description: 'കാട്ടിലെ കൊച്ചരുവിയും കുറച്ച് കിളികളും',
    },
    rainforest: {
      name: 'മഴക്കാട്',
      description: 'ഹവായിയിലെ കോടമഞ്ഞ് മൂടിയ കാട്',
    },
    night_forest: {
      name: 'രാത്രിയിലെ കാട്',
      description: 'ഇരുട്ടിൽ മരച്ചുവട്ടിലെ ചീവീടുകൾ',
    },
    wind: {
      name: 'മരങ്ങളിലെ കാറ്റ്',
      description: 'ഇളംകാറ്റിലെ ഇലയനക്കം',
    },
    library: {
      name: 'ശാന്തമായ ലൈബ്രറി',
      description: 'താളുകളും പേനകളും നിശ്ശബ്ദതയും',
    },
    fireplace: {
      name: 'നെരിപ്പോട്',
      description: 'വിറക് മെല്ലെ എരിയുന്ന ശബ്ദം',
    },
    cafe: {
      name: 'കഫേ',
      description: 'ചെറിയൊരു കഫേയിലെ പതിഞ്ഞ സംസാരം',
    },
    train: {
      name: 'ട്രെയിൻ യാത്ര',
      description: 'ഓടുന്ന ട്രെയിനിന്റെ മുറിയാത്ത താളം',
    },
    singing_bowl: {
      name: 'സിംഗിംഗ് ബൗൾ',
      description: 'നീണ്ടുനിൽക്കുന്ന ഒരൊറ്റ ധ്യാനനാദം',
    },
    brown_noise: {
      name: 'ബ്രൗൺ നോയ്സ്',
      description: 'ആഴമുള്ള, മൃദുവായ മുഴക്കം',
    },
    pink_noise: {
      name: 'പിങ്ക് നോയ്സ്',
      description: 'ചാറ്റൽമഴ പോലെ ഒരേ അളവിലുള്ള ഇരമ്പൽ',
    },
    white_noise: {
      name: 'വൈറ്റ് നോയ്സ്',
      description: 'ചുറ്റുമുള്ള സംസാരം മറയ്ക്കുന്ന തെളിഞ്ഞ ഇരമ്പൽ',
    },
    gamma_40hz: {
      name: '40 Hz ഗാമ',
      description: '40 Hz ബൈനോറൽ ബീറ്റ് · ഹെഡ്ഫോൺ ഉപയോഗിക്കൂ',
    },
    beta_14hz: {
      name: '14 Hz ബീറ്റ',
      description: '14 Hz ബൈനോറൽ ബീറ്റ് · ഹെഡ്ഫോൺ ഉപയോഗിക്കൂ',
    },
    alpha_10hz: {
      name: '10 Hz ആൽഫ',
      description: 'വേഗം കുറഞ്ഞ 10 Hz ബൈനോറൽ ബീറ്റ് · ഹെഡ്ഫോൺ ഉപയോഗിക്കൂ',
    },
    isochronic_40hz: {
      name: '40 Hz പൾസ്',
      description: 'സെക്കൻഡിൽ 40 തവണ തുടിക്കുന്ന മൃദുവായ 400 Hz നാദം · സ്പീക്കറിലും കേൾക്കാം',
    },
  },
} as const;
