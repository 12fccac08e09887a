/*
 * Presses tabs of a bar with two routes, the first of them focused, and compares the changes of
 * page that are asked for.
 */
import { expect, test, vi } from 'vitest';
import type { TabPressEvent } from './NavigationState';
import { pressTab } from './tabPress';

const navigationState = { routes: [{ key: 'devices' }, { key: 'rooms' }], index: 0 };

test.each<[string, index: number, listener: ((event: TabPressEvent) => void) | undefined, changes: number[]]>(
  [
    ['another tab shows its page', 1, undefined, [1]],
    ['the focused tab changes nothing', 0, undefined, []],
    ['a listener may prevent the change', 1, (event) => event.preventDefault(), []],
    ['a tab without a page is ignored', 2, undefined, []],
  ],
)('%s', (_, index, onTabPress, changes) => {
  const onIndexChange = vi.fn();
  pressTab({ navigationState, onTabPress, onIndexChange }, index);
  // Each call has one argument, so flattening the calls gives the list of indexes. An empty list
  // means that `onIndexChange` wasn't called.
  expect(onIndexChange.mock.calls.flat()).toEqual(changes);
});
