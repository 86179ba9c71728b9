/*
 * Timers for the script, built on Node's and kept in one map by number, so that they can be held
 * and released together. Node's functions are imported by name because `phone.ts` puts this clock
 * in the place of the global ones; the global `setTimeout` would lead back here.
 */
import { performance } from 'node:perf_hooks';
import { clearTimeout, setTimeout } from 'node:timers';

type Task = () => void;

interface Timer {
  run: Task;
  pause: number;
  isRepeated: boolean;
  handle?: ReturnType<typeof setTimeout>;
  isDue?: boolean;
}

const timers = new Map<number, Timer>();
let last = 0;
let isHeld = false;

/**
 * The timers that React Native gives to the script. Android holds them while the app isn't in front, and fires those that
 * are due once it comes back (JavaTimerManager.kt, `onHostPause`).
 */
export const holdTimers = () => {
  // Node's timers run on; `fire` merely marks those that end meanwhile.
  isHeld = true;
};

export function releaseTimers() {
  // Must come first, or `fire` would only mark the timers again. They run in the order of the map,
  // not by when they fell due.
  isHeld = false;
  for (const [id, timer] of timers) if (timer.isDue) fire(id, timer);
}

function fire(id: number, timer: Timer) {
  // A held interval isn't wound again, so it fires once on release, however many periods have
  // passed.
  if (isHeld) {
    timer.isDue = true;
    return;
  }
  timer.isDue = false;
  // Done before the task runs, so that a task which stops its own interval isn't undone by a later
  // winding.
  if (timer.isRepeated) wind(id, timer);
  else timers.delete(id);
  timer.run();
}

function wind(id: number, timer: Timer) {
  timer.handle = setTimeout(fire, timer.pause, id, timer);
}

function start(isRepeated: boolean) {
  return (task: (...args: unknown[]) => void, pause = 0, ...args: unknown[]) => {
    const timer: Timer = { run: () => task(...args), pause, isRepeated };
    timers.set(++last, timer);
    wind(last, timer);
    return last;
  };
}

function stop(id: number) {
  clearTimeout(timers.get(id)?.handle);
  // Removing the entry also keeps a timer that is already due from firing on release.
  timers.delete(id);
}

const startOnce = start(false);

export const clock = {
  setTimeout: startOnce,
  setInterval: start(true),
  clearTimeout: stop,
  clearInterval: stop,
  requestAnimationFrame: (step: (now: number) => void) => startOnce(() => step(performance.now()), 16),
  cancelAnimationFrame: stop,
};
