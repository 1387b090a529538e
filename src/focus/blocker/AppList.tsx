/*
 * Loads the phone's apps once and shows them as rows with checkboxes under a search field. The
 * parent owns the set of blocked apps: a press reports the package name, and the new order and
 * ticks arrive through the props. The search text and the loaded apps are local state, and the
 * visible list is worked out from both on each render.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, Keyboard, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { type LaunchableApp, widgetBridge } from '@/modules/marlevo-widget';
import { Icon, Input, ListRow, SettingsSection, Text, useReduceMotion } from '@/ui';
import { listedApps } from './appOrder';

/**
 * Rows glide to their new places when a tick or a search changes the order. The animation is left
 * out when the user prefers reduced motion.
 */
const GLIDE = LinearTransition.duration(260);

interface AppListProps {
  blocked: readonly string[];
  onToggle: (name: string) => void;
}

/** A searchable list of the phone's apps, in which the user ticks those to block. */
export function AppList({ blocked, onToggle }: AppListProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const reduceMotion = useReduceMotion();
  const [search, setSearch] = useState('');
  // Undefined means still loading, which is different from an empty list.
  const [apps, setApps] = useState<readonly LaunchableApp[]>();
  // The void operator discards the promise, because an effect may return nothing but a cleanup
  // function.
  useEffect(() => void widgetBridge.getLaunchableApps().then(setApps), []);
  // Undefined shows the spinner, and an empty array the notice that nothing matches. With apps a,
  // b and c and blocked holding c, then a, their ranks are 1, -1 and 0, so the list reads a, c, b.
  const listed = apps && listedApps(apps, blocked, search);
  return (
    <SettingsSection title={t('settings.appBlocker.appsToBlock', { count: blocked.length })} variant="rows">
      <View style={styles.search}>
        <Input
          size="sm"
          value={search}
          onChangeText={setSearch}
          placeholder={t('settings.appBlocker.searchApps')}
          aria-label={t('settings.appBlocker.searchApps')}
          autoCorrect={false}
          leadingIcon="magnify"
          trailingIcon={search ? 'close-circle' : undefined}
          trailingLabel={t('misc.close')}
          onTrailingPress={() => {
            // The trailing icon appears once there is text. Pressing it both clears the search,
            // which brings back the full list, and closes the keyboard.
            setSearch('');
            Keyboard.dismiss();
          }}
        />
      </View>
      {!listed && <ActivityIndicator color={colors.accent} style={styles.notice} />}
      {listed?.length === 0 && (
        <Text variant="bodySm" color="textSecondary" style={[styles.notice, styles.centred]}>
          {t('settings.appBlocker.noMatch', { query: search })}
        </Text>
      )}
      {listed?.map((app, index) => (
        <Animated.View key={app.package} layout={reduceMotion ? undefined : GLIDE}>
          <AppRow
            app={app}
            isBlocked={blocked.includes(app.package)}
            divider={index < listed.length - 1}
            onToggle={onToggle}
          />
        </Animated.View>
      ))}
    </SettingsSection>
  );
}

interface AppRowProps extends Pick<AppListProps, 'onToggle'> {
  app: LaunchableApp;
  isBlocked: boolean;
  divider: boolean;
}

/**
 * The icon arrives as base64 PNG data without a prefix, so the data URI is put together here. An
 * app without an icon gets a generic glyph.
 */
const AppRow = ({ app, isBlocked, divider, onToggle }: AppRowProps) => (
  <ListRow
    title={app.label}
    titleLines={1}
    selected={isBlocked}
    divider={divider}
    onPress={() => onToggle(app.package)}
    leading={
      <View style={styles.picture}>
        {app.icon ? (
          <Image
            source={{ uri: `data:image/png;base64,${app.icon}` }}
            accessible={false}
            style={styles.icon}
          />
        ) : (
          <Icon name="application-outline" size={32} color="textSecondary" />
        )}
      </View>
    }
    trailing={
      <Icon
        name={isBlocked ? 'checkbox-marked' : 'checkbox-blank-outline'}
        color={isBlocked ? 'accent' : 'textSecondary'}
      />
    }
  />
);

/**
 * The picture column is wider than both the 36 point icon and the 32 point glyph, so titles line
 * up whichever is shown.
 */
const styles = StyleSheet.create({
  search: { padding: space.md },
  notice: { padding: space.xxl },
  centred: { textAlign: 'center' },
  picture: { width: 40, alignItems: 'center' },
  icon: { width: 36, height: 36, borderRadius: 8 },
});
