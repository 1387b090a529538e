import type { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';

export type SyncValues = Pick<typeof kvStore, 'getItemSync' | 'setItemSync'>;

/**
 * A JSON value under one key. It is read and written synchronously, so that nothing can happen in between.
 * Each read goes to the store, because another browser tab may have written. If a write fails, the value
 * stays in memory until the store accepts it.
 */
export function storedValue<Value>(values: SyncValues, key: string) {
  let value: Value | undefined;
  let isUnwritten = false;

  function write(): void {
    // Writes null instead of removing the key: removal is asynchronous, and could delete a value that was
    // written after it.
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
      // The first attempt is made before `set` returns.
      void untilDone(
        `storing ${key}`,
        async () => write(),
        () => isUnwritten && value === next,
      );
    },
  };
}
