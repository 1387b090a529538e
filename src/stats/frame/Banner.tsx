/*
 * Draws a pressable banner with an icon, two texts and a chevron, in a tinted or a filled look.
 * StartSessionBanner is a ready-made one that leads to the app's root route. The look decides the
 * colours and the corner radius, while the layout is the same for both.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { type GlyphName, Icon, Text, Touchable } from '@/ui';

interface BannerProps {
  icon: GlyphName;
  title: string;
  body: string;
  /** Filled with the accent colour, not just tinted. */
  solid?: boolean;
  onPress: () => void;
}

/** A large button above a tab's cards. */
export function Banner({ icon, title, body, solid = false, onPress }: BannerProps) {
  const { colors } = useTheme();
  // Both looks set a border colour because the shared style always draws a border. In the filled
  // look it matches the background and so disappears, without changing the banner's size.
  const look = solid
    ? { backgroundColor: colors.primary, borderColor: colors.primary, borderRadius: radius.card }
    : { backgroundColor: colors.accentWash, borderColor: colors.accentBorder, borderRadius: radius.md };
  return (
    <Touchable dim={0.85} onPress={onPress} style={[styles.banner, look]}>
      <View
        style={[styles.well, { backgroundColor: solid ? withAlpha(colors.onAccent, 0.2) : colors.primary }]}
      >
        <Icon name={icon} size={26} color="onAccent" />
      </View>
      <View style={styles.texts}>
        <Text variant={solid ? 'cardTitle' : 'label'} color={solid ? 'onAccent' : 'text'}>
          {title}
        </Text>
        <Text variant="caption" color={solid ? withAlpha(colors.onAccent, 0.85) : 'textSecondary'}>
          {body}
        </Text>
      </View>
      <Icon name={dirIcon('chevron-right')} size={22} color={solid ? 'onAccent' : 'primary'} />
    </Touchable>
  );
}

export function StartSessionBanner() {
  const { t } = useTranslation();
  return (
    <Banner
      icon="play"
      title={t('stats.startBanner.title')}
      body={t('stats.startBanner.body')}
      onPress={() => router.navigate('/')}
    />
  );
}

/**
 * The border's width is taken off the padding, so that border and padding together come to
 * `space.lg`. The texts take up the remaining width, which keeps the chevron at the end.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg - stroke.thin,
    borderWidth: stroke.thin,
  },
  well: { width: 46, height: 46, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
