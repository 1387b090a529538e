/**
 * Resolves modules for Jest through a chain: the worklets resolver comes first, then React
 * Native's, then Jest's own.
 */
const { join } = require('node:path');
const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

const SRC = join(__dirname, '../src');

module.exports = (path, options) => {
  // The same replacement as in `metro.config.js`.
  if (
    path === 'react/compiler-runtime' &&
    options.basedir.startsWith(SRC) &&
    options.basedir !== join(SRC, 'core')
  )
    return join(SRC, 'core/renderCache.ts');
  return worklets(path, {
    ...options,
    // Passes on Jest's original resolver; handing over this function again would recurse without
    // end.
    defaultResolver: (to, more) => reactNative(to, { ...more, defaultResolver: options.defaultResolver }),
  });
};
