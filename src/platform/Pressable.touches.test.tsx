import { act, type ReactNode } from 'react';
import { View } from 'react-native';

import { Pressable } from './Pressable';

type Dispatch = (control: unknown, type: string, event: object) => void;
interface Renderer {
  render: (page: ReactNode, root: number, onShown: null, isConcurrent: boolean) => void;
}

/** What is on the screen, by name, and what has taken a touch: above a list, that keeps the list from scrolling. */
const controls = new Map<string, unknown>();
const takers: string[] = [];
let dispatch: Dispatch;

// The phones' own renderer and touches. Only what lies beneath them, in the system, is a stand-in.
Object.assign(globalThis, {
  nativeFabricUIManager: {
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    createNode: (
      _tag: number,
      _view: string,
      _root: number,
      { testID }: { testID: string },
      control: unknown,
    ) => {
      controls.set(testID, control);
      return { testID };
    },
    setIsJSResponder: ({ testID }: { testID: string }, isTaken: boolean) => isTaken && takers.push(testID),
    cloneNodeWithNewChildren: (node: object) => node,
    createChildSet: () => [],
    appendChild() {},
    appendChildToSet() {},
    completeRoot() {},
  },
});
jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  __esModule: true,
  default: { getBoundingClientRect: () => [0, 700, 390, 100], linkRootNode: () => ({}), measure() {} },
}));
const libraries = 'react-native/Libraries/Renderer';
jest.requireActual(`${libraries}/shims/ReactNativeViewConfigRegistry`).register('View', () => ({
  validAttributes: { testID: true },
  bubblingEventTypes: Object.fromEntries(
    ['Start', 'Move', 'End', 'Cancel'].map((phase) => [
      `topTouch${phase}`,
      { phasedRegistrationNames: { bubbled: `onTouch${phase}`, captured: `onTouch${phase}Capture` } },
    ]),
  ),
}));
const { render } = jest.requireActual<Renderer>(`${libraries}/implementations/ReactFabric-dev`);

const touch = (name: string, phase: string, y: number) => {
  const finger = { identifier: 0, pageX: 195, pageY: y, timestamp: Date.now() };
  const touches = phase === 'End' || phase === 'Cancel' ? [] : [finger];
  return act(async () =>
    dispatch(controls.get(name), `topTouch${phase}`, { ...finger, touches, changedTouches: [finger] }),
  );
};
const tap = async (name: string) => {
  await touch(name, 'Start', 750);
  await touch(name, 'End', 750);
};
/** A list that begins to scroll takes the finger from what it had touched. */
const flick = async (name: string) => {
  await touch(name, 'Start', 750);
  await touch(name, 'Move', 740);
  await touch(name, 'Cancel', 730);
};

it('judges what became a press, and leaves flicks to the list', async () => {
  jest.useFakeTimers();
  const presses: string[] = [];
  const show = (...names: string[]) =>
    act(async () =>
      render(
        <View testID="page">
          {names.map((name) => (
            <Pressable key={name} testID={name} onPress={() => presses.push(name)} />
          ))}
        </View>,
        1,
        null,
        true,
      ),
    );

  await show('Next');
  await tap('Next');
  await show('Pay', 'Row');
  await flick('Row');
  await flick('Pay');
  await tap('Pay');
  expect(takers).toEqual(['Next', 'Row', 'Pay', 'Pay']);
  expect(presses).toEqual(['Next']);

  jest.advanceTimersByTime(1500);
  for (let i = 0; i < 5; i++) await tap('Pay');
  expect(presses.slice(1)).toEqual(Array(5).fill('Pay'));
});
