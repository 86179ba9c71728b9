const preset = require('jest-expo/jest-preset');

// Packages that ship modern modules only, which Jest cannot read as they are.
const alsoTransformed = 'react-redux|@reduxjs|redux|reselect|immer|@react-navigation|';

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${alsoTransformed}`),
  ),
  testPathIgnorePatterns: ['/node_modules/', '/tests/', '/dist/'],
  restoreMocks: true,
};
