/*
 * Presents one achievement to aim for, with its icon, title, description, progress bar, what is
 * left to do and the XP it brings. The choice of achievement is the caller's: the card shows
 * whatever `item` it gets and can't be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Card, FitText, Icon, Text } from '@/ui';
import { groupDigits } from '@/utils/format';
import { ProgressBar } from '../ProgressBar';
import { remainingLabel } from '../rules/labels';
import type { ScoredAchievement } from '../rules/scoring';

/**
 * The bar and the text below it are derived separately, from `item.progress` and from `current`
 * and `goal`, so the item must hold matching values. For weeks and months `remainingLabel` returns
 * what is done instead, such as "3 of 4 weeks".
 */
export function NextUpCard({ item }: { item: ScoredAchievement }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Card style={[styles.card, { backgroundColor: colors.accentWash, borderColor: colors.accentBorder }]}>
      <View style={styles.row}>
        <View style={[styles.well, { backgroundColor: colors.accentTint }]}>
          <Icon name={item.icon} size={22} color="accent" />
        </View>
        <View style={styles.fill}>
          <FitText variant="bodyStrong" minScale={0.8}>
            {item.title}
          </FitText>
          <Text variant="meta" color="textSecondary" numberOfLines={2}>
            {item.description}
          </Text>
        </View>
      </View>
      <ProgressBar progress={item.progress} height={8} duration={700} />
      <View style={styles.row}>
        <Text variant="metaStrong" color="accent" style={styles.fill}>
          {remainingLabel(item)}
        </Text>
        <Text variant="meta" color="textSecondary">
          {t('achievements.row.xpGain', { xp: groupDigits(item.xp) })}
        </Text>
      </View>
    </Card>
  );
}

/**
 * `fill` lets the texts take the width that the icon and the XP leave over, so long ones wrap or
 * shrink instead of pushing these out.
 */
const styles = StyleSheet.create({
  card: { gap: space.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  fill: { flex: 1 },
  well: { width: 44, height: 44, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
});
