/**
 * Gathers English text for small, separate parts of the app: navigation labels, the second-tab
 * notice, screen titles, the error screen, update prompts and the rating dialog. Both update
 * messages come in two forms, and only the one ending in `Version` has a {{version}} slot, so the
 * plain form reads correctly when no version number is at hand. The star label is split by plural
 * category: count 1 takes `_one` and gives '1 star', while 4 takes `_other` and gives '4 stars'.
 * The `\n` in the idle rating text is a real line break, so it shapes the layout as well as the
 * wording.
 */
export const misc = {
  close: 'Close',
  closeMenu: 'Close menu',
  goBack: 'Go back',
  otherTab: {
    title: 'Marlevo is open in another tab',
    advice: 'Close it there, and it goes on here.',
  },
  segments: {
    daily: 'Daily',
    weekly: 'Weekly',
    monthly: 'Monthly',
    advanced: 'Advanced',
  },
  screens: {
    logSession: 'Log a Session',
    feedback: 'Send Feedback',
    sessionDetail: 'Session Details',
    widgets: 'Widgets',
    focusAlarm: 'Focus Alarm',
    appBlocker: 'App Blocker',
    allSessions: 'All Sessions',
    shareRecap: 'Share your progress',
    dailyGoals: 'Goal for Each Day',
    rearrangeSubjects: 'Rearrange subjects',
  },
  errorBoundary: {
    title: 'Something went wrong',
    message: 'The sessions you saved are safe. Try again, and restart the app if this keeps happening.',
    tryAgain: 'Try again',
    full: 'No room is left on this device. Free some space, then try again.',
    damaged: "The file with your study data is damaged. If trying again doesn't help, reset the app data.",
    resetMessage:
      'The damaged file is set aside, and a new one begins. What is synced or backed up online comes back.',
  },
  update: {
    requiredTitle: 'Update required',
    requiredMessage:
      'A new version of Marlevo is required to continue. This update includes export/import, auto sync to multiple devices, and important improvements.',
    requiredMessageVersion:
      'A new version ({{version}}) of Marlevo is required to continue. This update includes export/import, auto sync to multiple devices, and important improvements.',
    availableTitle: 'Update available',
    availableMessage:
      'A new version of Marlevo is available with export/import, auto sync to multiple devices, and more improvements.',
    availableMessageVersion:
      'A new version ({{version}}) of Marlevo is available with export/import, auto sync to multiple devices, and more improvements.',
    updateNow: 'Update now',
    later: 'Later',
  },
  rating: {
    idleBody:
      "We are working hard for a better user experience.\nWe'd greatly appreciate if you can rate us.",
    lowTitle: 'Oh, no!',
    lowBody: 'Please leave us some feedback.',
    highTitle: 'We like you too!',
    highBody: 'Thanks for your feedback.',
    starA11y_one: '{{count}} star',
    starA11y_other: '{{count}} stars',
    bestHint: 'The best we can get :)',
    rateOnPlay: 'Rate on Google Play',
    rate: 'Rate',
  },
} as const;
