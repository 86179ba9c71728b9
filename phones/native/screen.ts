import { setImmediate } from 'node:timers';

import { clock } from './clock';
import { standIn } from './standIn';

type Props = Record<string, unknown> & { text?: string; placeholder?: string; accessibilityLabel?: string };

/** A view on the screen, as the renderer has it made. */
export interface View {
  type: string;
  props: Props;
  children: View[];
  handle: Handle;
}

/** React's own record of a view. */
interface Handle {
  stateNode?: { canonical?: { currentProps?: Props } };
}

type Dispatch = (handle: Handle, event: string, told: object) => void;
type Command = (view: View, name: string, args: unknown[]) => void;

let root: View[] = [];
let dispatch: Dispatch = () => {};
let command: Command = () => {};
export const onCommand = (answer: Command) => {
  command = answer;
};

/** Nothing is laid out here: a view is as wide as the screen, and high enough for a row for each of its texts. */
const size = { width: 390, height: 844 };
const rowsIn = ({ type, children }: View): number =>
  /Text/.test(type) ? 1 : children.reduce((rows, child) => rows + rowsIn(child), 0);
const isScrolled = ({ type }: View) => /ScrollView/.test(type);
const heightOf = (view: View) =>
  [view, ...view.children].some(isScrolled) ? 600 : 48 * Math.max(1, rowsIn(view));
export const boxOf = (view: View) => [0, 0, size.width, heightOf(view)];

const heights = new WeakMap<Handle, number>();

let introduce: (view: View) => void = () => {};
export const onDrawn = (answer: (view: View) => void) => {
  introduce = answer;
};

/** Tells the views that want to know it how high they are, at first and whenever that changes. */
function layOut(view: View) {
  introduce(view);
  const height = view.props.onLayout ? heightOf(view) : undefined;
  if (height !== undefined && heights.get(view.handle) !== height) {
    heights.set(view.handle, height);
    tell(view, 'topLayout', { layout: { x: 0, y: 0, width: size.width, height } });
  }
  view.children.forEach(layOut);
}

const later = (tell: () => void) => clock.setTimeout(tell, 0);

export const renderer = standIn({
  createNode: (_tag: number, type: string, _root: number, props: Props, handle: Handle): View => ({
    type,
    props: { ...props },
    children: [],
    handle,
  }),
  cloneNode: (view: View) => ({ ...view, children: [...view.children] }),
  cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
  cloneNodeWithNewProps: (view: View, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
    children: [...view.children],
  }),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
    children: [],
  }),
  createChildSet: () => [],
  appendChild(parent: View, child: View) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set: View[], child: View) => set.push(child),
  completeRoot(_root: number, page: View[]) {
    root = page;
    setImmediate(() => root === page && page.forEach(layOut));
  },
  registerEventHandler(handler: Dispatch) {
    dispatch = handler;
  },
  dispatchCommand: (view: View, name: string, args: unknown[]) => command(view, name, args),
  measure: (view: View, tell: (...box: number[]) => void) =>
    later(() => tell(0, 0, size.width, heightOf(view), 0, 0)),
  measureInWindow: (view: View, tell: (...box: number[]) => void) =>
    later(() => tell(0, 0, size.width, heightOf(view))),
  getBoundingClientRect: boxOf,
  findNodeAtPoint: () => null,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 536870912,
  unstable_getCurrentEventPriority: () => 32,
});

export const tell = (view: View, event: string, told: object = {}) =>
  dispatch(view.handle, event, { target: 1, ...told });

/** A view and those around it, the nearest first. */
export type Found = [view: View, around: View[]];

/** What animations have changed since a view was drawn. */
const animated = new WeakMap<Handle, Props>();
export const animate = ({ handle }: View, props: Props) =>
  animated.set(handle, { ...animated.get(handle), ...props });

const isHidden = ({ type, props, handle }: View) =>
  (animated.get(handle)?.display ?? props.display) === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  (type === 'RNSScreen' && props.activityState === 0);

function* within(views: View[], around: View[] = []): Generator<Found> {
  for (const view of views) {
    if (isHidden(view)) continue;
    yield [view, around];
    yield* within(view.children, [view, ...around]);
  }
}

const isLayer = ({ type, props }: View) => /ModalHostView/.test(type) && props.visible !== false;

/** The uppermost of the dialogs that the app draws. */
export const topLayer = () => [...within(root)].findLast(([view]) => isLayer(view))?.[0];

/** All that can be touched: only what lies in the uppermost dialog, if there is one. */
export function views(): Found[] {
  const layer = topLayer();
  return [...within(layer ? layer.children : root)];
}

export const propsOf = ({ handle }: View): Props => handle.stateNode?.canonical?.currentProps ?? {};

/** The texts on the screen, and in brackets what stands in empty fields. */
export function texts() {
  return views().flatMap(([{ props }]) => {
    if (props.text) return [props.text];
    return props.placeholder ? [`[${props.placeholder}]`] : [];
  });
}

export const textIn = (view: View): string => (view.props.text ?? '') + view.children.map(textIn).join('');
