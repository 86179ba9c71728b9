// React Navigation asks for a part of React Native that warns of its age, in every test that shows a screen.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({ __esModule: true, default() {} }));

// Icons would load their font in the middle of a test, and redraw.
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => {} }));

// The stand-in of its native half gives no listener that could be removed.
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  addNetworkStateListener: () => ({ remove() {} }),
}));
