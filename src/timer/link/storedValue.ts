import type { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';

export type SyncValues = Pick<typeof kvStore, 'getItemSync' | 'setItemSync'>;

/**
 * A JSON value under one key, read and written without waiting, so that nothing falls between the two. Each read
 * asks the store, for another browser tab may have written; what the store refuses lives on in memory.
 */
export function storedValue<Value>(values: SyncValues, key: string) {
  let value: Value | undefined;
  let isUnwritten = false;

  function set(next: Value | undefined): void {
    value = next;
    try {
      // Not removed: that takes its time, and might hit a later value.
      values.setItemSync(key, JSON.stringify(value ?? null));
      isUnwritten = false;
    } catch (error) {
      logger.error(`[TimerLink] ${key} could not be stored:`, error);
      isUnwritten = true;
    }
  }

  function get(): Value | undefined {
    try {
      if (isUnwritten) set(value);
      else value = JSON.parse(values.getItemSync(key) ?? 'null') ?? undefined;
    } catch (error) {
      logger.error(`[TimerLink] ${key} is unreadable:`, error);
    }
    return value;
  }

  return { get, set };
}
