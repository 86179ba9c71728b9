// Members are seldom where the builders are.
process.env.TZ = 'America/Los_Angeles';

// Node clears away all that a worker has loaded before it ends, which takes so long that Jest suspects a test of going on.
const endAtOnce = "process.on('beforeExit',()=>process.exit())";
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --import=data:text/javascript,${endAtOnce}`;

const preset = require('jest-expo/jest-preset');

// Packages that ship modern modules only, which Jest cannot read as they are.
const alsoTransformed = 'react-redux|@reduxjs|redux|reselect|immer|@react-navigation|';

// The app's code is tested as it ships: through the React Compiler.
const sources = '\\.[jt]sx?$';
const [babelJest, babel] = preset.transform[sources];

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  transform: {
    [sources]: [babelJest, { ...babel, caller: { ...babel.caller, supportsReactCompiler: true } }],
  },
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.ts'],
  // Its native half is missing here; the package brings a stand-in.
  moduleNameMapper: { '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest' },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${alsoTransformed}`),
  ),
  testPathIgnorePatterns: ['/node_modules/', '/tests/', '/dist/', '/sandbox/'],
  restoreMocks: true,
};

// The sandbox runs on Node itself, without the phone's stand-ins.
const sandbox = {
  displayName: 'sandbox',
  roots: ['<rootDir>/sandbox'],
  transform: { '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
};

// A screen takes its time where the machine does much else.
module.exports = { projects: [app, sandbox], testTimeout: 30_000 };
