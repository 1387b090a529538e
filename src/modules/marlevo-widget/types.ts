import type { PomoConfig, PomoState } from '@/utils/pomodoro';

/** What the app writes into the state that it shares with the home-screen widgets. */
export interface WidgetStateValues {
  readonly isRunning: boolean;
  readonly paused: boolean;
  readonly view: 'running' | 'idle';
  readonly subject: string;
  readonly subjectColor: string;
  /** When the running segment began, 0 for none. */
  readonly startEpochMs: number;
  /** Studied before the running segment. */
  readonly baseElapsedMs: number;
  /** The countdown's length, 0 for a stopwatch. */
  readonly targetMs: number;
  /** The run's first start. */
  readonly sessionStartEpochMs: number;
  readonly alarmEnabled: boolean;
  /** '' for the default alarm. */
  readonly ringtoneUri: string;
  readonly subjects: readonly string[];
  readonly subjectColors: Readonly<Record<string, string>>;
  readonly streak: number;
  readonly todayTotalMs: number;
  readonly defaultSubjectLabel: string;
  /** The stopwatch cap. */
  readonly autoStopMs: number;
  readonly pomoMode: '1' | '';
  /** JSON of a `PomoConfig`. */
  readonly pomoConfig: string;
  readonly quotePool: string;
  readonly insights: string;
  readonly themeBg: string;
  readonly themeSurface: string;
  readonly themeText: string;
  readonly themeTextSecondary: string;
  readonly themeBorder: string;
  readonly themeAccent: string;
  /** 0 = Sunday. */
  readonly weekStartsOn: number;
  readonly dayStartMinutes: number;
  readonly cloudBaseUrl: string;
  readonly cloudKey: string;
  readonly cloudOffsetMs: string;
  readonly cloudOffsetRtt: string;
  readonly cloudOffsetAt: string;
  readonly cloudRun: string;
  readonly cloudRunLocal: string;
}

/** The shared state as it reads: every value a text, an absent key never written. */
export type WidgetState = {
  readonly [Key in keyof WidgetStateValues | 'alarmRinging' | 'pendingActionSeq']?: string;
};

/** A run that the native side ended and the app has yet to save. */
export interface PendingStop {
  readonly subject: string;
  /** The run's first start. */
  readonly startMs: number;
  readonly endMs: number;
  /** Whole seconds studied; 0 means nothing to save. */
  readonly durationSec: number;
  /** 1 for a full pomodoro focus block. */
  readonly pomodoro: number;
  readonly pomoBlock: boolean;
  /** A notification has told of its end already. */
  readonly announced?: boolean;
  /** The run's start in server time, when the native side ran it on the server. */
  readonly cloudRun?: number;
}

/** A use of the widgets, kept for the analytics. */
export interface WidgetEvent {
  readonly name: string;
  readonly at?: number;
  readonly minutes?: number;
  readonly type?: string;
}

export interface WidgetAction {
  readonly action: 'start' | 'pause' | 'resume' | 'stop' | 'pomo' | 'cycle' | 'pinned';
  readonly startEpochMs?: number;
  readonly baseElapsedMs?: number;
  readonly targetMs?: number;
  /** The provider id for 'pinned'. */
  readonly subject?: string;
  /** 'app' when it followed a command that the app gave. */
  readonly origin?: 'app' | 'widget';
  readonly pomoCause?: 'skip' | 'auto' | 'end';
}

export interface FocusSoundState {
  /** A sound is loaded. */
  readonly active: boolean;
  readonly playing: boolean;
  readonly soundId: string;
}

export interface WidgetPreview {
  readonly uri: string;
  readonly width: number;
  readonly height: number;
  /** Drawn from sample data. */
  readonly sample: boolean;
}

export interface AlarmSound {
  readonly uri: string;
  readonly title: string;
}

export interface AppBlockerState {
  /** The user's switch. */
  readonly enabled: boolean;
  /** The system has the app's accessibility service turned on. */
  readonly serviceEnabled: boolean;
  /** Package names, in the order in which they were added. */
  readonly apps: readonly string[];
  /** How many launches of blocked apps were stopped. */
  readonly attempts: number;
  /** The user's switch for holding the blocked apps' notifications. */
  readonly silenceNotifications: boolean;
  readonly notificationAccessEnabled: boolean;
}

export interface LaunchableApp {
  readonly package: string;
  readonly label: string;
  /** A PNG in Base64, or empty. */
  readonly icon: string;
}

/** What the ongoing timer notification shows. */
export interface TimerNotice {
  readonly subject: string;
  readonly startEpochMs: number;
  readonly elapsedMs: number;
  readonly targetMs: number;
  readonly paused: boolean;
}

/** The pomodoro engine's commands and what each takes. */
export interface PomodoroCommands {
  state: undefined;
  start: { readonly config: PomoConfig; readonly subject: string; readonly subjectColor: string };
  /** A cycle in local time, '' to drop the engine's own. */
  adopt: PomoState | '';
  advance: undefined;
  skip: undefined;
  end: undefined;
  clear: undefined;
  rearm: undefined;
  notify: undefined;
  pauseBreak: undefined;
  resumeBreak: undefined;
}

export type FocusSoundCommand = 'pause' | 'resume' | 'stop' | 'timer_pause' | 'timer_resume';

export type WidgetProviderId =
  | 'TimerWidgetProvider'
  | 'CompactTimerWidgetProvider'
  | 'DailyGoalWidgetProvider'
  | 'DailySubjectWidgetProvider'
  | 'WeeklyBarWidgetProvider'
  | 'MonthlyHeatmapWidgetProvider'
  | 'MonthlyTotalsWidgetProvider'
  | 'ActivityHeatmapWidgetProvider'
  | 'TimelineWidgetProvider'
  | 'InsightsWidgetProvider'
  | 'QuoteWidgetProvider';

export interface WidgetModuleEvents {
  onWidgetAction: WidgetAction;
  onAlarmState: { readonly ringing?: boolean };
  onPreviewState: { readonly playing?: boolean };
  onFocusSoundState: Partial<FocusSoundState>;
}

export interface Subscription {
  remove(): void;
}

/** The native module as it is. Objects travel as JSON text. */
export interface WidgetModule {
  readonly isStandIn?: true;
  setState(json: string): void;
  getState(): string;
  requestWidgetUpdate?(): void;
  getWidgetCount?(providerId: string): number;
  requestPinWidget?(providerId: string): boolean;
  renderWidgetPreview?(providerId: string): Promise<WidgetPreview | null>;
  pomodoro?(command: string, argument: string): string;
  peekPendingStops(): string;
  clearPendingStops(): void;
  drainPendingEvents(): string;
  scheduleWidgetCountdownDone(ms: number): void;
  cancelWidgetCountdownDone(): void;
  /** True when it was shown. */
  showTimerNotification?(
    subject: string,
    startEpochMs: number,
    elapsedMs: number,
    targetMs: number,
    paused: boolean,
  ): boolean;
  cancelTimerNotification?(): void;
  startAlarm(uri: string, subject: string): void;
  stopAlarm(): void;
  previewAlarm(uri: string): void;
  stopPreview(): void;
  pickAlarmSound?(currentUri: string): Promise<AlarmSound | null>;
  playFocusSound?(uri: string, soundId: string, name: string): void;
  sendFocusSoundCommand?(command: string): void;
  getFocusSoundState?(): Partial<FocusSoundState>;
  /** Its `apps` are the JSON text of a list. */
  getAppBlockerState?(): { readonly [Field in keyof AppBlockerState]?: unknown };
  setAppBlocker?(enabled: boolean, appsJson: string): void;
  getLaunchableApps?(): Promise<string>;
  openAccessibilitySettings?(): void;
  setSilenceNotifications?(on: boolean): void;
  openNotificationAccessSettings?(): void;
  /** Null follows the device. */
  setAppLanguage(language: string | null): void;
  /** A promise that it gives rejects when no restart will come. */
  reloadApp(): unknown;
  addListener<Name extends keyof WidgetModuleEvents>(
    event: Name,
    listener: (payload: WidgetModuleEvents[Name]) => void,
  ): Subscription;
}
