const { withAppBuildGradle } = require('expo/config-plugins');

const APPLY = "apply from: '../../plugins/uploadKey.gradle'";

/** Signs releases with the upload key. The generated project uses a debug key, which the store refuses. */
module.exports = (config) =>
  withAppBuildGradle(config, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    const signed = contents.includes(APPLY) ? contents : `${contents}\n${APPLY}\n`;
    return { ...rest, modResults: { ...modResults, contents: signed } };
  });
