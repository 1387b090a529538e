/**
 * Hindi text for shared interface pieces: screen titles, the error screen, update prompts and the
 * rating dialog. Update messages exist with and without a version, so a caller that doesn't know
 * the number can use the plain form and avoid empty parentheses. The error texts make promises
 * about data: saved sessions are intact, and a reset sets the damaged file aside, starts a new one
 * and brings back what was synced or backed up. Change them whenever that behaviour changes. Both
 * star forms print the count, since Hindi uses the one form for zero as well as for 1.
 */
export const misc = {
  close: 'बंद करें',
  closeMenu: 'मेन्यू बंद करें',
  goBack: 'वापस जाएं',
  segments: {
    daily: 'रोज़ाना',
    weekly: 'हफ़्तेवार',
    monthly: 'महीनेवार',
    advanced: 'एडवांस्ड',
  },
  screens: {
    logSession: 'सेशन जोड़ें',
    feedback: 'फ़ीडबैक भेजें',
    sessionDetail: 'सेशन की जानकारी',
    widgets: 'विजेट',
    focusAlarm: 'फ़ोकस अलार्म',
    appBlocker: 'ऐप ब्लॉकर',
    allSessions: 'सभी सेशन',
    shareRecap: 'अपनी प्रगति शेयर करें',
    dailyGoals: 'हर दिन का लक्ष्य',
    rearrangeSubjects: 'विषयों का क्रम बदलें',
  },
  errorBoundary: {
    title: 'कुछ गड़बड़ हो गई',
    message: 'आपके सेव किए सेशन सुरक्षित हैं। फिर से कोशिश करें, और बार-बार ऐसा हो तो ऐप दोबारा शुरू करें।',
    tryAgain: 'फिर से कोशिश करें',
    damaged: 'आपकी पढ़ाई के डेटा की फ़ाइल खराब हो गई है। फिर से कोशिश करने पर भी ठीक न हो, तो ऐप का डेटा रीसेट करें।',
    resetMessage:
      'खराब फ़ाइल अलग रख दी जाएगी और नई शुरू होगी। जो ऑनलाइन सिंक है या जिसका बैकअप है, वह वापस आ जाएगा।',
  },
  update: {
    requiredTitle: 'अपडेट ज़रूरी है',
    requiredMessage:
      'आगे बढ़ने के लिए Marlevo का नया वर्शन ज़रूरी है। इस अपडेट में एक्सपोर्ट/इंपोर्ट, कई डिवाइस पर ऑटो सिंक और अहम सुधार हैं।',
    requiredMessageVersion:
      'आगे बढ़ने के लिए Marlevo का नया वर्शन ({{version}}) ज़रूरी है। इस अपडेट में एक्सपोर्ट/इंपोर्ट, कई डिवाइस पर ऑटो सिंक और अहम सुधार हैं।',
    availableTitle: 'अपडेट उपलब्ध है',
    availableMessage: 'Marlevo का नया वर्शन आ गया है — एक्सपोर्ट/इंपोर्ट, कई डिवाइस पर ऑटो सिंक और दूसरे सुधारों के साथ।',
    availableMessageVersion:
      'Marlevo का नया वर्शन ({{version}}) आ गया है — एक्सपोर्ट/इंपोर्ट, कई डिवाइस पर ऑटो सिंक और दूसरे सुधारों के साथ।',
    updateNow: 'अभी अपडेट करें',
    later: 'बाद में',
  },
  rating: {
    idleBody: 'हम आपका अनुभव बेहतर बनाने में जुटे हैं।\nआप रेटिंग देंगे तो हमें बहुत खुशी होगी।',
    lowTitle: 'अरे नहीं!',
    lowBody: 'कृपया हमें अपना फ़ीडबैक दें।',
    highTitle: 'हमें भी आप पसंद हैं!',
    highBody: 'फ़ीडबैक के लिए धन्यवाद।',
    starA11y_one: '{{count}} स्टार',
    starA11y_other: '{{count}} स्टार',
    bestHint: 'इससे अच्छा क्या होगा :)',
    rateOnPlay: 'Google Play पर रेटिंग दें',
    rate: 'रेटिंग दें',
  },
} as const;
