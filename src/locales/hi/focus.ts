/**
 * Hindi text for the running focus session: its controls, clock styles and background sounds.
 * Placeholders mix finished text with bare numbers. In goalProgress the duration arrives already
 * formatted while hours is a plain number, because the hour unit is written here: 2 becomes "2घं".
 * The sheet's download text likewise adds its own percent sign, so 42 shows as 42%. Stopping a
 * sound is described as also clearing the choice, unlike the button's pause label. The binaural
 * entries tell the listener to wear headphones, whereas the 40 Hz pulse, a 400 Hz tone beating 40
 * times a second, says it works on speakers too.
 */
export const focus = {
  paused: 'रुका हुआ',
  goalProgress: '{{duration}} / {{hours}}घं',
  goalRestDay: '{{duration}} · आराम का दिन',
  showQuotes: 'कोट्स दिखाएं',
  quotes: 'कोट्स',
  pauseSession: 'सेशन रोकें',
  resumeSession: 'सेशन फिर शुरू करें',
  clockStyle: 'घड़ी का स्टाइल',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'फ़्लिप',
    odometer: 'ओडोमीटर',
    minimal: 'मिनिमल',
    editorial: 'एडिटोरियल',
    outline: 'आउटलाइन',
    bauhaus: 'बाउहाउस',
    aurora: 'ऑरोरा',
    levels: 'लेवल्स',
    analog: 'एनालॉग',
    dial: 'डायल',
    orbit: 'ऑर्बिट',
    bloom: 'ब्लूम',
    binary: 'बाइनरी',
    matrix: 'मैट्रिक्स',
    retro: 'रेट्रो',
    terminal: 'टर्मिनल',
    nixie: 'निक्सी',
    neon: 'नियॉन',
  },
  editorialUnits: {
    hours: 'घंटे',
    minutes: 'मिनट',
    seconds: 'सेकंड',
  },
  soundButton: {
    focusSound: 'फ़ोकस साउंड',
    downloading: 'डाउनलोड हो रहा है…',
    downloadingA11y: 'फ़ोकस साउंड डाउनलोड हो रहा है। साउंड की सूची खोलता है',
    chooseA11y: 'सेशन के दौरान चलाने के लिए फ़ोकस साउंड चुनें',
    playA11y: '{{sound}} चलाएं',
    pauseA11y: '{{sound}} रोकें',
    changeA11y: 'फ़ोकस साउंड बदलें',
  },
  sheet: {
    title: 'फ़ोकस साउंड',
    subtitle: 'सेशन के दौरान बजने वाली सुकून भरी आवाज़',
    downloading: 'डाउनलोड हो रहा है… {{percent}}%',
    downloadFailed: 'डाउनलोड नहीं हो पाया। कनेक्शन जांचें और फिर से कोशिश करने के लिए टैप करें।',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'साउंड बंद करें',
    stopSubtitle: 'आवाज़ बंद करें और चुना हुआ साउंड हटाएं',
  },
  soundGroups: {
    rainWater: 'बारिश और पानी',
    forest: 'जंगल',
    indoors: 'घर के अंदर',
    meditative: 'ध्यान',
    noise: 'नॉइज़ और फ़्रीक्वेंसी',
  },
  sounds: {
    rain: {
      name: 'बारिश',
      description: 'पार्क में हल्की बारिश',
    },
    stream: {
      name: 'बहती धारा',
      description: 'पत्थरों पर कल-कल बहता पानी',
    },
    ocean: {
      name: 'समुद्र की लहरें',
      description: 'शांत किनारे पर धीमी लहरें',
    },
    rain_window: {
      name: 'खिड़की पर बारिश',
      description: 'पास ही कांच पर लगातार गिरती बूंदें',
    },
    thunderstorm: {
      name: 'दूर की गरज',
      description: 'तेज़ बारिश, दूर गरजते बादल',
    },
    forest: {
      name: 'जंगल के पंछी',
      description: 'पेड़ों के बीच चहचहाहट',
    },
    forest_rain: {
      name: 'जंगल में बारिश',
      description: 'रात में पत्तों पर बारिश',
    },
    forest_creek: {
      name: 'जंगल का नाला',
      description: 'जंगल में छोटी सी धारा और कुछ पंछी',
    },
    rainforest: {
      name: 'वर्षावन',
      description: 'हवाई द्वीप का धुंध और बादलों से घिरा जंगल',
    },
    night_forest: {
      name: 'रात का जंगल',
      description: 'अंधेरे में पेड़ों तले झींगुर',
    },
    wind: {
      name: 'पेड़ों में हवा',
      description: 'हल्की हवा में सरसराते पत्ते',
    },
    library: {
      name: 'शांत लाइब्रेरी',
      description: 'पन्ने, कलम और शांति',
    },
    fireplace: {
      name: 'अंगीठी',
      description: 'धीमी आंच में चटकती लकड़ियां',
    },
    cafe: {
      name: 'कैफ़े',
      description: 'छोटे से कैफ़े की धीमी गपशप',
    },
    train: {
      name: 'ट्रेन का सफ़र',
      description: 'चलती ट्रेन की एक-सी लय',
    },
    singing_bowl: {
      name: 'सिंगिंग बाउल',
      description: 'ध्यान के लिए एक लंबा, ठहरा हुआ स्वर',
    },
    brown_noise: {
      name: 'ब्राउन नॉइज़',
      description: 'गहरी, हल्की गड़गड़ाहट',
    },
    pink_noise: {
      name: 'पिंक नॉइज़',
      description: 'रिमझिम जैसी एक-सी सरसराहट',
    },
    white_noise: {
      name: 'व्हाइट नॉइज़',
      description: 'बातों का शोर दबाने वाली तेज़, एक-सी सरसराहट',
    },
    gamma_40hz: {
      name: '40 Hz गामा',
      description: '40 Hz की बाइनॉरल बीट · हेडफ़ोन लगाएं',
    },
    beta_14hz: {
      name: '14 Hz बीटा',
      description: '14 Hz की बाइनॉरल बीट · हेडफ़ोन लगाएं',
    },
    alpha_10hz: {
      name: '10 Hz अल्फ़ा',
      description: '10 Hz की धीमी बाइनॉरल बीट · हेडफ़ोन लगाएं',
    },
    isochronic_40hz: {
      name: '40 Hz पल्स',
      description: 'सेकंड में 40 बार धड़कती हल्की 400 Hz टोन · स्पीकर पर भी चलती है',
    },
  },
} as const;
