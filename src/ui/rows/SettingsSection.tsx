import type { ReactNode } from 'react';
import { View } from 'react-native';
import { layout } from '@/core/tokens';
import { Card } from '../Card';
import { SectionHeader } from './SectionHeader';

interface SettingsSectionProps {
  title: string;
  /** The first section of a page starts at its top. */
  first?: boolean;
  children?: ReactNode;
  /** A card of `rows` lets them and their dividers reach its edges. */
  variant?: 'content' | 'rows';
}

/** A titled card of a settings page. */
export function SettingsSection({ title, first, children, variant }: SettingsSectionProps) {
  return (
    <View style={{ marginTop: first ? 0 : layout.groupGap }}>
      <SectionHeader title={title} />
      <Card padding={variant}>{children}</Card>
    </View>
  );
}
