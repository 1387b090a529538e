/**
 * Supplies Gujarati text for screen titles, the crash screen, update prompts and the rating
 * dialog. Update messages come in pairs that differ only by a `{{version}}` slot in parentheses,
 * so the plain one serves when no version number is at hand, and a change to one wording belongs
 * in its twin too. `starA11y_one` and `starA11y_other` follow the i18next plural suffixes; both
 * read the same here, yet both keys are needed because the suffix is picked from `count`. The
 * crash texts make promises about user data: saved sessions survive, and a reset sets the damaged
 * file aside before starting a new one.
 */
export const misc = {
  close: 'બંધ કરો',
  closeMenu: 'મેનૂ બંધ કરો',
  goBack: 'પાછા જાઓ',
  segments: {
    daily: 'દૈનિક',
    weekly: 'સાપ્તાહિક',
    monthly: 'માસિક',
    advanced: 'એડવાન્સ્ડ',
  },
  screens: {
    logSession: 'સેશન ઉમેરો',
    feedback: 'ફીડબેક મોકલો',
    sessionDetail: 'સેશનની વિગતો',
    widgets: 'વિજેટ',
    focusAlarm: 'ફોકસ એલાર્મ',
    appBlocker: 'એપ બ્લૉકર',
    allSessions: 'બધાં સેશન',
    shareRecap: 'તમારી પ્રગતિ શેર કરો',
    dailyGoals: 'દરેક દિવસનું લક્ષ્ય',
    rearrangeSubjects: 'વિષયોનો ક્રમ બદલો',
  },
  errorBoundary: {
    title: 'કંઈક ખોટું થયું',
    message: 'તમે સેવ કરેલાં સેશન સુરક્ષિત છે. ફરી પ્રયાસ કરો, અને આવું વારંવાર થાય તો એપ ફરી શરૂ કરો.',
    tryAgain: 'ફરી પ્રયાસ કરો',
    damaged: 'તમારા અભ્યાસના ડેટાની ફાઇલ બગડી ગઈ છે. ફરી પ્રયાસથી કામ ન થાય તો એપનો ડેટા રીસેટ કરો.',
    resetMessage: 'બગડેલી ફાઇલ અલગ રખાશે અને નવી શરૂ થશે. જે ઓનલાઇન સિંક કે બેકઅપ થયેલું છે તે પાછું આવશે.',
  },
  update: {
    requiredTitle: 'અપડેટ જરૂરી છે',
    requiredMessage:
      'આગળ વધવા Marlevo નું નવું વર્ઝન જરૂરી છે. આ અપડેટમાં એક્સપોર્ટ/ઇમ્પોર્ટ, એકથી વધુ ડિવાઇસ પર ઑટો-સિંક અને મહત્વના સુધારા છે.',
    requiredMessageVersion:
      'આગળ વધવા Marlevo નું નવું વર્ઝન ({{version}}) જરૂરી છે. આ અપડેટમાં એક્સપોર્ટ/ઇમ્પોર્ટ, એકથી વધુ ડિવાઇસ પર ઑટો-સિંક અને મહત્વના સુધારા છે.',
    availableTitle: 'અપડેટ ઉપલબ્ધ છે',
    availableMessage:
      'Marlevo નું નવું વર્ઝન ઉપલબ્ધ છે — એક્સપોર્ટ/ઇમ્પોર્ટ, એકથી વધુ ડિવાઇસ પર ઑટો-સિંક અને બીજા સુધારા સાથે.',
    availableMessageVersion:
      'Marlevo નું નવું વર્ઝન ({{version}}) ઉપલબ્ધ છે — એક્સપોર્ટ/ઇમ્પોર્ટ, એકથી વધુ ડિવાઇસ પર ઑટો-સિંક અને બીજા સુધારા સાથે.',
    updateNow: 'હમણાં અપડેટ કરો',
    later: 'પછી',
  },
  rating: {
    idleBody: 'તમને વધુ સારો અનુભવ મળે તે માટે અમે ખૂબ મહેનત કરીએ છીએ.\nતમે અમને રેટ કરશો તો અમને બહુ ગમશે.',
    lowTitle: 'અરે, ના!',
    lowBody: 'કૃપા કરીને અમને થોડો ફીડબેક આપો.',
    highTitle: 'અમને પણ તમે ગમો છો!',
    highBody: 'તમારા ફીડબેક બદલ આભાર.',
    starA11y_one: '{{count}} સ્ટાર',
    starA11y_other: '{{count}} સ્ટાર',
    bestHint: 'આનાથી વધુ સારું શું હોય :)',
    rateOnPlay: 'Google Play પર રેટ કરો',
    rate: 'રેટ કરો',
  },
} as const;
