import { untilDone } from './untilDone';

/** A stored value that is in effect as soon as it is set. A full device writes it once there is space. */
export function lastingValue<Value>(
  what: string,
  read: () => Promise<Value>,
  write: (value: Value) => unknown,
) {
  let unwritten: { readonly value: Value } | undefined;
  return {
    get: async (): Promise<Value> => (unwritten ? unwritten.value : read()),

    /** Resolves once the value is written, or replaced by a newer one. */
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
