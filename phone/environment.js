const { testEnvironment } = require('jest-expo/android/jest-preset');

// Jest gives a worker half a second to end, and Node needs longer to free the apps that it loaded piece by piece.
// The event comes only when nothing is left open, so a timer or socket that leaks is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
