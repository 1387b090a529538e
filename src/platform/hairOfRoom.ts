import type { ViewStyle } from 'react-native';

/**
 * Set this on the last item of a wrapping row that is as wide as its content, or Android's rounding could
 * wrap the item. The percentage is taken first of the available width, then of the row's own, so a little
 * space is left over.
 */
export const hairOfRoom: ViewStyle = { marginEnd: '0.1%' };
