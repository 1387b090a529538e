import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Screen readers say all of it whenever something appears or changes in it. They hear changes only, so it stands there
 * while it is still empty, and takes no room then.
 */
export const Live = ({ style, ...rest }: ViewProps) => (
  <View
    // Without it a browser's leave out what has stayed the same.
    role="status"
    aria-live="polite"
    collapsable={false}
    {...rest}
    style={rest.children ? style : styles.empty}
  />
);

const styles = StyleSheet.create({ empty: { position: 'absolute' } });
