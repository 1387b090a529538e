const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/** What Android's activity does besides the template, each part at an offset from the line that it names. */
const PARTS = [
  {
    tag: 'imports',
    anchor: /^import android\.os\.Build$/,
    offset: 0,
    newSrc: `import android.content.Intent
import android.view.MotionEvent`,
  },
  // Once the script runs, it asks the activity for the link that has opened the app. A new one may come before.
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
  // Expo tells the host later. By then a new activity may be in front, and no module would ask it for its pickers.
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
  // Android's scroll view throws when that of two fingers is lifted which it doesn't follow.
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
  // Android begins an activity anew with the link or notification that first opened it, however long ago.
  {
    tag: 'old-intent',
    anchor: /super\.onCreate\(null\)/,
    offset: 0,
    newSrc: `
    val isFromRecents = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)`,
  },
  // On Android 12 and 13 the splash module stops listening when the app is left, and its splash would stay for good.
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
