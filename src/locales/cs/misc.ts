/**
 * Czech text for navigation, screen titles, the error screen, update prompts and the rating
 * dialog. The star label has four plural forms, picked from `count` by the suffix: 1 gives "1
 * hvězdička", 3 takes `_few` for "3 hvězdičky", 5 takes `_other` for "5 hvězdiček", and `_many`
 * covers fractions, so dropping a form breaks the grammar for its numbers. Both update messages
 * come in pairs, with and without `{{version}}`, because the number sits in parentheses that would
 * be left empty without a value; a change of wording belongs in both. The `\n` in `idleBody` is a
 * deliberate line break.
 */
export const misc = {
  close: 'Zavřít',
  closeMenu: 'Zavřít nabídku',
  goBack: 'Zpět',
  otherTab: {
    title: 'Marlevo už běží na jiné kartě',
    advice: 'Zavři ho tam a bude pokračovat tady.',
  },
  segments: {
    daily: 'Den',
    weekly: 'Týden',
    monthly: 'Měsíc',
    advanced: 'Pokročilé',
  },
  screens: {
    logSession: 'Zapsat relaci',
    feedback: 'Poslat zpětnou vazbu',
    sessionDetail: 'Detail relace',
    widgets: 'Widgety',
    focusAlarm: 'Budík soustředění',
    appBlocker: 'Blokování aplikací',
    allSessions: 'Všechny relace',
    shareRecap: 'Sdílej svůj pokrok',
    dailyGoals: 'Cíl pro každý den',
    rearrangeSubjects: 'Seřadit předměty',
  },
  errorBoundary: {
    title: 'Něco se pokazilo',
    message:
      'Tvoje uložené relace jsou v bezpečí. Zkus to znovu, a pokud se to bude opakovat, restartuj aplikaci.',
    tryAgain: 'Zkusit znovu',
    full: 'V tomto zařízení už není místo. Uvolni trochu místa a zkus to znovu.',
    damaged: 'Soubor s tvými daty o učení je poškozený. Pokud další pokus nepomůže, vymaž data aplikace.',
    resetMessage:
      'Poškozený soubor se odloží stranou a začne nový. Co je synchronizované nebo zálohované online, se vrátí.',
  },
  update: {
    requiredTitle: 'Je nutná aktualizace',
    requiredMessage:
      'K pokračování je potřeba nová verze aplikace Marlevo. Přináší export a import, automatickou synchronizaci mezi více zařízeními a důležitá vylepšení.',
    requiredMessageVersion:
      'K pokračování je potřeba nová verze ({{version}}) aplikace Marlevo. Přináší export a import, automatickou synchronizaci mezi více zařízeními a důležitá vylepšení.',
    availableTitle: 'Je tu aktualizace',
    availableMessage:
      'Vyšla nová verze aplikace Marlevo s exportem a importem, automatickou synchronizací mezi více zařízeními a dalšími vylepšeními.',
    availableMessageVersion:
      'Vyšla nová verze ({{version}}) aplikace Marlevo s exportem a importem, automatickou synchronizací mezi více zařízeními a dalšími vylepšeními.',
    updateNow: 'Aktualizovat',
    later: 'Později',
  },
  rating: {
    idleBody: 'Snažíme se, aby se ti aplikace používala co nejlíp.\nMoc nás potěší, když nás ohodnotíš.',
    lowTitle: 'Ale ne!',
    lowBody: 'Napiš nám prosím, co zlepšit.',
    highTitle: 'Taky tě máme rádi!',
    highBody: 'Díky za tvou zpětnou vazbu.',
    starA11y_one: '{{count}} hvězdička',
    starA11y_few: '{{count}} hvězdičky',
    starA11y_many: '{{count}} hvězdičky',
    starA11y_other: '{{count}} hvězdiček',
    bestHint: 'Víc si přát nemůžeme :)',
    rateOnPlay: 'Ohodnotit na Google Play',
    rate: 'Ohodnotit',
  },
} as const;
