/**
 * Provides the Brazilian Portuguese text for achievements, levels, medals and XP. Plural keys end
 * in _one, _many or _other; under the CLDR rules for Portuguese, 0 and 1 both take _one, while
 * _many covers round millions, so it repeats the _other wording here. Progress texts display done
 * and goal, yet the form is picked by a separate count: with goal 10 and count 10, done 3 reads "3
 * de 10 sessões". The leading spaces in xpSuffix and daySuffix separate them from the number
 * before them. Many item keys carry their threshold, as sessions_100 does, so the number in the
 * description must match it.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Seus totais e próximas',
    nextUp: 'Próximas',
    collections: 'Coleções',
    levelCostFootnote: 'Cada nível custa mais que o anterior.',
    xpHistory: 'Histórico de XP',
    historySubtitle_one: '{{xp}} XP de {{count}} conquista',
    historySubtitle_many: '{{xp}} XP de {{count}} conquistas',
    historySubtitle_other: '{{xp}} XP de {{count}} conquistas',
  },
  levelCard: {
    aboutLevels: 'Sobre os níveis',
    level: 'Nível',
    xpSuffix: ' XP',
    topLevel: 'Nível máximo alcançado.',
    xpToLevel: '{{xp}} XP para o nível {{level}}',
    medalA11y: '{{count}} {{medal}}, ver todas',
    earnedOfTotal: '{{earned}} de {{total}} obtidas',
    xpHistory: 'Histórico de XP',
  },
  levelsSheet: {
    title: 'Níveis',
    subtitle_one: '{{count}} nível · cada um custa mais que o anterior',
    subtitle_many: '{{count}} níveis · cada um custa mais que o anterior',
    subtitle_other: '{{count}} níveis · cada um custa mais que o anterior',
    intro:
      'Cada conquista que você ganha soma XP, e é o seu XP que define seu nível. Os níveis vêm do que você conclui, nunca do tempo que passa no app.',
    start: 'Início',
    xpAmount: '{{xp}} XP',
    you: 'Você',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Obtida · +{{xp}} XP',
    notYet: 'Ainda não · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} de {{goal}}',
    sessions_one: '{{done}} de {{goal}} sessão',
    sessions_many: '{{done}} de {{goal}} sessões',
    sessions_other: '{{done}} de {{goal}} sessões',
    days_one: '{{done}} de {{goal}} dia',
    days_many: '{{done}} de {{goal}} dias',
    days_other: '{{done}} de {{goal}} dias',
    subjects_one: '{{done}} de {{goal}} matéria',
    subjects_many: '{{done}} de {{goal}} matérias',
    subjects_other: '{{done}} de {{goal}} matérias',
    weeks_one: '{{done}} de {{goal}} semana',
    weeks_many: '{{done}} de {{goal}} semanas',
    weeks_other: '{{done}} de {{goal}} semanas',
    months_one: '{{done}} de {{goal}} mês',
    months_many: '{{done}} de {{goal}} meses',
    months_other: '{{done}} de {{goal}} meses',
  },
  nextUp: {
    sessionsToGo_one: 'Falta {{count}} sessão',
    sessionsToGo_many: 'Faltam {{count}} sessões',
    sessionsToGo_other: 'Faltam {{count}} sessões',
    daysToGo_one: 'Falta {{count}} dia',
    daysToGo_many: 'Faltam {{count}} dias',
    daysToGo_other: 'Faltam {{count}} dias',
    subjectsToGo_one: 'Falta {{count}} matéria',
    subjectsToGo_many: 'Faltam {{count}} matérias',
    subjectsToGo_other: 'Faltam {{count}} matérias',
    minutesToGo_one: 'Falta {{count}} min',
    minutesToGo_many: 'Faltam {{count}} min',
    minutesToGo_other: 'Faltam {{count}} min',
    hoursToGo_one: 'Falta {{count}} hora',
    hoursToGo_many: 'Faltam {{count}} horas',
    hoursToGo_other: 'Faltam {{count}} horas',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} de {{total}} obtidas',
    allEarned_one: 'Todas obtidas ({{count}})',
    allEarned_many: 'Todas as {{count}} obtidas',
    allEarned_other: 'Todas as {{count}} obtidas',
    earnedOf: '{{earned}} de {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} de {{total}} obtidas · {{blurb}}',
  },
  totals: {
    sessions: 'Sessões',
    hours_one: 'Hora',
    hours_many: 'Horas',
    hours_other: 'Horas',
    minutes_one: 'Minuto',
    minutes_many: 'Minutos',
    minutes_other: 'Minutos',
    currentStreak: 'Sequência atual',
    daySuffix_one: ' dia',
    daySuffix_many: ' dias',
    daySuffix_other: ' dias',
    activeDays: 'Dias ativos',
  },
  collections: {
    sessions: {
      label: 'Sessões',
      blurb: 'Sessões concluídas',
    },
    duration: {
      label: 'Horas',
      blurb: 'Tempo focado',
    },
    streak: {
      label: 'Sequências',
      blurb: 'Dias seguidos',
    },
    goal_met: {
      label: 'Metas',
      blurb: 'Metas diárias batidas',
    },
    subjects: {
      label: 'Matérias',
      blurb: 'Matérias estudadas',
    },
    special: {
      label: 'Especiais',
      blurb: 'Feitos únicos',
    },
  },
  groups: {
    gettingStarted: 'Primeiros passos',
    deepFocus: 'Foco profundo',
    bigDays: 'Dias grandes',
    daysStudied: 'Dias estudados',
    weekends: 'Fins de semana',
    subjectDepth: 'Profundidade nas matérias',
    earlyBird: 'Madrugador',
    nightOwl: 'Coruja noturna',
    busyDays: 'Dias cheios',
    perfectWeeks: 'Semanas perfeitas',
    longevity: 'Longevidade',
    oneOffs: 'Únicas',
  },
  medals: {
    bronze: 'Bronze',
    silver: 'Prata',
    gold: 'Ouro',
    legendary: 'Lendária',
  },
  medalBlurbs: {
    bronze: 'degraus de bronze',
    silver: 'degraus de prata',
    gold: 'degraus de ouro',
    legendary: 'os degraus mais difíceis',
  },
  levels: {
    novice: {
      title: 'Novato',
      meaning: 'Começando agora',
    },
    apprentice: {
      title: 'Aprendiz',
      meaning: 'Aprendendo o caminho',
    },
    student: {
      title: 'Estudante',
      meaning: 'Estudando para valer',
    },
    scholar: {
      title: 'Estudioso',
      meaning: 'Leva o aprendizado a sério',
    },
    adept: {
      title: 'Adepto',
      meaning: 'Habilidoso pela prática',
    },
    specialist: {
      title: 'Especialista',
      meaning: 'Mergulhando fundo nas suas matérias',
    },
    expert: {
      title: 'Expert',
      meaning: 'Conhece tudo de cor e salteado',
    },
    veteran: {
      title: 'Veterano',
      meaning: 'Anos de prática nas costas',
    },
    master: {
      title: 'Mestre',
      meaning: 'Domínio total do hábito',
    },
    grandmaster: {
      title: 'Grão-mestre',
      meaning: 'Entre os melhores dos melhores',
    },
    champion: {
      title: 'Campeão',
      meaning: 'Comprovado no topo',
    },
    luminary: {
      title: 'Luminar',
      meaning: 'Alguém com quem os outros aprendem',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Brilhante por pura dedicação',
    },
    sage: {
      title: 'Sábio',
      meaning: 'Sábio depois de muito estudo',
    },
    paragon: {
      title: 'Modelo',
      meaning: 'O exemplo que todos citam',
    },
    titan: {
      title: 'Titã',
      meaning: 'Numa escala que poucos alcançam',
    },
    legend: {
      title: 'Lenda',
      meaning: 'Ainda comentado anos depois',
    },
    myth: {
      title: 'Mito',
      meaning: 'Quase bom demais para acreditar',
    },
    immortal: {
      title: 'Imortal',
      meaning: 'Um recorde que dura mais que você',
    },
    transcendent: {
      title: 'Transcendente',
      meaning: 'Além do topo da escala',
    },
  },
  items: {
    sessions_1: {
      title: 'Primeira página',
      description: 'Conclua sua primeira sessão de estudo',
    },
    sessions_3: {
      title: 'Já pode pedir música',
      description: 'Conclua 3 sessões de estudo',
    },
    sessions_5: {
      title: 'Toca aqui',
      description: 'Conclua 5 sessões de estudo',
    },
    sessions_10: {
      title: 'Dois dígitos',
      description: 'Conclua 10 sessões de estudo',
    },
    sessions_15: {
      title: 'Dedicado',
      description: 'Conclua 15 sessões de estudo',
    },
    sessions_25: {
      title: 'Comprometido',
      description: 'Conclua 25 sessões de estudo',
    },
    sessions_50: {
      title: 'Estudante pro',
      description: 'Conclua 50 sessões de estudo',
    },
    sessions_100: {
      title: 'Centurião de elite',
      description: 'Conclua 100 sessões de estudo',
    },
    sessions_250: {
      title: 'Parte da mobília',
      description: 'Conclua 250 sessões de estudo',
    },
    sessions_500: {
      title: 'Cadeira cativa',
      description: 'Conclua 500 sessões de estudo',
    },
    sessions_750: {
      title: 'A mesa sente saudade',
      description: 'Conclua 750 sessões de estudo',
    },
    sessions_1000: {
      title: 'Clube dos mil',
      description: 'Conclua 1.000 sessões de estudo',
    },
    duration_1: {
      title: 'Clube de 1 hora',
      description: 'Estude um total de 1 hora',
    },
    duration_2: {
      title: 'Duas horas',
      description: 'Estude um total de 2 horas',
    },
    duration_5: {
      title: 'Clube de 5 horas',
      description: 'Estude um total de 5 horas',
    },
    duration_10: {
      title: 'Dez no cofrinho',
      description: 'Estude um total de 10 horas',
    },
    duration_15: {
      title: 'Já é de casa',
      description: 'Estude um total de 15 horas',
    },
    duration_25: {
      title: 'Veterano de 25 horas',
      description: 'Estude um total de 25 horas',
    },
    duration_50: {
      title: 'Estudioso de 50 horas',
      description: 'Estude um total de 50 horas',
    },
    duration_75: {
      title: 'Firme por 75 horas',
      description: 'Estude um total de 75 horas',
    },
    duration_100: {
      title: 'Lenda de 100 horas',
      description: 'Estude um total de 100 horas',
    },
    duration_150: {
      title: 'Especialista de 150 horas',
      description: 'Estude um total de 150 horas',
    },
    duration_250: {
      title: 'Mestre de 250 horas',
      description: 'Estude um total de 250 horas',
    },
    duration_350: {
      title: 'Campeão de 350 horas',
      description: 'Estude um total de 350 horas',
    },
    duration_500: {
      title: 'Sábio de 500 horas',
      description: 'Estude um total de 500 horas',
    },
    duration_750: {
      title: 'Titã de 750 horas',
      description: 'Estude um total de 750 horas',
    },
    duration_1000: {
      title: 'Imortal de 1.000 horas',
      description: 'Estude um total de 1.000 horas',
    },
    duration_1500: {
      title: 'Mito de 1.500 horas',
      description: 'Estude um total de 1.500 horas',
    },
    streak_2: {
      title: 'Gostinho de quero mais',
      description: 'Estude 2 dias seguidos',
    },
    streak_3: {
      title: 'Sequência de 3 dias',
      description: 'Estude 3 dias seguidos',
    },
    streak_5: {
      title: 'Foco de cinco dias',
      description: 'Estude 5 dias seguidos',
    },
    streak_7: {
      title: 'Sete de sete',
      description: 'Estude 7 dias seguidos',
    },
    streak_10: {
      title: 'Dez seguidos',
      description: 'Estude 10 dias seguidos',
    },
    streak_14: {
      title: 'Duas semanas firme',
      description: 'Estude 14 dias seguidos',
    },
    streak_21: {
      title: 'Nenhuma falta',
      description: 'Estude 21 dias seguidos',
    },
    streak_30: {
      title: 'Calendário completo',
      description: 'Estude 30 dias seguidos',
    },
    streak_40: {
      title: 'Quarenta firmes',
      description: 'Estude 40 dias seguidos',
    },
    streak_60: {
      title: 'Sessenta sem parar',
      description: 'Estude 60 dias seguidos',
    },
    streak_75: {
      title: 'Setenta e cinco firmes',
      description: 'Estude 75 dias seguidos',
    },
    streak_90: {
      title: 'Mestre do trimestre',
      description: 'Estude 90 dias seguidos',
    },
    streak_100: {
      title: 'Cem dias em chamas',
      description: 'Estude 100 dias seguidos',
    },
    streak_150: {
      title: 'Ninguém segura',
      description: 'Estude 150 dias seguidos',
    },
    streak_200: {
      title: 'Duzentos dias',
      description: 'Estude 200 dias seguidos',
    },
    streak_300: {
      title: 'Reta final',
      description: 'Estude 300 dias seguidos',
    },
    streak_365: {
      title: 'Uma volta ao redor do Sol',
      description: 'Estude 365 dias seguidos',
    },
    goal_1: {
      title: 'Na meta',
      description: 'Alcance sua meta diária de estudo',
    },
    goal_3: {
      title: 'Não foi sorte',
      description: 'Alcance sua meta diária 3 vezes',
    },
    goal_5: {
      title: 'Mão cheia de vitórias',
      description: 'Alcance sua meta diária 5 vezes',
    },
    goal_10: {
      title: 'Nota dez',
      description: 'Alcance sua meta diária 10 vezes',
    },
    goal_15: {
      title: 'Caçador de metas',
      description: 'Alcance sua meta diária 15 vezes',
    },
    goal_20: {
      title: 'Vinte na conta',
      description: 'Alcance sua meta diária 20 vezes',
    },
    goal_30: {
      title: 'Faça chuva ou faça sol',
      description: 'Alcance sua meta diária 30 vezes',
    },
    goal_50: {
      title: 'Mira certeira',
      description: 'Alcance sua meta diária 50 vezes',
    },
    goal_75: {
      title: 'Um reloginho',
      description: 'Alcance sua meta diária 75 vezes',
    },
    goal_100: {
      title: 'Cem metas batidas',
      description: 'Alcance sua meta diária 100 vezes',
    },
    goal_150: {
      title: 'Quase infalível',
      description: 'Alcance sua meta diária 150 vezes',
    },
    goal_200: {
      title: 'Terror das metas',
      description: 'Alcance sua meta diária 200 vezes',
    },
    subjects_2: {
      title: 'Dobradinha',
      description: 'Estude 2 matérias diferentes',
    },
    subjects_3: {
      title: 'Trio de ataque',
      description: 'Estude 3 matérias diferentes',
    },
    subjects_4: {
      title: 'Quatro cantos',
      description: 'Estude 4 matérias diferentes',
    },
    subjects_5: {
      title: 'Um pouco de tudo',
      description: 'Estude 5 matérias diferentes',
    },
    subjects_6: {
      title: 'Mochila pesada',
      description: 'Estude 6 matérias diferentes',
    },
    subjects_8: {
      title: 'Modo polvo',
      description: 'Estude 8 matérias diferentes',
    },
    subjects_10: {
      title: 'Biblioteca ambulante',
      description: 'Estude 10 matérias diferentes',
    },
    subjects_12: {
      title: 'Curiosidade sem fim',
      description: 'Estude 12 matérias diferentes',
    },
    power_hour: {
      title: 'Hora de poder',
      description: 'Conclua uma única sessão de 1 hora',
    },
    deep_work: {
      title: 'Foco profundo',
      description: 'Conclua uma única sessão de 2 horas',
    },
    marathoner: {
      title: 'Maratonista',
      description: 'Conclua uma única sessão de 3 horas',
    },
    ultra_focus: {
      title: 'Ultrafoco',
      description: 'Conclua uma única sessão de 4 horas',
    },
    iron_focus: {
      title: 'Foco de ferro',
      description: 'Conclua uma única sessão de 5 horas',
    },
    hyper_focus: {
      title: 'Hiperfoco',
      description: 'Estude 4 horas em um único dia',
    },
    big_day_6: {
      title: 'Dia puxado',
      description: 'Estude 6 horas em um único dia',
    },
    big_day_8: {
      title: 'Expediente completo',
      description: 'Estude 8 horas em um único dia',
    },
    big_day_10: {
      title: 'Hora extra',
      description: 'Estude 10 horas em um único dia',
    },
    days_10: {
      title: 'Dez dias',
      description: 'Estude em 10 dias diferentes',
    },
    days_25: {
      title: 'Figurinha carimbada',
      description: 'Estude em 25 dias diferentes',
    },
    days_50: {
      title: 'Cinquenta dias bons',
      description: 'Estude em 50 dias diferentes',
    },
    days_100: {
      title: 'Quadro de honra',
      description: 'Estude em 100 dias diferentes',
    },
    days_200: {
      title: 'Duzentos dias de estudo',
      description: 'Estude em 200 dias diferentes',
    },
    days_365: {
      title: 'Um ano de estudo',
      description: 'Estude em 365 dias diferentes',
    },
    weekend_conqueror: {
      title: 'Fim de semana que rendeu',
      description: 'Estude 3 horas em um mesmo fim de semana',
    },
    weekend_10: {
      title: 'A segunda chegou cedo',
      description: 'Estude 10 horas em um mesmo fim de semana',
    },
    weekend_25: {
      title: 'Dois dias, uma mesa',
      description: 'Estude 25 horas em um mesmo fim de semana',
    },
    subject_specialist: {
      title: 'Além do básico',
      description: 'Dedique 10 horas a uma matéria',
    },
    subject_expert: {
      title: 'Expert na matéria',
      description: 'Dedique 25 horas a uma matéria',
    },
    subject_authority: {
      title: 'Já pode escrever o livro',
      description: 'Dedique 50 horas a uma matéria',
    },
    early_bird: {
      title: 'Madrugador',
      description: 'Comece uma sessão antes das 8h',
    },
    early_bird_10: {
      title: 'Antes do despertador',
      description: 'Comece 10 sessões antes das 8h',
    },
    early_bird_50: {
      title: 'Quem acorda o Sol',
      description: 'Comece 50 sessões antes das 8h',
    },
    night_owl: {
      title: 'Coruja noturna',
      description: 'Comece uma sessão depois das 21h',
    },
    night_owl_10: {
      title: 'Turno da noite',
      description: 'Comece 10 sessões depois das 21h',
    },
    night_owl_50: {
      title: 'A Lua te conhece',
      description: 'Comece 50 sessões depois das 21h',
    },
    busy_3: {
      title: 'Café, almoço e janta',
      description: 'Conclua 3 sessões em um dia',
    },
    busy_5: {
      title: 'Peça em cinco atos',
      description: 'Conclua 5 sessões em um dia',
    },
    busy_8: {
      title: 'O público pede bis',
      description: 'Conclua 8 sessões em um dia',
    },
    perfect_1: {
      title: 'Semana perfeita',
      description: 'Bata sua meta em todos os dias em que estudou em uma semana',
    },
    perfect_4: {
      title: 'Mês impecável',
      description: 'Tenha 4 semanas perfeitas',
    },
    perfect_12: {
      title: 'Temporada invicta',
      description: 'Tenha 12 semanas perfeitas',
    },
    months_3: {
      title: 'Veio para ficar',
      description: 'Estude em 3 meses diferentes',
    },
    months_6: {
      title: 'Um semestre inteiro',
      description: 'Estude em 6 meses diferentes',
    },
    months_12: {
      title: 'De janeiro a janeiro',
      description: 'Estude em 12 meses diferentes',
    },
    welcome: {
      title: 'Boas-vindas a bordo',
      description: 'Abra o Marlevo pela primeira vez',
    },
    midday_focus: {
      title: 'Fome de saber',
      description: 'Estude a qualquer hora entre 12h e 14h',
    },
    weekend_warrior: {
      title: 'Guerreiro de fim de semana',
      description: 'Estude nos dois dias do mesmo fim de semana',
    },
  },
} as const;
