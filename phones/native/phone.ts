import { randomUUID } from 'node:crypto';
import { performance } from 'node:perf_hooks';
import process from 'node:process';
import { setTimeout as pause } from 'node:timers/promises';
import { runInNewContext, runInThisContext } from 'node:vm';

import { face, NitroModulesProxy, preview } from './cameras';
import { clock, holdTimers, releaseTimers } from './clock';
import { backInDialog, closeDialogs, setBehind, shownDialog, turnTo } from './dialogs';
import { expoModules, reactModules } from './modules';
import { allow, chooseInGallery, isGalleryOpen, write } from './pictures';
import { nativeRuntimeScheduler } from './scheduler';
import { onDrawn, renderer, tell, texts, topLayer, views } from './screen';
import { readScript } from './script';
import { isIphone } from './settings';
import { EventEmitter, SharedObject } from './shared';
import { standIn } from './standIn';
import { blur, entries, onKeyboard, press, type, until } from './touch';

// Runs the exported script of one system in a process of its own, which stands for the app's: whoever has started it
// tells what the member does, and may kill it.

const fault = (what: unknown) =>
  process.send?.(what instanceof Error ? (what.stack ?? what.message) : JSON.stringify(what));
process.on('uncaughtException', fault);
process.on('unhandledRejection', (reason) => fault(reason));
// Whoever has started it is gone.
process.on('disconnect', () => process.exit());

interface DeviceEvents {
  emit: (name: string, told?: unknown) => void;
}

let deviceEvents: (() => DeviceEvents) | undefined;
const emit = (name: string, told?: unknown) => deviceEvents?.().emit(name, told);

onKeyboard((isOpen) => {
  const height = isOpen ? 300 : 0;
  const endCoordinates = { screenX: 0, screenY: 844 - height, width: 390, height };
  for (const when of ['Will', 'Did']) {
    const name = `keyboard${when}${isOpen ? 'Show' : 'Hide'}`;
    if (when === 'Did' || isIphone) emit(name, { endCoordinates, duration: 250, easing: 'keyboard' });
    emit(`KeyboardController::${name}`, { height, duration: 250, timestamp: Date.now(), target: 1 });
  }
});

// Nitro's views hand themselves over once they are drawn.
const drawn = new WeakSet<object>();
onDrawn(({ handle, props }) => {
  const { hybridRef } = props as { hybridRef?: { f: (view: object) => void } };
  if (!hybridRef || drawn.has(handle)) return;
  drawn.add(handle);
  hybridRef.f(preview);
});

/** What Expo's views tell the script. */
const viewEvents: Record<string, string[]> = { ExpoCamera: ['CameraReady', 'MountError'] };

let isUiReady = false;

type Start = { runApplication: (name: string, told: object) => void };
const rootTag = 11;
let start = () => {};

const phone = {
  ...clock,
  HermesInternal: { hasPromise: () => true },
  nativeRuntimeScheduler,
  NitroModulesProxy,
  __nativeComponentRegistry__hasComponent: () => true,
  _getAnimationTimestamp: () => performance.now(),
  nativeLoggingHook: (message: string, level: number) => level > 2 && fault(message),
  nativePerformanceNow: () => performance.now(),
  RN$Bridgeless: true,
  RN$handleException: fault,
  RN$registerCallableModule(name: string, module: () => unknown) {
    if (name === 'RCTDeviceEventEmitter') deviceEvents = module as () => DeviceEvents;
    if (name !== 'AppRegistry') return;
    const told = { rootTag, initialProps: {}, fabric: true };
    start = () => (module() as Start).runApplication('main', told);
    setImmediate(start);
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  nativeFabricUIManager: renderer,
  nativeModuleProxy: reactModules,
  __turboModuleProxy: (name: string) => Reflect.get(reactModules, name),
  __workletsModuleProxy: standIn(
    {
      runOnUISync: (work?: () => unknown) => (isUiReady ? work?.() : undefined),
      scheduleOnUI(works: unknown) {
        const run = (work: unknown) => typeof work === 'function' && work();
        if (isUiReady) queueMicrotask(() => [works].flat().forEach(run));
      },
    },
    () => () => ({}),
  ),
  __reanimatedModuleProxy: standIn({ getSettledUpdates: () => [] }, () => () => ({})),
  expo: {
    uuidv4: () => randomUUID(),
    uuidv5: () => randomUUID(),
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: (module: string) => ({
      validAttributes: {},
      directEventTypes: Object.fromEntries(
        (viewEvents[module] ?? []).map((name) => [`top${name}`, { registrationName: `on${name}` }]),
      ),
    }),
    modules: expoModules,
  },
};

/** Back, as Android answers it: by the system's dialog, the keyboard, the app's uppermost dialog, or the script. */
async function back() {
  if (backInDialog() || blur()) return;
  const layer = topLayer();
  if (layer) tell(layer, 'topRequestClose');
  else emit('hardwareBackPress');
  await pause(250);
}

/** Another app comes to the front, and this one back. An iPhone lets the script run on for a while. */
function leave() {
  if (isIphone) emit('appStateDidChange', { app_state: 'inactive' });
  emit('appStateDidChange', { app_state: 'background' });
  setBehind(true);
  if (!isIphone) holdTimers();
}
function comeBack() {
  setBehind(false);
  releaseTimers();
  emit('appStateDidChange', { app_state: 'active' });
}

/** The system gives the app's view back, and makes another when its member comes back. The script lives on. */
async function loseView() {
  closeDialogs();
  Reflect.get(globalThis, 'RN$stopSurface')(rootTag);
  await pause(50);
  start();
}

const told = () => {
  const dialog = shownDialog();
  return dialog
    ? [`${dialog.title}: ${dialog.message}`, ...dialog.buttons.map(([name]) => `(${name})`)]
    : texts();
};

/** Gives an event of a native view to the script, such as a turned wheel. */
async function happen(viewType: string, event: string, said: object) {
  const find = () => views().findLast(([view]) => view.type.includes(viewType))?.[0];
  tell(await until(`view ${viewType}`, find), event, said);
  await pause(100);
}

export const deeds = {
  press,
  type,
  back,
  leave,
  comeBack,
  loseView,
  pause: (time: number) => pause(time),
  happen,
  texts: told,
  entries,
  seen: (text: string) => until(`text "${text}"`, () => told().some((line) => line.includes(text))),
  /** Takes a picture of the gallery, or closes it. */
  choosePicture: async (name?: string) => {
    await until('the gallery', isGalleryOpen);
    chooseInGallery(name);
    await pause(300);
  },
  face,
  allow,
  write,
  turnTo: (date: string) => turnTo(new Date(date)),
};

interface Wish {
  id: number;
  name: keyof typeof deeds;
  args: unknown[];
}

process.on('message', async ({ id, name, args }: Wish) => {
  try {
    const answer = await (deeds[name] as (...args: unknown[]) => unknown)(...args);
    process.send?.({ id, answer });
  } catch (refusal) {
    process.send?.({ id, refusal: String(refusal) });
  }
});

// Of what Node has beyond the language, a phone has little.
const shared = ['setImmediate', 'clearImmediate', 'queueMicrotask', 'TextEncoder'];
const known: string[] = shared.concat(runInNewContext('Object.getOwnPropertyNames(globalThis)'));
const script = readScript();
for (const name of Object.getOwnPropertyNames(globalThis)) {
  if (!known.includes(name)) Reflect.deleteProperty(globalThis, name);
}
Object.assign(globalThis, phone);
runInThisContext(script, { filename: 'main.jsbundle' });
isUiReady = true;
