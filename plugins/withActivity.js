const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/** Code for the template's `MainActivity`: above the `anchor` line with `offset` 0, and below it with 1. */
const PARTS = [
  {
    tag: 'imports',
    anchor: /^import android\.os\.Build$/,
    offset: 0,
    newSrc: `import android.content.Intent
import android.view.MotionEvent`,
  },
  // The script reads the link that opened the app from the activity. A newer one may arrive before it runs.
  {
    tag: 'new-intent',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  // Expo reports the activity's end late. A new one, already in front by then, would get no photo picker.
  {
    tag: 'host-destroy',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `
  override fun onDestroy() {
    reactHost?.onHostDestroy(this)
    super.onDestroy()
  }
`,
  },
  // Android's scroll view throws when, of two fingers, the one is lifted that it doesn't follow.
  {
    tag: 'touch-event',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `
  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (_: IllegalArgumentException) {
      true
    }
`,
  },
  // Android starts an activity again with the link or notification that first opened it, however old that is.
  {
    tag: 'old-intent',
    anchor: /super\.onCreate\(null\)/,
    offset: 0,
    newSrc: `
    val isFromRecents = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)`,
  },
  // On Android 12 and 13, `expo-splash-screen` stops listening when the app is left while it starts. The
  // splash screen would then never disappear.
  {
    tag: 'splash-exit',
    anchor: /super\.onCreate\(null\)/,
    offset: 1,
    newSrc: `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`,
  },
];

module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    let { contents } = modResults;
    for (const part of PARTS)
      ({ contents } = CodeGenerator.mergeContents({ src: contents, comment: '//', ...part }));
    return { ...rest, modResults: { ...modResults, contents } };
  });
