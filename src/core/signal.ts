import { logger } from './logger';

export interface Signal<T> {
  /** Calls the listener at each announcement until the returned function is called. */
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
 * How a lower layer tells higher ones that something happened, without knowing them. A listener that fails stops
 * neither the others nor whoever emits.
 */
export const createSignal = <T = void>() =>
  signalWith<T>((listener, value) => {
    try {
      listener(value);
    } catch (error) {
      logger.error('[signal] A listener failed:', error);
    }
  });

/** A signal whose listeners do a part of the emitter's work: when one fails, so does that, and its transaction. */
export const createWorkSignal = <T = void>() => signalWith<T>((listener, value) => listener(value));
