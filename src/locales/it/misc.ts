/**
 * Collects Italian text for several unrelated parts of the app, from screen titles and period tabs
 * to error, update and rating messages. The update texts come in pairs: the keys ending in Version
 * carry a version slot, and their partners read correctly when no version number is at hand, so a
 * wording change belongs in both. The starA11y keys end in plural categories: count 1 gives "1
 * stella" and 4 gives "4 stelle". Italian also has a "many" category, used for numbers such as
 * 1000000, which is why it repeats the "other" text. The line break inside idleBody is part of the
 * displayed string.
 */
export const misc = {
  close: 'Chiudi',
  closeMenu: 'Chiudi menu',
  goBack: 'Indietro',
  otherTab: {
    title: "Marlevo è aperta in un'altra scheda",
    advice: 'Chiudila lì per continuare qui.',
  },
  segments: {
    daily: 'Giorno',
    weekly: 'Settimana',
    monthly: 'Mese',
    advanced: 'Avanzate',
  },
  screens: {
    logSession: 'Registra una sessione',
    feedback: 'Invia feedback',
    sessionDetail: 'Dettagli sessione',
    widgets: 'Widget',
    focusAlarm: 'Sveglia di concentrazione',
    appBlocker: 'Blocco app',
    allSessions: 'Tutte le sessioni',
    shareRecap: 'Condividi i tuoi progressi',
    dailyGoals: 'Obiettivo per ogni giorno',
    rearrangeSubjects: 'Riordina materie',
  },
  errorBoundary: {
    title: 'Qualcosa è andato storto',
    message:
      "C'è stato un errore imprevisto, ma le sessioni salvate sono al sicuro. Riprova e, se il problema continua, riavvia l'app.",
    tryAgain: 'Riprova',
    full: "Su questo dispositivo non c'è più spazio. Liberane un po' e riprova.",
    damaged:
      "Il file con i tuoi dati di studio è danneggiato. Se riprovare non aiuta, reimposta i dati dell'app.",
    resetMessage:
      'Il file danneggiato viene messo da parte e ne inizia uno nuovo. Ciò che è sincronizzato o salvato online ritorna.',
  },
  update: {
    requiredTitle: 'Aggiornamento necessario',
    requiredMessage:
      "Per continuare serve una nuova versione di Marlevo. L'aggiornamento include esportazione/importazione, sincronizzazione automatica su più dispositivi e miglioramenti importanti.",
    requiredMessageVersion:
      "Per continuare serve una nuova versione ({{version}}) di Marlevo. L'aggiornamento include esportazione/importazione, sincronizzazione automatica su più dispositivi e miglioramenti importanti.",
    availableTitle: 'Aggiornamento disponibile',
    availableMessage:
      'È disponibile una nuova versione di Marlevo, con esportazione/importazione, sincronizzazione automatica su più dispositivi e altri miglioramenti.',
    availableMessageVersion:
      'È disponibile una nuova versione ({{version}}) di Marlevo, con esportazione/importazione, sincronizzazione automatica su più dispositivi e altri miglioramenti.',
    updateNow: 'Aggiorna ora',
    later: 'Più tardi',
  },
  rating: {
    idleBody:
      "Ce la mettiamo tutta per offrirti un'esperienza migliore.\nUna tua valutazione ci farebbe molto piacere.",
    lowTitle: 'Oh, no!',
    lowBody: 'Lasciaci un feedback, per favore.',
    highTitle: 'Anche noi ti adoriamo!',
    highBody: 'Grazie per il tuo feedback.',
    starA11y_one: '{{count}} stella',
    starA11y_many: '{{count}} stelle',
    starA11y_other: '{{count}} stelle',
    bestHint: 'Il massimo che possiamo avere :)',
    rateOnPlay: 'Valuta su Google Play',
    rate: 'Valuta',
  },
} as const;
