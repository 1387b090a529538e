const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { Manifest } = AndroidConfig;
const NAME = 'app.notifee.core.NotificationReceiverActivity';

/**
 * The notification library needs its activity only for notifications of this app, but opens it to all apps.
 * Any of them could stop an alarm.
 */
module.exports = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const manifest = Manifest.ensureToolsAvailable(modResults);
    const application = Manifest.getMainApplicationOrThrow(manifest);
    application.activity = [
      ...(application.activity ?? []).filter(({ $ }) => $['android:name'] !== NAME),
      { $: { 'android:name': NAME, 'android:exported': 'false', 'tools:replace': 'android:exported' } },
    ];
    return { ...rest, modResults: manifest };
  });
