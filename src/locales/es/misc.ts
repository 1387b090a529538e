/**
 * Holds Spanish texts shared across the app: closing and going back, screen titles, the error
 * screen, update prompts and the rating dialog. Update messages come in pairs, and the Version one
 * needs {{version}}, so it suits only the case where that number is known. The starA11y forms
 * follow the Spanish plural categories: 1 gives "1 estrella", 4 gives "4 estrellas", and many
 * serves whole millions. A rating hardly reaches many, yet catalogueFaults reports it when
 * missing. The \n in idleBody is part of the layout, since line breaks are compared with English
 * too.
 */
export const misc = {
  close: 'Cerrar',
  closeMenu: 'Cerrar menú',
  goBack: 'Volver',
  otherTab: {
    title: 'Marlevo está abierto en otra pestaña',
    advice: 'Ciérralo allí para continuar aquí.',
  },
  segments: {
    daily: 'Diario',
    weekly: 'Semanal',
    monthly: 'Mensual',
    advanced: 'Avanzado',
  },
  screens: {
    logSession: 'Registrar sesión',
    feedback: 'Enviar comentarios',
    sessionDetail: 'Detalles de la sesión',
    widgets: 'Widgets',
    focusAlarm: 'Alarma de concentración',
    appBlocker: 'Bloqueador de apps',
    allSessions: 'Todas las sesiones',
    shareRecap: 'Comparte tu progreso',
    dailyGoals: 'Meta para cada día',
    rearrangeSubjects: 'Reordenar asignaturas',
  },
  errorBoundary: {
    title: 'Algo salió mal',
    message:
      'La app tuvo un error inesperado. Puedes intentarlo de nuevo y, si el problema continúa, reinicia la app.',
    tryAgain: 'Reintentar',
    full: 'No queda espacio en este dispositivo. Libera un poco y vuelve a intentarlo.',
    damaged:
      'El archivo con tus datos de estudio está dañado. Si reintentar no ayuda, restablece los datos de la app.',
    resetMessage:
      'El archivo dañado se guarda aparte y empieza uno nuevo. Lo que esté sincronizado o respaldado en línea vuelve.',
  },
  update: {
    requiredTitle: 'Actualización necesaria',
    requiredMessage:
      'Necesitas una nueva versión de Marlevo para continuar. Esta actualización incluye exportar/importar, sincronización automática entre varios dispositivos y mejoras importantes.',
    requiredMessageVersion:
      'Necesitas una nueva versión ({{version}}) de Marlevo para continuar. Esta actualización incluye exportar/importar, sincronización automática entre varios dispositivos y mejoras importantes.',
    availableTitle: 'Actualización disponible',
    availableMessage:
      'Hay una nueva versión de Marlevo con exportar/importar, sincronización automática entre varios dispositivos y más mejoras.',
    availableMessageVersion:
      'Hay una nueva versión ({{version}}) de Marlevo con exportar/importar, sincronización automática entre varios dispositivos y más mejoras.',
    updateNow: 'Actualizar ahora',
    later: 'Más tarde',
  },
  rating: {
    idleBody: 'Trabajamos duro para darte una mejor experiencia.\nNos encantaría que nos calificaras.',
    lowTitle: '¡Oh, no!',
    lowBody: 'Déjanos tus comentarios, por favor.',
    highTitle: '¡Nosotros también te queremos!',
    highBody: 'Gracias por tus comentarios.',
    starA11y_one: '{{count}} estrella',
    starA11y_many: '{{count}} estrellas',
    starA11y_other: '{{count}} estrellas',
    bestHint: '¡Lo mejor que podemos recibir! :)',
    rateOnPlay: 'Calificar en Google Play',
    rate: 'Calificar',
  },
} as const;
