/**
 * Supplies the Tamil text of the first-run steps, from the welcome through groups, metrics, app
 * blocking, subjects and goal to notifications. Titles wrap one phrase in a paired accent tag,
 * placed wherever Tamil word order needs the emphasis, so both halves must move together when a
 * title is reworded. The newline in the welcome subtitle is a deliberate break in the text. Values
 * under metrics are fixed samples with no slots: the achievements one reads as 34 out of 104 and
 * follows no real count. By contrast, stepOf, weekly, presetA11y and the reminder subtitle take
 * runtime values, with Tamil suffixes attached directly to the slot.
 */
export const onboarding = {
  goBack: 'பின் செல்',
  stepOf: 'படி {{step}} / {{total}}',
  fallbackSubject: 'படிப்பு',
  getStarted: 'தொடங்குவோம்',
  allowNotifications: 'அறிவிப்புகளை அனுமதி',
  continue: 'தொடர்க',
  notNow: 'இப்போது வேண்டாம்',
  notNowA11y: 'இப்போது வேண்டாம், அறிவிப்புகள் ஆஃப் நிலையிலேயே இருக்கட்டும்',
  welcome: {
    title: '<accent>Marlevo</accent>-க்கு வரவேற்கிறோம்',
    subtitle: 'நீங்கள் உண்மையாகவே ரசிக்கும்\nகவனமான படிப்புப் பழக்கத்தை உருவாக்குங்கள்.',
  },
  groups: {
    title: 'ஒன்றாகப் <accent>படி.</accent>',
    subtitle: 'குழுக்களில் சேர்ந்து வாராந்திர லீடர்போர்டில் முன்னேறுங்கள்.',
    sampleGroup: 'படிப்பு நண்பர்கள்',
    sceneA11y: 'ஒரு படிப்புக் குழுவின் வாராந்திர லீடர்போர்டு, அதில் இப்போது படிக்கும் நண்பர்கள்',
  },
  metricsStep: {
    title: '<accent>எல்லாவற்றையும்</accent> டிராக் செய்யுங்கள்.',
    subtitle: 'ஸ்ட்ரீக், மணிநேரம், பாடங்கள் — எல்லாம் தானாக.',
  },
  metrics: {
    currentStreak: {
      label: 'தற்போதைய ஸ்ட்ரீக்',
      value: '12 நாட்கள்',
    },
    timeFocused: {
      label: 'ஃபோகஸ் நேரம்',
      value: '1ம 40நி',
    },
    bestDay: {
      label: 'சிறந்த நாள்',
      value: '3ம 20நி',
    },
    momentum: {
      label: 'வேகம்',
      value: '1.4x',
    },
    longestSession: {
      label: 'நீண்ட செஷன்',
      value: '2ம 15நி',
    },
    goldenHours: {
      label: 'பொன்னான நேரம்',
      value: 'புதன் 9 AM',
    },
    topSubject: {
      label: 'முதன்மைப் பாடம்',
      value: 'கணிதம்',
    },
    focusPunchCard: {
      label: 'ஃபோகஸ் பஞ்ச் கார்டு',
      value: 'உச்சம் 9 AM',
    },
    activeDays: {
      label: 'செயலில் நாட்கள்',
      value: '30-ல் 21',
    },
    sessionDepth: {
      label: 'செஷன் ஆழம்',
      value: 'நடுநிலை 45நி',
    },
    personalRecords: {
      label: 'தனிப்பட்ட சாதனைகள்',
      value: 'எல்லா காலமும்',
    },
    subjectDeepDive: {
      label: 'பாட ஆய்வு',
      value: '6 பாடங்கள்',
    },
    peakHour: {
      label: 'உச்ச நேரம்',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'செயல்பாட்டு காலண்டர்',
      value: '128 செஷன்கள்',
    },
    weeklyProgress: {
      label: 'வார முன்னேற்றம்',
      value: '12ம 30நி',
    },
    subjectEvolution: {
      label: 'பாட வளர்ச்சி',
      value: '+2.4ம',
    },
    goalsHit: {
      label: 'எட்டிய இலக்குகள்',
      value: '18 முறை',
    },
    dailyAverage: {
      label: 'தினசரி சராசரி',
      value: '2ம 16நி',
    },
    averageSession: {
      label: 'சராசரி செஷன்',
      value: '38நி',
    },
    achievementsEarned: {
      label: 'பெற்ற சாதனைகள்',
      value: '104-ல் 34',
    },
  },
  appBlocker: {
    title: '<accent>ஆப்களை</accent> பிளாக் செய்யுங்கள்.',
    subtitle: 'டைமர் முடியும் வரை அவை பூட்டியே இருக்கும்.',
    sceneA11y: 'ஃபோகஸ் டைமர் ஓடும்போது கவனத்தைச் சிதறடிக்கும் ஆப்கள் பூட்டப்படும்',
    focusMode: 'ஃபோகஸ் மோடு',
  },
  subjects: {
    title: '<accent>எதையும்</accent> படியுங்கள்.',
    subtitle: 'இப்போது சிலவற்றைத் தேர்வுசெய்யுங்கள், மற்றவற்றைப் பிறகு சேர்க்கலாம்.',
    addPlaceholder: 'நீங்களே சேர்க்கவும்',
    addA11y: 'பாடத்தைச் சேர்',
  },
  goal: {
    title: '<accent>சிறிதாகத்</accent> தொடங்குங்கள்.',
    subtitle: 'தினமும் கொஞ்சம் படித்தால், மாத முடிவில் மலையளவு.',
    weekly: 'வாரத்திற்கு சுமார் {{hours}}ம',
    presetEasy: 'எளிய தொடக்கம்',
    presetSteady: 'சீரானது',
    presetFocused: 'தீவிரம்',
    presetA11y: '{{label}}, நாளுக்கு {{goal}}',
  },
  notifications: {
    title: '<accent>தினமும்</accent> வாருங்கள்.',
    subtitle: 'தினமும் ஒருமுறை {{time}}-க்கு. வேறெதுவும் இல்லை.',
    timerTitle: '⚡ படிக்கிறீர்கள்: {{subject}}',
    timerBody: '⏱️ படிப்பு செஷன் நடக்கிறது',
    pause: 'இடைநிறுத்து',
    stop: 'நிறுத்து',
  },
} as const;
