/*
 * Runs a `TaskStore` on works that note each run, one of them failing until it may answer, and on
 * streams that never end. The checks show which tasks run, in what order, and which of them
 * `retry` keeps after a failure and after a cancel.
 */
import { defer, NEVER } from 'rxjs';
import { expect, test } from 'vitest';
import { Task, TaskState } from './Task';
import { TaskStore } from './TaskStore';

const { idle, active, error, complete } = TaskState;
const states = (store: TaskStore) => store.tasks.map(({ state }) => state);
/**
 * A timer fires after the promise callbacks that are already waiting, so the async works have had
 * their turn by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a failed task holds up no other one and alone is run again', async () => {
  let answers = false;
  const runs: number[] = [];
  // `defer` calls its function at each subscription: loading alone runs nothing, and a retry runs
  // the work anew.
  const works = [0, 1, 2].map((index) =>
    defer(async () => {
      runs.push(index);
      if (index === 1 && !answers) throw new Error('no answer');
    }),
  );
  const store = new TaskStore();
  store.loadTasks(works.map((work) => new Task(work)));
  expect(runs).toEqual([]);
  store.start();
  await settled();
  expect([states(store), store.progress, store.isActive]).toEqual([
    [complete, error, complete],
    2 / 3,
    false,
  ]);

  answers = true;
  store.retry();
  await settled();
  // Index 1 appears twice because only the failed task was kept, and the list has shrunk to it.
  expect([runs, states(store), store.isComplete]).toEqual([[0, 1, 2, 1], [complete], true]);
  store.retry();
  expect([store.tasks, store.progress, store.isActive]).toEqual([[], 1, false]);
});

test('cancelled, the running task keeps its place and runs again with the rest', () => {
  const store = new TaskStore();
  // `NEVER` neither completes nor fails, so the first task stays active and the second isn't
  // reached.
  store.loadTasks([new Task(NEVER), new Task(NEVER)]);
  store.start();
  store.cancel();
  expect([states(store), store.activeTask, store.cancled]).toEqual([[active, idle], store.tasks[0], true]);
  store.retry();
  expect([states(store), store.cancled]).toEqual([[active, idle], false]);
});
