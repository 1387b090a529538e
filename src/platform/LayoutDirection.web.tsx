import { View } from 'react-native';
import { direction } from './direction';
import type { LayoutDirection as Native } from './LayoutDirection';

const FILL = { flex: 1 };

/**
 * The page's own direction turns rows around; start and end in styles, and texts, go by the inner element's. The
 * language is what screen readers speak, and how Chinese characters are drawn; an element that has both would
 * take its direction from the language.
 */
export const LayoutDirection: typeof Native = ({ language, children }) => {
  const inner = { dir: direction.isRtl() ? 'rtl' : 'ltr' };
  return (
    <View {...{ lang: language }} style={FILL}>
      <View {...inner} style={FILL}>
        {children}
      </View>
    </View>
  );
};
