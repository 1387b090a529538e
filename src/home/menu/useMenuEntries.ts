/*
 * Builds the overflow menu's entries, in groups that the menu separates by dividers. Navigation
 * and feedback are handled here, while the three actions that open something on the home tab come
 * from the caller. Optional entries are arrays of one or no element, spread into their group, so
 * an absent one leaves no gap. Each group also has a fixed entry and thus is never empty.
 */
import { router } from 'expo-router';
import { useTranslation } from '@/core/i18n';
import { openFeedbackEmail } from '@/feedback/outreach';
import { useFocusSound } from '@/focus/sounds/useFocusSound';
import { widgetBridge } from '@/modules/marlevo-widget';
import { openWrappedStory } from '@/recap/openWrappedStory';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { getMonthNames } from '@/utils/format';
import type { MenuEntry } from './OverflowMenu';
import { useRecapMonth } from './useRecapMonth';

interface MenuActions {
  pickSound: () => void;
  setGoal: () => void;
  addSubject: () => void;
}

export function useMenuEntries({
  pickSound,
  setGoal,
  addSubject,
}: MenuActions): readonly (readonly MenuEntry[])[] {
  const { t } = useTranslation();
  const recap = useRecapMonth();
  // Returns a function instead of navigating at once, so that the route opens when the entry is
  // tapped, not while the list is built.
  const goTo = (route: Parameters<typeof router.push>[0]) => () => router.navigate(route);
  // The test is on the object, not on its month, since January is 0. The same 0-based month
  // indexes the list of names.
  const recapEntry: MenuEntry[] = recap
    ? [
        {
          icon: 'star-four-points',
          label: t('home.menu.monthRecap', { month: getMonthNames('long')[recap.month] ?? '' }),
          run: () => openWrappedStory(recap.year, recap.month),
        },
      ]
    : [];
  const isRunning = useStudyTimer((state) => state.isRunning);
  const hasSounds = useFocusSound((sounds) => sounds.supported);
  // Offered only during a run, and only where focus sounds are supported.
  const soundEntry: MenuEntry[] =
    isRunning && hasSounds
      ? [{ icon: 'music-circle-outline', label: t('home.menu.focusSound'), run: pickSound }]
      : [];
  // Read directly rather than through a hook, so a change of this value alone wouldn't render the
  // menu again.
  const widgetsEntry: MenuEntry[] = widgetBridge.homeWidgetsAvailable
    ? [{ icon: 'view-grid-plus-outline', label: t('home.menu.widgets'), run: goTo('/widgets') }]
    : [];
  // Within a group the icons must differ, because OverflowMenu uses them as keys.
  return [
    [
      { icon: 'clock-plus-outline', label: t('home.menu.logPastSession'), run: goTo('/log-session') },
      { icon: 'format-list-bulleted', label: t('home.menu.viewAllSessions'), run: goTo('/sessions') },
    ],
    [
      { icon: 'trophy-outline', label: t('social.screens.global'), run: goTo('/friends?view=leaderboard') },
      {
        icon: 'share-variant',
        label: t('wrapped.share.recapDialogTitle'),
        run: goTo('/share?period=week&source=home_menu'),
      },
      ...recapEntry,
    ],
    [
      ...soundEntry,
      { icon: 'target', label: t('home.menu.setDailyGoal'), run: setGoal },
      { icon: 'plus-circle-outline', label: t('home.menu.addSubject'), run: addSubject },
      ...widgetsEntry,
    ],
    [
      {
        icon: 'message-draw',
        label: t('home.menu.sendFeedback'),
        run: () => openFeedbackEmail('home_menu'),
      },
    ],
  ];
}
