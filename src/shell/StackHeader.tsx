import type { NativeStackHeaderProps } from 'expo-router';
import { useTheme } from '@/core/theme';
import { AppHeader, type GlyphName } from '@/ui';

interface StackHeaderProps extends NativeStackHeaderProps {
  /** Shown in place of the back button on pages without one. */
  icon?: GlyphName;
  /** Called by the back button on a page that has no other page below it. */
  onBackWithoutHistory?: () => void;
}

/** The header of a page in a stack, with the page's own title and right-hand element. */
export function StackHeader({ back, navigation, options, icon, onBackWithoutHistory }: StackHeaderProps) {
  const { colors } = useTheme();
  return (
    <AppHeader
      title={options.title ?? ''}
      icon={icon}
      onBack={back ? () => navigation.goBack() : onBackWithoutHistory}
      right={options.headerRight?.({ tintColor: colors.text, canGoBack: back !== undefined })}
    />
  );
}
