import { StyleSheet, View } from 'react-native';
import { modal } from '@/core/tokens';
import { Button } from '../Button';
import type { Color } from '../useColor';
import { AppDialogHeader, type AppDialogHeaderProps, AppModal, type AppModalProps } from './AppModal';
import { DialogBody } from './DialogBody';

export interface DialogButton {
  label: string;
  /** `primary` unless given. */
  variant?: 'primary' | 'secondary' | 'destructive';
  /** In an `AppDialog`, this has to close the dialog or change its content. An alert closes by itself. */
  onPress?: () => void;
}

interface AppDialogProps
  extends Pick<AppModalProps, 'visible' | 'everywhere'>,
    Pick<AppDialogHeaderProps, 'icon' | 'glyph'> {
  iconColor?: Color;
  title?: string;
  message?: string;
  buttons?: readonly DialogButton[];
  /** Called when the user presses the backdrop or the back button to close the dialog. */
  onRequestClose: () => void;
}

/** A dialog with a message, and its buttons one below the other. */
export function AppDialog(props: AppDialogProps) {
  const {
    visible,
    everywhere,
    iconColor,
    title = '',
    message,
    buttons = [],
    onRequestClose,
    ...mark
  } = props;
  return (
    <AppModal visible={visible} everywhere={everywhere} onClose={onRequestClose}>
      <DialogBody>
        <AppDialogHeader {...mark} tint={iconColor} title={title} message={message} />
      </DialogBody>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(({ label, variant, onPress }) => (
            <Button
              key={label}
              full
              label={label}
              variant={variant === 'secondary' ? 'secondary' : 'primary'}
              fill={variant === 'destructive' ? 'danger' : undefined}
              onPress={() => onPress?.()}
            />
          ))}
        </View>
      )}
    </AppModal>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%', gap: modal.actionGap, marginTop: modal.bodyGap },
});
