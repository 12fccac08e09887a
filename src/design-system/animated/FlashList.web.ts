import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

export { FlashList } from '@shopify/flash-list';

const rowsAsMade = RenderStackManager.prototype.getRenderStack;

/**
 * Keyboard and screen readers follow the order of the elements. The list, which uses a row again for another item, would
 * leave them in the order in which they were made.
 */
RenderStackManager.prototype.getRenderStack = function rowsInOrder() {
  return new Map([...rowsAsMade.call(this)].sort(([, a], [, b]) => a.index - b.index));
};
