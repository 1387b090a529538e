import type { ViewStyle } from 'react-native';

/**
 * For the last item of a wrapping row that is as wide as its content, which Android's rounding could wrap. The
 * percentage is taken first of the room that there is, then of the row, so that a little is left over.
 */
export const hairOfRoom: ViewStyle = { marginEnd: '0.1%' };
