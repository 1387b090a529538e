import { type AppSettings, DEFAULT_SETTINGS } from '@/store/settings';
import type { PomoState } from '@/utils/pomodoro';
import type { DayKey } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';

export interface StopResult {
  /** The studied time in ms. */
  duration: number;
  /** False for a run of a few seconds, which leaves no session. */
  saved: boolean;
}

/** What the screens read of the timer, the settings and today's study; times in ms. */
export interface StudyTimerState {
  /** Whether there is a run, paused or not. */
  isRunning: boolean;
  isPaused: boolean;
  elapsedMs: number;
  /** The part of `elapsedMs` that falls on the present study day. */
  elapsedTodayMs: number;
  /** The time to show, with hours. */
  displayTime: string;
  /** `displayTime` without the hours while they are 0. */
  displayClock: string;
  /** The length of the countdown or focus block; 0 for a stopwatch. */
  targetMs: number;
  remainingMs: number;
  /** Chooses the countdown's length; does nothing during a run. */
  setTargetMs(ms: number): Promise<void>;
  /** Chooses whether the alarm rings at the end of the next countdown. Does nothing during a run. */
  setSessionAlarmEnabled(on: boolean): void;
  isAlarmRinging: boolean;
  stopAlarmRing(): void;
  /** Whether neither the database nor the journal could store an ended run. The timer keeps trying. */
  hasUnsavedRun: boolean;
  /** The subject of the run, or of the next one. */
  currentSubject: string;
  /** Starts a run; in pomodoro mode a cycle or its next focus block. */
  startTimer(): Promise<void>;
  /**
   * Ends and saves the run, and ends the pomodoro cycle, even during a break. Resolves before the sessions
   * are written, and to null if there was no run.
   */
  stopTimer(options?: { silent?: boolean }): Promise<StopResult | null>;
  pauseTimer(): Promise<void>;
  resumeTimer(): Promise<void>;
  /** Ends the run without saving it. */
  resetTimer(): Promise<void>;
  setCurrentSubject(name: string): void;

  settings: AppSettings;
  /** Whether the start-up is over, successful or not. */
  isInitialized: boolean;
  /** Whether the settings come from the database, and not from the defaults. */
  settingsLoaded: boolean;
  /**
   * Whether the settings or the stored run could not be read at start-up. Then show an error with
   * `retryLoad`, never the onboarding.
   */
  loadFailed: boolean;
  retryLoad(): Promise<void>;
  /** Resolves to whether the settings were read. */
  loadSettings(): Promise<boolean>;
  /** Resolves to whether the change was stored. So do the subject operations. */
  saveSettings(patch: Partial<AppSettings>): Promise<boolean>;
  addSubject(name: string, color?: string): Promise<boolean>;
  deleteSubject(name: string): Promise<boolean>;
  renameSubject(oldName: string, newName: string, color?: string): Promise<boolean>;
  reorderSubjects(names: readonly string[]): Promise<boolean>;

  /** The present study day. The timer notices a new one within a minute. */
  today: DayKey;
  /** The device's time zone; undefined if unknown. The timer notices a change within a minute. */
  timeZone: string | undefined;
  /** The present run's earlier study days. They count for the streak, although they have no session yet. */
  openDays: readonly DayKey[];
  /** The time studied on the present study day, without the present run. */
  todayTotal: number;
  refreshTodayTotal(): Promise<void>;
  /** Rises after every change of the stored sessions. */
  sessionsVersion: number;
  /** Call this after changing stored sessions. */
  notifySessionsChanged(): Promise<void>;
  /** Call this after sync or a restore has changed sessions or settings. */
  refreshAfterRemoteChange(): Promise<void>;
  /**
   * The start of a shared run that ended by itself while this device slept. Another device may have ended the
   * run earlier, so shared sessions from this start on aren't shown until the server has judged them. Null if
   * there is nothing to judge.
   */
  unjudgedSince: number | null;
  /** Call this once the server has judged what was sent to it, or can't be reached. */
  showJudged(): Promise<void>;
  /** Erases all sessions, and resets the settings that describe the user. Rejects if that fails. */
  wipeData(): Promise<void>;
  /** In days. */
  streak: number;

  /** How long the celebrated run lasted; 0 if the home screen shows no celebration. */
  completedSessionDuration: number;
  /** The start of the celebrated run's session; 0 if unknown. */
  completedSessionStart: number;
  /** The streak milestone that the celebrated run reached, in days; 0 for none. */
  lastStreakMilestone: number;
  goalJustReached: boolean;
  clearCompletedSession(): Promise<void>;

  pomo: PomoState | null;
  pomodoroAvailable: boolean;
  breakRemainingMs: number;
  startPomodoro(): Promise<void>;
  /** Ends the break and starts the next focus block. */
  skipBreak(): Promise<void>;
  /** Ends a cycle that is in a break or waits for the user. Does nothing during a focus block. */
  endPomodoro(): void;
  pauseBreak(): void;
  resumeBreak(): void;
}

const nothing = () => {};
const nothingLater = async () => {};
const refused = async () => false;

/** The state before the start-up, and for components outside the provider. */
export const DEFAULT_STATE: StudyTimerState = {
  isRunning: false,
  isPaused: false,
  elapsedMs: 0,
  elapsedTodayMs: 0,
  displayTime: '00:00:00',
  displayClock: '00:00',
  targetMs: 0,
  remainingMs: 0,
  setTargetMs: nothingLater,
  setSessionAlarmEnabled: nothing,
  isAlarmRinging: false,
  stopAlarmRing: nothing,
  hasUnsavedRun: false,
  currentSubject: DEFAULT_SUBJECT,
  startTimer: nothingLater,
  stopTimer: async () => null,
  pauseTimer: nothingLater,
  resumeTimer: nothingLater,
  resetTimer: nothingLater,
  setCurrentSubject: nothing,

  settings: DEFAULT_SETTINGS,
  isInitialized: false,
  settingsLoaded: false,
  loadFailed: false,
  retryLoad: nothingLater,
  loadSettings: refused,
  saveSettings: refused,
  addSubject: refused,
  deleteSubject: refused,
  renameSubject: refused,
  reorderSubjects: refused,

  today: '',
  timeZone: undefined,
  openDays: [],
  todayTotal: 0,
  refreshTodayTotal: nothingLater,
  sessionsVersion: 0,
  notifySessionsChanged: nothingLater,
  refreshAfterRemoteChange: nothingLater,
  unjudgedSince: null,
  showJudged: nothingLater,
  wipeData: nothingLater,
  streak: 0,

  completedSessionDuration: 0,
  completedSessionStart: 0,
  lastStreakMilestone: 0,
  goalJustReached: false,
  clearCompletedSession: nothingLater,

  pomo: null,
  pomodoroAvailable: false,
  breakRemainingMs: 0,
  startPomodoro: nothingLater,
  skipBreak: nothingLater,
  endPomodoro: nothing,
  pauseBreak: nothing,
  resumeBreak: nothing,
};
