import { untilDone } from './untilDone';

/**
 * A stored value that holds from the moment it is set. Where the device has no room for it, it is written as soon as there
 * is some.
 */
export function lastingValue<Value>(
  what: string,
  read: () => Promise<Value>,
  write: (value: Value) => unknown,
) {
  let unwritten: { readonly value: Value } | undefined;
  return {
    get: async (): Promise<Value> => (unwritten ? unwritten.value : read()),

    /** Resolves once it is written, or another value has taken its place. */
    async set(value: Value): Promise<void> {
      const own = { value };
      unwritten = own;
      await untilDone(
        `storing ${what}`,
        async () => {
          await write(value);
          if (unwritten === own) unwritten = undefined;
        },
        () => unwritten === own,
      );
    },
  };
}
