/**
 * Gathers Marathi wording shared by several parts of the app: navigation labels, screen titles,
 * the error fallback, update prompts, rating and sync messages. The update texts come in pairs,
 * where the key ending in Version contains {{version}} and the plain one does not, so the plain
 * text suits the case where no version number is known. Wording changed in one half of a pair
 * needs the same change in the other. The \n in idleBody is a real line break in the displayed
 * text. Both starA11y forms read the same in Marathi, yet each plural key is kept so that a lookup
 * by count finds its form.
 */
export const misc = {
  close: 'बंद करा',
  closeMenu: 'मेनू बंद करा',
  goBack: 'मागे जा',
  removeA11y: '{{label}} काढा',
  dropdownChangeA11y: '{{label}}. बदला',
  segments: {
    daily: 'रोजचे',
    weekly: 'आठवड्याचे',
    monthly: 'महिन्याचे',
    advanced: 'ॲडव्हान्स्ड',
  },
  screens: {
    logSession: 'सेशन नोंदवा',
    feedback: 'फीडबॅक पाठवा',
    sessionDetail: 'सेशनचे तपशील',
    widgets: 'विजेट्स',
    focusAlarm: 'फोकस अलार्म',
    appBlocker: 'ॲप ब्लॉकर',
    allSessions: 'सर्व सेशन्स',
    shareRecap: 'तुमची प्रगती शेअर करा',
    dailyGoals: 'प्रत्येक दिवसाचं लक्ष्य',
    rearrangeSubjects: 'विषयांचा क्रम बदला',
  },
  errorBoundary: {
    title: 'काहीतरी चुकलं',
    message: 'तुम्ही सेव्ह केलेली सेशन्स सुरक्षित आहेत. कृपया पुन्हा प्रयत्न करा, आणि असंच होत राहिलं तर ॲप रीस्टार्ट करा.',
    tryAgain: 'पुन्हा प्रयत्न करा',
  },
  update: {
    requiredTitle: 'अपडेट आवश्यक आहे',
    requiredMessage:
      'पुढे जाण्यासाठी Marlevo चे नवे व्हर्जन आवश्यक आहे. या अपडेटमध्ये एक्सपोर्ट/इम्पोर्ट, अनेक डिव्हाइसवर ऑटो सिंक आणि महत्त्वाच्या सुधारणा आहेत.',
    requiredMessageVersion:
      'पुढे जाण्यासाठी Marlevo चे नवे व्हर्जन ({{version}}) आवश्यक आहे. या अपडेटमध्ये एक्सपोर्ट/इम्पोर्ट, अनेक डिव्हाइसवर ऑटो सिंक आणि महत्त्वाच्या सुधारणा आहेत.',
    availableTitle: 'अपडेट उपलब्ध आहे',
    availableMessage:
      'Marlevo चे नवे व्हर्जन उपलब्ध आहे — त्यात एक्सपोर्ट/इम्पोर्ट, अनेक डिव्हाइसवर ऑटो सिंक आणि आणखी सुधारणा आहेत.',
    availableMessageVersion:
      'Marlevo चे नवे व्हर्जन ({{version}}) उपलब्ध आहे — त्यात एक्सपोर्ट/इम्पोर्ट, अनेक डिव्हाइसवर ऑटो सिंक आणि आणखी सुधारणा आहेत.',
    updateNow: 'आता अपडेट करा',
    later: 'नंतर',
  },
  rating: {
    idleBody: 'तुम्हाला आणखी चांगला अनुभव मिळावा म्हणून आम्ही मेहनत घेत आहोत.\nतुम्ही रेटिंग दिलंत तर आम्हाला खूप आनंद होईल.',
    lowTitle: 'अरेरे!',
    lowBody: 'कृपया आम्हाला तुमचा फीडबॅक द्या.',
    highTitle: 'आम्हालाही तुम्ही आवडता!',
    highBody: 'तुमच्या फीडबॅकबद्दल धन्यवाद.',
    starA11y_one: '{{count}} स्टार',
    starA11y_other: '{{count}} स्टार',
    bestHint: 'यापेक्षा भारी काही नाही :)',
    rateOnPlay: 'Google Play वर रेटिंग द्या',
    rate: 'रेटिंग द्या',
  },
  sync: {
    failed: 'सिंक अयशस्वी झाले. आम्ही आपोआप पुन्हा प्रयत्न करू.',
    signInFailed: 'Google मध्ये साइन इन करता आलं नाही. कृपया पुन्हा प्रयत्न करा.',
    signInForAutoSync: 'ऑटो-सिंक चालू करण्यासाठी Google मध्ये साइन इन करा.',
  },
} as const;
