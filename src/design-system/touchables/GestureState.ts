/** How far a press has come. */
export const GestureState = {
  undetermined: 0,
  failed: 1,
  began: 2,
  cancelled: 3,
  active: 4,
  end: 5,
} as const;

export type GestureState = (typeof GestureState)[keyof typeof GestureState];

export interface GestureStateEvent {
  nativeEvent: { state: GestureState };
}

/** Whether a finger holds the touch target down. */
export const isHeld = (state: GestureState): boolean =>
  state === GestureState.began || state === GestureState.active;
