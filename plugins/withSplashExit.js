const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const LEAVE_IT_TO_ANDROID = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`.slice(1);

/**
 * On Android 12 and 13 the splash module stops listening when the app is left. A splash that was to be taken away by
 * it would then stay for good, so there Android does that by itself.
 */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      comment: '    //',
      tag: 'splash-exit',
      // The splash module's own line stands above it.
      anchor: /super\.onCreate\(null\)/,
      offset: 1,
      newSrc: LEAVE_IT_TO_ANDROID,
    });
    return { ...rest, modResults: { ...modResults, contents } };
  });
