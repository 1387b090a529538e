import {
  type AnalyticsClient,
  createAnalyticsClient,
  type EventOptions,
  type EventValues,
} from '@/platform/analyticsClient';
import { buildValues } from '@/platform/buildValues';
import { deviceLocale } from '@/platform/deviceLocale';
import { randomUuid } from '@/platform/uuid';
import { firstFrame } from './firstFrame';
import { kvStore } from './kvStore';
import { logger } from './logger';
import { untilDone } from './untilDone';

/** Most event names. A few others are written only where they are sent. */
export const AnalyticsEvents = {
  onboardingStepViewed: 'onboarding_step_viewed',
  onboardingCompleted: 'onboarding_completed',
  notificationPermissionAsked: 'notification_permission_asked',
  sessionCompleted: 'session_completed',
  shareTapped: 'share_tapped',
  feedbackTapped: 'feedback_tapped',
  recapWeekChanged: 'recap_week_changed',
  appOpened: 'app_opened',
  accentColorChanged: 'accent_color_changed',
  themeChanged: 'theme_changed',
  timeFormatChanged: 'time_format_changed',
  weekStartChanged: 'week_start_changed',
  languageChanged: 'language_changed',
  dayStartChanged: 'day_start_changed',
  ratingPromptSubmitted: 'rating_prompt_submitted',
  ratingPromptDismissed: 'rating_prompt_dismissed',
  feedbackSubmitted: 'feedback_submitted',
  appUpdatePromptShown: 'app_update_prompt_shown',
  playUpdatePopupShown: 'play_update_popup_shown',
  fullScreenTimerTapped: 'fullscreen_timer_tapped',
  widgetAdded: 'widget_added',
  widgetAddedTimer: 'widget_added_timer',
  widgetAddedGoal: 'widget_added_goal',
  widgetAddedSubject: 'widget_added_subject',
  widgetAddedWeekly: 'widget_added_weekly',
  widgetAddedMonthly: 'widget_added_monthly',
  widgetAddedMonthlyTotals: 'widget_added_monthly_totals',
  widgetAddedActivity: 'widget_added_activity',
  widgetAddedTimeline: 'widget_added_timeline',
  widgetAddedInsights: 'widget_added_insights',
  widgetAddedCompactTimer: 'widget_added_compact_timer',
  widgetAddedQuote: 'widget_added_quote',
  sessionStartedFromWidget: 'session_started_from_widget',
  manualTimerStarted: 'manual_timer_started',
  pomodoroStarted: 'pomodoro_started',
  pomodoroEnded: 'pomodoro_ended',
  manualTimerStartedFromWidget: 'manual_timer_started_from_widget',
  clockStyleChanged: 'clock_style_changed',
  analyticsOptedOut: 'analytics_opted_out',
  backupExported: 'backup_exported',
  backupImported: 'backup_imported',
  syncEnabled: 'sync_enabled',
  syncCompleted: 'sync_completed',
  syncFailed: 'sync_failed',
  backupExportTapped: 'backup_export_tapped',
  backupImportTapped: 'backup_import_tapped',
  backupDriveTapped: 'backup_drive_tapped',
  autoSyncTapped: 'auto_sync_tapped',
  manualSessionAdded: 'manual_session_added',
  manualSessionEdited: 'manual_session_edited',
  sessionDeleted: 'session_deleted',
  focusSoundToggled: 'focus_sound_toggled',
  focusSoundDownloaded: 'focus_sound_downloaded',
  focusSoundDownloadFailed: 'focus_sound_download_failed',
  appBlockerEnabled: 'app_blocker_enabled',
  appBlockerToggled: 'app_blocker_toggled',
  appBlockerDisclosure: 'app_blocker_disclosure',
  appBlockerServiceEnabled: 'app_blocker_service_enabled',
  appBlockerAppsChanged: 'app_blocker_apps_changed',
  appBlockerHoldNotifications: 'app_blocker_hold_notifications',
  defaultSubjectEdited: 'default_subject_edited',
} as const;

const ID_KEY = 'ph_anon_distinct_id';
const OPT_OUT_KEY = 'analytics_opted_out';

let optedOut: boolean | undefined;
let client: Promise<AnalyticsClient | undefined> | undefined;

function hasOptedOut(): boolean {
  try {
    optedOut ??= kvStore.getItemSync(OPT_OUT_KEY) === 'true';
  } catch {
    // If the choice can't be read, the user may have opted out.
    optedOut = true;
  }
  return optedOut;
}

/** Returns the id of this install, which is linked to no account. */
function distinctId(): string {
  try {
    const stored = kvStore.getItemSync(ID_KEY);
    if (stored) return stored;
    const id = `${deviceLocale().region || 'XX'}-${randomUuid()}`;
    kvStore.setItemSync(ID_KEY, id);
    return id;
  } catch (error) {
    logger.warn('[analytics] stable id read failed:', error);
    return randomUuid();
  }
}

async function startClient(key: string): Promise<AnalyticsClient | undefined> {
  await firstFrame;
  try {
    const { language, region } = deviceLocale();
    const started = await createAnalyticsClient({
      key,
      host: buildValues.analyticsHost,
      distinctId: distinctId(),
      storage: kvStore,
    });
    await started.optIn();
    await started
      .register({
        device_country: region || 'unknown',
        app_language: language || 'unknown',
        app_variant: buildValues.appVariant || 'unknown',
      })
      .catch((error) => logger.warn('[analytics] failed to register locale props:', error));
    return started;
  } catch (error) {
    logger.error('[analytics] init failed:', error);
    return undefined;
  }
}

/** Runs the step once the client has started. Steps begin in the order of their calls. */
function withClient(name: string, step: (client: AnalyticsClient) => unknown): void {
  if (!buildValues.analyticsKey) return;
  client ??= startClient(buildValues.analyticsKey);
  client
    .then(async (ready) => ready && (await step(ready)))
    .catch((error) => logger.warn(`[analytics] ${name} failed:`, error));
}

/** Sends an event, usually one of `AnalyticsEvents`, unless the user has opted out. */
export function track(event: string, values?: EventValues, options?: EventOptions): void {
  if (hasOptedOut()) return;
  // The event may have to wait for the client, so it is dated now.
  const dated = { timestamp: new Date(), ...options };
  withClient('track', (ready) => ready.capture(event, values, dated));
}

export function flushAnalytics(): void {
  if (!hasOptedOut()) withClient('flush', (ready) => ready.flush());
}

export const isAnalyticsEnabled = () => !hasOptedOut();

export function setAnalyticsEnabled(on: boolean): void {
  if (!on) {
    track(AnalyticsEvents.analyticsOptedOut);
    flushAnalytics();
  }
  optedOut = !on;
  void untilDone(
    'storing the choice on statistics',
    async () => kvStore.setItemSync(OPT_OUT_KEY, String(!on)),
    () => optedOut === !on,
  );
  if (on) withClient('opt-in', (ready) => ready.optIn());
  else if (client) withClient('opt-out', (ready) => ready.optOut());
}
