/*
 * Renders a pressable header above content that folds open and shut. One boolean, flipped by each
 * press, drives the fold, the chevron's rotation and the expanded state that screen readers
 * announce.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { space } from '@/core/tokens';
import { type GlyphName, Icon } from '../Icon';
import { Fold } from '../motion/Fold';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface DisclosureProps {
  label: string;
  icon: GlyphName;
  /** A short summary of the folded content. */
  summary?: string;
  /**
   * Read out in place of `label`, which is the fallback when this is missing.
   */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/**
 * Shared by the fold and the chevron, so that both finish moving together.
 */
const FOLD_MS = 220;

/** A section whose content can be folded away. Closed content stays mounted. */
export function Disclosure({ label, icon, summary, accessibilityLabel, children }: DisclosureProps) {
  // Starts closed and lives only here: a parent can't open the section, and remounting closes it
  // again.
  const [expanded, setExpanded] = useState(false);
  return (
    <View>
      <Touchable
        onPress={() => setExpanded(!expanded)}
        aria-label={accessibilityLabel ?? label}
        aria-expanded={expanded}
        style={styles.header}
      >
        <Icon name={icon} size={20} color="textSecondary" />
        <Text variant="label" style={styles.title}>
          {label}
        </Text>
        {summary ? (
          <Text variant="caption" color="textSecondary">
            {summary}
          </Text>
        ) : null}
        <Animated.View style={[TURN, { transform: [{ rotate: expanded ? '180deg' : '0deg' }] }]}>
          <Icon name="chevron-down" size={24} color="textSecondary" />
        </Animated.View>
      </Touchable>
      <Fold open={expanded} duration={FOLD_MS} rise={8}>
        {children}
      </Fold>
    </View>
  );
}

/**
 * Holds only the transition's settings. The angle comes from `expanded` at render, and a change
 * between 0 and 180 degrees is what starts the animation.
 */
const TURN = {
  transitionProperty: 'transform',
  transitionDuration: FOLD_MS,
  transitionTimingFunction: cubicBezier(0.4, 0, 0.2, 1),
} as const;

/**
 * The title takes the free width, which pushes the summary and chevron to the row's end.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.md },
  title: { flex: 1 },
});
