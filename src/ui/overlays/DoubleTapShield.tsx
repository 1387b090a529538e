import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { shieldProps } from '@/platform/control';
import { DOUBLE_TAP_MS, viewChanged } from '../doubleTap';

/** How far from the first tap the second one may land. */
const REACH = 48;

interface DoubleTapShieldProps {
  /** Differs when another page, layer or step lies on top. */
  view: string;
  children: ReactNode;
}

/**
 * Fills the window, and keeps the second tap of a double tap from what the first one has brought under the finger.
 * Everything else can be used at once.
 */
export function DoubleTapShield({ view, children }: DoubleTapShieldProps) {
  const [tap, setTap] = useState({ x: 0, y: 0 });
  /** The spot stays where it is, for the next tap may be meant. */
  const [covered, setCovered] = useState<{ view: string; spot?: typeof tap }>({ view });
  if (covered.view !== view) setCovered({ view, spot: tap });
  useLayoutEffect(viewChanged, [view]);
  useEffect(() => {
    const timeout = setTimeout(() => setCovered({ view }), DOUBLE_TAP_MS);
    return () => clearTimeout(timeout);
  }, [view]);
  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        setTap({ x: nativeEvent.pageX, y: nativeEvent.pageY });
        return false;
      }}
    >
      {children}
      {covered.spot && (
        <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, LTR]}>
          <View
            {...shieldProps}
            style={[styles.shield, { left: covered.spot.x - REACH, top: covered.spot.y - REACH }]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Android hands gestures on to what lies below a view without a colour.
  shield: { position: 'absolute', width: 2 * REACH, height: 2 * REACH, backgroundColor: '#00000001' },
});
