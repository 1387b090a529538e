export interface Signal<T> {
  /** Calls the listener at each announcement until the returned function is called. */
  subscribe(listener: (value: T) => void): () => void;
  emit(value: T): void;
}

/** How a lower layer tells higher ones that something happened, without knowing them. */
export function createSignal<T = void>(): Signal<T> {
  const listeners = new Set<(value: T) => void>();
  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(value) {
      for (const listener of [...listeners]) listener(value);
    },
  };
}
