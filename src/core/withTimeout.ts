class TimeoutError extends Error {
  override readonly name = 'TimeoutError';
  readonly code = 'timeout';

  constructor(label: string, ms: number) {
    super(`${label} timed out after ${ms}ms`);
  }
}

/** Rejects after `ms`, but doesn't stop the work itself. */
export const withTimeout = <Result>(work: Promise<Result>, ms: number, label: string) =>
  new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new TimeoutError(label, ms)), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });

export const isTimeoutError = (error: unknown) => (error as { code?: unknown } | null)?.code === 'timeout';
