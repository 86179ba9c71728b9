const expo = require('eslint-config-expo/flat');

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', '.expo/**', 'test-results/**'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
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
    files: ['src/**'],
    rules: {
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "The phones' engine lacks it." },
      ],
    },
  },
  {
    files: [
      'src/platform/AlertHost*.tsx',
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
  { files: ['tests/**'], rules: { 'no-empty-pattern': 'off' } },
];
