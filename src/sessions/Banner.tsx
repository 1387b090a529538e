/*
 * Shows a message in a tinted box, whose fill, border and icon all derive from the one colour of
 * its tone.
 */
import { StyleSheet } from 'react-native';
import { withAlpha } from '@/core/color';
import { radius, space, stroke } from '@/core/tokens';
import { type GlyphName, Icon, Live, Text } from '@/ui';

export const DANGER = '#EF4444';

/**
 * `satisfies` checks the icon names but keeps the exact keys, so `tone` accepts just these two.
 */
const TONES = {
  error: { color: DANGER, icon: 'alert-circle-outline' },
  warn: { color: '#EAB308', icon: 'alert-outline' },
} satisfies Record<string, { color: string; icon: GlyphName }>;

/** An error or a warning, next to what it concerns. */
export function Banner({ tone = 'error', text }: { tone?: keyof typeof TONES; text: string | undefined }) {
  const { color, icon } = TONES[tone];
  // `Live` is rendered even without a text, and only its content comes and goes, so a new message
  // is a change inside it.
  return (
    <Live
      style={[styles.box, { backgroundColor: withAlpha(color, 0.08), borderColor: withAlpha(color, 0.25) }]}
    >
      {text && (
        <>
          <Icon name={icon} size={20} color={color} />
          <Text variant="bodySm" style={styles.text}>
            {text}
          </Text>
        </>
      )}
    </Live>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  text: { flex: 1 },
});
