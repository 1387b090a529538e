import type { NativeStackHeaderProps } from 'expo-router';
import { useTheme } from '@/core/theme';
import { AppHeader, type GlyphName } from '@/ui';

interface StackHeaderProps extends NativeStackHeaderProps {
  /** Shown where there is no way back. */
  icon?: GlyphName;
  /** What the back button does on a page that has none below it. */
  onBackWithoutHistory?: () => void;
}

/** The app header of a page in a stack, from the page's own title and right-hand element. */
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
