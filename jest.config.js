const {
  transformIgnorePatterns: [first, ...rest],
} = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.patience.js'],
  testPathIgnorePatterns: ['/node_modules/', '/server/', '/e2e/', '/scripts/', '/dist/', '/build/'],
  // These packages ship only untranslated modules to React Native.
  transformIgnorePatterns: [first.replace('(?!', '(?!mobx|@noble|'), ...rest],
};
