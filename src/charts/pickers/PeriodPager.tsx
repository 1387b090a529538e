import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dirIcon } from '@/core/direction';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Icon, Live, Text, Touchable } from '@/ui';

/**
 * Keeps the month or year that a picker shows: `opening` at first, and again after each new choice, until the
 * student pages.
 */
export function useShownPeriod(chosen: Date | undefined, opening: number) {
  const choice = chosen?.getTime();
  const [state, setState] = useState({ choice, shown: opening });
  const shown = state.choice === choice ? state.shown : opening;
  return [shown, (period: number) => setState({ choice, shown: period })] as const;
}

interface PeriodPagerProps {
  previousLabel: string;
  nextLabel: string;
  atFirst: boolean;
  atLast: boolean;
  onStep: (step: 1 | -1) => void;
  /** The period's name: a plain text, or a control that fills the space. */
  children: ReactNode;
}

/** Shows a day, month or year between two arrows, which lead to the previous and the next one. */
export function PeriodPager(props: PeriodPagerProps) {
  const { previousLabel, nextLabel, atFirst, atLast, onStep, children } = props;
  return (
    <View style={styles.row}>
      <Arrow icon="chevron-left" label={previousLabel} disabled={atFirst} onPress={() => onStep(-1)} />
      {typeof children === 'string' ? (
        <Live style={styles.title}>
          <Text variant="cardTitle" role="heading" numberOfLines={1} style={styles.centred}>
            {children}
          </Text>
        </Live>
      ) : (
        children
      )}
      <Arrow icon="chevron-right" label={nextLabel} disabled={atLast} onPress={() => onStep(1)} />
    </View>
  );
}

interface ArrowProps {
  icon: 'chevron-left' | 'chevron-right';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ icon, label, disabled, onPress }: ArrowProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      hitSlop={6}
      haptic="selection"
      onPress={onPress}
      style={[styles.arrow, { backgroundColor: colors.card }, disabled && styles.disabled]}
    >
      <Icon name={dirIcon(icon)} size={22} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginBottom: space.md },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  arrow: { padding: 6, borderRadius: radius.sm },
  disabled: { opacity: 0.3 },
});
