export type EventValues = { readonly [name: string]: string | number | boolean };

export interface EventOptions {
  /** When the event happened, if not now. */
  readonly timestamp?: Date;
}

export interface AnalyticsClient {
  capture(event: string, values?: EventValues, options?: EventOptions): void;
  /** Adds these values to every later event. */
  register(values: EventValues): Promise<void>;
  optIn(): Promise<void>;
  optOut(): Promise<void>;
  flush(): Promise<void>;
}

export interface AnalyticsClientSettings {
  readonly key: string;
  readonly host?: string;
  readonly distinctId: string;
  readonly storage: {
    getItem(key: string): Promise<string | null>;
    setItem(key: string, value: string): Promise<void>;
  };
}

/** Loads the service's library only when called, to keep it out of the app's launch. */
export async function createAnalyticsClient(settings: AnalyticsClientSettings): Promise<AnalyticsClient> {
  const { PostHog } = await import('posthog-react-native');
  return new PostHog(settings.key, {
    host: settings.host,
    customStorage: settings.storage,
    bootstrap: { distinctId: settings.distinctId, isIdentifiedId: false },
    enableSessionReplay: false,
    captureAppLifecycleEvents: false,
    preloadFeatureFlags: false,
    disableSurveys: true,
  });
}
