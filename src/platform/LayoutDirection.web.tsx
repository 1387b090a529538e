import type { ReactNode } from 'react';
import { View } from 'react-native';
import { direction } from './direction';

// The page's own direction turns rows around; start and end in styles, and texts, go by this element's.
const PROPS = { dir: direction.isRtl() ? 'rtl' : 'ltr' };
const FILL = { flex: 1 };

export const LayoutDirection = ({ children }: { children: ReactNode }) => (
  <View {...PROPS} style={FILL}>
    {children}
  </View>
);
