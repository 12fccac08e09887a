/*
 * Drives drawUnlessResting from a MobX autorun, with one box for the rest flag and one for the
 * value, and collects what gets drawn.
 */
import { autorun, observable, runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { drawUnlessResting } from './Resting';

test('a view out of sight draws one change, and what it shows once it is back', () => {
  const rest = observable.box(false);
  const brightness = observable.box(1);
  const drawn: number[] = [];
  const end = autorun(() => drawUnlessResting(rest, () => drawn.push(brightness.get())));
  const change = <Value>(box: { set(value: Value): void }, value: Value) => runInAction(() => box.set(value));

  change(rest, true);
  change(rest, false);
  expect(drawn).toEqual([1]);

  change(rest, true);
  // The draw for 2 reads brightness untracked and leaves only rest observed, so 3 and 4 trigger
  // nothing.
  for (const value of [2, 3, 4]) change(brightness, value);
  expect(drawn).toEqual([1, 2]);
  change(rest, false);
  change(brightness, 5);
  expect(drawn).toEqual([1, 2, 4, 5]);
  end();
});
