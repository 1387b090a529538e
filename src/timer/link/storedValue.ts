import type { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';

export type SyncValues = Pick<typeof kvStore, 'getItemSync' | 'setItemSync'>;

/**
 * A JSON value under one key, read and written without waiting, so that nothing falls between the two. Each read
 * asks the store, for another browser tab may have written; what the store refuses lives on in memory until it takes it.
 */
export function storedValue<Value>(values: SyncValues, key: string) {
  let value: Value | undefined;
  let isUnwritten = false;

  function write(): void {
    // Not removed: that takes its time, and might hit a later value.
    values.setItemSync(key, JSON.stringify(value ?? null));
    isUnwritten = false;
  }

  return {
    get(): Value | undefined {
      try {
        if (isUnwritten) write();
        else value = JSON.parse(values.getItemSync(key) ?? 'null') ?? undefined;
      } catch (error) {
        if (!isUnwritten) logger.error(`[TimerLink] ${key} is unreadable:`, error);
      }
      return value;
    },

    set(next: Value | undefined): void {
      value = next;
      isUnwritten = true;
      // The first try comes before this returns.
      void untilDone(
        `storing ${key}`,
        async () => write(),
        () => isUnwritten && value === next,
      );
    },
  };
}
