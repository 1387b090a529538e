/*
 * Draws a pill at a fixed place over its parent, with an icon and a label as its button and room
 * for a second part. The caller supplies place, colours and size, and the rounding follows from
 * the size. The second part sits beside the button, not inside it, so a press there doesn't call
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { stroke } from '@/core/tokens';
import { FadeInView, FitText, Touchable } from '@/ui';

export interface PillLook {
  /** The pill's height. */
  size: number;
  /** The colour of the icons. */
  color: string;
  borderColor: string;
  backgroundColor: string;
}

interface HeaderPillProps extends PillLook {
  /**
   * `start` and `end` follow the reading direction, so the pill changes sides in right-to-left
   * layouts.
   */
  place: { top: number; start?: number; end?: number };
  maxWidth: number;
  icon: ReactNode;
  label: string;
  accessibilityLabel: string;
  onPress: () => void;
  /** A second part of the pill, after the button. */
  children?: ReactNode;
}

/**
 * Rounded to a whole number: a pill of 36 gets an icon of 17.
 */
export const pillIconSize = (size: number) => Math.round(size * 0.47);

/** The button of the app blocker or the focus sound, below the home tab's header. */
export function HeaderPill(props: HeaderPillProps) {
  const { size, place, maxWidth, borderColor, backgroundColor, children } = props;
  // Half the height as radius keeps the ends round at any size.
  const look = { height: size, borderRadius: size / 2, maxWidth, borderColor, backgroundColor };
  return (
    <FadeInView duration={250} style={[styles.pill, place, look]}>
      <Touchable
        aria-label={props.accessibilityLabel}
        haptic="selection"
        hitSlop={6}
        onPress={props.onPress}
        style={[styles.main, { borderRadius: size / 2, paddingEnd: children ? 10 : 14 }]}
      >
        {props.icon}
        <FitText variant="metaStrong" minScale={0.75} style={styles.label}>
          {props.label}
        </FitText>
      </Touchable>
      {children}
    </FadeInView>
  );
}

/**
 * The button and its label may both shrink, so that a long label gives way within `maxWidth`
 * before it pushes out the second part.
 */
const styles = StyleSheet.create({
  pill: { position: 'absolute', zIndex: 2, flexDirection: 'row', borderWidth: stroke.thin },
  main: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingStart: 12 },
  label: { flexShrink: 1 },
});
