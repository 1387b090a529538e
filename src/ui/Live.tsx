import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Makes screen readers read out its whole content whenever something in it appears or changes. They only
 * notice changes, so mount it before its content: while it is empty, it takes no space.
 */
export const Live = ({ style, ...rest }: ViewProps) => (
  <View
    // Without this role, a browser's screen reader leaves out the parts that haven't changed.
    role="status"
    aria-live="polite"
    collapsable={false}
    {...rest}
    style={rest.children ? style : styles.empty}
  />
);

const styles = StyleSheet.create({ empty: { position: 'absolute' } });
