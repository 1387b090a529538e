import type { TextStyle } from 'react-native';

// The browser would go by the text's own script, so that digits and names jump to the left in a mirrored layout.
export const textStart: TextStyle = { textAlign: 'match-parent' as 'auto' };
