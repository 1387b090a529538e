/*
 * Sends the settings that the home-screen widgets need through the bridge, and pushes their quotes
 * and insights. Each effect waits until the settings are loaded, then runs again when a setting
 * among its dependencies changes. Quotes and insights also follow a signal, and their script is
 * imported once for the whole module.
 */
import { useEffect } from 'react';
import { weekStartsOn } from '@/core/locale';
import { widgetBridge } from '@/modules/marlevo-widget';
import { getSessionsInRange } from '@/store/queries';
import { sessionsChanged, settingsLoaded } from '@/timer/signals';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { minutesFromHHMM } from '@/utils/dayKeys';

// Where there are no home-screen widgets, the script for their data isn't even loaded.
const feeds = widgetBridge.homeWidgetsAvailable
  ? import('./feeds').then(({ createWidgetFeeds }) => createWidgetFeeds(widgetBridge, getSessionsInRange))
  : undefined;

/**
 * A push that comes before the script has loaded waits for the promise. Without home-screen
 * widgets there is no promise, and nothing happens.
 */
const pushQuotes = () => void feeds?.then((loaded) => loaded.pushWidgetQuotePool());
const pushInsights = () => void feeds?.then((loaded) => loaded.pushWidgetInsights());

/** Keeps the settings, quotes and insights of the home-screen widgets up to date. */
export function useHomeWidgets(): void {
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const theme = useSetting('theme');
  const accent = useSetting('primary_color');
  const weekStart = useSetting('week_start');
  const locale = useSetting('locale_override');
  const dayStart = useSetting('day_start_time');

  useEffect(() => {
    if (loaded) widgetBridge.setWidgetTheme(theme, accent);
  }, [loaded, theme, accent]);

  useEffect(() => {
    // `weekStartsOn` takes no argument, so only the dependencies make this run again after a
    // change of the week start or the locale.
    if (loaded) widgetBridge.setWidgetWeekStart(weekStartsOn());
  }, [loaded, weekStart, locale]);

  useEffect(() => {
    if (loaded) widgetBridge.setWidgetDayStart(minutesFromHHMM(dayStart));
  }, [loaded, dayStart]);

  useEffect(() => {
    if (!loaded) return;
    pushQuotes();
    return settingsLoaded.subscribe(pushQuotes);
  }, [loaded]);

  // The first push covers what changed before the subscription. The returned function
  // unsubscribes, so a new setting replaces the listener instead of adding one.
  useEffect(() => {
    if (!loaded) return;
    pushInsights();
    return sessionsChanged.subscribe(pushInsights);
  }, [loaded, weekStart, locale, dayStart]);
}
