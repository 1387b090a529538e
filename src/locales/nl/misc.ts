/**
 * Collects Dutch texts for screen titles, period tabs, the second-tab notice, crash recovery,
 * update prompts and the rating dialog. Update messages come in pairs: the Version variant has a
 * {{version}} slot, and its plain twin reads correctly when no version number is at hand, so
 * wording changes belong in both. The star label is split by plural suffix, so a count of 1 gives
 * "1 ster" and 4 gives "4 sterren". The "\n" in rating.idleBody is a real line break. The
 * errorBoundary texts tell users what happens to their data, including that a damaged file is kept
 * aside, so they must stay in step with the recovery behaviour.
 */
export const misc = {
  close: 'Sluiten',
  closeMenu: 'Menu sluiten',
  goBack: 'Terug',
  otherTab: {
    title: 'Marlevo is open in een ander tabblad',
    advice: 'Sluit het daar, dan gaat het hier verder.',
  },
  segments: {
    daily: 'Dag',
    weekly: 'Week',
    monthly: 'Maand',
    advanced: 'Geavanceerd',
  },
  screens: {
    logSession: 'Sessie toevoegen',
    feedback: 'Feedback sturen',
    sessionDetail: 'Sessiedetails',
    widgets: 'Widgets',
    focusAlarm: 'Focusalarm',
    appBlocker: 'App Blocker',
    allSessions: 'Alle sessies',
    shareRecap: 'Deel je voortgang',
    dailyGoals: 'Doel per dag',
    rearrangeSubjects: 'Vakken herschikken',
  },
  errorBoundary: {
    title: 'Er ging iets mis',
    message:
      'De app liep tegen een onverwachte fout aan, maar je opgeslagen sessies zijn veilig. Probeer het opnieuw. Blijft dit gebeuren? Herstart dan de app.',
    tryAgain: 'Opnieuw proberen',
    full: 'Er is geen ruimte meer op dit apparaat. Maak wat ruimte vrij en probeer het opnieuw.',
    damaged:
      'Het bestand met je studiegegevens is beschadigd. Helpt opnieuw proberen niet? Wis dan de app-gegevens.',
    resetMessage:
      'Het beschadigde bestand wordt apart bewaard en er begint een nieuw. Wat online is gesynchroniseerd of geback-upt, komt terug.',
  },
  update: {
    requiredTitle: 'Update vereist',
    requiredMessage:
      'Je hebt een nieuwe versie van Marlevo nodig om verder te gaan. Deze update bevat exporteren/importeren, automatische sync tussen meerdere apparaten en belangrijke verbeteringen.',
    requiredMessageVersion:
      'Je hebt een nieuwe versie ({{version}}) van Marlevo nodig om verder te gaan. Deze update bevat exporteren/importeren, automatische sync tussen meerdere apparaten en belangrijke verbeteringen.',
    availableTitle: 'Update beschikbaar',
    availableMessage:
      'Er is een nieuwe versie van Marlevo beschikbaar, met exporteren/importeren, automatische sync tussen meerdere apparaten en nog meer verbeteringen.',
    availableMessageVersion:
      'Er is een nieuwe versie ({{version}}) van Marlevo beschikbaar, met exporteren/importeren, automatische sync tussen meerdere apparaten en nog meer verbeteringen.',
    updateNow: 'Nu updaten',
    later: 'Later',
  },
  rating: {
    idleBody: 'We werken hard om de app steeds fijner te maken.\nWe zouden erg blij zijn met je beoordeling.',
    lowTitle: 'O nee!',
    lowBody: 'Laat alsjeblieft wat feedback voor ons achter.',
    highTitle: 'Wij vinden jou ook top!',
    highBody: 'Bedankt voor je feedback.',
    starA11y_one: '{{count}} ster',
    starA11y_other: '{{count}} sterren',
    bestHint: 'Beter kan niet :)',
    rateOnPlay: 'Beoordeel op Google Play',
    rate: 'Beoordelen',
  },
} as const;
