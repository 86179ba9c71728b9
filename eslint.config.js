const { readdirSync } = require('node:fs');

const { transformSync } = require('@babel/core');
const compiler = require('babel-plugin-react-compiler');
const expo = require('eslint-config-expo/flat');

// Each folder imports from those after it, and all from the files beside them.
const order = ['app', 'modules', 'flows', 'components', 'store', 'navigation', 'forms', 'api', 'platform'];
const pathsOf = (folders) => folders.map((folder) => `./src/${folder}`);

/** Asks the compiler that builds the app: the one within the linter's own rules is another release, and takes more. */
const compiles = {
  create: (context) => ({
    Program() {
      const logEvent = (_file, { kind, detail }) => {
        // What a comment leaves out is named by that.
        if (kind !== 'CompileError' || detail.category === 'Suppression') return;
        context.report({ loc: detail.primaryLocation(), message: detail.reason });
      };
      transformSync(context.sourceCode.text, {
        filename: context.filename,
        babelrc: false,
        configFile: false,
        code: false,
        parserOpts: { plugins: ['typescript', 'jsx'] },
        plugins: [[compiler, { logger: { logEvent } }]],
      });
    },
  }),
};

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', '.expo/**', 'test-results/**'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // Two are filled in elsewhere: the store's state and the features' stacks, which only the app knows whole.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-imports': [
        'error',
        {
          name: '@expo/vector-icons',
          message: 'Import MaterialIcons alone: each family weighs on start-up.',
        },
        {
          name: 'react-native-reanimated',
          message: 'Import from components/animation: a browser starts without this library.',
        },
        {
          name: 'react-native-gesture-handler',
          message: 'Take GestureRoot or BottomSheet: a browser starts without this library.',
        },
        {
          name: 'react-native',
          importNames: ['Alert'],
          message: "Use showAlert: the browser's Alert does nothing.",
        },
        {
          name: 'react-native',
          importNames: ['Pressable'],
          message: 'Take platform/Pressable, which knows stray taps.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: ['**/*.test.*'],
    plugins: { solvano: { rules: { compiles } } },
    // The build leaves out in silence what the React Compiler can't take: it is drawn anew each time.
    rules: { 'solvano/compiles': 'error' },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "The phones' engine lacks it." },
      ],
    },
  },
  {
    files: ['src/**'],
    // They show a piece at its work.
    ignores: ['**/*.test.*'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            ...order.map((folder, place) => ({
              target: `./src/${folder}`,
              from: pathsOf(order.slice(0, place)),
            })),
            { target: './src/*', from: pathsOf(order) },
            ...readdirSync('src/modules').map((feature) => ({
              target: `./src/modules/${feature}`,
              from: `./src/modules/!(${feature})/components/**`,
            })),
            // Requests lead on to routes: what both speak of stands in the feature's records.
            { target: './src/modules/*/{routes,records{,/*}}.ts', from: './src/modules/*/requests{.ts,/**}' },
          ],
        },
      ],
    },
  },
  {
    files: [
      'src/components/dialogs/AlertHost*.tsx',
      // On phones only, or loaded when it is shown.
      'src/app/ProgressRing.tsx',
      'src/components/animation/*',
      'src/components/bottomsheet/*',
      'src/components/dialogs/ZoomablePicture.tsx',
      'src/platform/GestureRoot.tsx',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  // Playwright reads from the pattern which fixtures one needs.
  { files: ['tests/**', 'phones/**'], rules: { 'no-empty-pattern': 'off' } },
];
