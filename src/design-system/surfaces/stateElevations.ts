import type { GestureState } from '../touchables/GestureState';

/** The elevation level of a pressable surface in each state of a press. */
export type StateElevations = Readonly<Record<GestureState, number>>;

export const createFixedElevation = (level: number): StateElevations => ({
  0: level,
  1: level,
  2: level,
  3: level,
  4: level,
  5: level,
});

export const enabledElevations = createFixedElevation(1);
export const flatElevations = createFixedElevation(0);
