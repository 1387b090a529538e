const env = process.env;

/** Every address and key of a build; without them the app runs fully and nothing is sent anywhere. */
const extra = {
  apiBaseUrl: env.MARLEVO_API_URL,
  clerkPublishableKey: env.MARLEVO_CLERK_KEY,
  googleWebClientId: env.MARLEVO_GOOGLE_CLIENT_ID,
  appVariant: env.MARLEVO_VARIANT,
  analyticsKey: env.MARLEVO_ANALYTICS_KEY,
  analyticsHost: env.MARLEVO_ANALYTICS_HOST,
  crashDsn: env.MARLEVO_CRASH_DSN,
  updateManifestUrl: env.MARLEVO_UPDATE_MANIFEST_URL,
  storeUrl: env.MARLEVO_STORE_URL,
  websiteUrl: env.MARLEVO_WEBSITE_URL,
  supportEmail: env.MARLEVO_SUPPORT_EMAIL,
};

const applicationId = env.MARLEVO_APPLICATION_ID ?? 'com.orvenkade5824.Marlevo';

module.exports = {
  name: 'Marlevo',
  slug: 'marlevo',
  scheme: 'marlevo',
  version: require('./package.json').version,
  platforms: ['android', 'web'],
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  backgroundColor: '#141414',
  icon: './assets/icon.png',
  android: {
    package: applicationId,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#141414' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-router', { root: 'src/routes' }],
    'expo-font',
    'expo-localization',
    'expo-notifications',
    ['expo-splash-screen', { image: './assets/icon-foreground.png', backgroundColor: '#141414' }],
    'expo-sqlite',
  ],
  experiments: { reactCompiler: true, typedRoutes: true },
  extra: { ...extra, applicationId },
};
