export interface CrashClientSettings {
  readonly dsn: string;
  readonly environment: string;
}

export interface CrashClient {
  /** Settles when the report has been handed over. */
  report(error: unknown, componentStack?: string | null): Promise<unknown>;
}

/** Loads the service's library with the first call, so that it is no part of the start. */
export async function createCrashClient(settings: CrashClientSettings): Promise<CrashClient> {
  const Sentry = await import('@sentry/react-native');
  Sentry.init({
    ...settings,
    enabled: true,
    // Each start and stop of the app.
    enableAutoSessionTracking: false,
    sendDefaultPii: false,
    tracesSampleRate: 0,
    replaysSessionSampleRate: 0,
    replaysOnErrorSampleRate: 0,
    // These hold invite codes and names: the trail of requests and texts, the page's address, and in `extra` the label
    // of what was touched.
    maxBreadcrumbs: 0,
    beforeSend: ({ breadcrumbs: _, request: __, extra: ___, ...event }) => event,
  });
  return {
    report(error, componentStack) {
      Sentry.captureException(
        error,
        componentStack ? { contexts: { react: { componentStack } } } : undefined,
      );
      return Sentry.flush();
    },
  };
}
