/*
 * Shows a chat photo in stages: its thumbnail, then the full file once there is an address on the
 * device. Without a local file, an effect looks in the cache, and `onChecked` decides whether to
 * show the hit, download at once or offer a download badge. A tap opens the photo if it has an
 * address and otherwise starts the download, but does nothing while the cache is being checked or
 * a download runs.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Icon, Pressable, Text } from '@/ui';
import type { ChatImage } from '../records';
import { cachedPhoto, fetchPhoto } from './downloads';
import { sizeLabel } from './measures';

export const HOLD_MS = 300;

interface ChatPhotoProps {
  groupId: string;
  image: ChatImage;
  /** The file of a photo that is still in the outbox. */
  localUri?: string;
  /** Whether to download the photo at once. Photos of others wait for a tap. */
  autoLoad: boolean;
  style: StyleProp<ViewStyle>;
  /** Called on a tap if the photo is on the device. Otherwise, the tap downloads it. */
  onOpen: (uri: string) => void;
  onLongPress?: () => void;
}

export function ChatPhoto({
  groupId,
  image,
  localUri,
  autoLoad,
  style,
  onOpen,
  onLongPress,
}: ChatPhotoProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Matters only while there is no `uri`. A successful download leaves it at 'downloading', and
  // the spinner goes because `uri` is then set.
  const [state, setState] = useState<'checking' | 'downloading' | 'remote'>('checking');
  // Keeps showing the outbox's file until the server's copy is on the device.
  const [loadedUri, setLoadedUri] = useState(localUri);
  const uri = localUri ?? loadedUri;
  const { name, thumb } = image;
  // For example, 48,300 bytes give "48 KB". An unknown size gives an empty text, and the badge
  // then shows its icon alone.
  const size = sizeLabel(image.size);

  function download(): void {
    setState('downloading');
    // A failed download returns to 'remote', which brings the badge back so that another tap can
    // try again.
    fetchPhoto(groupId, name).then(setLoadedUri, () => setState('remote'));
  }

  // An effect event reads the latest `autoLoad` and `groupId` without being a dependency, so a
  // change of either doesn't repeat the cache check.
  const onChecked = useEffectEvent((cached: string | undefined) => {
    if (cached) setLoadedUri(cached);
    else if (autoLoad) download();
    else setState('remote');
  });
  useEffect(() => {
    if (localUri || !name) return;
    // Cleared when the name changes or the component unmounts, so that a late answer for the
    // previous photo isn't applied to this one.
    let isCurrent = true;
    void cachedPhoto(name).then((cached) => isCurrent && onChecked(cached));
    return () => {
      isCurrent = false;
    };
  }, [localUri, name]);

  const isRemote = !uri && state === 'remote';
  return (
    <Pressable
      role="button"
      aria-label={isRemote ? t('chat.downloadPhoto', { size }) : t('chat.photo')}
      onPress={() => (uri ? onOpen(uri) : isRemote && download())}
      onLongPress={onLongPress}
      delayLongPress={HOLD_MS}
      style={[styles.box, { backgroundColor: colors.surfaceAlt }, style]}
    >
      {thumb ? <Image source={thumb} style={styles.fill} /> : null}
      {uri ? <Image source={uri} transition={120} style={styles.fill} /> : null}
      {isRemote && (
        <View style={[styles.badge, styles.pill]}>
          <Icon name="download" size={20} color="#fff" />
          {size ? (
            <Text variant="metaStrong" color="#fff">
              {size}
            </Text>
          ) : null}
        </View>
      )}
      {!uri && state === 'downloading' && (
        <View style={[styles.badge, styles.circle]}>
          <ActivityIndicator color="#fff" />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  pill: { height: 40, paddingHorizontal: space.md, gap: space.xs },
  circle: { width: 44, height: 44 },
});
