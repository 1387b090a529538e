import type { ReactNode } from 'react';
import type { GlyphName } from './Icon';
import { ListRow } from './ListRow';

interface SettingsRowProps {
  icon: GlyphName;
  label: string;
  sublabel?: string;
  onPress?: () => void;
  tint?: string;
  labelColor?: string;
  /** The row's end; left out, a row that can be pressed shows its chevron. */
  right?: ReactNode;
  disabled?: boolean;
  selected?: boolean;
}

export function SettingsRow({ label, sublabel, tint, labelColor, right, ...row }: SettingsRowProps) {
  return (
    <ListRow
      {...row}
      title={label}
      subtitle={sublabel}
      iconColor={tint}
      titleColor={labelColor}
      trailing={right}
      minHeight={64}
    />
  );
}
