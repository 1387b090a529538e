import { View } from 'react-native';
import { direction } from './direction';
import type { LayoutDirection as Native } from './LayoutDirection';

const FILL = { flex: 1 };

/**
 * The page's own direction turns rows around; start and end in styles, and texts, go by this element's. Its
 * language is what screen readers speak, and how Chinese characters are drawn.
 */
export const LayoutDirection: typeof Native = ({ language, children }) => {
  const props = { lang: language, dir: direction.isRtl() ? 'rtl' : 'ltr' };
  return (
    <View {...props} style={FILL}>
      {children}
    </View>
  );
};
