/*
 * Lays out the lines of a list in two kinds, one that shows a value and one that can be pressed.
 * Both use the same row style, so their heights and paddings match when they are mixed. They keep
 * no state: the caller passes the texts and marks the last line, which then gets no divider.
 */
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { radius, row, space } from '@/core/tokens';
import { Divider } from '@/ui/Divider';
import { type GlyphName, Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';

interface DetailRowProps {
  icon: GlyphName;
  label: string;
  value: string;
  last?: boolean;
}

/** A line that only tells. */
export function DetailRow({ icon, label, value, last }: DetailRowProps) {
  // `accessible` joins the label and the value, so a screen reader reads them as one element. The
  // value takes the remaining width and sits at its end.
  return (
    <>
      <View accessible style={styles.row}>
        <Icon name={icon} size={20} color="textSecondary" />
        <Text variant="bodySm" color="textSecondary">
          {label}
        </Text>
        <View style={styles.value}>
          <Text variant="bodySmStrong">{value}</Text>
        </View>
      </View>
      {!last && <Divider />}
    </>
  );
}

interface ActionRowProps {
  icon: GlyphName;
  label: string;
  hint: string;
  /**
   * Colours the icon and the label, and at an opacity of 0.082 the badge behind the icon, so it
   * has to be a colour that `withAlpha` can take.
   */
  color: string;
  onPress: () => void;
  /** Keeps its place in the keyboard's order, as this passes soon. */
  disabled: boolean;
  last?: boolean;
}

/** A line that does something. */
export function ActionRow({ icon, label, hint, color, onPress, disabled, last }: ActionRowProps) {
  // The row is marked with `aria-disabled` instead of `disabled`, which alone wouldn't stop a
  // press. That is why `onPress` is taken away as well; both have to stay together.
  return (
    <>
      <Touchable
        aria-label={label}
        aria-disabled={disabled}
        onPress={disabled ? undefined : onPress}
        style={[styles.row, disabled && styles.disabled]}
      >
        <View style={[styles.badge, { backgroundColor: withAlpha(color, 0.082) }]}>
          <Icon name={icon} size={20} color={color} />
        </View>
        <View style={styles.texts}>
          <Text variant="bodySmStrong" color={color}>
            {label}
          </Text>
          <Text variant="caption" color="textSecondary">
            {hint}
          </Text>
        </View>
        <Icon name={dirIcon('chevron-right')} size={20} color="textTertiary" />
      </Touchable>
      {!last && <Divider inset="text" />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: row.gap,
    minHeight: row.minHeight,
    paddingVertical: row.paddingVertical,
    paddingHorizontal: row.paddingHorizontal,
  },
  value: { flex: 1, alignItems: 'flex-end' },
  badge: {
    width: 40,
    height: 40,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: space.xs / 2 },
  disabled: { opacity: 0.5 },
});
