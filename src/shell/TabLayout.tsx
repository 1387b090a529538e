/*
 * Declares the five tabs with their bar, buttons and headers. `TABS` holds what differs between
 * them, and the layout turns each entry into a screen. The bar's size follows the safe area and
 * the content's padding. Its visibility follows the path: the settings tab contains a stack of its
 * own, and the bar disappears on the pages above that stack's hub.
 */
import { router, useIsFocused, usePathname } from 'expo-router';
import { BottomTabBar, Tabs } from 'expo-router/js-tabs';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccount } from '@/account/useAccount';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { TAB_BAR } from '@/core/metrics';
import { useTheme } from '@/core/theme';
import { layout, shadow, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { hiddenProps } from '@/platform/control';
import { AppHeader, type GlyphName, Icon, Touchable } from '@/ui';
import { pageLayout } from './pageLayout';
import { TabBarButton } from './TabBarButton';

/**
 * The space above the buttons, and also below them on screens without an inset at the bottom.
 */
const BAR_PADDING = 10;

interface Tab {
  name: string;
  label: PlainTextKey;
  icon: GlyphName;
  activeIcon: GlyphName;
  /**
   * Left out for `index` and `settings`, which then get no header from this navigator. The
   * settings stack brings its own.
   */
  hasHeader?: boolean;
}

/**
 * The order here is the order in the bar. Each `name` has to match a route, and `friends` and
 * `settings` are also compared by name in `TabLayout`.
 */
const TABS: Tab[] = [
  { name: 'index', label: 'tabs.home', icon: 'home-variant-outline', activeIcon: 'home-variant' },
  { name: 'stats', label: 'tabs.stats', icon: 'chart-box-outline', activeIcon: 'chart-box', hasHeader: true },
  {
    name: 'friends',
    label: 'tabs.friends',
    icon: 'account-group-outline',
    activeIcon: 'account-group',
    hasHeader: true,
  },
  {
    name: 'achievements',
    label: 'tabs.achievements',
    icon: 'trophy-outline',
    activeIcon: 'trophy',
    hasHeader: true,
  },
  { name: 'settings', label: 'tabs.settings', icon: 'cog-outline', activeIcon: 'cog' },
];

/**
 * The icon has no text, so the button needs a label for screen readers. With 11 added on each
 * side, the area that takes touches is 22 + 2 * 11 = 44 wide.
 */
function PrivacyButton() {
  const { t } = useTranslation();
  return (
    <Touchable
      hitSlop={11}
      aria-label={t('social.screens.privacy')}
      onPress={() => router.navigate('/groups/privacy')}
    >
      <Icon name="shield-account-outline" size={22} />
    </Touchable>
  );
}

/**
 * Hides the header of a tab that isn't open. It stays mounted behind the others, where the keyboard could
 * still reach its button.
 */
function TabHeader(props: ComponentProps<typeof AppHeader>) {
  // The hook reports on the tab that this header belongs to, which is why it is called here and
  // not in `TabLayout`.
  return (
    <View {...hiddenProps(!useIsFocused())}>
      <AppHeader {...props} />
    </View>
  );
}

export function TabLayout() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { paddingHorizontal } = useContentPadding();
  const { isSignedIn } = useAccount();
  // The slash at the end makes the difference: `/settings/backup` matches, but the hub at
  // `/settings` doesn't, and keeps the bar.
  const onSettingsPage = usePathname().startsWith('/settings/');

  // With an inset of 34, the bar is `TAB_BAR + 34` high and has 34 as its bottom padding, so the
  // buttons stay above the system's area. With an inset of 0, `||` falls back to `BAR_PADDING`,
  // and the height is just `TAB_BAR`. At the sides, only what the content's padding has beyond the
  // gutter is taken over, plus `space.sm`.
  const barStyle = {
    ...shadow.none,
    backgroundColor: colors.background,
    borderTopWidth: stroke.hairline,
    borderTopColor: colors.divider,
    height: TAB_BAR + bottom,
    // Keeps the first and the last label away from the edges of the screen.
    paddingHorizontal: paddingHorizontal - layout.gutter + space.sm,
    paddingTop: BAR_PADDING,
    paddingBottom: bottom || BAR_PADDING,
  };

  return (
    <Tabs
      screenLayout={pageLayout}
      tabBar={(props) => (
        <View role="navigation">
          <BottomTabBar {...props} />
        </View>
      )}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: colors.background } }}
    >
      {TABS.map(({ name, label, icon, activeIcon, hasHeader }) => (
        <Tabs.Screen
          key={name}
          name={name}
          options={{
            title: t(label),
            tabBarLabel: t(label),
            tabBarStyle: name === 'settings' && onSettingsPage ? { display: 'none' } : barStyle,
            // The navigator's props carry the press handlers and the selected state. The icons and
            // the label come from `TABS`.
            tabBarButton: (props) => (
              <TabBarButton {...props} activeIcon={activeIcon} inactiveIcon={icon} label={t(label)} />
            ),
            headerShown: hasHeader ?? false,
            // The friends tab has a fixed button and ignores `headerRight`. For a user who isn't
            // signed in the expression is `false`, which renders nothing. The other tabs can set
            // `headerRight` from their screens.
            header: ({ options }) => (
              <TabHeader
                icon={activeIcon}
                title={t(label)}
                right={
                  name === 'friends'
                    ? isSignedIn && <PrivacyButton />
                    : options.headerRight?.({ tintColor: colors.text, canGoBack: false })
                }
              />
            ),
          }}
        />
      ))}
    </Tabs>
  );
}
