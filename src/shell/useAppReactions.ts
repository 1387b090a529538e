/*
 * Bundles the hooks that work without a screen, so that one call in a mounted component runs them
 * all. Just the notification taps depend on `inApp`: they are listened to while it is true.
 */
import { useEffect } from 'react';
import { useLevelBaseline } from '@/achievements/useLevelBaseline';
import { followChatOwner } from '@/chat/entry';
import { useHomeWidgets } from '@/focus/widgets/useHomeWidgets';
import { useNotificationWords } from '@/timer/notifications/useNotificationWords';
import { usePhaseWords } from '@/timer/usePhaseWords';
import { useSafekeeping } from '@/timer/useSafekeeping';
import { useNotificationTaps } from './useNotificationTaps';

/** Starts what the app does by itself, without a screen. */
export function useAppReactions(inApp: boolean): void {
  useHomeWidgets();
  useLevelBaseline();
  usePhaseWords();
  // The empty list starts this once per mount, not after each render.
  useEffect(followChatOwner, []);
  useNotificationWords();
  useSafekeeping();
  useNotificationTaps(inApp);
}
