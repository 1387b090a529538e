import { logger } from './logger';

export interface Signal<T> {
  /** Calls the listener at each `emit`, until the returned function is called. */
  subscribe(listener: (value: T) => void): () => void;
  emit(value: T): void;
}

type Call<T> = (listener: (value: T) => void, value: T) => void;

function signalWith<T>(call: Call<T>): Signal<T> {
  const listeners = new Set<(value: T) => void>();
  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(value) {
      for (const listener of [...listeners]) call(listener, value);
    },
  };
}

/**
 * Tells higher layers that something happened, without importing them. A listener that throws stops neither
 * the others nor the emitter.
 */
export const createSignal = <T = void>() =>
  signalWith<T>((listener, value) => {
    try {
      listener(value);
    } catch (error) {
      logger.error('[signal] A listener failed:', error);
    }
  });

/** A signal whose listeners share the emitter's work: if one throws, `emit` and its transaction fail. */
export const createWorkSignal = <T = void>() => signalWith<T>((listener, value) => listener(value));
