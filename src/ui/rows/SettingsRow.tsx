import type { ReactNode } from 'react';
import type { GlyphName } from '../Icon';
import { ListRow, type ListRowProps } from './ListRow';

interface SettingsRowProps
  extends Pick<ListRowProps, 'onPress' | 'destructive' | 'disabled' | 'selected' | 'checked' | 'divider'> {
  icon: GlyphName;
  label: string;
  sublabel?: string;
  tint?: ListRowProps['iconColor'];
  /** The end of the row. Its default is that of `trailing` in `ListRow`. */
  right?: ReactNode;
}

/** A `ListRow` with the height of rows on settings pages. */
export function SettingsRow({ label, sublabel, tint, right, ...row }: SettingsRowProps) {
  return (
    <ListRow {...row} title={label} subtitle={sublabel} iconColor={tint} trailing={right} minHeight={64} />
  );
}
