/** Reports uncaught errors until the returned function is called; on a phone, only the first one. */
export function catchUncaught(report: (error: unknown) => Promise<void>): () => void {
  const next = ErrorUtils.getGlobalHandler();
  const release = () => ErrorUtils.setGlobalHandler(next);
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    release();
    // The next handler may end the app, so it waits for the report.
    void report(error).finally(() => next(error, isFatal));
  });
  return release;
}
