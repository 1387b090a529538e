import { track } from '@/core/analytics';
import { kvStore } from '@/core/kvStore';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { deviceLocale } from '@/platform/deviceLocale';
import { keepAwake } from '@/platform/keepAwake';
import { getStreak, getTotalDurationByDate } from '@/store/queries';
import { getSettings, resetAllData, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject, reorderSubjects } from '@/store/subjects';
import { isRunSaved, saveTimerSession, splitOverrunSessionsOnce } from '@/store/timerSessions';
import { createStudyTimer } from './engine/studyTimer';
import { timerLink } from './link/timerLink';
import { notifications } from './notifications/notifications';
import { reminders } from './notifications/reminders';

/** The app's one study timer. */
export const studyTimer = createStudyTimer({
  now: () => Date.now(),
  steady: () => performance.now(),
  values: kvStore,
  store: {
    getSettings,
    updateSettings,
    resetAllData,
    addSubject,
    deleteSubject,
    renameSubject,
    reorderSubjects,
    saveTimerSession,
    isRunSaved,
    splitOverrunSessionsOnce,
    getTotalDurationByDate,
    getStreak,
  },
  native: widgetBridge,
  notifications,
  reminders,
  keepAwake,
  appState,
  link: timerLink,
  locale: deviceLocale,
  track,
});

declare const module: { hot?: { dispose(callback: () => void): void } } | undefined;

// Recreated by a hot update, it would find the database held by the old one: the whole app reloads.
if (typeof module !== 'undefined') module.hot?.dispose(widgetBridge.reloadApp);
