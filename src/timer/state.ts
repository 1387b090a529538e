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

/** What every screen reads of the timer, the settings and today's study; times in ms. */
export interface StudyTimerState {
  /** A run is going, paused or not. */
  isRunning: boolean;
  isPaused: boolean;
  elapsedMs: number;
  /** The same without what a run over the start of the study day took of the one before. */
  elapsedTodayMs: number;
  /** The time to show, with hours. */
  displayTime: string;
  /** The same without the hours while there are none. */
  displayClock: string;
  /** The countdown's length; 0 for a stopwatch. */
  targetMs: number;
  remainingMs: number;
  /** Chooses the countdown's length; does nothing during a run. */
  setTargetMs(ms: number): Promise<void>;
  /** Whether the alarm rings at the end of the next countdown. */
  setSessionAlarmEnabled(on: boolean): void;
  isAlarmRinging: boolean;
  stopAlarmRing(): void;
  /** A run has ended that neither the database nor the journal would take; the timer keeps trying. */
  hasUnsavedRun: boolean;
  /** The subject of the run, or of the next one. */
  currentSubject: string;
  /** Starts a run; in pomodoro mode a cycle or its next focus block. */
  startTimer(): Promise<void>;
  /** Ends and saves the run, and its cycle with it; null without one. Done before its sessions are written. */
  stopTimer(options?: { silent?: boolean }): Promise<StopResult | null>;
  pauseTimer(): Promise<void>;
  resumeTimer(): Promise<void>;
  /** Ends the run without saving it. */
  resetTimer(): Promise<void>;
  setCurrentSubject(name: string): void;

  settings: AppSettings;
  /** The start-up is over, whether or not it went well. */
  isInitialized: boolean;
  /** The settings come from the database, not from the defaults. */
  settingsLoaded: boolean;
  /** The settings could not be read at start-up: show an error with `retryLoad`, never the onboarding. */
  loadFailed: boolean;
  retryLoad(): Promise<void>;
  /** Resolves to whether the settings were read. */
  loadSettings(): Promise<boolean>;
  /** Resolves to whether the change was stored, as do the subject operations. */
  saveSettings(patch: Partial<AppSettings>): Promise<boolean>;
  addSubject(name: string, color?: string): Promise<boolean>;
  deleteSubject(name: string): Promise<boolean>;
  renameSubject(oldName: string, newName: string, color?: string): Promise<boolean>;
  reorderSubjects(names: readonly string[]): Promise<boolean>;

  /** The study day; the timer notices a new one within a minute. */
  today: DayKey;
  /** The device's time zone, likewise; undefined when it doesn't say. */
  timeZone: string | undefined;
  /** The earlier study days from which the run goes on; they count for the streak without a session. */
  openDays: readonly DayKey[];
  /** The time studied in today's study day. */
  todayTotal: number;
  refreshTodayTotal(): Promise<void>;
  /** Rises after every change of the stored sessions. */
  sessionsVersion: number;
  /** To be called after changing stored sessions. */
  notifySessionsChanged(): Promise<void>;
  /** To be called after sync or a restore changed sessions or settings. */
  refreshAfterRemoteChange(): Promise<void>;
  /**
   * A shared run went on by itself since then, while this device slept. Another device may have ended it before, so what
   * is stored of it isn't shown until the server has answered. Null when it has judged all.
   */
  unjudgedSince: number | null;
  /** To be called once the server has judged what was sent to it, or can't be reached. */
  showJudged(): Promise<void>;
  /** Erases all sessions and resets the settings; rejects when that failed. */
  wipeData(): Promise<void>;
  /** In days. */
  streak: number;

  /** The run that ended last and still waits to be celebrated; 0 for none. */
  completedSessionDuration: number;
  /** The start of its stored session; 0 when unknown. */
  completedSessionStart: number;
  /** The streak milestone it reached, in days; 0 for none. */
  lastStreakMilestone: number;
  goalJustReached: boolean;
  clearCompletedSession(): Promise<void>;

  /** The pomodoro cycle. */
  pomo: PomoState | null;
  pomodoroAvailable: boolean;
  breakRemainingMs: number;
  startPomodoro(): Promise<void>;
  /** Ends the break and starts the next focus block. */
  skipBreak(): Promise<void>;
  /** Ends the cycle during a break. */
  endPomodoro(): void;
  pauseBreak(): void;
  resumeBreak(): void;
}

const nothing = () => {};
const nothingLater = async () => {};
const refused = async () => false;

/** What a screen outside the provider sees. */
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
