/** Whether scrolling hides the label of a floating button, or nothing if it should stay as it is. */
export function isCollapsedBy(offset: number, velocity: number): boolean | undefined {
  'worklet';
  if (offset < 0 || velocity < -1) return false;
  return velocity > 1 ? true : undefined;
}
