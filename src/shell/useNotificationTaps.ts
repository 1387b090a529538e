import { router } from 'expo-router';
import { useEffect } from 'react';
import { notifications } from '@/timer/notifications/notifications';

function openQuietly(open: () => void) {
  try {
    open();
  } catch {
    // A tap is ignored if its page can't be opened.
  }
}

/** Opens the right page when a notification is tapped, once the app has its pages. */
export function useNotificationTaps(inApp: boolean): void {
  useEffect(() => {
    if (!inApp) return;
    const taps = notifications.addGroupPushResponseListener((groupId, kind) => {
      const id = encodeURIComponent(groupId);
      openQuietly(() => router.navigate(kind === 'chat' ? `/groups/chat/${id}` : `/groups/${id}`));
    });
    const starts = notifications.addStartSessionResponseListener(() =>
      openQuietly(() => router.navigate('/(tabs)')),
    );
    return () => {
      taps.remove();
      starts.remove();
    };
  }, [inApp]);
}
