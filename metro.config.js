const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
// The build's settings are written into the code, so code made with others is of no use.
config.cacheVersion = JSON.stringify(require('./app.config.js'));

module.exports = config;
