/*
 * Wraps a page in a scroll view with the common content padding, and limits scroll events to about
 * one in 100 ms.
 */
import { ScrollView, type ScrollViewProps } from 'react-native';
import { layout } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';

interface SettingsPageProps extends Pick<ScrollViewProps, 'onScroll' | 'children'> {
  top?: number;
}

export const SettingsPage = ({ top = layout.groupGap, ...page }: SettingsPageProps) => (
  <ScrollView
    contentContainerStyle={useContentPadding(top)}
    showsVerticalScrollIndicator={false}
    scrollEventThrottle={100}
    {...page}
  />
);
