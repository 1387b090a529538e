const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native measures a text by how far its letters advance. From Android 15 on, views would break it by the
 * letters' ink, which may be wider: the last word would then stand on a line that nobody made room for.
 */
module.exports = (config) =>
  withAndroidStyles(config, ({ modResults, ...rest }) => {
    const byAdvance = AndroidConfig.Styles.assignStylesValue(modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return { ...rest, modResults: byAdvance };
  });
