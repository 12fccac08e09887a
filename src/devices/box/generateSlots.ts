/** The slot numbers 0 to count - 1. */
export const generateSlots = (count: number): number[] =>
  Array.from({ length: Math.max(0, count) }, (_, slot) => slot);
