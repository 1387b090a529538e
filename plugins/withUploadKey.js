const { withAppBuildGradle } = require('expo/config-plugins');

const APPLY = "apply from: '../../plugins/uploadKey.gradle'";

/** The generated project signs releases with a debug key, which the store refuses. */
module.exports = (config) =>
  withAppBuildGradle(config, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    const signed = contents.includes(APPLY) ? contents : `${contents}\n${APPLY}\n`;
    return { ...rest, modResults: { ...modResults, contents: signed } };
  });
