/**
 * Gathers French text shared across the app: screen titles, the crash screen, update prompts and
 * the rating dialog. Each update message exists with and without `{{version}}`, so a prompt with
 * no known version still reads as a full sentence. The `starA11y` suffixes are plural categories
 * chosen by `count`; French puts 0 and 1 in `one`, so 1 gives "1 étoile" and 4 gives "4 étoiles",
 * while `many` serves numbers such as one million. The `errorBoundary` texts promise that saved
 * sessions are kept and that a damaged file is set aside on reset, so they have to change along
 * with that behaviour.
 */
export const misc = {
  close: 'Fermer',
  closeMenu: 'Fermer le menu',
  goBack: 'Retour',
  otherTab: {
    title: 'Marlevo est ouvert dans un autre onglet',
    advice: 'Ferme-le là-bas pour continuer ici.',
  },
  segments: {
    daily: 'Jour',
    weekly: 'Semaine',
    monthly: 'Mois',
    advanced: 'Avancé',
  },
  screens: {
    logSession: 'Ajouter une session',
    feedback: 'Envoyer un avis',
    sessionDetail: 'Détails de la session',
    widgets: 'Widgets',
    focusAlarm: 'Alarme de concentration',
    appBlocker: "Bloqueur d'apps",
    allSessions: 'Toutes les sessions',
    shareRecap: 'Partage tes progrès',
    dailyGoals: 'Objectif par jour',
    rearrangeSubjects: 'Réorganiser les matières',
  },
  errorBoundary: {
    title: 'Un problème est survenu',
    message:
      "Tes sessions enregistrées sont en sécurité. Réessaie et, si le problème persiste, redémarre l'application.",
    tryAgain: 'Réessayer',
    full: "Il n'y a plus de place sur cet appareil. Libère un peu d'espace, puis réessaie.",
    damaged:
      "Le fichier de tes données d'étude est endommagé. Si réessayer n'aide pas, réinitialise les données.",
    resetMessage:
      'Le fichier endommagé est mis de côté et un nouveau commence. Ce qui est synchronisé ou sauvegardé en ligne revient.',
  },
  update: {
    requiredTitle: 'Mise à jour requise',
    requiredMessage:
      "Une nouvelle version de Marlevo est nécessaire pour continuer. Cette mise à jour apporte l'export/import, la synchronisation automatique sur plusieurs appareils et d'importantes améliorations.",
    requiredMessageVersion:
      "Une nouvelle version ({{version}}) de Marlevo est nécessaire pour continuer. Cette mise à jour apporte l'export/import, la synchronisation automatique sur plusieurs appareils et d'importantes améliorations.",
    availableTitle: 'Mise à jour disponible',
    availableMessage:
      "Une nouvelle version de Marlevo est disponible, avec l'export/import, la synchronisation automatique sur plusieurs appareils et d'autres améliorations.",
    availableMessageVersion:
      "Une nouvelle version ({{version}}) de Marlevo est disponible, avec l'export/import, la synchronisation automatique sur plusieurs appareils et d'autres améliorations.",
    updateNow: 'Mettre à jour',
    later: 'Plus tard',
  },
  rating: {
    idleBody:
      "On travaille dur pour t'offrir la meilleure expérience.\nÇa nous aiderait beaucoup que tu nous notes.",
    lowTitle: 'Oh non\u00a0!',
    lowBody: 'Laisse-nous un petit commentaire.',
    highTitle: "Nous aussi, on t'aime bien\u00a0!",
    highBody: 'Merci pour ton avis.',
    starA11y_one: '{{count}} étoile',
    starA11y_many: '{{count}} étoiles',
    starA11y_other: '{{count}} étoiles',
    bestHint: 'La meilleure note possible\u00a0:)',
    rateOnPlay: 'Noter sur Google Play',
    rate: 'Noter',
  },
} as const;
