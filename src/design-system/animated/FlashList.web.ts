import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

export { FlashList } from '@shopify/flash-list';

const { sync } = RenderStackManager.prototype;

/**
 * Keyboard and screen readers follow the order of the elements. The list, which uses a row again for another item, would
 * leave them in the order in which they were made. It draws what this one map holds at that moment, so the map stays.
 */
RenderStackManager.prototype.sync = function syncInOrder(...change) {
  sync.apply(this, change);
  const rows = this.getRenderStack();
  const inOrder = [...rows].sort(([, a], [, b]) => a.index - b.index);
  rows.clear();
  for (const [key, row] of inOrder) rows.set(key, row);
};
