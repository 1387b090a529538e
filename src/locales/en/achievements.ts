/**
 * Stores the English text for levels, medals, collections and achievements, with items keyed by
 * id. Under _one and _other, count picks the form as in i18next. The progress texts show done and
 * goal but no count, so count must be passed as well, and the noun agrees with goal: goal 3 needs
 * "1 of 3 sessions", which count 1 would turn into "session". Thresholds are typed into the
 * descriptions, so sessions_1000 says "1,000" by itself, and a changed threshold needs its text
 * edited too. The leading spaces in xpSuffix and daySuffix separate them from the number before.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Your totals & next up',
    nextUp: 'Next up',
    collections: 'Collections',
    levelCostFootnote: 'Each level costs more than the last.',
    xpHistory: 'XP history',
    historySubtitle_one: '{{xp}} XP from {{count}} achievement',
    historySubtitle_other: '{{xp}} XP from {{count}} achievements',
  },
  levelCard: {
    aboutLevels: 'About levels',
    level: 'Level',
    xpSuffix: ' XP',
    topLevel: 'Top level reached.',
    xpToLevel: '{{xp}} XP to level {{level}}',
    medalA11y: '{{count}} {{medal}}, view all',
    earnedOfTotal: '{{earned}} of {{total}} earned',
    xpHistory: 'XP history',
  },
  levelsSheet: {
    title: 'Levels',
    subtitle_one: '{{count}} level · each one costs more than the last',
    subtitle_other: '{{count}} levels · each one costs more than the last',
    intro:
      'Every achievement you earn adds XP, and your XP is what sets your level. Levels come from what you complete, never from time spent in the app.',
    start: 'Start',
    xpAmount: '{{xp}} XP',
    you: 'You',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Earned · +{{xp}} XP',
    notYet: 'Not yet · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} of {{goal}}',
    sessions_one: '{{done}} of {{goal}} session',
    sessions_other: '{{done}} of {{goal}} sessions',
    days_one: '{{done}} of {{goal}} day',
    days_other: '{{done}} of {{goal}} days',
    subjects_one: '{{done}} of {{goal}} subject',
    subjects_other: '{{done}} of {{goal}} subjects',
    weeks_one: '{{done}} of {{goal}} week',
    weeks_other: '{{done}} of {{goal}} weeks',
    months_one: '{{done}} of {{goal}} month',
    months_other: '{{done}} of {{goal}} months',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} session to go',
    sessionsToGo_other: '{{count}} sessions to go',
    daysToGo_one: '{{count}} day to go',
    daysToGo_other: '{{count}} days to go',
    subjectsToGo_one: '{{count}} subject to go',
    subjectsToGo_other: '{{count}} subjects to go',
    minutesToGo_one: '{{count}} min to go',
    minutesToGo_other: '{{count}} min to go',
    hoursToGo_one: '{{count}} hour to go',
    hoursToGo_other: '{{count}} hours to go',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} of {{total}} earned',
    allEarned_one: 'All {{count}} earned',
    allEarned_other: 'All {{count}} earned',
    earnedOf: '{{earned}} of {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} of {{total}} earned · {{blurb}}',
  },
  totals: {
    sessions: 'Sessions',
    hours_one: 'Hour',
    hours_other: 'Hours',
    minutes_one: 'Minute',
    minutes_other: 'Minutes',
    currentStreak: 'Current streak',
    daySuffix_one: ' day',
    daySuffix_other: ' days',
    activeDays: 'Active days',
  },
  collections: {
    sessions: {
      label: 'Sessions',
      blurb: 'Sessions completed',
    },
    duration: {
      label: 'Hours',
      blurb: 'Time focused',
    },
    streak: {
      label: 'Streaks',
      blurb: 'Days in a row',
    },
    goal_met: {
      label: 'Goals',
      blurb: 'Daily goals hit',
    },
    subjects: {
      label: 'Subjects',
      blurb: 'Subjects studied',
    },
    special: {
      label: 'Special',
      blurb: 'One-off feats',
    },
  },
  groups: {
    gettingStarted: 'Getting started',
    deepFocus: 'Deep focus',
    bigDays: 'Big days',
    daysStudied: 'Days studied',
    weekends: 'Weekends',
    subjectDepth: 'Subject depth',
    earlyBird: 'Early bird',
    nightOwl: 'Night owl',
    busyDays: 'Busy days',
    perfectWeeks: 'Perfect weeks',
    longevity: 'Longevity',
    oneOffs: 'One-offs',
  },
  medals: {
    bronze: 'Bronze',
    silver: 'Silver',
    gold: 'Gold',
    legendary: 'Legendary',
  },
  medalBlurbs: {
    bronze: 'bronze rungs',
    silver: 'silver rungs',
    gold: 'gold rungs',
    legendary: 'the hardest rungs',
  },
  levels: {
    novice: {
      title: 'Novice',
      meaning: 'Just getting started',
    },
    apprentice: {
      title: 'Apprentice',
      meaning: 'Learning how to learn',
    },
    student: {
      title: 'Student',
      meaning: 'Turns up, pencil sharpened',
    },
    scholar: {
      title: 'Scholar',
      meaning: 'Reads the footnotes too',
    },
    adept: {
      title: 'Adept',
      meaning: 'Knows where the hours go',
    },
    specialist: {
      title: 'Specialist',
      meaning: 'Goes deep and stays there',
    },
    expert: {
      title: 'Expert',
      meaning: 'Makes hard chapters look easy',
    },
    veteran: {
      title: 'Veteran',
      meaning: 'Unshaken by exam season',
    },
    master: {
      title: 'Master',
      meaning: 'Studies without being asked twice',
    },
    grandmaster: {
      title: 'Grandmaster',
      meaning: 'Thinks three chapters ahead',
    },
    champion: {
      title: 'Champion',
      meaning: 'Wins before the exam starts',
    },
    luminary: {
      title: 'Luminary',
      meaning: 'Lights up the whole library',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Plays every subject by heart',
    },
    sage: {
      title: 'Sage',
      meaning: 'Answers with a better question',
    },
    paragon: {
      title: 'Paragon',
      meaning: 'Whose notes everyone borrows',
    },
    titan: {
      title: 'Titan',
      meaning: 'Lifts whole textbooks before breakfast',
    },
    legend: {
      title: 'Legend',
      meaning: 'Whispered about in study halls',
    },
    myth: {
      title: 'Myth',
      meaning: 'Rumored to enjoy exam week',
    },
    immortal: {
      title: 'Immortal',
      meaning: 'Has outlived every syllabus',
    },
    transcendent: {
      title: 'Transcendent',
      meaning: 'Nothing to prove, everything to learn',
    },
  },
  items: {
    sessions_1: {
      title: 'First Page',
      description: 'Complete your first study session',
    },
    sessions_3: {
      title: 'Hat Trick',
      description: 'Complete 3 study sessions',
    },
    sessions_5: {
      title: 'High Five',
      description: 'Complete 5 study sessions',
    },
    sessions_10: {
      title: 'Double Digits',
      description: 'Complete 10 study sessions',
    },
    sessions_15: {
      title: 'Finding a Groove',
      description: 'Complete 15 study sessions',
    },
    sessions_25: {
      title: 'Creature of Habit',
      description: 'Complete 25 study sessions',
    },
    sessions_50: {
      title: 'Fifty Fresh Starts',
      description: 'Complete 50 study sessions',
    },
    sessions_100: {
      title: 'Centurion',
      description: 'Complete 100 study sessions',
    },
    sessions_250: {
      title: 'Part of the Furniture',
      description: 'Complete 250 study sessions',
    },
    sessions_500: {
      title: 'Serial Starter',
      description: 'Complete 500 study sessions',
    },
    sessions_750: {
      title: 'The Desk Misses You',
      description: 'Complete 750 study sessions',
    },
    sessions_1000: {
      title: 'A Thousand Beginnings',
      description: 'Complete 1,000 study sessions',
    },
    duration_1: {
      title: 'Hour One',
      description: 'Study for a total of 1 hour',
    },
    duration_2: {
      title: 'Double Feature',
      description: 'Study for a total of 2 hours',
    },
    duration_5: {
      title: 'Warm Seat',
      description: 'Study for a total of 5 hours',
    },
    duration_10: {
      title: 'Ten in the Bank',
      description: 'Study for a total of 10 hours',
    },
    duration_15: {
      title: 'Settling In',
      description: 'Study for a total of 15 hours',
    },
    duration_25: {
      title: 'A Day and Change',
      description: 'Study for a total of 25 hours',
    },
    duration_50: {
      title: 'Two Days Deep',
      description: 'Study for a total of 50 hours',
    },
    duration_75: {
      title: 'Three Days, Distilled',
      description: 'Study for a total of 75 hours',
    },
    duration_100: {
      title: 'Triple Figures',
      description: 'Study for a total of 100 hours',
    },
    duration_150: {
      title: 'Six-Day Week',
      description: 'Study for a total of 150 hours',
    },
    duration_250: {
      title: 'Ten Days Wiser',
      description: 'Study for a total of 250 hours',
    },
    duration_350: {
      title: 'Fortnight of Focus',
      description: 'Study for a total of 350 hours',
    },
    duration_500: {
      title: 'Half a Thousand',
      description: 'Study for a total of 500 hours',
    },
    duration_750: {
      title: 'A Month of Hours',
      description: 'Study for a total of 750 hours',
    },
    duration_1000: {
      title: 'Four-Figure Mind',
      description: 'Study for a total of 1,000 hours',
    },
    duration_1500: {
      title: 'Keeper of Hours',
      description: 'Study for a total of 1,500 hours',
    },
    streak_2: {
      title: 'Back for More',
      description: 'Study 2 days in a row',
    },
    streak_3: {
      title: 'Three in a Row',
      description: 'Study 3 days in a row',
    },
    streak_5: {
      title: 'School Week',
      description: 'Study 5 days in a row',
    },
    streak_7: {
      title: 'Seven for Seven',
      description: 'Study 7 days in a row',
    },
    streak_10: {
      title: 'On a Roll',
      description: 'Study 10 days in a row',
    },
    streak_14: {
      title: 'Twice Around the Week',
      description: 'Study 14 days in a row',
    },
    streak_21: {
      title: 'Unskippable',
      description: 'Study 21 days in a row',
    },
    streak_30: {
      title: 'Full Calendar Page',
      description: 'Study 30 days in a row',
    },
    streak_40: {
      title: 'Forty Days Afloat',
      description: 'Study 40 days in a row',
    },
    streak_60: {
      title: 'Sixty and Steady',
      description: 'Study 60 days in a row',
    },
    streak_75: {
      title: 'Three Quarters There',
      description: 'Study 75 days in a row',
    },
    streak_90: {
      title: 'Season Ticket',
      description: 'Study 90 days in a row',
    },
    streak_100: {
      title: 'Hundred-Day Blaze',
      description: 'Study 100 days in a row',
    },
    streak_150: {
      title: 'Hard to Stop',
      description: 'Study 150 days in a row',
    },
    streak_200: {
      title: 'Two Hundred Sunsets',
      description: 'Study 200 days in a row',
    },
    streak_300: {
      title: 'Home Stretch',
      description: 'Study 300 days in a row',
    },
    streak_365: {
      title: 'Once Around the Sun',
      description: 'Study 365 days in a row',
    },
    goal_1: {
      title: 'Bullseye',
      description: 'Reach your daily study goal',
    },
    goal_3: {
      title: 'Not a Fluke',
      description: 'Reach your daily goal 3 times',
    },
    goal_5: {
      title: 'Handful of Wins',
      description: 'Reach your daily goal 5 times',
    },
    goal_10: {
      title: 'Ten out of Ten',
      description: 'Reach your daily goal 10 times',
    },
    goal_15: {
      title: 'Goal Getter',
      description: 'Reach your daily goal 15 times',
    },
    goal_20: {
      title: 'Promise Keeper',
      description: 'Reach your daily goal 20 times',
    },
    goal_30: {
      title: 'Reliable as Rain',
      description: 'Reach your daily goal 30 times',
    },
    goal_50: {
      title: 'Steady Aim',
      description: 'Reach your daily goal 50 times',
    },
    goal_75: {
      title: 'Like Clockwork',
      description: 'Reach your daily goal 75 times',
    },
    goal_100: {
      title: 'A Hundred Bullseyes',
      description: 'Reach your daily goal 100 times',
    },
    goal_150: {
      title: 'Rarely Misses',
      description: 'Reach your daily goal 150 times',
    },
    goal_200: {
      title: 'Goals Fear You',
      description: 'Reach your daily goal 200 times',
    },
    subjects_2: {
      title: 'Two-Track Mind',
      description: 'Study 2 different subjects',
    },
    subjects_3: {
      title: 'Triple Threat',
      description: 'Study 3 different subjects',
    },
    subjects_4: {
      title: 'Four Corners',
      description: 'Study 4 different subjects',
    },
    subjects_5: {
      title: 'Pick and Mix',
      description: 'Study 5 different subjects',
    },
    subjects_6: {
      title: 'Heavy Backpack',
      description: 'Study 6 different subjects',
    },
    subjects_8: {
      title: 'Octopus Mode',
      description: 'Study 8 different subjects',
    },
    subjects_10: {
      title: 'Walking Library',
      description: 'Study 10 different subjects',
    },
    subjects_12: {
      title: 'Curious About Everything',
      description: 'Study 12 different subjects',
    },
    power_hour: {
      title: 'Power Hour',
      description: 'Complete a single session of 1 hour',
    },
    deep_work: {
      title: 'Deep Work',
      description: 'Complete a single session of 2 hours',
    },
    marathoner: {
      title: 'Marathoner',
      description: 'Complete a single session of 3 hours',
    },
    ultra_focus: {
      title: 'What Notifications?',
      description: 'Complete a single session of 4 hours',
    },
    iron_focus: {
      title: 'Iron Focus',
      description: 'Complete a single session of 5 hours',
    },
    hyper_focus: {
      title: 'Half a Shift',
      description: 'Study 4 hours in a single day',
    },
    big_day_6: {
      title: 'Big Day In',
      description: 'Study 6 hours in a single day',
    },
    big_day_8: {
      title: 'Full Shift',
      description: 'Study 8 hours in a single day',
    },
    big_day_10: {
      title: 'Overtime',
      description: 'Study 10 hours in a single day',
    },
    days_10: {
      title: 'Familiar Face',
      description: 'Study on 10 different days',
    },
    days_25: {
      title: 'One of the Regulars',
      description: 'Study on 25 different days',
    },
    days_50: {
      title: 'Fifty Good Days',
      description: 'Study on 50 different days',
    },
    days_100: {
      title: 'Honor Roll',
      description: 'Study on 100 different days',
    },
    days_200: {
      title: 'More Days Than Not',
      description: 'Study on 200 different days',
    },
    days_365: {
      title: 'A Year of Days',
      description: 'Study on 365 different days',
    },
    weekend_conqueror: {
      title: 'Weekend Well Spent',
      description: 'Study 3 hours across one weekend',
    },
    weekend_10: {
      title: 'Monday Came Early',
      description: 'Study 10 hours across one weekend',
    },
    weekend_25: {
      title: 'Two Days, One Desk',
      description: 'Study 25 hours across one weekend',
    },
    subject_specialist: {
      title: 'Past the Basics',
      description: 'Spend 10 hours on one subject',
    },
    subject_expert: {
      title: 'Ask Me Anything',
      description: 'Spend 25 hours on one subject',
    },
    subject_authority: {
      title: 'Could Write the Textbook',
      description: 'Spend 50 hours on one subject',
    },
    early_bird: {
      title: 'Early Bird',
      description: 'Start a session before 8:00 AM',
    },
    early_bird_10: {
      title: 'Beats the Alarm',
      description: 'Start 10 sessions before 8:00 AM',
    },
    early_bird_50: {
      title: 'Wakes the Sun',
      description: 'Start 50 sessions before 8:00 AM',
    },
    night_owl: {
      title: 'Night Owl',
      description: 'Start a session after 9:00 PM',
    },
    night_owl_10: {
      title: 'Moonlighter',
      description: 'Start 10 sessions after 9:00 PM',
    },
    night_owl_50: {
      title: 'The Moon Knows You',
      description: 'Start 50 sessions after 9:00 PM',
    },
    busy_3: {
      title: 'Three-Course Day',
      description: 'Complete 3 sessions in one day',
    },
    busy_5: {
      title: 'Five-Act Play',
      description: 'Complete 5 sessions in one day',
    },
    busy_8: {
      title: 'Encore! Encore!',
      description: 'Complete 8 sessions in one day',
    },
    perfect_1: {
      title: 'Clean Sweep',
      description: 'Hit your goal on every day you studied in one week',
    },
    perfect_4: {
      title: 'Spotless Month',
      description: 'Have 4 perfect weeks',
    },
    perfect_12: {
      title: 'Flawless Season',
      description: 'Have 12 perfect weeks',
    },
    months_3: {
      title: 'Here to Stay',
      description: 'Study in 3 different months',
    },
    months_6: {
      title: 'Half a Year In',
      description: 'Study in 6 different months',
    },
    months_12: {
      title: 'All Twelve Pages',
      description: 'Study in 12 different months',
    },
    welcome: {
      title: 'Welcome Aboard',
      description: 'Open Marlevo for the first time',
    },
    midday_focus: {
      title: 'Food for Thought',
      description: 'Study any time between 12:00 PM and 2:00 PM',
    },
    weekend_warrior: {
      title: 'Weekend Warrior',
      description: 'Study on both days of the same weekend',
    },
  },
} as const;
