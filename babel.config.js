module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Only Hermes on the UI thread needs the source of worklets, which would be a fifth of the web build.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: isWeb ? [worklets] : [],
  };
};
