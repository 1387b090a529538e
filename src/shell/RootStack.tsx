/*
 * Declares the root stack: the tabs at the bottom, two landscape pages, and the pages that share
 * one header. By default a page is in portrait without a header; the pages in `PAGES` turn the
 * header on, and the others keep it off. `openOnce` replaces the router's handling of navigation,
 * and `pageLayout` wraps the content of each page.
 */
import { router } from 'expo-router';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { openOnce } from './openOnce';
import { pageLayout } from './pageLayout';
import { Stack } from './Stack';
import { StackHeader } from './StackHeader';

interface Page {
  name: string;
  title: PlainTextKey;
}

/**
 * Pages that differ only in route and title. The titles are translation keys, which `RootStack`
 * translates while rendering, so they can be declared outside a component, where the
 * `useTranslation` hook can't be called.
 */
const PAGES: Page[] = [
  { name: 'sign-in', title: 'settings.account.signInTitle' },
  { name: 'set-timer', title: 'timer.headerCountdown' },
  { name: 'log-session', title: 'misc.screens.logSession' },
  { name: 'leaderboard-info', title: 'social.globalInfo.title' },
  { name: 'feedback', title: 'misc.screens.feedback' },
  { name: 'session-detail', title: 'misc.screens.sessionDetail' },
  { name: 'daily-goals', title: 'misc.screens.dailyGoals' },
  { name: 'rearrange-subjects', title: 'misc.screens.rearrangeSubjects' },
  { name: 'widgets', title: 'misc.screens.widgets' },
  { name: 'groups/new', title: 'social.create.title' },
  { name: 'groups/edit', title: 'social.group.edit' },
  { name: 'groups/[id]', title: 'social.screens.group' },
  { name: 'groups/privacy', title: 'social.screens.privacy' },
  { name: 'join/[code]', title: 'social.screens.join' },
  { name: 'share', title: 'misc.screens.shareRecap' },
  { name: 'focus-alarm', title: 'misc.screens.focusAlarm' },
  { name: 'app-blocker', title: 'misc.screens.appBlocker' },
  { name: 'sessions', title: 'misc.screens.allSessions' },
];

/**
 * Spread into the options of single pages, where it overrides the portrait default. Without `as
 * const` both values would widen to `string`, which the options' types don't accept.
 */
const LANDSCAPE = { orientation: 'landscape', animation: 'fade' } as const;

/**
 * Replaces the page instead of pushing the home page over it, so that going back from home doesn't
 * return to it.
 */
const goHome = () => router.replace('/');

/** The stack of the tabs and all pages above them. */
export function RootStack() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Stack
      UNSTABLE_router={openOnce}
      screenLayout={pageLayout}
      screenOptions={{
        headerShown: false,
        orientation: 'portrait',
        contentStyle: { backgroundColor: colors.background },
      }}
    >
      <Stack.Screen name="(tabs)" />
      <Stack.Screen
        name="timer-focus"
        options={{ ...LANDSCAPE, title: t('settings.appearance.fullScreenClock') }}
      />
      <Stack.Screen
        name="activity-calendar"
        options={{ ...LANDSCAPE, title: t('sessions.calendar.title') }}
      />
      <Stack.Screen name="wrapped" options={{ animation: 'fade' }} />
      <Stack.Screen name="groups/chat/[id]" options={{ title: t('chat.title') }} />
      {PAGES.map(({ name, title }) => (
        <Stack.Screen
          key={name}
          name={name}
          options={{
            headerShown: true,
            title: t(title),
            // `StackHeader` uses `goHome` only if there is no page below, for example when a link
            // opened this page directly.
            header: (props) => <StackHeader {...props} onBackWithoutHistory={goHome} />,
          }}
        />
      ))}
    </Stack>
  );
}
