import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { direction } from './direction';
import type { LayoutDirection as Native } from './LayoutDirection';

const FILL = { flex: 1 };

/**
 * The page's `dir` mirrors rows. Texts, and start and end in styles, follow the `dir` of a view around them.
 * The page's `lang` decides how screen readers speak the texts and the page's title, and how Chinese
 * characters are drawn.
 */
export const LayoutDirection: typeof Native = ({ language, children }) => {
  useLayoutEffect(() => {
    document.documentElement.lang = language;
  }, [language]);
  const ownDirection = { dir: direction.isRtl() ? 'rtl' : 'ltr' };
  return (
    <View {...ownDirection} style={FILL}>
      {children}
    </View>
  );
};
