/*
 * Puts a typed, non-throwing layer between the app and the native widget module, which may be
 * absent, lack some methods or fail. Calls pass through `attempt`, or `attemptAsync` for promises,
 * which log an error at debug level and return a fallback. Structured data crosses the border
 * mostly as JSON text, so helpers such as `parseList` and `blockerState` rebuild it on the way in,
 * and `write` packs it on the way out. The bridge keeps no copy of the widget state: each read
 * asks the module again. Where a caller must tell a failure from an empty answer, the two cases
 * get different fallbacks.
 */
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { restart } from '@/core/restart';
import { resolveTheme } from '@/core/theme';
import { type PomoState, parsePomo } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type {
  AlarmSound,
  AppBlockerState,
  FocusSoundCommand,
  FocusSoundState,
  LaunchableApp,
  PendingStop,
  PomodoroCommands,
  Subscription,
  TimerNotice,
  WidgetAction,
  WidgetEvent,
  WidgetModule,
  WidgetModuleEvents,
  WidgetPreview,
  WidgetProviderId,
  WidgetState,
  WidgetStateValues,
} from './types';

/**
 * Makes the argument list depend on the command: a command whose argument type is undefined takes
 * no second argument, and any other must be given one. A forgotten or surplus argument is then a
 * compile error.
 */
type Argument<Command extends keyof PomodoroCommands> = PomodoroCommands[Command] extends undefined
  ? []
  : [argument: PomodoroCommands[Command]];

/**
 * Handed out when no listener could be registered, so callers can call `remove` without checking.
 * It holds no state, so one shared object is enough.
 */
const INERT: Subscription = { remove() {} };

/**
 * Fills the gaps of a partial or missing state. With undefined it gives not active, not playing
 * and an empty `soundId`, which also serves as the fallback of `getFocusSoundState`.
 */
const soundState = (state: Partial<FocusSoundState> | undefined): FocusSoundState => ({
  active: Boolean(state?.active),
  playing: Boolean(state?.playing),
  soundId: state?.soundId ?? '',
});

/**
 * Valid JSON that is not an array becomes an empty list, but malformed text still throws, so
 * callers run this under a catch of their own. The items are not checked: `Item` is just the type
 * the caller expects.
 */
function parseList<Item>(text: string): Item[] {
  // `JSON.parse` throws on an empty string, so empty text is read as an empty list first.
  const value = JSON.parse(text || '[]');
  return Array.isArray(value) ? value : [];
}

/**
 * Accepts whatever the module put in `apps` and keeps the strings in their order: `["b",7,"a"]`
 * gives b and a.
 */
function packagesIn(text: unknown): string[] {
  // Has its own catch although `attempt` would catch too. Otherwise one broken list would discard
  // the whole blocker state, and `enabled` and `attempts` would fall back along with it.
  try {
    // Null and undefined become an empty string here, which `parseList` reads as an empty list;
    // `String(undefined)` alone would give the word "undefined" and fail to parse.
    return parseList(String(text ?? '')).filter((entry) => typeof entry === 'string');
  } catch {
    return [];
  }
}

/**
 * Converts each field on its own, so a bad value costs that field and not the others. `attempts`
 * may arrive as text: "12" becomes 12, while missing or non-numeric text gives NaN, which `|| 0`
 * turns into 0.
 */
const blockerState = (
  state: Partial<Record<keyof AppBlockerState, unknown>> | undefined,
): AppBlockerState => ({
  enabled: Boolean(state?.enabled),
  serviceEnabled: Boolean(state?.serviceEnabled),
  apps: packagesIn(state?.apps),
  attempts: Number(state?.attempts) || 0,
  silenceNotifications: Boolean(state?.silenceNotifications),
  notificationAccessEnabled: Boolean(state?.notificationAccessEnabled),
});

/** Wraps the native module for the app. Without a module, or if it fails, each call returns its fallback. */
export function createWidgetBridge(native?: WidgetModule) {
  // Common path of the synchronous calls. The fallback is returned in three cases: no module, an
  // exception, and a null or undefined result, which is also what an optional call to a missing
  // method yields. A promise that rejects later would get past this catch, so promise results
  // belong in `attemptAsync`.
  function attempt<Result>(
    failure: string,
    fallback: Result,
    call: (module: WidgetModule) => Result | null | undefined,
  ): Result {
    // A missing module is an expected condition and is not logged.
    if (!native) return fallback;
    try {
      // `??` and not `||`, so that real answers such as false, 0 and an empty string reach the
      // caller instead of being replaced.
      return call(native) ?? fallback;
    } catch (error) {
      logger.debug(failure, error);
      return fallback;
    }
  }

  // Counterpart of `attempt` for promises, with null as the one fallback. A caller that wants
  // something else adds it, as `getLaunchableApps` does with an empty list.
  async function attemptAsync<Result>(
    failure: string,
    call: (module: WidgetModule) => Promise<Result | null> | undefined,
  ): Promise<Result | null> {
    try {
      // The `await` has to stay inside the `try`: returning the promise unawaited would let a
      // rejection pass the catch and reach the caller.
      return (native && (await call(native))) ?? null;
    } catch (error) {
      logger.debug(failure, error);
      return null;
    }
  }

  // `Name` ties the listener's payload type to the event. The caller owns the returned
  // subscription and ends it with `remove`.
  function listen<Name extends keyof WidgetModuleEvents>(
    event: Name,
    listener: (payload: WidgetModuleEvents[Name]) => void,
  ): Subscription {
    return attempt(`[widget] listening to ${event} failed:`, INERT, (module) =>
      module.addListener(event, listener),
    );
  }

  /** Returns false if the module threw an error. */
  function write(values: Partial<WidgetStateValues>, failure = '[widget] setWidgetState failed:'): boolean {
    // These two are taken out because they are encoded a second time below; the remaining values
    // go into the JSON as they are.
    const { subjects, subjectColors, ...others } = values;
    // `!native` as the fallback gives true without a module, where there is nothing to write, and
    // false when a module is present but threw.
    return attempt(failure, !native, (module) => {
      // Both lists end up as JSON text inside the JSON object, so the native side receives a
      // string under `subjects`. An omitted list adds no key, while an empty array is truthy and
      // is sent as "[]". Keys whose value is undefined are dropped by `JSON.stringify`.
      module.setState(
        JSON.stringify({
          ...others,
          ...(subjects && { subjects: JSON.stringify(subjects) }),
          ...(subjectColors && { subjectColors: JSON.stringify(subjectColors) }),
        }),
      );
      // Needed to signal success: without a returned value, `attempt` would use its fallback and
      // report false for a write that worked.
      return true;
    });
  }

  /** Returns undefined if the module threw an error. */
  const readWidgetState = () =>
    attempt<WidgetState | undefined>('[widget] getWidgetState failed:', native ? undefined : {}, (module) =>
      JSON.parse(module.getState() || '{}'),
    );

  // Hides a failed read behind an empty state. Use `readWidgetState` where a failure must not be
  // mistaken for a state with nothing in it.
  const getWidgetState = (): WidgetState => readWidgetState() ?? {};

  // Sends one command and returns the cycle parsed from the module's answer. Undefined covers a
  // missing module, a missing method and an exception alike.
  function pomodoroCommand<Command extends keyof PomodoroCommands>(
    command: Command,
    ...[argument]: Argument<Command>
  ): PomoState | undefined {
    // The native method takes text in both cases, so a command without an argument sends an empty
    // string.
    const text = typeof argument === 'object' ? JSON.stringify(argument) : '';
    // Parsing happens inside the callback, so an exception from `parsePomo` also ends in the
    // fallback.
    return attempt(`[widget] pomodoro ${command} failed:`, undefined, (module) =>
      parsePomo(module.pomodoro?.(command, text)),
    );
  }

  // Kept in a constant because two flags depend on it: holding notifications counts as available
  // just where the blocker is too.
  const appBlockerAvailable = typeof native?.getAppBlockerState === 'function';
  // Reads the state again on each call, so a key set or cleared in the meantime is noticed. An
  // empty string covers no key, no module and a failed read.
  const cloudTimerKey = () => getWidgetState().cloudKey ?? '';

  // The availability flags are worked out once, when the bridge is created. They matter because a
  // call to an unsupported method does not fail visibly: it returns the same fallback as any other
  // failure.
  return {
    widgetAvailable: native !== undefined,
    pomodoroAvailable: typeof native?.pomodoro === 'function',
    /** Check a feature's flag before showing anything that leads to the feature. */
    homeWidgetsAvailable: typeof native?.requestPinWidget === 'function',
    ringtonePickerAvailable: typeof native?.pickAlarmSound === 'function',
    appBlockerAvailable,
    /** Whether the module can send commands to the server's timer itself. */
    cloudTimerAvailable: native !== undefined && !native.isStandIn,
    notificationHoldAvailable: appBlockerAvailable && typeof native?.setSilenceNotifications === 'function',
    // A function, unlike the flags above, so the module is asked again at each call.
    isFocusSoundSupported: () => typeof native?.playFocusSound === 'function',

    // True means that nothing failed, which includes having no module at all.
    setWidgetState: (values: Partial<WidgetStateValues>) => write(values),
    getWidgetState,
    readWidgetState,
    // Resolves the theme name and primary colour here, so the native side receives finished
    // colours and needs no theme rules of its own. All six go in one write, so they cannot be
    // split by a failure between two calls.
    setWidgetTheme(theme: string, primaryColor: string) {
      const colors = resolveTheme(theme, primaryColor);
      write({
        themeBg: colors.background,
        themeSurface: colors.surface,
        themeText: colors.text,
        themeTextSecondary: colors.textSecondary,
        themeBorder: colors.border,
        themeAccent: colors.accent,
      });
    },
    // Sends a single key; `write` passes on just what it is given.
    setWidgetWeekStart: (weekStartsOn: number) => write({ weekStartsOn }),
    setWidgetDayStart: (dayStartMinutes: number) => write({ dayStartMinutes }),
    // The optional call makes a module without this method behave like no module, with nothing
    // logged.
    requestWidgetUpdate: () =>
      attempt('[widget] requestWidgetUpdate failed:', undefined, (module) => module.requestWidgetUpdate?.()),
    // A result of 0 can mean no widgets of this kind or a failed count.
    getWidgetCount: (provider: WidgetProviderId) =>
      attempt('[widget] getWidgetCount failed:', 0, (module) => module.getWidgetCount?.(provider)),
    /** Returns whether the launcher accepted the request. */
    requestPinWidget: (provider: WidgetProviderId) =>
      attempt('[widget] requestPinWidget failed:', false, (module) => module.requestPinWidget?.(provider)),
    // Resolves to null, and does not reject, if the preview could not be drawn or the method is
    // missing.
    renderWidgetPreview: (provider: WidgetProviderId) =>
      attemptAsync<WidgetPreview>('[widget] renderWidgetPreview failed:', (module) =>
        module.renderWidgetPreview?.(provider),
      ),
    addWidgetActionListener: (listener: (action: WidgetAction) => void) => listen('onWidgetAction', listener),

    pomodoroCommand,
    /** Returns null if there is no cycle, and undefined if the module is missing or threw an error. */
    readPomo: () =>
      attempt<{ pomo: PomoState | null } | undefined>(
        '[widget] pomodoro state failed:',
        undefined,
        (module) => ({ pomo: parsePomo(module.pomodoro?.('state', '')) ?? null }),
      )?.pomo,
    /** Returns undefined, and not an empty list, if the module threw an error. */
    peekPendingStops: () =>
      attempt<PendingStop[] | undefined>(
        '[widget] peekPendingStops failed:',
        native ? undefined : [],
        (module) => parseList(module.peekPendingStops()),
      ),
    // Separate from `peekPendingStops`, so a caller can handle the stops it has read before asking
    // for them to be cleared.
    clearPendingStops: () =>
      attempt('[widget] clearPendingStops failed:', undefined, (module) => module.clearPendingStops()),
    // Unlike `peekPendingStops`, a failure here gives an empty list, so callers cannot tell it
    // from having no events.
    drainWidgetEvents: () =>
      attempt<WidgetEvent[]>('[widget] drainWidgetEvents failed:', [], (module) =>
        parseList(module.drainPendingEvents()),
      ),
    /**
     * Makes the native side end the run after `ms`. A new call replaces the last one. Like
     * `cancelWidgetCountdownDone`, returns false if the module threw an error.
     */
    scheduleWidgetCountdownDone: (ms: number) =>
      attempt('[widget] scheduleWidgetCountdownDone failed:', !native, (module) => {
        // The native result is ignored; getting past this line without an exception is what counts
        // as success.
        module.scheduleWidgetCountdownDone(ms);
        return true;
      }),
    // True without a module, since no countdown can be pending there.
    cancelWidgetCountdownDone: () =>
      attempt('[widget] cancelWidgetCountdownDone failed:', !native, (module) => {
        module.cancelWidgetCountdownDone();
        return true;
      }),

    /** Returns whether the module has shown the notification. */
    showTimerNotification: (notice: TimerNotice) =>
      attempt('[widget] showTimerNotification failed:', false, (module) =>
        module.showTimerNotification?.(
          notice.subject || DEFAULT_SUBJECT,
          notice.startEpochMs || 0,
          notice.elapsedMs || 0,
          notice.targetMs || 0,
          notice.paused,
        ),
      ),
    // False tells the caller that the native side did not handle the request: there is no module,
    // it lacks the method, or it threw.
    cancelNativeTimerNotification: () =>
      attempt('[widget] cancelTimerNotification failed:', false, (module) => {
        module.cancelTimerNotification?.();
        // The optional call above passes silently over a missing method, so its presence is what
        // decides the result.
        return module.cancelTimerNotification !== undefined;
      }),

    // An empty subject is replaced by a translated text. The translation is looked up at the time
    // of the call, so it follows the language then in use.
    startAlarm: (uri: string, subject: string) =>
      attempt('[alarm] startAlarm failed:', undefined, (module) =>
        module.startAlarm(uri, subject || t('notifications.alarmFallbackSubject')),
      ),
    stopAlarm: () => attempt('[alarm] stopAlarm failed:', undefined, (module) => module.stopAlarm()),
    previewAlarm: (uri: string) =>
      attempt('[alarm] previewAlarm failed:', undefined, (module) => module.previewAlarm(uri)),
    stopAlarmPreview: () =>
      attempt('[alarm] stopPreview failed:', undefined, (module) => module.stopPreview()),
    // Null covers a missing module or method, a failure and a null answer from the picker, so
    // callers should take it as no new choice.
    pickAlarmSound: (currentUri: string) =>
      attemptAsync<AlarmSound>('[alarm] pickAlarmSound failed:', (module) =>
        module.pickAlarmSound?.(currentUri),
      ),
    // Passes on a plain boolean in place of the event object; a missing `ringing` counts as false.
    addAlarmStateListener: (listener: (ringing: boolean) => void) =>
      listen('onAlarmState', (state) => listener(Boolean(state.ringing))),
    addPreviewStateListener: (listener: (playing: boolean) => void) =>
      listen('onPreviewState', (state) => listener(Boolean(state.playing))),

    playFocusSound: (uri: string, soundId: string, name: string) =>
      attempt('[focusSound] play failed:', undefined, (module) =>
        module.playFocusSound?.(uri, soundId, name),
      ),
    // The command is part of the log text, so a failure shows which one was refused.
    sendFocusSoundCommand: (command: FocusSoundCommand) =>
      attempt(`[focusSound] command failed: ${command}`, undefined, (module) =>
        module.sendFocusSoundCommand?.(command),
      ),
    // `soundState` is applied twice for different cases: once to build the fallback, and once to
    // complete an answer that may be partial or undefined.
    getFocusSoundState: () =>
      attempt('[focusSound] state failed:', soundState(undefined), (module) =>
        soundState(module.getFocusSoundState?.()),
      ),
    // Events go through the same conversion as `getFocusSoundState`, so listeners and direct
    // readers get the same complete shape.
    addFocusSoundStateListener: (listener: (state: FocusSoundState) => void) =>
      listen('onFocusSoundState', (state) => listener(soundState(state))),

    // Returns a full state in every case, with everything off, no apps and 0 attempts if the
    // module cannot answer. Check `appBlockerAvailable` to tell that from a blocker that is
    // switched off.
    getAppBlockerState: () =>
      attempt('[appBlocker] getAppBlockerState failed:', blockerState(undefined), (module) =>
        blockerState(module.getAppBlockerState?.()),
      ),
    // The packages travel as JSON text, the same encoding that `packagesIn` reads back from the
    // state.
    setAppBlocker: (enabled: boolean, apps: readonly string[]) =>
      attempt('[appBlocker] setAppBlocker failed:', undefined, (module) =>
        module.setAppBlocker?.(enabled, JSON.stringify(apps)),
      ),
    // If the method is missing, the optional chain also skips `then`, and the result is an empty
    // list. Malformed JSON makes `parseList` throw inside the promise, which `attemptAsync`
    // catches, so that ends in an empty list as well.
    getLaunchableApps: async () =>
      (await attemptAsync('[appBlocker] getLaunchableApps failed:', (module) =>
        module.getLaunchableApps?.().then(parseList<LaunchableApp>),
      )) ?? [],
    openAccessibilitySettings: () =>
      attempt('[appBlocker] openAccessibilitySettings failed:', undefined, (module) =>
        module.openAccessibilitySettings?.(),
      ),
    // Does nothing on a module without this method; `notificationHoldAvailable` tells whether it
    // exists.
    setSilenceNotifications: (on: boolean) =>
      attempt('[appBlocker] setSilenceNotifications failed:', undefined, (module) =>
        module.setSilenceNotifications?.(on),
      ),
    openNotificationAccessSettings: () =>
      attempt('[appBlocker] openNotificationAccessSettings failed:', undefined, (module) =>
        module.openNotificationAccessSettings?.(),
      ),

    /** Null stands for the device's language. */
    setNativeAppLanguage: (language: string | null) =>
      attempt('[widget] setAppLanguage failed:', undefined, (module) => module.setAppLanguage(language)),
    // Gives `restart` a callback that resolves to true if the native reload went through and to
    // null if there is no module or it failed.
    reloadApp: () =>
      restart(() =>
        attemptAsync('[widget] reloadApp failed:', async (module) => {
          // Awaited so that a rejected reload ends as null and does not reach the `return true`
          // below.
          await module.reloadApp();
          return true;
        }),
      ),

    /** With this address and key, the native side itself reports taps on a widget to the server's timer. */
    setCloudTimerAuth: (cloudBaseUrl: string, cloudKey: string) =>
      write({ cloudBaseUrl, cloudKey }, '[widget] setCloudTimerAuth failed:'),
    // Rounds the three numbers and stores them as text, so an offset of 12.6 is written as "13".
    // They go in one write because they describe a single measurement and belong together.
    setCloudTimerOffset: (offsetMs: number, rttMs: number, atMs: number) =>
      write({
        cloudOffsetMs: String(Math.round(offsetMs)),
        cloudOffsetRtt: String(Math.round(rttMs)),
        cloudOffsetAt: String(Math.round(atMs)),
      }),
    // An empty key makes `widgetSendsToCloud` false, and the zeros make `widgetCloudRun`
    // undefined. The address and the clock offset are not touched.
    clearCloudTimerAuth: () => write({ cloudKey: '', cloudRun: '0', cloudRunLocal: '0' }),
    // Drops the run but keeps the key, so the widget goes on sending to the server.
    forgetWidgetCloudRun: () => write({ cloudRun: '0', cloudRunLocal: '0' }),
    cloudTimerKey,
    // The key alone decides this. A failed read counts as no key and gives false.
    widgetSendsToCloud: () => cloudTimerKey() !== '',
    /** The start of the run that the native side began on the server, in server time and in device time. */
    widgetCloudRun(): { run: number; local: number } | undefined {
      // Read once for both fields, so the two starts come from the same state.
      const state = getWidgetState();
      // A missing field gives NaN, which fails the comparison below just as the "0" of a cleared
      // run does.
      const run = Number(state.cloudRun);
      const local = Number(state.cloudRunLocal);
      // Both times must be positive, since one is of no use without the other: "5000" and "4800"
      // give a run of 5000 and a local start of 4800, while "5000" and "0" give undefined.
      return run > 0 && local > 0 ? { run, local } : undefined;
    },
  };
}

/**
 * Derived from the function, so a method added to or changed in the returned object shows up here
 * without a second declaration.
 */
export type WidgetBridge = ReturnType<typeof createWidgetBridge>;
