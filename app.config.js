const { readdirSync } = require('node:fs');
const { version } = require('./package.json');

/** Empty variables count as missing. A settings file from Windows leaves a "\r" after each value. */
const env = Object.fromEntries(
  Object.entries(process.env)
    .map(([name, value]) => [name, value.trim()])
    .filter(([, value]) => value),
);

/** Rejects all but Clerk's publishable key, which contains a host: any other ends the app at each start. */
function publishable(key) {
  const host = /^pk_(?:test|live)_([A-Za-z\d+/]+=*)$/.exec(key)?.[1] ?? '';
  if (!key || /^[^$]+\.[^$]+\$$/.test(Buffer.from(host, 'base64').toString())) return key;
  throw new Error(
    'MARLEVO_CLERK_KEY has to be Clerk\'s publishable key, which begins with "pk_live_" or "pk_test_". ' +
      'Everybody can read it in the app, so the secret key must never stand there.',
  );
}

const withoutSlash = (address) => address?.replace(/\/+$/, '') || undefined;

/** Every address and key of a build; without them the app runs fully and nothing is sent anywhere. */
const extra = {
  apiBaseUrl: withoutSlash(env.MARLEVO_API_URL),
  clerkPublishableKey: publishable(env.MARLEVO_CLERK_KEY),
  googleWebClientId: env.MARLEVO_GOOGLE_CLIENT_ID,
  hasPushService: Boolean(env.MARLEVO_GOOGLE_SERVICES_FILE),
  appVariant: env.MARLEVO_VARIANT,
  analyticsKey: env.MARLEVO_ANALYTICS_KEY,
  analyticsHost: env.MARLEVO_ANALYTICS_HOST,
  crashDsn: env.MARLEVO_CRASH_DSN,
  updateManifestUrl: env.MARLEVO_UPDATE_MANIFEST_URL,
  focusSoundsUrl: withoutSlash(env.MARLEVO_FOCUS_SOUNDS_URL),
  storeUrl: env.MARLEVO_STORE_URL,
  websiteUrl: withoutSlash(env.MARLEVO_WEBSITE_URL),
  supportEmail: env.MARLEVO_SUPPORT_EMAIL,
};

const applicationId = env.MARLEVO_APPLICATION_ID ?? 'com.orvenkade5824.Marlevo';

/** Opens invitation links in the app. The website has to name the app in its `assetlinks.json`. */
function invitationLinks(address) {
  const { protocol, hostname } = new URL(address);
  return {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: [{ scheme: protocol.slice(0, -1), host: hostname, pathPrefix: '/join/' }],
  };
}

const INTER = [
  '200ExtraLight',
  '400Regular',
  '500Medium',
  '600SemiBold',
  '700Bold',
  '800ExtraBold',
  '900Black',
];

/**
 * The fonts that are built into the Android app, so that it starts without loading them. Each states its true
 * weight: Android would make a bold font even bolder if it claimed to be regular.
 */
const faces = [
  ...INTER.map((face) => [
    `Inter_${face}`,
    `@expo-google-fonts/inter/${face}/Inter_${face}.ttf`,
    Number.parseInt(face, 10),
  ]),
  [
    'material-community',
    '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf',
  ],
].map(([fontFamily, file, weight = 400]) => ({
  fontFamily,
  fontDefinitions: [{ path: `./node_modules/${file}`, weight }],
}));

/** These files become raw resources of the Android app. */
const sounds = readdirSync(`${__dirname}/public/sounds`).map((file) => `./public/sounds/${file}`);

module.exports = {
  name: 'Marlevo',
  slug: 'marlevo',
  scheme: 'marlevo',
  version,
  platforms: ['android', 'web'],
  // The full-screen pages turn the screen by themselves.
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  backgroundColor: '#141414',
  primaryColor: '#5A80F5',
  icon: './assets/icon.png',
  android: {
    package: applicationId,
    // Without this file the device gets no push token.
    googleServicesFile: env.MARLEVO_GOOGLE_SERVICES_FILE,
    // Version 1.2.3 becomes 1002003.
    versionCode: version.split('.').reduce((code, part) => code * 1000 + Number.parseInt(part, 10), 0),
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-monochrome.png',
      backgroundColor: '#141414',
    },
    // Without exact alarms, the end of a timer would be announced late.
    permissions: ['android.permission.USE_EXACT_ALARM'],
    // Permissions that libraries request, but the app doesn't need.
    blockedPermissions: [
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    intentFilters: env.MARLEVO_API_URL ? [invitationLinks(env.MARLEVO_API_URL)] : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-router', { root: 'src/routes', sitemap: false }],
    ['expo-audio', { recordAudioAndroid: false }],
    ['expo-font', { android: { fonts: faces } }],
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
    'expo-localization',
    ['expo-media-library', { granularPermissions: [] }],
    // Shows the app's own background behind the navigation buttons, without Android's contrast layer.
    ['expo-navigation-bar', { enforceContrast: false }],
    ['expo-notifications', { icon: './assets/notification-icon.png', color: '#5A1BFB', sounds }],
    [
      'expo-splash-screen',
      { image: './assets/icon-foreground.png', imageWidth: 288, backgroundColor: '#141414' },
    ],
    'expo-sqlite',
    // The module's own backup rules would leave the database out of Android's backup.
    ['expo-secure-store', { configureAndroidBackup: false }],
    './plugins/withActivity',
    './plugins/withBackupRules',
    './plugins/withClosedActivity',
    './plugins/withTextWidths',
    './plugins/withUploadKey',
  ],
  experiments: { reactCompiler: true, typedRoutes: true },
  extra: { ...extra, applicationId },
};
