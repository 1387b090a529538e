import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { layout } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';

export const SettingsPage = ({ top = layout.groupGap, children }: { top?: number; children: ReactNode }) => (
  <ScrollView contentContainerStyle={useContentPadding(top)} showsVerticalScrollIndicator={false}>
    {children}
  </ScrollView>
);
