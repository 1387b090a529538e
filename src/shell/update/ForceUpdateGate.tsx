/*
 * Covers the app with a full-window request to update, whose only button opens the store.
 * `ForceUpdateGate` reads the update context and records that the prompt was shown, and `Gate`
 * draws it inside an overlay. Nothing here closes it: it goes when `UpdateProvider` stops
 * rendering it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, modal, radius, size, stroke, typeface } from '@/core/tokens';
import {
  Button,
  DialogBody,
  DialogFrame,
  DialogTitle,
  FadeInView,
  Icon,
  OverlayPortal,
  Text,
  useBack,
} from '@/ui';
import { type UpdateState, useUpdate } from './useUpdate';
import { useUpdateMessage } from './useUpdateMessage';

/** Blocks the app until it is updated. */
export function ForceUpdateGate() {
  const { openStore } = useUpdate();
  const message = useUpdateMessage('required');
  // The empty list ties the event to mounting, so a new message or another render doesn't count as
  // a second prompt.
  useEffect(() => track(AnalyticsEvents.appUpdatePromptShown, { type: 'force' }), []);
  return (
    <OverlayPortal level="gate">
      <Gate message={message} openStore={openStore} />
    </OverlayPortal>
  );
}

/**
 * Gets its message and `openStore` as props, so it doesn't depend on the update context inside the
 * portal.
 */
function Gate({ message, openStore }: Pick<UpdateState, 'openStore'> & { message: string }) {
  const { t } = useTranslation();
  // The circle's colours are the primary colour with two hex digits for the opacity: `15` is 21 of
  // 255, about 8 percent, and `30` is 48 of 255, about 19 percent. This needs a primary colour in
  // the form `#rrggbb`.
  const { colors } = useTheme();
  // Answers each back press as handled without doing anything, so it doesn't leave the gate.
  useBack(() => true);
  return (
    <FadeInView duration={300} style={[styles.window, { backgroundColor: colors.background }]}>
      <DialogFrame style={styles.column}>
        <DialogBody>
          <View
            style={[
              styles.circle,
              { backgroundColor: `${colors.primary}15`, borderColor: `${colors.primary}30` },
            ]}
          >
            <Icon name="rocket-launch" size={48} color="primary" />
          </View>
          <DialogTitle variant="statMd" style={styles.title}>
            {t('misc.update.requiredTitle')}
          </DialogTitle>
          <Text color="textSecondary" style={styles.message}>
            {message}
          </Text>
        </DialogBody>
        <Button label={t('misc.update.updateNow')} onPress={openStore} style={styles.button} />
      </DialogFrame>
    </FadeInView>
  );
}

/**
 * `flexShrink` lets the column give way when its content is higher than the window. In `title`,
 * the size follows the spread typeface, so it wins over any size in there.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', padding: 32 },
  column: { flexShrink: 1 },
  circle: {
    width: 96,
    height: 96,
    borderRadius: radius.pill,
    borderWidth: stroke.thick,
    marginBottom: 28,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...typeface(font.extrabold), fontSize: size.xxxl, textAlign: 'center', marginBottom: 14 },
  message: { fontSize: 14, textAlign: 'center' },
  button: { alignSelf: 'center', width: '100%', maxWidth: modal.maxWidth, marginTop: 36 },
});
