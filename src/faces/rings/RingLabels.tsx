import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { font, lh, ls, MAX_FONT_SCALE, typeface } from '@/core/tokens';
import { capitals } from '@/platform/capitals';
import { useTextFit } from '@/platform/textFit';
import { type GlyphName, Icon } from '@/ui';

/** In a ring smaller than this, the letters shrink no further, so they move closer together. */
const SMALL_RING = 190;

interface LayerProps extends ViewProps {
  size: number;
  children: ReactNode;
}

/** The layer over a face for the texts and icons around the clock. Touches pass through it. */
export const RingOverlay = ({ size, ...rest }: LayerProps) => (
  <View {...rest} pointerEvents="none" style={[styles.layer, { width: size, height: size }]} />
);

/** Centres its content between the top of the ring and the clock. `box` is the content's height. */
export const RingTopSlot = ({ size, box, children }: LayerProps & { box: number }) => (
  <View style={[styles.topSlot, { top: size / 2 - 0.273 * size - box / 2 }]}>{children}</View>
);

interface RingIconProps {
  size: number;
  scale: number;
  name: GlyphName;
  color: string;
}

export function RingIcon({ size, scale, name, color }: RingIconProps) {
  const box = Math.max(16, 26 * scale);
  return (
    <RingTopSlot size={size} box={box}>
      <Icon name={name} size={box} color={color} />
    </RingTopSlot>
  );
}

interface RingLabelsProps {
  size: number;
  scale: number;
  text: string;
  color: string;
  subText?: string;
  subColor?: string;
  uppercase?: boolean;
  family?: string;
  /** The space on each side of `text` in a ring of the usual size. Set more if the ring reaches far in. */
  margin?: number;
}

/** The status below the clock, and an optional smaller text below it, which never moves the status. */
export function RingLabels(props: RingLabelsProps) {
  const { size, scale, text, color, subText, subColor = color, uppercase = true } = props;
  const { family = font.bold, margin = 16 } = props;
  const { language } = useTranslation();
  const subSize = Math.max(10, 12 * scale);
  const fit = useTextFit(text, 0.8, Math.max(10, 14 * scale), !subText);
  const subFit = useTextFit(subText ?? '', 1, subSize);
  return (
    <View style={[styles.labels, { top: 0.672 * size, start: 0.1 * size, width: 0.8 * size }]}>
      <Text
        // With a second line, the status would push the smaller text onto the ring.
        numberOfLines={subText ? 1 : 2}
        {...fit}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[
          styles.text,
          fit.style,
          { color, ...typeface(family), marginHorizontal: margin * scale },
          uppercase && { textTransform: 'uppercase', letterSpacing: ls(size < SMALL_RING ? 0.5 : 1.5) },
        ]}
      >
        {uppercase ? capitals(text, language) : text}
      </Text>
      {subText ? (
        <Text
          {...subFit}
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[
            styles.subText,
            subFit.style,
            // In some scripts, the default line height is so large that a second line would overlap the ring.
            { color: subColor, lineHeight: lh(1.2 * subSize), paddingHorizontal: 20 * scale },
          ]}
        >
          {subText}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute' },
  topSlot: { position: 'absolute', width: '100%', alignItems: 'center' },
  labels: { position: 'absolute' },
  text: { textAlign: 'center' },
  subText: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    marginTop: 2,
    textAlign: 'center',
    ...typeface(font.medium),
  },
});
