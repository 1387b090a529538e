/*
 * Renders one dialog for two permissions, with the kind selecting the group of texts. Bulleted
 * points come first, then numbered steps in a tinted box, then the two buttons. The dialog keeps
 * no state: the caller controls its visibility and decides what continuing and dismissing do.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { modal, radius, space, stroke } from '@/core/tokens';
import { AppModal, Button, DialogBody, DialogTitle, RichText, Text } from '@/ui';
import type { DisclosureKind } from './blockerControl';

/**
 * Each value is the prefix of a translation group. Both groups need a title, the three points and
 * the three steps under the same key names, since the dialog builds its keys from this prefix.
 */
const TEXTS = {
  accessibility: 'settings.appBlockerDisclosure',
  notifications: 'settings.notificationHoldDisclosure',
} as const;
/**
 * The order here is the order on screen, and each name is also the last part of a translation key.
 */
const POINTS = ['pointSees', 'pointSentBack', 'pointPrivate'] as const;
/**
 * Each number is both shown in a disc and appended to the key, so 2 reads the text under step2.
 */
const STEPS = [1, 2, 3] as const;

interface DisclosureProps {
  kind?: DisclosureKind;
  visible: boolean;
  onContinue: () => void;
  onDismiss: () => void;
}

/** Explains what a permission is used for and how to grant it, before the system's settings open. */
export function AppBlockerDisclosureModal(props: DisclosureProps) {
  // Without a kind, the dialog explains the accessibility permission.
  const { kind = 'accessibility', visible, onContinue, onDismiss } = props;
  const { t, richText } = useTranslation();
  const { colors } = useTheme();
  const group = TEXTS[kind];
  // A tap on the backdrop doesn't close the dialog, so leaving it takes a deliberate action. The
  // button labels come from the accessibility group for both kinds.
  return (
    <AppModal visible={visible} onClose={onDismiss} dismissOnBackdrop={false}>
      <DialogTitle style={styles.title}>{t(`${group}.title`)}</DialogTitle>
      <DialogBody>
        {POINTS.map((point) => (
          <View key={point} style={styles.point}>
            <Text aria-hidden variant="bodySm" color="accent">
              •
            </Text>
            <Text variant="bodySm" color="textSecondary" style={styles.text}>
              {t(`${group}.${point}`)}
            </Text>
          </View>
        ))}
        <View
          style={[styles.steps, { backgroundColor: colors.accentWash, borderColor: colors.accentBorder }]}
        >
          {STEPS.map((step) => (
            <View key={step} style={styles.step}>
              <View style={[styles.disc, { backgroundColor: colors.accent }]}>
                <Text variant="metaStrong" color="onAccent" allowFontScaling={false}>
                  {step}
                </Text>
              </View>
              <RichText
                variant="bodySm"
                color="textSecondary"
                pieces={richText(`${group}.step${step}`)}
                marked={{ variant: 'bodySmStrong', color: 'text' }}
                style={styles.text}
              />
            </View>
          ))}
        </View>
      </DialogBody>
      <View style={styles.buttons}>
        <Button
          share
          variant="secondary"
          label={t('settings.appBlockerDisclosure.notNow')}
          onPress={onDismiss}
        />
        <Button share label={t('settings.appBlockerDisclosure.continue')} onPress={onContinue} />
      </View>
    </AppModal>
  );
}

/**
 * The disc has a fixed size of 22, which is why the number inside it doesn't scale with the
 * system's font size. The flexible text style makes long lines wrap beside their bullet or disc.
 */
const styles = StyleSheet.create({
  title: { marginBottom: modal.titleGap },
  point: { flexDirection: 'row', gap: space.sm, marginBottom: space.sm },
  text: { flex: 1 },
  steps: { gap: 10, marginTop: space.sm, padding: space.md, borderRadius: 12, borderWidth: stroke.thin },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  disc: { width: 22, height: 22, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: modal.bodyGap },
});
