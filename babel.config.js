module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // A browser has no second script engine to hand the source of worklets to: a fifth of the script.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: isWeb ? [worklets] : [],
  };
};
