/*
 * Draws the box of a dialog and ties its accessible name to the title inside it: the frame makes
 * an id, sets it as its own `aria-labelledby` and hands it down through a context, from which the
 * title takes it as its `nativeID`.
 */
import { type ComponentProps, createContext, type ReactNode, use, useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text, type TextProps } from './Text';

interface DialogFrameProps extends Pick<ComponentProps<typeof Animated.View>, 'onLayout' | 'style'> {
  children: ReactNode;
}

const TitleId = createContext<string | undefined>(undefined);

/** What lies over the page takes the focus when it opens, and is named after the `DialogTitle` in it. */
export function DialogFrame({ onLayout, style, children }: DialogFrameProps) {
  const titleId = useId();
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-labelledby={titleId}
      tabIndex={-1}
      onLayout={onLayout}
      style={[styles.frame, style]}
    >
      <TitleId value={titleId}>{children}</TitleId>
    </Animated.View>
  );
}

/**
 * Outside a `DialogFrame` the id is undefined. `props` are spread last, so a `nativeID` from the
 * caller would replace the id and cut the link to the frame.
 */
export const DialogTitle = (props: TextProps) => (
  <Text variant="modalTitle" role="heading" nativeID={use(TitleId)} {...props} />
);

const styles = StyleSheet.create({ frame: { outlineStyle: 'solid', outlineWidth: 0 } });
