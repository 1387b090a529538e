export const onboarding = {
  goBack: 'પાછા જાઓ',
  stepOf: 'સ્ટેપ {{step}} / {{total}}',
  fallbackSubject: 'અભ્યાસ',
  getStarted: 'શરૂ કરો',
  allowNotifications: 'નોટિફિકેશનની મંજૂરી આપો',
  continue: 'આગળ વધો',
  notNow: 'હમણાં નહીં',
  notNowA11y: 'હમણાં નહીં, નોટિફિકેશન ચાલુ ન કરો',
  welcome: {
    title: '<accent>Marlevo</accent> માં તમારું સ્વાગત છે',
    subtitle: 'ફોકસથી ભણવાની એવી ટેવ પાડો\nજેમાં તમને ખરેખર મજા આવે.',
  },
  groups: {
    title: 'સાથે <accent>ભણો.</accent>',
    subtitle: 'ગ્રુપમાં જોડાઓ અને સાપ્તાહિક લીડરબોર્ડમાં આગળ વધો.',
    sampleGroup: 'સ્ટડી બડીઝ',
    sceneA11y: 'સ્ટડી ગ્રુપનું સાપ્તાહિક લીડરબોર્ડ, જેમાં મિત્રો અત્યારે ભણે છે',
  },
  metricsStep: {
    title: '<accent>બધું</accent> ટ્રેક કરો.',
    subtitle: 'સ્ટ્રીક, કલાક, વિષયો — બધું આપમેળે.',
  },
  metrics: {
    currentStreak: {
      label: 'હાલની સ્ટ્રીક',
      value: '12 દિવસ',
    },
    timeFocused: {
      label: 'ફોકસ સમય',
      value: '1ક 40મિ',
    },
    bestDay: {
      label: 'શ્રેષ્ઠ દિવસ',
      value: '3ક 20મિ',
    },
    momentum: {
      label: 'ગતિ',
      value: '1.4x',
    },
    longestSession: {
      label: 'સૌથી લાંબું સેશન',
      value: '2ક 15મિ',
    },
    goldenHours: {
      label: 'ગોલ્ડન અવર્સ',
      value: 'બુધ 9 AM',
    },
    topSubject: {
      label: 'ટોચનો વિષય',
      value: 'ગણિત',
    },
    focusPunchCard: {
      label: 'ફોકસ પંચ કાર્ડ',
      value: 'પીક 9 AM',
    },
    activeDays: {
      label: 'સક્રિય દિવસો',
      value: '30 માંથી 21',
    },
    sessionDepth: {
      label: 'સેશનની ઊંડાઈ',
      value: '45મિ મધ્યક',
    },
    personalRecords: {
      label: 'પર્સનલ રેકોર્ડ',
      value: 'અત્યાર સુધી',
    },
    subjectDeepDive: {
      label: 'વિષયનું ઊંડું વિશ્લેષણ',
      value: '6 વિષયો',
    },
    peakHour: {
      label: 'પીક કલાક',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'પ્રવૃત્તિ કૅલેન્ડર',
      value: '128 સેશન',
    },
    weeklyProgress: {
      label: 'સાપ્તાહિક પ્રગતિ',
      value: '12ક 30મિ',
    },
    subjectEvolution: {
      label: 'વિષયની પ્રગતિ',
      value: '+2.4ક',
    },
    goalsHit: {
      label: 'પૂરાં થયેલાં લક્ષ્ય',
      value: '18 વાર',
    },
    dailyAverage: {
      label: 'દૈનિક સરેરાશ',
      value: '2ક 16મિ',
    },
    averageSession: {
      label: 'સરેરાશ સેશન',
      value: '38મિ',
    },
    achievementsEarned: {
      label: 'મેળવેલી સિદ્ધિઓ',
      value: '104 માંથી 34',
    },
  },
  appBlocker: {
    title: '<accent>એપ્સ</accent> બ્લૉક કરો.',
    subtitle: 'ટાઈમર પૂરું થાય ત્યાં સુધી તે લૉક રહેશે.',
    sceneA11y: 'ફોકસ ટાઈમર ચાલે ત્યારે ધ્યાન ભટકાવતી એપ્સ લૉક થઈ જાય છે',
    focusMode: 'ફોકસ મોડ',
  },
  subjects: {
    title: '<accent>કંઈ પણ</accent> ભણો.',
    subtitle: 'હમણાં થોડા પસંદ કરો, બીજા ગમે ત્યારે ઉમેરો.',
    addPlaceholder: 'તમારો પોતાનો ઉમેરો',
    addA11y: 'વિષય ઉમેરો',
  },
  goal: {
    title: '<accent>નાની</accent> શરૂઆત કરો.',
    subtitle: 'રોજનું થોડું થોડું, મહિને ઘણું બધું.',
    weekly: 'અઠવાડિયે આશરે {{hours}} કલાક',
    presetEasy: 'સરળ શરૂઆત',
    presetSteady: 'સ્થિર',
    presetFocused: 'ફોકસ્ડ',
    presetA11y: '{{label}}, રોજ {{goal}}',
  },
  notifications: {
    title: '<accent>રોજ</accent> હાજર રહો.',
    subtitle: 'દિવસમાં એક વાર, {{time}} વાગ્યે. બીજું કંઈ નહીં.',
    timerTitle: '⚡ અભ્યાસ ચાલુ: {{subject}}',
    timerBody: '⏱\uFE0F સ્ટડી સેશન ચાલુ છે',
    pause: 'થોભાવો',
    stop: 'બંધ કરો',
  },
} as const;
