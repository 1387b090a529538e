/*
 * Runs the phone's storage on an in-memory SQLite database, by replacing `expo-sqlite` with a thin
 * adapter over `openSqlite`. Its test mixes synchronous and asynchronous calls, which must see
 * each other's changes.
 */
import { expect, test, vi } from 'vitest';
import { openSqlite } from './nodeSqlite';
import type { KeyValueStorage } from './storage';

vi.mock('expo-sqlite', () => ({
  openDatabaseSync() {
    const file = openSqlite(':memory:');
    return {
      execSync: (sql: string) => file.script(sql),
      runSync: (sql: string, values: string[]) => file.run(sql, values),
      runAsync: async (sql: string, values: string[]) => file.run(sql, values),
      getFirstSync: (sql: string, values: string[]) => file.first(sql, values),
      getAllAsync: async (sql: string, values: string[]) => file.all(sql, values),
    };
  },
}));

test("the phone's storage keeps, replaces and removes values", async () => {
  // With its extension, or the test would get `storage.node.ts`.
  const phoneSide = './storage.ts';
  const { storage }: { storage: KeyValueStorage } = await import(phoneSide);
  await storage.multiSet([
    ['a', '1'],
    ['b', '2'],
    ['c', '3'],
  ]);
  // The quote would break the statement if values were pasted into the SQL instead of bound.
  storage.setSync('b', "it's");
  await storage.set('c', '4');
  // `d` was never stored: removing a missing key must not fail.
  await storage.multiRemove(['a', 'd']);
  expect(await storage.multiGet(['c', 'a', 'b'])).toEqual([
    ['c', '4'],
    ['a', null],
    ['b', "it's"],
  ]);
  await storage.remove('c');
  expect([storage.getSync('b'), storage.getSync('c'), await storage.get('c')]).toEqual(["it's", null, null]);
});
