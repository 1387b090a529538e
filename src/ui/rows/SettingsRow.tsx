import type { ReactNode } from 'react';
import type { GlyphName } from '../Icon';
import { ListRow, type ListRowProps } from './ListRow';

interface SettingsRowProps
  extends Pick<ListRowProps, 'onPress' | 'destructive' | 'disabled' | 'selected' | 'checked' | 'divider'> {
  icon: GlyphName;
  label: string;
  sublabel?: string;
  tint?: ListRowProps['iconColor'];
  /** The row's end; left out, a row that can be pressed shows its chevron. */
  right?: ReactNode;
}

/** A `ListRow` as tall as settings pages have them. */
export function SettingsRow({ label, sublabel, tint, right, ...row }: SettingsRowProps) {
  return (
    <ListRow {...row} title={label} subtitle={sublabel} iconColor={tint} trailing={right} minHeight={64} />
  );
}
