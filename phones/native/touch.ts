import { performance } from 'node:perf_hooks';
import { setImmediate } from 'node:timers';
import { setTimeout as pause } from 'node:timers/promises';

import { isDialogRead, pressInDialog, shownDialog } from './dialogs';
import { onCommand, propsOf, tell, textIn, texts, views, type Found, type View } from './screen';

/** Waits for what shall be on the screen. */
export async function until<Sight>(what: string, look: () => Sight | undefined | false, patience = 40_000) {
  for (const start = performance.now(); performance.now() - start < patience; await pause(30)) {
    const sight = look();
    if (sight) return sight;
  }
  throw new Error(`never came: ${what}, but: ${texts().join(' | ')}`);
}

const isField = ({ type }: View) => /TextInput/.test(type) && !/Accessory/.test(type);

function isCalled(view: View, name: string) {
  if (view.props.accessibilityLabel === name) return true;
  // What was typed is no name.
  if (isField(view)) return false;
  return view.props.text === name || (/Paragraph|RCTText$/.test(view.type) && textIn(view) === name);
}

const isPressable = (view: View) => propsOf(view).onClick !== undefined;
const isDisabled = (view: View) => {
  const { accessibilityState } = propsOf(view) as { accessibilityState?: { disabled?: boolean } };
  return accessibilityState?.disabled === true;
};

/** Nobody can touch what a view around it keeps touches from. */
const isReachable = ([view, around]: Found) =>
  [view, ...around].every((one, depth) => {
    const way = one.props.pointerEvents;
    return way !== 'none' && (depth === 0 || way !== 'box-only' || isPressable(one));
  });

function controls(name: string) {
  // What is called so twice, by its label and its text, counts once.
  const called = views().flatMap((found): View[] => {
    if (!isCalled(found[0], name) || !isReachable(found)) return [];
    const control = [found[0], ...found[1]].find(isPressable);
    return control && !isDisabled(control) ? [control] : [];
  });
  return [...new Set(called)];
}

// Each tap lies elsewhere than the last, since two in one place can be a mistake.
let place = 0;

/** A finger's tap, with the events that both systems send for it. */
async function touch(view: View) {
  place = (place + 90) % 800;
  const at = { pageX: place, pageY: place, locationX: 1, locationY: 1, identifier: 0, target: 1 };
  const finger = () => ({ ...at, timestamp: performance.now() });
  const down = finger();
  tell(view, 'topTouchStart', { ...down, touches: [down], changedTouches: [down], targetTouches: [down] });
  await pause(20);
  const up = finger();
  tell(view, 'topTouchEnd', { ...up, touches: [], changedTouches: [up], targetTouches: [] });
}

/** Presses what is called so: in the system's dialog if there is one, else the `place`th from the end of the screen. */
export async function press(name: string, place = 1) {
  const pressed = await until(`button "${name}"`, () =>
    shownDialog() ? isDialogRead() && pressInDialog(name) : controls(name).at(-place),
  );
  if (pressed !== true) await touch(pressed);
  await pause(150);
}

const fields = () => views().flatMap(([view]) => (isField(view) ? [view] : []));

const nameOf = ({ props }: View) => [props.accessibilityLabel, props.placeholder];

let typed = 0;
let focused: View | undefined;
let tellKeyboard: (isOpen: boolean) => void = () => {};
export const onKeyboard = (answer: typeof tellKeyboard) => {
  tellKeyboard = answer;
};

function focus(view: View) {
  if (focused?.handle === view.handle) return;
  const isOpen = focused !== undefined;
  if (focused) tell(focused, 'topBlur');
  focused = view;
  tell(view, 'topFocus');
  if (!isOpen) tellKeyboard(true);
}

export function blur() {
  if (!focused) return false;
  const left = focused;
  focused = undefined;
  tell(left, 'topBlur');
  tell(left, 'topEndEditing', { text: '' });
  tellKeyboard(false);
  return true;
}

onCommand((view, name) => {
  if (name === 'focus') setImmediate(focus, view);
  if (name === 'blur') setImmediate(() => focused?.handle === view.handle && blur());
});

/** Fills in a field as one that is pasted into: its text changes at once. */
export async function type(name: string, text: string, place = 1) {
  const look = () =>
    fields()
      .filter((field) => nameOf(field).includes(name))
      .at(-place);
  const field = await until(`field "${name}"`, look);
  focus(field);
  await pause(20);
  const selection = { start: text.length, end: text.length };
  tell(field, 'topChange', { text, eventCount: ++typed, selection });
  await pause(60);
}

/** What stands in the fields, by their names. */
export const entries = () =>
  Object.fromEntries(
    fields().map((field) => [nameOf(field).find(Boolean), field.props.text ?? field.props.value]),
  );
