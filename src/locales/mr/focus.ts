/**
 * Holds the Marathi wording for the focus timer, its clock styles and its background sounds. In
 * goalProgress only the hours side carries its unit, so duration must arrive already formatted:
 * "1ता 40मि" with hours=2 reads "1ता 40मि / 2ता". The sound sheet builds in layers, as megabytes
 * turns a value into a size text such as "3 MB" and withSize sets a size after a description. Each
 * entry in sounds pairs a name with a description, and its key is an identifier that must stay
 * untranslated. The binaural entries ask for headphones while isochronic_40hz says speakers work
 * too, so that advice should not be copied between them.
 */
export const focus = {
  paused: 'थांबवले',
  goalProgress: '{{duration}} / {{hours}}ता',
  goalRestDay: '{{duration}} · आरामाचा दिवस',
  showQuotes: 'सुविचार दाखवा',
  quotes: 'सुविचार',
  pauseSession: 'सेशन थांबवा',
  resumeSession: 'सेशन पुन्हा सुरू करा',
  clockStyle: 'घड्याळाची स्टाइल',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'फ्लिप',
    odometer: 'ओडोमीटर',
    minimal: 'मिनिमल',
    editorial: 'एडिटोरियल',
    outline: 'आउटलाइन',
    bauhaus: 'बाउहाउस',
    aurora: 'ऑरोरा',
    levels: 'लेव्हल्स',
    analog: 'ॲनालॉग',
    dial: 'डायल',
    orbit: 'ऑर्बिट',
    bloom: 'ब्लूम',
    binary: 'बायनरी',
    matrix: 'मॅट्रिक्स',
    retro: 'रेट्रो',
    terminal: 'टर्मिनल',
    nixie: 'निक्सी',
    neon: 'निऑन',
  },
  editorialUnits: {
    hours: 'तास',
    minutes: 'मिनिटं',
    seconds: 'सेकंद',
  },
  soundButton: {
    focusSound: 'फोकस साउंड',
    downloading: 'डाउनलोड होत आहे…',
    downloadingA11y: 'फोकस साउंड डाउनलोड होत आहे. साउंडची यादी उघडते',
    chooseA11y: 'सेशनदरम्यान वाजवण्यासाठी फोकस साउंड निवडा',
    playA11y: '{{sound}} वाजवा',
    pauseA11y: '{{sound}} थांबवा',
    changeA11y: 'फोकस साउंड बदला',
  },
  sheet: {
    title: 'फोकस साउंड्स',
    subtitle: 'सेशन चालू असताना वाजणारा शांत आवाज',
    downloading: 'डाउनलोड होत आहे… {{percent}}%',
    downloadFailed: 'डाउनलोड झाले नाही. कनेक्शन तपासा आणि पुन्हा प्रयत्न करण्यासाठी टॅप करा.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'साउंड बंद करा',
    stopSubtitle: 'आवाज बंद करा आणि निवड काढून टाका',
  },
  soundGroups: {
    rainWater: 'पाऊस आणि पाणी',
    forest: 'जंगल',
    indoors: 'घरात',
    meditative: 'ध्यानासाठी',
    noise: 'नॉइज आणि फ्रिक्वेन्सी',
  },
  sounds: {
    rain: {
      name: 'पाऊस',
      description: 'बागेतला रिमझिम पाऊस',
    },
    stream: {
      name: 'वाहता ओढा',
      description: 'दगडांवरून खळखळणारं पाणी',
    },
    ocean: {
      name: 'समुद्राच्या लाटा',
      description: 'शांत किनाऱ्यावर संथ लाटा',
    },
    rain_window: {
      name: 'खिडकीवर पाऊस',
      description: 'जवळच्या काचेवर पावसाची संततधार',
    },
    thunderstorm: {
      name: 'दूरचा गडगडाट',
      description: 'मुसळधार पाऊस, दूरवर ढगांचा गडगडाट',
    },
    forest: {
      name: 'जंगलातले पक्षी',
      description: 'झाडांमधला पक्ष्यांचा किलबिलाट',
    },
    forest_rain: {
      name: 'जंगलातला पाऊस',
      description: 'रात्री पानांवर टपटपणारा पाऊस',
    },
    forest_creek: {
      name: 'जंगलातला ओढा',
      description: 'रानातला छोटा ओढा आणि काही पक्षी',
    },
    rainforest: {
      name: 'रेनफॉरेस्ट',
      description: 'हवाईमधलं धुक्यात हरवलेलं जंगल',
    },
    night_forest: {
      name: 'रात्रीचं जंगल',
      description: 'अंधारात झाडांखाली रातकिड्यांची किरकिर',
    },
    wind: {
      name: 'झाडांतला वारा',
      description: 'मंद वाऱ्यात पानांची सळसळ',
    },
    library: {
      name: 'शांत लायब्ररी',
      description: 'पानं, पेन आणि शांतता',
    },
    fireplace: {
      name: 'शेकोटी',
      description: 'लाकडांची संथ, उबदार तडतड',
    },
    cafe: {
      name: 'कॅफे',
      description: 'छोट्या कॅफेमधली हलकी कुजबुज',
    },
    train: {
      name: 'ट्रेनचा प्रवास',
      description: 'धावत्या ट्रेनची एकसारखी लय',
    },
    singing_bowl: {
      name: 'सिंगिंग बाउल',
      description: 'ध्यानाचा एक दीर्घ, स्थिर सूर',
    },
    brown_noise: {
      name: 'ब्राउन नॉइज',
      description: 'खोल, मंद घुमणारा आवाज',
    },
    pink_noise: {
      name: 'पिंक नॉइज',
      description: 'हलक्या पावसासारखी एकसंध सरसर',
    },
    white_noise: {
      name: 'व्हाइट नॉइज',
      description: 'गप्पांचा आवाज झाकणारी स्पष्ट, एकसंध सरसर',
    },
    gamma_40hz: {
      name: '40 Hz गॅमा',
      description: '40 Hz बायनॉरल बीट · हेडफोन वापरा',
    },
    beta_14hz: {
      name: '14 Hz बीटा',
      description: '14 Hz बायनॉरल बीट · हेडफोन वापरा',
    },
    alpha_10hz: {
      name: '10 Hz अल्फा',
      description: 'संथ 10 Hz बायनॉरल बीट · हेडफोन वापरा',
    },
    isochronic_40hz: {
      name: '40 Hz पल्स',
      description: 'सेकंदाला 40 स्पंदनांचा मंद 400 Hz सूर · स्पीकरवरही चालतो',
    },
  },
} as const;
