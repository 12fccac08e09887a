/** The looks of a switch's thumb; its colour moves through the numbers between. */
export const THUMB_STATES = {
  unselected: 0,
  unselectedPressed: 1,
  selected: 2,
  selectedPressed: 3,
} as const;

export function thumbState(isOn: boolean, isPressed: boolean): number {
  'worklet';
  if (isOn) return isPressed ? THUMB_STATES.selectedPressed : THUMB_STATES.selected;
  return isPressed ? THUMB_STATES.unselectedPressed : THUMB_STATES.unselected;
}

/** How large the thumb is drawn, where 1 is its size while off. */
export function thumbScale(isOn: boolean, isPressed: boolean): number {
  'worklet';
  if (isPressed) return 1.75;
  return isOn ? 1.5 : 1;
}
