/*
 * Declares the stack of the settings: a hub, `index`, and the pages opened from it. They all share
 * one header, set in `screenOptions`, and differ only in route name and title. The hub is treated
 * differently in one point: it has no fallback for going back.
 */
import { router } from 'expo-router';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { openOnce } from './openOnce';
import { pageLayout } from './pageLayout';
import { Stack } from './Stack';
import { StackHeader } from './StackHeader';

const PAGES: [name: string, title: PlainTextKey][] = [
  ['index', 'settings.titles.settings'],
  ['study', 'settings.hub.study'],
  ['appearance', 'settings.hub.appearance'],
  ['language', 'settings.language.title'],
  ['regional', 'settings.hub.regional'],
  ['notifications', 'settings.hub.notifications'],
  ['backup', 'settings.hub.backup'],
  ['about', 'settings.hub.about'],
  ['account', 'settings.account.title'],
];

/**
 * Expo Router reads this export from a layout. It puts the hub below a settings page that a link
 * opens directly.
 */
export const unstable_settings = { initialRouteName: 'index' };

/**
 * Used when a page has nothing below it. The hub takes the page's place, so the page isn't left in
 * the history.
 */
const goToHub = () => router.replace('/settings');

export function SettingsStackLayout() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Stack
      UNSTABLE_router={openOnce}
      screenLayout={pageLayout}
      screenOptions={{
        // For `index` without a page below, `onBack` ends up undefined, and the cog is shown
        // instead of a back button.
        header: (props) => (
          <StackHeader
            {...props}
            icon="cog"
            onBackWithoutHistory={props.route.name === 'index' ? undefined : goToHub}
          />
        ),
        contentStyle: { backgroundColor: colors.background },
      }}
    >
      {PAGES.map(([name, title]) => (
        <Stack.Screen key={name} name={name} options={{ title: t(title) }} />
      ))}
    </Stack>
  );
}
