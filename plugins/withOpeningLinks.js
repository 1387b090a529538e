const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const FORGET_OLD = `
    val isFromRecents = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)`.slice(1);

const KEEP_NEW = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`.slice(1);

/**
 * Once the script runs, it asks the activity for the link that has opened the app. Android begins an activity anew with
 * the link or notification that first opened it, however long ago, and hands over a new one before there is a script.
 */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const parts = [
      {
        tag: 'intent-import',
        anchor: /^import android\.os\.Build$/,
        offset: 0,
        newSrc: 'import android.content.Intent',
      },
      { tag: 'new-intent', anchor: /^class MainActivity/, offset: 1, newSrc: KEEP_NEW },
      { tag: 'old-intent', anchor: /super\.onCreate\(null\)/, offset: 0, newSrc: FORGET_OLD },
    ];
    let { contents } = modResults;
    for (const part of parts)
      ({ contents } = CodeGenerator.mergeContents({ src: contents, comment: '//', ...part }));
    return { ...rest, modResults: { ...modResults, contents } };
  });
