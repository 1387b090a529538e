const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native measures a text by the advance widths of its letters. From Android 15 on, views would break
 * lines by the letters' ink, which may be wider: the last word would move to a line that has no space.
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
