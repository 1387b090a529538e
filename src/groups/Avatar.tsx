import { useState } from 'react';
import { Image, StyleSheet, type TextProps, View } from 'react-native';
import { useTheme } from '@/core/theme';
import { radius, stroke, UNCAPPED } from '@/core/tokens';
import { clipped } from '@/platform/control';
import { Text } from '@/ui';
import { initialOf } from './people';

const DOT_SIZE = 11;

interface AvatarProps {
  /** The name as it is shown. Its initial replaces a missing picture. */
  name: string;
  url?: string | null;
  emoji?: string | null;
  size?: number;
}

/** A person's emoji, photo or initial in a circle. Screen readers skip it, because the name is next to it. */
export function Avatar({ name, url, emoji, size = 36 }: AvatarProps) {
  const { colors } = useTheme();
  const [failedUrl, setFailedUrl] = useState<string>();
  const box = { width: size, height: size };
  const backgroundColor = emoji ? colors.surfaceAlt : colors.accentWash;
  return (
    <View aria-hidden style={[styles.circle, box, { backgroundColor }]}>
      {emoji ? (
        <Emoji emoji={emoji} size={0.55 * size} maxFontSizeMultiplier={UNCAPPED} />
      ) : url && url !== failedUrl ? (
        <Image
          source={{ uri: url }}
          fadeDuration={0}
          resizeMethod="resize"
          onError={() => setFailedUrl(url)}
          style={box}
        />
      ) : (
        <Text variant="bodySmStrong" color="accent">
          {initialOf(name)}
        </Text>
      )}
    </View>
  );
}

/** An avatar with a dot that shows whether the person is studying, or has paused. */
export function AvatarWithDot({ dot, ...avatar }: AvatarProps & { dot?: 'studying' | 'paused' | null }) {
  const { colors } = useTheme();
  const backgroundColor = dot === 'studying' ? colors.success : colors.textTertiary;
  return (
    <View>
      <Avatar {...avatar} />
      {dot && <View style={[styles.dot, { backgroundColor, borderColor: colors.card }]} />}
    </View>
  );
}

interface EmojiProps extends Pick<TextProps, 'maxFontSizeMultiplier'> {
  emoji: string;
  size: number;
}

/** An emoji as a picture, on a line that is tall enough for it. */
export const Emoji = ({ emoji, size, ...rest }: EmojiProps) => (
  <Text {...rest} style={{ fontSize: size, lineHeight: Math.ceil(1.25 * size), textAlign: 'center' }}>
    {emoji}
  </Text>
);

const styles = StyleSheet.create({
  circle: { borderRadius: radius.pill, overflow: clipped, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    end: -1,
    bottom: -1,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: radius.pill,
    borderWidth: stroke.thick,
  },
});
