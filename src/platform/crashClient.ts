export interface CrashClientSettings {
  readonly dsn: string;
  readonly environment: string;
}

export interface CrashClient {
  /** Settles once the report has been sent, or handed to the phone's native library. */
  report(error: unknown, componentStack?: string | null): Promise<unknown>;
}

/** Loads the service's library only when called, to keep it out of the app's launch. */
export async function createCrashClient(settings: CrashClientSettings): Promise<CrashClient> {
  const Sentry = await import('@sentry/react-native');
  Sentry.init({
    ...settings,
    enabled: true,
    // Would report each start and stop of the app.
    enableAutoSessionTracking: false,
    sendDefaultPii: false,
    tracesSampleRate: 0,
    replaysSessionSampleRate: 0,
    replaysOnErrorSampleRate: 0,
    // Removes what may contain invite codes and names: requests and texts in `breadcrumbs`, the page's
    // address in `request`, and the touched element's label in `extra`.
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
