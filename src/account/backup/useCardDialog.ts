/*
 * Keeps the state of one dialog in two values, its content and whether it is shown. Showing
 * replaces the whole content, so no button or icon is left over from the previous message, while
 * closing only clears the flag.
 */
import { type ComponentProps, useState } from 'react';
import { useTranslation } from '@/core/i18n';
import type { AppDialog } from '@/ui';

export const ALERT_RED = '#EF4444';

/**
 * The hook sets the two omitted props itself, so callers can't get out of step with its state.
 */
type Content = Omit<ComponentProps<typeof AppDialog>, 'visible' | 'onRequestClose'>;

/** The backup card's only dialog. Its content stays visible while it fades out. */
export function useCardDialog() {
  const { t } = useTranslation();
  const [content, setContent] = useState<Content>({});
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  function show(next: Content): void {
    setContent(next);
    setVisible(true);
  }
  const buttons = [{ label: t('settings.backup.ok'), onPress: close }];
  return {
    props: { ...content, visible, onRequestClose: close },
    show,
    close,
    showSuccess: (title: string, message: string) =>
      show({ icon: 'check-decagram', iconColor: 'primary', title, message, buttons }),
    showError: (title: string, message: string) =>
      show({ icon: 'alert-circle', iconColor: ALERT_RED, title, message, buttons }),
  };
}

export type CardDialog = ReturnType<typeof useCardDialog>;
