import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { performance } from 'node:perf_hooks';
import process from 'node:process';
import { runInNewContext, runInThisContext } from 'node:vm';

import { getConfig } from 'expo/config';

// Starts the script of a phone build, with stand-ins for all that is native, until it shows the welcome page:
//
//     npx expo export --platform android --no-bytecode --no-minify --output-dir OUT
//     npx tsx scripts/startPhone.ts android OUT

const [system = '', folder = ''] = process.argv.slice(2);
const home = join(folder, '_expo/static/js', system);
const script = readFileSync(join(home, readdirSync(home)[0] ?? ''), 'utf8');
const { exp: manifest } = getConfig(join(__dirname, '..'), { isPublicConfig: true });

function end(fault?: unknown) {
  const words = fault instanceof Error ? fault.stack : fault;
  process.stdout.write(`${system}: ${words ?? 'The welcome page is there.'}\n`);
  process.exit(fault ? 1 : 0);
}
process.on('uncaughtException', end);
setTimeout(end, 30_000, 'The welcome page never came.');

type Members = Record<string, unknown>;

/** Has what is given, and under any other name what `other` makes. */
function standIn(given: Members = {}, other: (name: string) => unknown = () => () => undefined) {
  return new Proxy(given, {
    has: () => true,
    get(own, name) {
      const isOwn = typeof name === 'symbol' || ['then', 'toJSON', '$$typeof'].includes(name) || name in own;
      return isOwn ? Reflect.get(own, name) : (own[name] = other(name));
    },
  });
}

const size = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };

/** What React Native's modules tell at the start. */
const constants: Record<string, Members> = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    osVersion: '18.0',
  },
  DeviceInfo: {
    Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
  },
  SourceCode: { scriptURL: 'file:///main.jsbundle' },
};

const reactModules = standIn({ EXDevLauncher: null, NativeMicrotasksCxx: { queueMicrotask } }, (module) =>
  standIn({ getConstants: () => constants[module] ?? {} }),
);

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
  removeAllListeners() {}
}
class SharedObject extends EventEmitter {
  release() {}
  validatePath() {}
}

/** What Expo's modules tell at the start. */
const properties: Record<string, Members> = {
  ExponentConstants: { manifest, executionEnvironment: 'bare' },
  ExpoUpdates: { isEnabled: false, manifestString: '{}' },
  FileSystem: { documentDirectory: 'file:///documents', cacheDirectory: 'file:///cache' },
};

const expoModules = standIn({ ExpoGo: null }, (module) =>
  standIn({ ...properties[module] }, (member) => {
    if (/^[A-Z]/.test(member)) return class extends SharedObject {};
    return () => (member.endsWith('Async') ? Promise.resolve(null) : undefined);
  }),
);

/** A view on the screen, as the renderer has it made. */
interface Node {
  type: string;
  props: { text?: string };
  children: Node[];
}

const textsIn = ({ props, children }: Node): string[] => [props.text ?? [], children.map(textsIn)].flat(2);

const renderer = standIn({
  createNode: (_tag: number, type: string, _root: number, props: object) => ({ type, props, children: [] }),
  cloneNodeWithNewChildren: (node: Node) => ({ ...node, children: [] }),
  cloneNodeWithNewProps: (node: Node, props: object) => ({ ...node, props: { ...node.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => ({
    ...node,
    props: { ...node.props, ...props },
    children: [],
  }),
  createChildSet: () => [],
  appendChild: (parent: Node, child: Node) => parent.children.push(child),
  appendChildToSet: (set: Node[], child: Node) => set.push(child),
  completeRoot(_root: number, page: Node[]) {
    if (page.flatMap(textsIn).includes('Sign in')) setTimeout(end, 500);
  },
});

const phone: Members = {
  nativeLoggingHook: (message: string, level: number) => level > 2 && end(message),
  nativePerformanceNow: () => performance.now(),
  requestAnimationFrame: (step: (now: number) => void) => setTimeout(() => step(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  RN$Bridgeless: true,
  RN$handleException: end,
  RN$registerCallableModule(name: string, module: () => { runApplication: (...args: unknown[]) => void }) {
    if (name === 'AppRegistry')
      setImmediate(() => module().runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }));
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  nativeFabricUIManager: renderer,
  nativeModuleProxy: reactModules,
  __turboModuleProxy: (name: string) => Reflect.get(reactModules, name),
  __workletsModuleProxy: standIn({}, () => () => ({})),
  __reanimatedModuleProxy: standIn({ getSettledUpdates: () => [] }, () => () => ({})),
  expo: {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: expoModules,
  },
};

// Of what Node has beyond the language, a phone has little.
const shared = [
  'setTimeout',
  'setInterval',
  'setImmediate',
  'queueMicrotask',
  'clearTimeout',
  'clearInterval',
  'clearImmediate',
  'TextEncoder',
];
const known: string[] = shared.concat(runInNewContext('Object.getOwnPropertyNames(globalThis)'));
for (const name of Object.getOwnPropertyNames(globalThis)) {
  if (!known.includes(name)) Reflect.deleteProperty(globalThis, name);
}
Object.assign(globalThis, phone);
runInThisContext(script, { filename: 'main.jsbundle' });
