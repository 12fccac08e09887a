interface Task {
  work: ((isLate: boolean) => unknown) | null;
}

const run = (task: Task) =>
  setTimeout(() => {
    const rest = task.work?.(false);
    if (typeof rest !== 'function') return;
    task.work = rest as Task['work'];
    run(task);
  });

/** Does React's work, one piece after the other. */
export const scheduler = {
  unstable_scheduleCallback: (_priority: number, work: Task['work']) => {
    const task = { work };
    run(task);
    return task;
  },
  unstable_cancelCallback: (task: Task) => {
    task.work = null;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => Date.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};
