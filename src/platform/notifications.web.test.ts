/*
 * Checks with a fake clock and a fake `Notification` class that a failed write to storage neither
 * loses a notification nor shows it twice.
 */
import { expect, test, vi } from 'vitest';
import { notificationDevice } from './notifications.web';
import { storage } from './storage';

test('a browser with full storage still shows each notification, and only once', async () => {
  vi.useFakeTimers();
  const shown: string[] = [];
  class Notice {
    static permission = 'granted';
    constructor(title: string) {
      shown.push(title);
    }
  }
  vi.stubGlobal('Notification', Notice);
  const remind = (title: string, afterSeconds: number) =>
    notificationDevice.schedule({ title, body: '', channel: 'any', trigger: { afterSeconds } } as never);
  await remind('first', 10);
  const refusing = vi.spyOn(storage, 'setSync').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  await remind('second', 20);
  // Passes 10 seconds, when the first is due, but its removal from the schedule can't be stored.
  vi.advanceTimersByTime(15_000);
  refusing.mockRestore();
  // This write succeeds and stores the second one too.
  await remind('third', 30);
  vi.advanceTimersByTime(60_000);
  expect(shown).toEqual(['first', 'second', 'third']);
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
