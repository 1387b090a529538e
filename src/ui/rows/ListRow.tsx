import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTheme } from '@/core/theme';
import { radius, row, space, stroke, UNCAPPED } from '@/core/tokens';
import { hiddenProps } from '@/platform/control';
import type { PressHaptic } from '../haptics';
import { type GlyphName, Icon } from '../Icon';
import { AppSwitch } from '../inputs/AppSwitch';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Color } from '../useColor';
import { Divider, type DividerInset } from './Divider';

export interface ListRowProps {
  title: string;
  subtitle?: string;
  icon?: GlyphName;
  /** Draws the icon without a tile behind it. */
  iconBare?: boolean;
  iconColor?: Color;
  /** Replaces the icon. */
  leading?: ReactNode;
  /** The end of the row. By default a switch, a check mark, a chevron or nothing; null for nothing. */
  trailing?: ReactNode;
  value?: string;
  selected?: boolean;
  /** Makes the whole row a switch. `onPress` has to change the value. */
  checked?: boolean;
  titleColor?: Color;
  titleStrong?: boolean;
  destructive?: boolean;
  onPress?: () => void;
  haptic?: PressHaptic;
  disabled?: boolean;
  divider?: boolean;
  dividerInset?: DividerInset;
  minHeight?: number;
  /** The compact form of menus and sheets. */
  dense?: boolean;
  titleLines?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

// Texts in rows are `UNCAPPED`: a row grows with the system's font size, however large it is.

/** A row in a card, menu or sheet. It has an icon, texts, a value, and a control or symbol at the end. */
export function ListRow(props: ListRowProps) {
  const { title, subtitle, icon, value, selected, destructive, dense, trailing, accessibilityLabel } = props;
  const { colors } = useTheme();
  const { onPress, disabled, checked } = props;

  const glyph = icon && (
    <Icon name={icon} size={22} color={destructive ? 'danger' : (props.iconColor ?? 'accent')} />
  );
  const tile = glyph && !props.iconBare && (
    <View style={[styles.tile, { backgroundColor: destructive ? colors.dangerTint : colors.accentTint }]}>
      {glyph}
    </View>
  );
  const ownTrailing =
    checked !== undefined ? (
      <View {...hiddenProps(true)}>
        <AppSwitch value={checked} />
      </View>
    ) : selected ? (
      <Icon name="check" size={20} color="accent" />
    ) : (
      onPress && !disabled && <Icon name={dirIcon('chevron-right')} size={22} color="textTertiary" />
    );

  // Screen readers read `accessibilityLabel` instead of the visible texts. Texts that it doesn't contain
  // become the hint.
  const unsaid = [title, props.subtitle, props.value]
    .filter((text) => text && !accessibilityLabel?.includes(text))
    .join(', ');
  const content = (
    <>
      {props.leading ?? (tile || glyph)}
      <View style={styles.texts}>
        <Text
          variant={props.titleStrong ? 'bodyStrong' : 'body'}
          color={props.titleColor ?? (destructive ? 'danger' : 'text')}
          numberOfLines={props.titleLines ?? (dense ? 1 : undefined)}
          maxFontSizeMultiplier={UNCAPPED}
          android_hyphenationFrequency="normal"
        >
          {title}
        </Text>
        {subtitle ? (
          <Text variant="meta" color="textSecondary" maxFontSizeMultiplier={UNCAPPED} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {value ? (
        <Text variant="meta" color="textSecondary" maxFontSizeMultiplier={UNCAPPED} style={styles.value}>
          {value}
        </Text>
      ) : null}
      {trailing === undefined ? ownTrailing : trailing}
    </>
  );
  const style = [
    styles.row,
    dense && styles.dense,
    props.minHeight !== undefined && { minHeight: props.minHeight },
    selected && [styles.selected, { backgroundColor: colors.accentWash, borderStartColor: colors.accent }],
    disabled && styles.disabled,
    props.style,
  ];
  return (
    <>
      {onPress ? (
        <Touchable
          haptic={props.haptic}
          dim={0.6}
          role={checked === undefined ? 'button' : 'switch'}
          disabled={disabled}
          onPress={onPress}
          aria-checked={checked}
          aria-selected={selected}
          aria-label={accessibilityLabel}
          accessibilityHint={accessibilityLabel && unsaid}
          hoverStyle={{ backgroundColor: selected ? colors.accentTint : withAlpha(colors.text, 0.04) }}
          style={style}
        >
          {content}
        </Touchable>
      ) : (
        <View style={style}>{content}</View>
      )}
      {props.divider && <Divider inset={props.dividerInset ?? 'text'} />}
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
    // Draws the focus ring inside the row, because the card would cut it off.
    outlineOffset: -3,
  },
  dense: { minHeight: 38, paddingVertical: space.sm },
  selected: { borderStartWidth: stroke.rail, paddingStart: row.paddingHorizontal - stroke.rail },
  disabled: { opacity: 0.4 },
  tile: {
    width: 40,
    height: 40,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // `flex: 1` doesn't work here, because a menu is as wide as its widest row.
  texts: { flexShrink: 1, marginEnd: 'auto' },
  subtitle: { marginTop: row.metaMarginTop },
  value: { flexShrink: 0, maxWidth: '50%' },
});
