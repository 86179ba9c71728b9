/*
 * Puts together the native modules that the script looks up by name, in two sets: `reactModules`
 * for React Native's and `expoModules` for Expo's. Modules with behaviour of their own come from
 * the neighbouring files or are written here, and a fallback answers for the others, so that the
 * script can start without each module being spelled out. `phone.ts` hands both sets to the script
 * as globals.
 */
import { performance } from 'node:perf_hooks';
import process from 'node:process';

import { clock } from './clock';
import { AlertManager, DialogManagerAndroid, RNCDatePicker, RNCTimePicker } from './dialogs';
import { FileSystem } from './files';
import { ExpoFetchModule } from './network';
import {
  cameraView,
  ExpoCamera,
  ExpoImageManipulator,
  ExpoMediaLibraryNext,
  ExponentImagePicker,
  ExpoTextExtractor,
  RNViewShot,
} from './pictures';
import { animate, boxOf, type View } from './screen';
import { ExpoCrypto, ExpoCryptoAES, ExpoSecureStore } from './secrets';
import { services } from './services';
import { SharedObject } from './shared';
import { standIn, type Members } from './standIn';

/**
 * Measured in points: 390 × 844 at scale 3 gives the 1170 × 2532 pixels below.
 */
const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
/** Android tells its own pixels. */
const pixels = { ...size, width: 1170, height: 2532, densityDpi: 480 };

/** What React Native's modules tell at the start. */
const constants: Record<string, Members> = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    osVersion: '18.0',
  },
  DeviceInfo: {
    Dimensions: { window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  },
  SourceCode: { scriptURL: 'file:///main.jsbundle' },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 40, left: 0, right: 0, bottom: 48 },
      frame: { x: 0, y: 0, width: size.width, height: size.height },
    },
  },
};

interface Animation {
  frames?: number[];
}

/** Moves for as long as it is told to, then says that it has arrived. */
const animated = () =>
  standIn({
    getConstants: () => ({}),
    startAnimatingNode(_id: number, _node: number, { frames }: Animation, done: (end: object) => void) {
      // Takes 16 ms a frame: 30 frames last 480 ms, and an animation without frames counts as 20,
      // or 320 ms. It uses the script's clock, so on Android it also waits while the app is
      // behind.
      clock.setTimeout(() => done({ finished: true, value: 1 }), (frames?.length ?? 20) * 16);
    },
  });

/**
 * One object serves both systems' names for the module. A null address means that no link has
 * opened the app.
 */
const links = standIn({ openSettings: async () => {}, getInitialURL: async () => null });

/**
 * What stands here goes before the fallback of `reactModules`, so a module listed here must bring
 * its own `getConstants` if the script needs it.
 */
const given: Members = {
  EXDevLauncher: null,
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: standIn({ now: () => performance.now() }),
  NativeAnimatedModule: animated(),
  NativeAnimatedTurboModule: animated(),
  NativeDOMCxx: standIn({
    getBoundingClientRect: boxOf,
    // Lists measure themselves and their rows by it.
    measureLayout: (view: View, _around: View, _fail: unknown, tell: (...box: number[]) => void) =>
      tell(...boxOf(view)),
    setNativeProps: animate,
    getParentNode: () => null,
    compareDocumentPosition: () => 0,
  }),
  AppState: standIn({
    getConstants: () => ({ initialAppState: 'active' }),
    // Tells the state at the start alone; later changes reach the script as `appStateDidChange`
    // events.
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  }),
  LinkingManager: links,
  IntentAndroid: links,
  DialogManagerAndroid: standIn(DialogManagerAndroid),
  AlertManager: standIn(AlertManager),
  KeyboardController: standIn({
    getConstants: () => ({}),
    viewPositionInWindow: async () => ({ x: 0, y: 0 }),
  }),
  RNCDatePicker: standIn(RNCDatePicker),
  RNCTimePicker: standIn(RNCTimePicker),
  RNViewShot: standIn(RNViewShot),
};

/**
 * A module that isn't listed above still tells its constants: `DeviceInfo` gives the dimensions,
 * and a name found in neither place gives an empty object.
 */
export const reactModules = standIn(given, (module) =>
  standIn({ getConstants: () => constants[module] ?? {} }),
);

/**
 * The manifest comes as JSON through the environment, since this process has to know it before the
 * script runs. The services are spread last and win over an entry of the same name.
 */
const expo: Record<string, Members> = {
  ExponentConstants: { manifest: JSON.parse(process.env.MANIFEST ?? '{}'), executionEnvironment: 'bare' },
  ExpoUpdates: { isEnabled: false, manifestString: '{}' },
  FileSystem,
  ExpoFetchModule,
  ExpoCrypto,
  ExpoCryptoAES,
  ExpoSecureStore,
  ExponentImagePicker,
  ExpoImageManipulator,
  ExpoMediaLibraryNext,
  ExpoTextExtractor,
  ExpoCamera,
  ...services,
};

/** Expo gives a module's views its functions by their prototype. */
const viewFunctions: Record<string, Members> = { ExpoCamera: cameraView };

/**
 * Judges a member by its name alone: one with a capital is a class, which the script may construct
 * or extend; one ending in `Async` is a function that resolves to null; any other is a function
 * that returns undefined.
 */
const unknown = (member: string) => {
  if (/^[A-Z]/.test(member)) return class extends SharedObject {};
  return () => (member.endsWith('Async') ? Promise.resolve(null) : undefined);
};

export const expoModules = standIn({ ExpoGo: null }, (module) =>
  standIn(
    {
      // These defaults come before the module's own members, which replace them where both have a
      // name.
      addListener: () => ({ remove() {} }),
      removeListeners() {},
      ViewPrototypes: { [module]: viewFunctions[module] ?? {} },
      ...expo[module],
    },
    unknown,
  ),
);
