/*
 * Lays a single photo over the whole app on black, with buttons to close and save and room for a
 * short note. `PhotoViewer` opens the overlay and `Viewer` fills it. The component keeps no state
 * of its own: the caller saves the photo, reports progress through `isSaving` and `note`, and
 * unmounts the viewer after `onClose`. Closing can start from the back action, the close button or
 * a tap on the photo.
 */
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { radius, space } from '@/core/tokens';
import {
  DialogFrame,
  Icon,
  Live,
  OverlayPortal,
  Pressable,
  Text,
  Touchable,
  useBack,
  useOverlayFade,
  WhileInFront,
} from '@/ui';

/**
 * Given to both the portal and the fade style, so that the two agree on the duration.
 */
const FADE_MS = 150;

interface PhotoViewerProps {
  uri: string;
  /**
   * Disables and dims the save button and swaps its icon for a spinner, so a second save can't be
   * started from here meanwhile.
   */
  isSaving: boolean;
  note?: string;
  onSave: () => void;
  onClose: () => void;
}

/** Shows one whole photo, full-screen. */
export const PhotoViewer = (props: PhotoViewerProps) => (
  <OverlayPortal level="dialog" fadeMs={FADE_MS}>
    <Viewer {...props} />
  </OverlayPortal>
);

function Viewer({ uri, isSaving, note, onSave, onClose }: PhotoViewerProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const fade = useOverlayFade(FADE_MS);
  useBack(onClose);
  // The photo fills the window behind the controls. The bar is `box-none` and the note ignores
  // touches, so taps beside the buttons reach the photo and close the viewer. `Live` stays mounted
  // without a note, because screen readers announce changes within a live region that already
  // exists. The photo is left out of the tab order since the close button does the same.
  return (
    <DialogFrame label={t('chat.photo')} style={[styles.window, fade]}>
      <WhileInFront>
        <StatusBar style="light" />
      </WhileInFront>
      <Pressable aria-label={t('misc.close')} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill}>
        <Image source={uri} contentFit="contain" style={StyleSheet.absoluteFill} />
      </Pressable>
      <View pointerEvents="box-none" style={[styles.bar, { marginTop: top }]}>
        <Touchable aria-label={t('misc.close')} onPress={onClose} style={styles.button}>
          <Icon name="close" color="#fff" />
        </Touchable>
        <Touchable
          aria-label={t('chat.savePhoto')}
          disabled={isSaving}
          onPress={onSave}
          style={[styles.button, isSaving && styles.dimmed]}
        >
          {isSaving ? <ActivityIndicator color="#fff" /> : <Icon name="download" color="#fff" />}
        </Touchable>
      </View>
      <Live pointerEvents="none" style={{ marginBottom: bottom + space.xxl }}>
        {note ? (
          <Text variant="bodySmStrong" color="#fff" style={styles.note}>
            {note}
          </Text>
        ) : null}
      </Live>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'space-between', backgroundColor: '#000' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: space.sm },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  dimmed: { opacity: 0.5 },
  note: {
    alignSelf: 'center',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
});
