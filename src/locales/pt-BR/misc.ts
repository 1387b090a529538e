/**
 * Holds Brazilian Portuguese text for screen titles, the error screen, app updates and the rating
 * prompt. The update messages come in pairs: the Version form needs a {{version}} value, and the
 * plain form reads correctly without one. Star labels vary by plural category; Portuguese puts 0
 * and 1 under one, giving "1 estrela", while 4 falls under other, giving "4 estrelas". The many
 * category covers numbers such as a million and repeats the other text. The reset message promises
 * that the damaged file is kept apart and synced data returns, so it must change if that behaviour
 * does.
 */
export const misc = {
  close: 'Fechar',
  closeMenu: 'Fechar menu',
  goBack: 'Voltar',
  otherTab: {
    title: 'O Marlevo está aberto em outra aba',
    advice: 'Feche-o por lá para continuar aqui.',
  },
  segments: {
    daily: 'Diário',
    weekly: 'Semanal',
    monthly: 'Mensal',
    advanced: 'Avançado',
  },
  screens: {
    logSession: 'Registrar sessão',
    feedback: 'Enviar feedback',
    sessionDetail: 'Detalhes da sessão',
    widgets: 'Widgets',
    focusAlarm: 'Alarme de foco',
    appBlocker: 'Bloqueador de apps',
    allSessions: 'Todas as sessões',
    shareRecap: 'Compartilhe o seu progresso',
    dailyGoals: 'Meta para Cada Dia',
    rearrangeSubjects: 'Reorganizar matérias',
  },
  errorBoundary: {
    title: 'Algo deu errado',
    message:
      'O app encontrou um erro inesperado. Você pode tentar de novo e, se o problema continuar, reinicie o app.',
    tryAgain: 'Tentar de novo',
    full: 'Não há mais espaço neste dispositivo. Libere um pouco e tente de novo.',
    damaged:
      'O arquivo com seus dados de estudo está danificado. Se tentar de novo não resolver, apague os dados do app.',
    resetMessage:
      'O arquivo danificado fica guardado à parte e um novo começa. O que está sincronizado ou salvo online volta.',
  },
  update: {
    requiredTitle: 'Atualização necessária',
    requiredMessage:
      'Uma nova versão do Marlevo é necessária para continuar. Esta atualização traz exportação/importação, sincronização automática entre vários dispositivos e melhorias importantes.',
    requiredMessageVersion:
      'Uma nova versão ({{version}}) do Marlevo é necessária para continuar. Esta atualização traz exportação/importação, sincronização automática entre vários dispositivos e melhorias importantes.',
    availableTitle: 'Atualização disponível',
    availableMessage:
      'Uma nova versão do Marlevo está disponível, com exportação/importação, sincronização automática entre vários dispositivos e outras melhorias.',
    availableMessageVersion:
      'Uma nova versão ({{version}}) do Marlevo está disponível, com exportação/importação, sincronização automática entre vários dispositivos e outras melhorias.',
    updateNow: 'Atualizar agora',
    later: 'Depois',
  },
  rating: {
    idleBody:
      'Estamos trabalhando duro para oferecer uma experiência melhor.\nFicaríamos muito felizes se você nos avaliasse.',
    lowTitle: 'Ah, não!',
    lowBody: 'Deixe um feedback para a gente, por favor.',
    highTitle: 'A gente também gosta de você!',
    highBody: 'Obrigado pelo seu feedback.',
    starA11y_one: '{{count}} estrela',
    starA11y_many: '{{count}} estrelas',
    starA11y_other: '{{count}} estrelas',
    bestHint: 'O melhor que podemos receber :)',
    rateOnPlay: 'Avaliar no Google Play',
    rate: 'Avaliar',
  },
} as const;
