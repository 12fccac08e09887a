/** Lamps round what they are told. */
const ROUNDING = 0.01;

/** Whether a lamp that does one thing looks like one that does the other. */
export const isSimilarLight = (value: readonly number[], other: readonly number[] | undefined): boolean =>
  (value[0] === 0 && other?.[0] === 0) ||
  value.every((slot, index) => Math.abs(slot - (other?.[index] ?? -1)) <= slot * ROUNDING);
