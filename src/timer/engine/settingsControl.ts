import { syncLayoutDirection } from '@/core/direction';
import { setI18nLanguage } from '@/core/i18n';
import { type AppLanguage, DEFAULT_LANGUAGE, isRtlLanguage, resolveAppLanguage } from '@/core/languages';
import { applyLocalePrefs } from '@/core/locale';
import { logger } from '@/core/logger';
import { restartUnderWay } from '@/core/restart';
import { loadCatalogue } from '@/locales';
import type { DeviceLocale } from '@/platform/deviceLocale';
import type { AppSettings } from '@/store/settings';
import { setHapticsEnabled } from '@/ui/haptics';
import { setTimeFormat } from '@/ui/timeFormat';
import { minutesFromHHMM, setDayStartMinutes } from '@/utils/dayKeys';
import { newNames, renamesOf } from '@/utils/renames';
import { autoStopMs } from '@/utils/timerDefaults';
import { dataChanged, settingsLoaded } from '../signals';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { SharedRun } from './sharedRun';
import type { TimerCore } from './timerCore';

/** Keeps the user's settings and subjects. They are changed in the store, and then read again as a whole. */
export function createSettingsControl(
  core: TimerCore,
  book: SessionBook,
  control: RunControl,
  shared: SharedRun,
) {
  const { run, facts, plans, clock, finished, changed, services, writes } = core;
  const { store, native, notifications } = services;
  let device: DeviceLocale | undefined;

  /**
   * Keep the order, because some steps use the locale or language that earlier ones set. No day key or text
   * may be created until all are done.
   */
  function apply(settings: AppSettings, language: AppLanguage, hasTexts: boolean): void {
    device = services.locale();
    facts.timeZone = device.timeZone;
    applyLocalePrefs({
      language,
      localeOverride: settings.locale_override,
      weekStart: settings.week_start,
      deviceRegion: device.region,
      deviceFirstWeekday: device.firstWeekday,
    });
    setI18nLanguage(hasTexts ? language : DEFAULT_LANGUAGE);
    native.setNativeAppLanguage(settings.app_language === 'system' ? null : language);
    syncLayoutDirection(isRtlLanguage(language), native.reloadApp);
    setHapticsEnabled(settings.haptics_enabled);
    setTimeFormat(settings.time_format);
    setDayStartMinutes(minutesFromHHMM(settings.day_start_time));
    notifications.setDefaultSubjectLabel(settings.default_subject_label);
  }

  /**
   * Renames the subject of the present run and of those in the journal, even if a new subject has the old
   * name.
   */
  function followRenames(deletions: Parameters<typeof renamesOf>[0], settings: AppSettings): void {
    const { subject_births: known } = facts.settingsLoaded ? facts.settings : settings;
    const waiting = finished.waiting().map(({ subject }) => subject);
    const renames = renamesOf(deletions, [run.subject, ...waiting], known);
    run.subject = renames.get(run.subject) ?? run.subject;
    for (const [from, to] of renames) finished.renameSubject(from, to);
  }

  async function readIn(): Promise<void> {
    const [settings, deletions] = await Promise.all([store.getSettings(), store.getSubjectTombstones()]);
    const language = resolveAppLanguage(settings.app_language, services.locale().tags);
    apply(settings, language, await loadCatalogue(language));
    // During a start-up, `apply` may have asked for a restart. Then the new script does the rest.
    if (!facts.settingsLoaded) await restartUnderWay();
    const { settings: before } = facts;
    const isNewLimit =
      facts.settingsLoaded && settings.timer_auto_stop_hours !== before.timer_auto_stop_hours;
    const limitMs = autoStopMs(settings.timer_auto_stop_hours);
    // A new limit that is already exceeded ends the run, but takes no time away from it.
    if (isNewLimit && !run.target && clock.elapsed() >= limitMs) {
      shared.tellCap(limitMs);
      control.autoStop();
    }
    const isNewDayStart = facts.settingsLoaded && settings.day_start_time !== before.day_start_time;
    followRenames(deletions, settings);
    if (!run.running && settings.focus_alarm_enabled !== before.focus_alarm_enabled) {
      plans.sessionAlarm = settings.focus_alarm_enabled;
    }
    facts.settings = settings;
    if (isNewLimit) {
      run.capMs = 0;
      shared.tellCap();
    }
    facts.settingsLoaded = true;
    facts.loadFailed = false;
    plans.newNames = newNames(deletions);
    control.prepareNext();
    changed();
    settingsLoaded.emit(settings);
    if (isNewDayStart) void book.refreshTodayTotal();
  }

  const read = () => writes(readIn);

  async function load(): Promise<boolean> {
    try {
      await read();
      return true;
    } catch (error) {
      logger.error('Error loading settings:', error);
      return false;
    }
  }

  /**
   * Makes a change and reads the settings again. Resolves to whether the change is stored, even if that read
   * fails.
   */
  async function change(failure: string, task: () => Promise<unknown>): Promise<boolean> {
    let isStored = false;
    try {
      await writes(async () => {
        await task();
        isStored = true;
        await readIn();
      });
    } catch (error) {
      logger.error(failure, error);
    }
    if (isStored) dataChanged.emit();
    return isStored;
  }

  return {
    read,
    load,

    /** Reads the settings again if the device's language, region, time format or time zone has changed. */
    async followDevice(): Promise<void> {
      if (JSON.stringify(services.locale()) !== JSON.stringify(device)) await load();
    },

    save: (patch: Partial<AppSettings>) =>
      change('Error saving settings:', () => store.updateSettings(patch)),
    addSubject: (name: string, color?: string) =>
      change('Error adding subject:', () => store.addSubject(name, color)),
    deleteSubject: (name: string) => change('Error deleting subject:', () => store.deleteSubject(name)),
    reorderSubjects: (names: readonly string[]) =>
      change('Error reordering subjects:', () => store.reorderSubjects(names)),

    async renameSubject(from: string, to: string, color?: string): Promise<boolean> {
      const isRenamed = await change('Error renaming subject:', () => store.renameSubject(from, to, color));
      if (isRenamed) await book.notifySessionsChanged();
      return isRenamed;
    },
  };
}

export type SettingsControl = ReturnType<typeof createSettingsControl>;
