import { performance } from 'node:perf_hooks';
import { setImmediate } from 'node:timers';

type Work = (isLate: boolean) => unknown;

interface Task {
  work?: Work;
}

/** React Native's scheduler, which gives React its turns. Without it React would take all that timers need. */
export const nativeRuntimeScheduler = {
  unstable_scheduleCallback(_priority: number, work: Work) {
    const task: Task = { work };
    const run = () => {
      const next = task.work;
      task.work = undefined;
      const rest = next?.(false);
      if (typeof rest !== 'function') return;
      task.work = rest as Work;
      setImmediate(run);
    };
    setImmediate(run);
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.work = undefined;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};
