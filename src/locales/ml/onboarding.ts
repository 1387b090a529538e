/**
 * Holds the Malayalam text of the onboarding flow, with the same step groups and slot names as the
 * Korean table, so one screen can read either. Word order differs by language: stepOf puts the
 * step first here, so step 2 of 5 ends in 2 / 5. The accent tags can sit anywhere in a title, at
 * the end in groups, but must stay paired. Metric values are fixed samples using short units, മ
 * for hours and മി for minutes, and should keep matching the other language's figures, such as 34
 * out of 104. The suffix after the time slot attaches directly to the inserted time.
 */
export const onboarding = {
  goBack: 'തിരികെ പോകുക',
  stepOf: 'ഘട്ടം {{step}} / {{total}}',
  fallbackSubject: 'പഠനം',
  getStarted: 'തുടങ്ങാം',
  allowNotifications: 'അറിയിപ്പുകൾ അനുവദിക്കൂ',
  continue: 'തുടരുക',
  notNow: 'ഇപ്പോൾ വേണ്ട',
  notNowA11y: 'ഇപ്പോൾ വേണ്ട, അറിയിപ്പുകൾ ഓണാക്കാതെ തുടരുക',
  welcome: {
    title: '<accent>Marlevo</accent>-ലേക്ക് സ്വാഗതം',
    subtitle: 'നിങ്ങൾ ശരിക്കും ആസ്വദിക്കുന്ന,\nശ്രദ്ധയോടെയുള്ള പഠനശീലം വളർത്തൂ.',
  },
  groups: {
    title: 'ഒരുമിച്ച് <accent>പഠിക്കാം.</accent>',
    subtitle: 'ഗ്രൂപ്പുകളിൽ ചേർന്ന് പ്രതിവാര ലീഡർബോർഡിൽ മുന്നേറൂ.',
    sampleGroup: 'സ്റ്റഡി ബഡ്ഡീസ്',
    sceneA11y: 'ഒരു പഠന ഗ്രൂപ്പിന്റെ പ്രതിവാര ലീഡർബോർഡും ഇപ്പോൾ പഠിക്കുന്ന കൂട്ടുകാരും',
  },
  metricsStep: {
    title: '<accent>എല്ലാം</accent> ട്രാക്ക് ചെയ്യൂ.',
    subtitle: 'സ്ട്രീക്ക്, സമയം, വിഷയങ്ങൾ — എല്ലാം തനിയെ.',
  },
  metrics: {
    currentStreak: {
      label: 'നിലവിലെ സ്ട്രീക്ക്',
      value: '12 ദിവസം',
    },
    timeFocused: {
      label: 'ഫോക്കസ് സമയം',
      value: '1മ 40മി',
    },
    bestDay: {
      label: 'മികച്ച ദിവസം',
      value: '3മ 20മി',
    },
    momentum: {
      label: 'മൊമെന്റം',
      value: '1.4x',
    },
    longestSession: {
      label: 'ഏറ്റവും നീണ്ട സെഷൻ',
      value: '2മ 15മി',
    },
    goldenHours: {
      label: 'ഗോൾഡൻ അവേഴ്സ്',
      value: 'ബുധൻ 9 AM',
    },
    topSubject: {
      label: 'പ്രധാന വിഷയം',
      value: 'ഗണിതം',
    },
    focusPunchCard: {
      label: 'ഫോക്കസ് പഞ്ച് കാർഡ്',
      value: 'പീക്ക് 9 AM',
    },
    activeDays: {
      label: 'സജീവ ദിവസങ്ങൾ',
      value: '30-ൽ 21',
    },
    sessionDepth: {
      label: 'സെഷന്റെ ആഴം',
      value: 'മീഡിയൻ 45മി',
    },
    personalRecords: {
      label: 'വ്യക്തിഗത റെക്കോർഡുകൾ',
      value: 'ഇതുവരെ',
    },
    subjectDeepDive: {
      label: 'വിഷയങ്ങൾ വിശദമായി',
      value: '6 വിഷയങ്ങൾ',
    },
    peakHour: {
      label: 'പീക്ക് സമയം',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'ആക്റ്റിവിറ്റി കലണ്ടർ',
      value: '128 സെഷനുകൾ',
    },
    weeklyProgress: {
      label: 'പ്രതിവാര പുരോഗതി',
      value: '12മ 30മി',
    },
    subjectEvolution: {
      label: 'വിഷയങ്ങളിലെ മാറ്റം',
      value: '+2.4മ',
    },
    goalsHit: {
      label: 'നേടിയ ലക്ഷ്യങ്ങൾ',
      value: '18 തവണ',
    },
    dailyAverage: {
      label: 'ദിവസ ശരാശരി',
      value: '2മ 16മി',
    },
    averageSession: {
      label: 'ശരാശരി സെഷൻ',
      value: '38മി',
    },
    achievementsEarned: {
      label: 'സ്വന്തമാക്കിയ നേട്ടങ്ങൾ',
      value: '104-ൽ 34',
    },
  },
  appBlocker: {
    title: '<accent>ആപ്പുകൾ</accent> ബ്ലോക്ക് ചെയ്യൂ.',
    subtitle: 'ടൈമർ തീരുന്നതുവരെ അവ ലോക്കായിരിക്കും.',
    sceneA11y: 'ഫോക്കസ് ടൈമർ ഓടുമ്പോൾ ശ്രദ്ധ തിരിക്കുന്ന ആപ്പുകൾ ലോക്കാകുന്നു',
    focusMode: 'ഫോക്കസ് മോഡ്',
  },
  subjects: {
    title: '<accent>എന്തും</accent> പഠിക്കൂ.',
    subtitle: 'ഇപ്പോൾ ചിലത് തിരഞ്ഞെടുക്കൂ, ബാക്കി പിന്നീട് ചേർക്കാം.',
    addPlaceholder: 'സ്വന്തം വിഷയം ചേർക്കൂ',
    addA11y: 'വിഷയം ചേർക്കുക',
  },
  goal: {
    title: '<accent>ചെറുതായി</accent> തുടങ്ങൂ.',
    subtitle: 'ചെറിയ ദിവസങ്ങൾ ചേർന്ന് വലിയ മാസങ്ങളാകും.',
    weekly: 'ആഴ്ചയിൽ ഏകദേശം {{hours}} മണിക്കൂർ',
    presetEasy: 'എളുപ്പം',
    presetSteady: 'സ്ഥിരം',
    presetFocused: 'ഏകാഗ്രം',
    presetA11y: '{{label}}, ദിവസവും {{goal}}',
  },
  notifications: {
    title: '<accent>ദിവസവും</accent> പഠിക്കൂ.',
    subtitle: 'ദിവസത്തിൽ ഒരിക്കൽ, {{time}}-ന്. വേറെ ശല്യമില്ല.',
    timerTitle: '⚡ പഠിക്കുന്നു: {{subject}}',
    timerBody: '⏱️ പഠന സെഷൻ നടക്കുന്നു',
    pause: 'പോസ് ചെയ്യൂ',
    stop: 'നിർത്തൂ',
  },
} as const;
