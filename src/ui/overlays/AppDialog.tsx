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
  /** Closes the dialog or changes its content: a press alone does neither. */
  onPress?: () => void;
}

interface AppDialogProps
  extends Pick<AppModalProps, 'visible' | 'everywhere'>,
    Pick<AppDialogHeaderProps, 'icon' | 'glyph'> {
  iconColor?: Color;
  title?: string;
  message?: string;
  buttons?: readonly DialogButton[];
  /** The user wants it closed, by the backdrop or the back button. */
  onRequestClose: () => void;
}

/** A message with its buttons one under another. */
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
