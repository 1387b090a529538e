import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { rebaselineCelebratedLevel, syncWeekAnchorBaseline } from '@/achievements/levelBaseline';
import { followChatOwner } from '@/chat/entry';
import { firstFrame } from '@/core/firstFrame';
import { t, useTranslation } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { useWidgetFeeds } from '@/focus/widgets/useWidgetFeeds';
import { goalScheduleSaved } from '@/goals/signals';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { keepDatabases } from '@/platform/database';
import { screenReader } from '@/platform/screenReader';
import { getSessionCount, getStreak } from '@/store/queries';
import { studyTimer } from '@/timer/device';
import { notifications } from '@/timer/notifications/notifications';
import { reminderSettings, reminders } from '@/timer/notifications/reminders';
import { cycleText, statusText } from '@/timer/selectors';
import { sessionsChanged } from '@/timer/signals';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { currentAlert, showAlert } from '@/ui';
import { minutesFromHHMM } from '@/utils/dayKeys';

function openQuietly(open: () => void) {
  try {
    open();
  } catch {
    // A tap that leads nowhere is dropped.
  }
}

/** Says when a pomodoro's break begins, and what follows it. */
function usePhaseWords(): void {
  const phase = useStudyTimer((state) => state.pomo?.phase);
  const before = useRef(phase);
  const sayPhase = useEffectEvent(() => {
    const state = studyTimer.snapshots.getState();
    screenReader.announce((phase === 'focus' && cycleText(state, t)) || statusText(state, t, ''));
  });
  useEffect(() => {
    if (phase && before.current && phase !== before.current) sayPhase();
    before.current = phase;
  }, [phase]);
}

/** What the app does by itself, on no screen: widgets, reminders, and the way from a notification into the app. */
export function useAppReactions(inApp: boolean): void {
  const { language } = useTranslation();
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const hasUnsavedRun = useStudyTimer((state) => state.hasUnsavedRun);
  // Reminders name the streak, which a wipe or a restore may end or bring.
  const hasStreak = useStudyTimer((state) => state.streak > 0);
  const settings = useStudyTimer((state) => state.settings);
  const { theme, primary_color, week_start, locale_override, day_start_time } = settings;
  const { reminders_enabled, reminder_time, reminder_days, study_days } = settings;
  const { goal_hours, goal_by_day } = settings;

  useEffect(() => {
    if (loaded) widgetBridge.setWidgetTheme(theme, primary_color);
  }, [loaded, theme, primary_color]);

  useEffect(() => {
    if (loaded) widgetBridge.setWidgetWeekStart(weekStartsOn());
  }, [loaded, week_start, locale_override]);

  useEffect(() => {
    if (!loaded) return;
    void firstFrame.then(() => syncWeekAnchorBaseline({ goalHours: goal_hours, goalByDay: goal_by_day }));
  }, [loaded, week_start, locale_override, goal_hours, goal_by_day]);

  useEffect(
    () =>
      goalScheduleSaved.subscribe((saved) => {
        void rebaselineCelebratedLevel({ goalHours: saved.goal_hours, goalByDay: saved.goal_by_day });
      }),
    [],
  );

  useEffect(() => {
    if (loaded) widgetBridge.setWidgetDayStart(minutesFromHHMM(day_start_time));
  }, [loaded, day_start_time]);

  useWidgetFeeds();
  usePhaseWords();

  useEffect(followChatOwner, []);

  const syncReminders = useEffectEvent((streak: number) =>
    reminders.syncDailyStudyReminders(reminderSettings(settings, streak)),
  );
  useEffect(() => {
    if (!loaded) return;
    let isLatest = true;
    const sync = async () => {
      await firstFrame;
      await notifications.ensureNotificationChannels();
      await notifications.ensureNotificationCategories();
      const streak = reminders_enabled ? await getStreak().catch(() => 0) : 0;
      if (!isLatest) return;
      await syncReminders(streak);
    };
    const syncQuietly = () => void sync().catch(() => {});
    syncQuietly();
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'active' && reminders_enabled) syncQuietly();
    });
    return () => {
      isLatest = false;
      unsubscribe();
    };
  }, [loaded, reminders_enabled, reminder_time, reminder_days, study_days, language, hasStreak]);

  useEffect(() => {
    if (!loaded) return;
    const ask = async () => {
      if ((await getSessionCount()) === 0) return;
      unsubscribe();
      await keepDatabases();
    };
    const askQuietly = () => void firstFrame.then(ask).catch(() => {});
    const unsubscribe = sessionsChanged.subscribe(askQuietly);
    askQuietly();
    return unsubscribe;
  }, [loaded]);

  useEffect(() => {
    if (!hasUnsavedRun) return;
    const warn = () => currentAlert() || showAlert({ title: t('sessions.log.saveFailed') });
    warn();
    return appState.subscribe((state) => state === 'active' && warn());
  }, [hasUnsavedRun]);

  useEffect(() => {
    if (!inApp) return;
    const taps = notifications.addGroupPushResponseListener((groupId, kind) => {
      const id = encodeURIComponent(groupId);
      openQuietly(() => router.navigate(kind === 'chat' ? `/groups/chat/${id}` : `/groups/${id}`));
    });
    const starts = notifications.addStartSessionResponseListener(() =>
      openQuietly(() => {
        if (router.canDismiss()) router.dismissAll();
        router.navigate('/(tabs)');
      }),
    );
    return () => {
      taps.remove();
      starts.remove();
    };
  }, [inApp]);
}
