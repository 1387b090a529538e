/*
 * Describes, in types alone, what the timer engine calls outside itself; whoever builds a
 * `TimerServices` object supplies the implementations. `import type` is erased, so nothing here
 * loads a module at run time, and the `typeof` members follow the signatures of the real
 * functions.
 */
import type { track } from '@/core/analytics';
import type { kvStore } from '@/core/kvStore';
import type { WidgetBridge } from '@/modules/marlevo-widget';
import type { AppStateService } from '@/platform/appState';
import type { DeviceLocale } from '@/platform/deviceLocale';
import type { KeepAwake } from '@/platform/keepAwake';
import type {
  getSharedDuration,
  getStreak,
  getSubjectTombstones,
  getTotalDurationByDate,
} from '@/store/queries';
import type { resetAllData } from '@/store/resets';
import type { getSettings, updateSettings } from '@/store/settings';
import type { addSubject, deleteSubject, renameSubject, reorderSubjects } from '@/store/subjects';
import type {
  isEndSaved,
  isRunSaved,
  saveTimerSession,
  splitOverrunSessionsOnce,
} from '@/store/timerSessions';
import type { TimerLink } from '../link/timerLink';
import type { NotificationService } from '../notifications/notifications';
import type { ReminderService } from '../notifications/reminders';

interface TimerStore {
  getSettings: typeof getSettings;
  updateSettings: typeof updateSettings;
  resetAllData: typeof resetAllData;
  addSubject: typeof addSubject;
  deleteSubject: typeof deleteSubject;
  renameSubject: typeof renameSubject;
  reorderSubjects: typeof reorderSubjects;
  getSubjectTombstones: typeof getSubjectTombstones;
  saveTimerSession: typeof saveTimerSession;
  /**
   * Looks a run up by its start, so that today's total doesn't count a waiting run twice if it is
   * stored already.
   */
  isRunSaved: typeof isRunSaved;
  isEndSaved: typeof isEndSaved;
  splitOverrunSessionsOnce: typeof splitOverrunSessionsOnce;
  /**
   * In seconds, like `getSharedDuration`: the session book subtracts that from this and multiplies
   * by 1000, so 1500 less 300 gives 1,200,000 ms.
   */
  getTotalDurationByDate: typeof getTotalDurationByDate;
  getSharedDuration: typeof getSharedDuration;
  getStreak: typeof getStreak;
}

/** All that the study timer needs from outside. */
export interface TimerServices {
  /** The device's clock, which anybody may set. */
  now(): number;
  /** Milliseconds that only ever go forward; they may stand still while the device sleeps. */
  steady(): number;
  values: typeof kvStore;
  store: TimerStore;
  native: WidgetBridge;
  notifications: NotificationService;
  reminders: ReminderService;
  keepAwake: KeepAwake;
  appState: AppStateService;
  link: TimerLink;
  /**
   * Called anew for each reading, because the device's settings may change meanwhile;
   * `followDevice` compares the result with the last one applied.
   */
  locale(): DeviceLocale;
  track: typeof track;
}
