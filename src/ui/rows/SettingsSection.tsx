import type { ReactNode } from 'react';
import { View } from 'react-native';
import { layout } from '@/core/tokens';
import { Card } from '../Card';
import { SectionHeader } from './SectionHeader';

interface SettingsSectionProps {
  title: string;
  /** Set this for the first section of a page, which has no space above it. */
  first?: boolean;
  children?: ReactNode;
  /** With `rows`, the rows and their dividers reach the card's edges. */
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
