module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Only Hermes on the UI thread needs the source of worklets, which would be a fifth of the web build.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  // Nothing is memoised by hand, so a component that React Compiler gives up on fails the build.
  const compiler = { panicThreshold: 'all_errors' };
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb, 'react-compiler': compiler }]],
    plugins: isWeb ? [worklets] : [],
  };
};
