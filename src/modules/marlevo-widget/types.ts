import type { PomoConfig, PomoState } from '@/utils/pomodoro';

/** The values that the app writes to the state it shares with the home-screen widgets. */
export interface WidgetStateValues {
  readonly isRunning: boolean;
  readonly paused: boolean;
  readonly view: 'running' | 'idle';
  readonly subject: string;
  readonly subjectColor: string;
  /** When the run last started or resumed. 0 without a run, and maybe also during a pause. */
  readonly startEpochMs: number;
  /** The time studied before `startEpochMs` or, if the run is paused, until the pause. */
  readonly baseElapsedMs: number;
  /** The countdown's length, 0 for a stopwatch. */
  readonly targetMs: number;
  /** The run's first start. Only the app writes it: after a start on a widget, it may be the last run's. */
  readonly sessionStartEpochMs: number;
  readonly alarmEnabled: boolean;
  /** '' for the default alarm. */
  readonly ringtoneUri: string;
  readonly subjects: readonly string[];
  readonly subjectColors: Readonly<Record<string, string>>;
  readonly streak: number;
  readonly todayTotalMs: number;
  readonly defaultSubjectLabel: string;
  /** The studied time after which a stopwatch ends by itself. */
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

/** The shared state as it is read: all values are texts, and a key that was never written is missing. */
export type WidgetState = {
  readonly [Key in keyof WidgetStateValues | 'alarmRinging' | 'pendingActionSeq']?: string;
};

/** A run that the native side has ended, and that the app hasn't saved yet. */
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
  /** Whether a notification has already announced the end. */
  readonly announced?: boolean;
  /** The run's start in server time, if the native side started it on the server. */
  readonly cloudRun?: number;
}

/** An event on a home-screen widget, stored for the analytics. */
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
  /** For 'pinned', the id of the widget's provider. */
  readonly subject?: string;
  /** 'widget' if the user tapped a widget, otherwise 'app', as after a command from the app. */
  readonly origin?: 'app' | 'widget';
  readonly pomoCause?: 'skip' | 'auto' | 'end';
}

export interface FocusSoundState {
  /** Whether a sound is loaded. */
  readonly active: boolean;
  readonly playing: boolean;
  readonly soundId: string;
}

export interface WidgetPreview {
  readonly uri: string;
  readonly width: number;
  readonly height: number;
  /** Whether the preview shows sample data. */
  readonly sample: boolean;
}

export interface AlarmSound {
  readonly uri: string;
  readonly title: string;
}

export interface AppBlockerState {
  /** Whether the user has turned the blocker on. */
  readonly enabled: boolean;
  /** Whether the app's accessibility service is turned on in the system settings. */
  readonly serviceEnabled: boolean;
  /** Package names, in the order in which they were added. */
  readonly apps: readonly string[];
  /** How many launches of blocked apps were stopped. */
  readonly attempts: number;
  /** Whether the user wants to hold the notifications of blocked apps. */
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

/** The commands of the pomodoro engine, each with its argument. */
export interface PomodoroCommands {
  state: undefined;
  start: { readonly config: PomoConfig; readonly subject: string; readonly subjectColor: string };
  /** A cycle with its times by the device's clock; '' removes the engine's own cycle. */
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

/** The native module's own interface. Most objects are passed as JSON texts. */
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
  /** Returns whether the notification was shown. */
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
  /** `apps` is a list as a JSON text. */
  getAppBlockerState?(): { readonly [Field in keyof AppBlockerState]?: unknown };
  setAppBlocker?(enabled: boolean, appsJson: string): void;
  getLaunchableApps?(): Promise<string>;
  openAccessibilitySettings?(): void;
  setSilenceNotifications?(on: boolean): void;
  openNotificationAccessSettings?(): void;
  /** Null stands for the device's language. */
  setAppLanguage(language: string | null): void;
  /** May return a promise, which rejects if the app won't restart. */
  reloadApp(): unknown;
  addListener<Name extends keyof WidgetModuleEvents>(
    event: Name,
    listener: (payload: WidgetModuleEvents[Name]) => void,
  ): Subscription;
}
