import { type ComponentProps, createContext, type ReactNode, use, useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text, type TextProps } from '../Text';
import { useShownText } from '../useShownText';

interface DialogFrameProps
  extends Pick<ComponentProps<typeof Animated.View>, 'onLayout' | 'pointerEvents' | 'style'> {
  /** The name for screen readers, if there is no `DialogTitle` inside. */
  label?: string;
  children: ReactNode;
}

const TitleId = createContext<string | undefined>(undefined);

/**
 * The frame of a dialog, sheet or menu. It takes the focus, and screen readers name it after the
 * `DialogTitle` inside.
 */
export function DialogFrame({ label, style, children, ...rest }: DialogFrameProps) {
  const titleId = useId();
  useShownText(label);
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={label}
      aria-labelledby={label ? undefined : titleId}
      tabIndex={-1}
      {...rest}
      style={[styles.frame, style]}
    >
      <TitleId value={titleId}>{children}</TitleId>
    </Animated.View>
  );
}

/** The title of a dialog or sheet. Dialogs and sheets with a `title` prop already have one. */
export function DialogTitle(props: TextProps) {
  useShownText(typeof props.children === 'string' ? props.children : undefined);
  return <Text variant="modalTitle" role="heading" nativeID={use(TitleId)} {...props} />;
}

const styles = StyleSheet.create({ frame: { outlineStyle: 'solid', outlineWidth: 0 } });
