/** Passes a whole number of the range on and throws at any other. */
export function integerBetween(lowest: number, highest: number, value: number, what: string): number {
  if (Number.isInteger(value) && value >= lowest && value <= highest) return value;
  throw new RangeError(`${value} is no ${what}`);
}
