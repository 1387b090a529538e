const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const SRC = join(__dirname, 'src');
const RENDER_CACHE = join(SRC, 'core', 'renderCache.ts');
const DATABASE_WORKER = join(SRC, 'platform', 'databaseWorker.ts');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  const isOurCache = name === 'react/compiler-runtime' && from.startsWith(SRC) && from !== RENDER_CACHE;
  const isWorker = name === './worker' && from.endsWith(join('expo-sqlite', 'web', 'SQLiteModule.ts'));
  const path = isOurCache ? RENDER_CACHE : isWorker ? DATABASE_WORKER : name;
  return context.resolveRequest(context, path, platform);
};
// With escaped letters, the texts in other scripts than Latin would be twice as large.
config.transformer.minifierConfig.output.ascii_only = false;
// The build's settings are compiled into the code, so cached code is only valid for the same settings.
config.cacheVersion = JSON.stringify(require('./app.config.js'));

// A build takes about 1.1 GB, and 0.2 GB more with each worker.
const spareGb = process.availableMemory() / 2 ** 30 - 1.1;
config.maxWorkers = Math.max(1, Math.min(config.maxWorkers, Math.floor(spareGb / 0.2)));

module.exports = config;
