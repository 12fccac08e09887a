import { SCROLLABLE_TAB_WIDTH } from './TabBarVariant';

/** Whether a part of the tab at `index` lies outside the window. */
export function isTabOutside(index: number, scrollOffset: number, windowWidth: number): boolean {
  const left = index * SCROLLABLE_TAB_WIDTH;
  return left < scrollOffset || left + SCROLLABLE_TAB_WIDTH > scrollOffset + windowWidth;
}
