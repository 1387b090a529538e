/*
 * Creates the timer link and the study timer once, when the module is first imported, and gives
 * both the same clocks, key store and widget bridge. The engine and the link receive what they use
 * as arguments, so the choice of real services is made here alone. The link has to be created
 * first, because the study timer takes it as one of its services.
 */
import { track } from '@/core/analytics';
import { CLOUD_DEVICE_ID } from '@/core/api';
import { API_BASE_URL } from '@/core/config';
import { kvStore } from '@/core/kvStore';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { deviceLocale } from '@/platform/deviceLocale';
import { keepAwake } from '@/platform/keepAwake';
import { getSharedDuration, getStreak, getSubjectTombstones, getTotalDurationByDate } from '@/store/queries';
import { resetAllData } from '@/store/resets';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject, reorderSubjects } from '@/store/subjects';
import { isEndSaved, isRunSaved, saveTimerSession, splitOverrunSessionsOnce } from '@/store/timerSessions';
import { createStudyTimer } from './engine/studyTimer';
import { createTimerLink } from './link/timerLink';
import { notifications } from './notifications/notifications';
import { reminders } from './notifications/reminders';

const device = {
  now: () => Date.now(),
  // Doesn't jump when the device's clock is set, unlike `now`, but its readings can't be compared
  // across launches.
  steady: () => performance.now(),
  values: kvStore,
  native: widgetBridge,
};

export const timerLink = createTimerLink({
  ...device,
  baseUrl: API_BASE_URL,
  deviceId: CLOUD_DEVICE_ID,
  openSocket: (url) => new WebSocket(url),
});

/** The app's one study timer. */
export const studyTimer = createStudyTimer({
  ...device,
  store: {
    getSettings,
    updateSettings,
    resetAllData,
    addSubject,
    deleteSubject,
    renameSubject,
    reorderSubjects,
    getSubjectTombstones,
    saveTimerSession,
    isRunSaved,
    isEndSaved,
    splitOverrunSessionsOnce,
    getTotalDurationByDate,
    getSharedDuration,
    getStreak,
  },
  notifications,
  reminders,
  keepAwake,
  appState,
  link: timerLink,
  locale: deviceLocale,
  track,
});

/**
 * Typed as possibly undefined because a runtime may have no such global. The `typeof` check below
 * doesn't throw in that case.
 */
declare const module: { hot?: { dispose(callback: () => void): void } } | undefined;

// A hot update would create a second timer, but the first one still holds the database. So the whole app
// reloads.
if (typeof module !== 'undefined') module.hot?.dispose(widgetBridge.reloadApp);
