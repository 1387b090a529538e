/*
 * Lets the user mix a colour with two pads and a hex field, and hands it to `onPick` as hex text
 * once the button is pressed. `ColorMixer` keeps the colour as hue, saturation and value, and
 * works out the hex text, the pure hue and the preview from it on each render. A drag on a pad
 * reaches that state through `mix`. Typing goes through `type`, which also has to move the two
 * thumbs, because their positions are shared values that don't follow React state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { contrastOn, type Hsv, hexToHsv, hsvToHex, normalizeHex } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { FALLBACK_ACCENT, resolveAccent, useTheme } from '@/core/theme';
import { modal, radius, space, stroke, useText } from '@/core/tokens';
import { AppPickerDialog, Button, Icon, Input, Live, Text } from '@/ui';
import { ColorPad, type PadPoint, THUMB } from './ColorPad';

const FIELD_HEIGHT = 44;
/**
 * Red stands at both ends because 0 and 360 degrees are the same hue. The stops are evenly spaced,
 * 60 degrees apart, to match the `x * 360` of the strip: a third of the way along is 120 degrees,
 * pure green.
 */
const HUES = ['#FF0000', '#FFFF00', '#00FF00', '#00FFFF', '#0000FF', '#FF00FF', '#FF0000'] as const;

interface ColorPickerSheetProps {
  visible: boolean;
  initial?: string;
  title?: string;
  /**
   * Takes the place of the note about a lifted colour while it is set.
   */
  error?: string;
  onClose: () => void;
  /** The caller has to hide the dialog, as in `onClose`. */
  onPick: (color: string) => void;
}

/** The dialog in which the user mixes any colour. */
export function ColorPickerSheet({ visible, initial, title, onClose, ...rest }: ColorPickerSheetProps) {
  const { t } = useTranslation();
  // Text that can't be read as a colour gives the fallback. The result is also the mixer's key, so
  // another start colour mounts a new mixer; the state and the thumbs read `start` only on mount
  // and would otherwise keep the old colour.
  const start = normalizeHex(initial) ?? FALLBACK_ACCENT;
  return (
    <AppPickerDialog
      visible={visible}
      title={title ?? t('settings.colorPicker.title')}
      onClose={onClose}
      liftForKeyboard
    >
      <ColorMixer key={start} start={start} onClose={onClose} {...rest} />
    </AppPickerDialog>
  );
}

/**
 * Value grows upwards while y grows downwards, so it is flipped: s 0.25 and v 0.9 give x 0.25 and
 * y 0.1. The square's `onMove` has to stay the exact inverse.
 */
const toneOf = ({ s, v }: Hsv): PadPoint => ({ x: s, y: 1 - v });
/**
 * A hue of 90 gives x 0.25. The strip's `onMove` ignores y, which rests in the middle.
 */
const hueOf = ({ h }: Hsv): PadPoint => ({ x: h / 360, y: 0.5 });

interface ColorMixerProps extends Pick<ColorPickerSheetProps, 'error' | 'onClose' | 'onPick'> {
  start: string;
}

function ColorMixer({ start, error, onClose, onPick }: ColorMixerProps) {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  const text = useText();
  // Kept as HSV because hex can't hold the hue of a grey or of black: dragging through a corner of
  // the square would lose the hue that the user had set.
  const [color, setColor] = useState(() => hexToHsv(start));
  /** The text in the field while the user types. At other times, the field shows the colour. */
  const [typed, setTyped] = useState<string>();
  const tone = useSharedValue(toneOf(color));
  const hue = useSharedValue(hueOf(color));

  // This is the colour that `onPick` gets, even if the theme draws it differently.
  const picked = hsvToHex(color.h, color.s, color.v);
  const drawn = resolveAccent(picked, theme);
  const pureHue = hsvToHex(color.h, 1, 1);
  const unreadable = typed !== undefined && normalizeHex(typed) === undefined;
  // An error wins over the note. `picked` is compared as it stands, so this relies on `hsvToHex`
  // giving capital letters.
  const note =
    error ||
    (drawn.toUpperCase() === picked ? undefined : t('settings.colorPicker.lifted', { color: drawn }));

  // Ends typing, so that the field shows the mixed colour again. The change is merged into the
  // latest state, so a new hue keeps saturation and value even if several moves arrive before the
  // next render.
  function mix(change: Partial<Hsv>) {
    setTyped(undefined);
    setColor((before) => ({ ...before, ...change }));
  }

  function type(next: string) {
    setTyped(next);
    const readable = normalizeHex(next);
    // Half-typed text stays in the field, but the colour and the thumbs keep the last readable
    // value, which is also what the button would hand over.
    if (!readable) return;
    const typedColor = hexToHsv(readable);
    setColor(typedColor);
    tone.set(toneOf(typedColor));
    hue.set(hueOf(typedColor));
  }

  return (
    <>
      <View style={[LTR, styles.pads]}>
        <ColorPad
          point={tone}
          onMove={({ x, y }) => mix({ s: x, v: 1 - y })}
          thumbColor={picked}
          ringColor={contrastOn(picked)}
          label={t('settings.colorPicker.svA11y')}
          value={picked}
          style={[styles.square, { backgroundColor: pureHue, borderColor: colors.border }]}
        >
          <LinearGradient
            colors={['#FFFFFF', '#FFFFFF00']}
            start={[0, 0]}
            end={[1, 0]}
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={['#00000000', '#000000']} style={StyleSheet.absoluteFill} />
        </ColorPad>
        <ColorPad
          horizontal
          point={hue}
          onMove={({ x }) => mix({ h: x * 360 })}
          thumbColor={pureHue}
          ringColor="#FFFFFF"
          label={t('settings.colorPicker.hueA11y')}
          value={pureHue}
          style={styles.hueStrip}
        >
          <LinearGradient colors={HUES} start={[0, 0]} end={[1, 0]} style={styles.hueBar} />
        </ColorPad>
      </View>
      <View style={styles.result}>
        <View style={[styles.preview, { backgroundColor: drawn }]}>
          <Icon name="check" size={20} color={contrastOn(drawn)} />
        </View>
        <View style={styles.field}>
          <Input
            value={typed ?? picked}
            onChangeText={type}
            onFocus={() => setTyped(picked)}
            onBlur={() => setTyped(undefined)}
            maxLength={7}
            autoCapitalize="characters"
            autoCorrect={false}
            spellCheck={false}
            placeholder="#RRGGBB"
            aria-label={t('settings.colorPicker.hexA11y')}
            invalid={unreadable}
            style={[LTR, styles.code]}
          />
        </View>
      </View>
      {/* Always leaves room for two lines, so that the dialog doesn't move under the finger. */}
      <View style={[styles.note, { minHeight: 2 * text.meta.lineHeight }]}>
        <Live>
          {error && (
            <Text variant="meta" color="danger">
              {note}
            </Text>
          )}
        </Live>
        {!error && (
          <Text variant="meta" color="textSecondary">
            {note}
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        <Button variant="secondary" label={t('settings.shared.cancel')} onPress={onClose} share />
        <Button label={t('settings.colorPicker.useColor')} onPress={() => onPick(picked)} share />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pads: { gap: space.lg },
  square: { height: 200, borderRadius: radius.md, borderWidth: stroke.thin, overflow: 'hidden' },
  hueStrip: { height: THUMB + 12, justifyContent: 'center' },
  hueBar: { height: 16, borderRadius: radius.pill },
  result: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginTop: space.lg },
  preview: {
    width: FIELD_HEIGHT,
    height: FIELD_HEIGHT,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  field: { flex: 1 },
  code: { height: FIELD_HEIGHT - 2 * stroke.thin },
  note: { marginTop: space.sm },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: space.md },
});
