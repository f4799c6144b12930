const preset = require('jest-expo/jest-preset');

const code = '\\.[jt]sx?$';
const [babel, options] = preset.transform[code];
const [first, ...rest] = preset.transformIgnorePatterns;

const on = (platform) => ({
  preset: 'jest-expo',
  displayName: platform,
  haste: { ...preset.haste, defaultPlatform: platform },
  transform: {
    [code]: [
      babel,
      {
        ...options,
        plugins: [require.resolve('./jest.imports')],
        caller: { ...options.caller, platform },
      },
    ],
  },
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.patience.js'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(server|e2e|scripts|dist|build)/'],
  // These packages ship only untranslated modules to React Native.
  transformIgnorePatterns: [first.replace('(?!', '(?!mobx|@noble|'), ...rest],
});

// Most tests mean any phone; the whole app is played on both.
module.exports = { projects: [on('ios'), { ...on('android'), testMatch: ['**/phone.test.tsx'] }] };
