/**
 * Collects German text for several unrelated places: navigation, screen titles, an error screen,
 * update prompts and a rating dialog. Both update messages come in two wordings, and the one
 * ending in Version needs a version argument; the plain one has no slot and reads correctly when
 * no number is known. The star label follows the i18next plural suffixes, where count picks the
 * form and also fills the slot: 1 gives "1 Stern", 4 gives "4 Sterne". Renaming a suffix would
 * break that lookup. The \n in idleBody is a real line break inside the string.
 */
export const misc = {
  close: 'Schließen',
  closeMenu: 'Menü schließen',
  goBack: 'Zurück',
  otherTab: {
    title: 'Marlevo ist in einem anderen Tab geöffnet',
    advice: 'Schließ es dort, dann geht es hier weiter.',
  },
  segments: {
    daily: 'Täglich',
    weekly: 'Wöchentlich',
    monthly: 'Monatlich',
    advanced: 'Erweitert',
  },
  screens: {
    logSession: 'Session eintragen',
    feedback: 'Feedback senden',
    sessionDetail: 'Session-Details',
    widgets: 'Widgets',
    focusAlarm: 'Fokus-Alarm',
    appBlocker: 'App-Blocker',
    allSessions: 'Alle Sessions',
    shareRecap: 'Teile deinen Fortschritt',
    dailyGoals: 'Ziel für jeden Tag',
    rearrangeSubjects: 'Fächer anordnen',
  },
  errorBoundary: {
    title: 'Etwas ist schiefgelaufen',
    message:
      'Deine gespeicherten Sessions sind sicher. Versuch es noch mal und starte die App neu, falls das öfter passiert.',
    tryAgain: 'Nochmal versuchen',
    full: 'Auf diesem Gerät ist kein Platz mehr. Schaff etwas Platz und versuch es dann noch mal.',
    damaged:
      'Die Datei mit deinen Lerndaten ist beschädigt. Wenn ein neuer Versuch nicht hilft, setz die App-Daten zurück.',
    resetMessage:
      'Die beschädigte Datei wird beiseitegelegt und eine neue begonnen. Was online synchronisiert oder gesichert ist, kommt zurück.',
  },
  update: {
    requiredTitle: 'Update erforderlich',
    requiredMessage:
      'Um weiterzumachen, brauchst du eine neue Version von Marlevo. Dieses Update bringt Export/Import, Auto-Sync auf mehreren Geräten und wichtige Verbesserungen.',
    requiredMessageVersion:
      'Um weiterzumachen, brauchst du eine neue Version ({{version}}) von Marlevo. Dieses Update bringt Export/Import, Auto-Sync auf mehreren Geräten und wichtige Verbesserungen.',
    availableTitle: 'Update verfügbar',
    availableMessage:
      'Es gibt eine neue Version von Marlevo mit Export/Import, Auto-Sync auf mehreren Geräten und weiteren Verbesserungen.',
    availableMessageVersion:
      'Es gibt eine neue Version ({{version}}) von Marlevo mit Export/Import, Auto-Sync auf mehreren Geräten und weiteren Verbesserungen.',
    updateNow: 'Jetzt updaten',
    later: 'Später',
  },
  rating: {
    idleBody:
      'Wir geben alles, um die App noch besser zu machen.\nÜber deine Bewertung würden wir uns sehr freuen.',
    lowTitle: 'Oh nein!',
    lowBody: 'Bitte gib uns kurz Feedback.',
    highTitle: 'Wir mögen dich auch!',
    highBody: 'Danke für dein Feedback.',
    starA11y_one: '{{count}} Stern',
    starA11y_other: '{{count}} Sterne',
    bestHint: "Besser geht's nicht :)",
    rateOnPlay: 'Bei Google Play bewerten',
    rate: 'Bewerten',
  },
} as const;
