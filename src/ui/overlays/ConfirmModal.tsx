/*
 * Lays out a question with a cancel and a confirm button in an `AppModal`. It keeps no state of
 * its own: the buttons only call the parent, which decides when to clear `visible` and sets
 * `confirming` while its work runs. During that time the cancel button is disabled and the
 * backdrop has no press handler.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal } from '@/core/tokens';
import { Button } from '../Button';
import { Text } from '../Text';
import { AppModal } from './AppModal';
import { DialogBody } from './DialogBody';
import { DialogTitle } from './DialogFrame';

interface ConfirmModalProps {
  visible: boolean;
  title: string;
  message: string;
  /**
   * Changes only the fill of the confirm button.
   */
  isDanger?: boolean;
  /** Whether the confirmed work is still running. Even then the back button calls `onCancel`. */
  confirming?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
  /**
   * The translated default replaces a missing label, but not an empty string.
   */
  confirmLabel?: string;
  cancelLabel?: string;
}

/** A dialog with one question, which is confirmed or cancelled. */
export function ConfirmModal(props: ConfirmModalProps) {
  // `onCancel` also serves as the modal's `onClose`, so it can't tell a press on the cancel button
  // from one on the backdrop.
  const { visible, title, message, isDanger = false, confirming = false, onCancel, onConfirm } = props;
  const { t } = useTranslation();
  return (
    <AppModal visible={visible} onClose={onCancel} dismissOnBackdrop={!confirming}>
      <DialogTitle style={styles.title}>{title}</DialogTitle>
      <DialogBody>
        <Text variant="bodySm" color="textSecondary">
          {message}
        </Text>
      </DialogBody>
      <View style={styles.buttons}>
        <Button
          variant="secondary"
          label={props.cancelLabel ?? t('settings.shared.cancel')}
          onPress={onCancel}
          disabled={confirming}
          share
        />
        <Button
          label={props.confirmLabel ?? t('settings.shared.confirm')}
          fill={isDanger ? 'danger' : 'primary'}
          onPress={onConfirm}
          loading={confirming}
          share
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: modal.titleGap },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: modal.bodyGap },
});
