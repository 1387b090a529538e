/*
 * Draws a one-time code from the value that the parent passes in, and reports new digits without
 * storing them. Typing, pasting and autofill all arrive at the one text field that covers the row,
 * and `change` reduces them to digits before the parent hears of them. The parent then passes the
 * digits back as `value`, from which the boxes are drawn. The only state kept here is the focus,
 * which decides whether a box is marked as active.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LTR } from '@/core/direction';
import { useTheme } from '@/core/theme';
import { font, radius, space, typeface } from '@/core/tokens';
import { Text, useLoop } from '@/ui';
import { CODE_LENGTH } from '../profileRules';

interface CodeBoxesProps {
  value: string;
  onChange: (digits: string) => void;
  onComplete: (digits: string) => void;
  error: boolean;
  accessibilityLabel: string;
  ref?: Ref<TextInput>;
}

/**
 * Fades out in 500 ms and back in the next 500 ms, so a full blink takes a second.
 */
const BLINK = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationDirection: 'alternate',
} as const;

/** Shows a one-time code in separate boxes. An invisible text field over them takes all input. */
export function CodeBoxes({ value, onChange, onComplete, error, accessibilityLabel, ref }: CodeBoxesProps) {
  const { colors } = useTheme();
  const [focused, setFocused] = useState(false);
  const loop = useLoop(focused);

  // Truncated here and not by `maxLength`, which would count the spaces in a pasted code.
  function change(text: string): void {
    const digits = text.replace(/\D/g, '').slice(0, CODE_LENGTH);
    // Input that leaves the digits as they were, such as a letter or one digit too many, reports
    // nothing, so a full code isn't completed a second time.
    if (digits === value) return;
    onChange(digits);
    // The digits are handed over directly, as `value` still holds the previous ones until the next
    // render.
    if (digits.length === CODE_LENGTH) onComplete(digits);
  }

  return (
    <View style={[styles.row, LTR]}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => {
        const digit = value[index];
        // With all boxes filled, `value.length` is one past the last index. The minimum keeps the
        // last box active then.
        const isActive = focused && index === Math.min(value.length, CODE_LENGTH - 1);
        const border = error ? 'danger' : isActive ? 'accent' : digit ? 'textTertiary' : 'border';
        const look = { backgroundColor: colors.surface, borderColor: colors[border] };
        return (
          <View
            key={index}
            aria-hidden
            style={[styles.box, look, { borderWidth: error || isActive ? 2 : 1 }]}
          >
            {digit ? (
              <Text style={styles.digit}>{digit}</Text>
            ) : (
              isActive && (
                <Animated.View style={[styles.caret, { backgroundColor: colors.accent }, BLINK, loop]} />
              )
            )}
          </View>
        );
      })}
      <TextInput
        ref={ref}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={accessibilityLabel}
        autoFocus
        caretHidden
        inputMode="numeric"
        autoComplete="one-time-code"
        selectionColor="transparent"
        style={[StyleSheet.absoluteFill, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.sm },
  box: {
    flex: 1,
    maxWidth: 56,
    height: 56,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { ...typeface(font.semibold), fontSize: 24, lineHeight: 30, fontVariant: ['tabular-nums'] },
  caret: { width: 2, height: 24, borderRadius: 1 },
  // Android sends no touches to a fully transparent view.
  field: { color: 'transparent', opacity: 0.02, outlineStyle: 'solid', outlineWidth: 0 },
});
