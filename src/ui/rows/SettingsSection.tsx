import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { layout } from '@/core/tokens';
import { Card } from '../Card';
import { SectionHeader } from './SectionHeader';

interface SettingsSectionProps {
  title: string;
  /** The first section of a page starts at its top. */
  first?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** A card of `rows` lets them and their dividers reach its edges. */
  variant?: 'content' | 'rows';
}

/** A titled card of a settings page. */
export function SettingsSection({ title, first, children, style, variant }: SettingsSectionProps) {
  return (
    <View style={[{ marginTop: first ? 0 : layout.groupGap }, style]}>
      <SectionHeader title={title} />
      <Card padding={variant}>{children}</Card>
    </View>
  );
}
