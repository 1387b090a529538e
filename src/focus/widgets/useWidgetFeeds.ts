/*
 * Pushes quotes and insights to the home-screen widgets once the settings are loaded, and again at
 * each signal that concerns them. The code that computes them is imported on demand, and the
 * pushes wait for it.
 */
import { useEffect } from 'react';
import { widgetBridge } from '@/modules/marlevo-widget';
import { getSessionsInRange } from '@/store/queries';
import { sessionsChanged, settingsLoaded } from '@/timer/signals';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';

// Without home-screen widgets the feeds aren't even loaded.
const feeds = widgetBridge.homeWidgetsAvailable
  ? import('./feeds').then(({ createWidgetFeeds }) => createWidgetFeeds(widgetBridge, getSessionsInRange))
  : undefined;

const pushQuotes = () => void feeds?.then((loaded) => loaded.pushWidgetQuotePool());
const pushInsights = () => void feeds?.then((loaded) => loaded.pushWidgetInsights());

/** Keeps the widgets' quotes and insights current. */
export function useWidgetFeeds(): void {
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const weekStart = useSetting('week_start');
  const locale = useSetting('locale_override');
  const dayStart = useSetting('day_start_time');

  useEffect(() => {
    if (!loaded) return;
    pushQuotes();
    return settingsLoaded.subscribe(pushQuotes);
  }, [loaded]);

  // The effect doesn't read the three settings itself. They are dependencies so that a new week
  // start, locale or start of the day leads to a fresh push even if no session changes.
  useEffect(() => {
    if (!loaded) return;
    pushInsights();
    return sessionsChanged.subscribe(pushInsights);
  }, [loaded, weekStart, locale, dayStart]);
}
