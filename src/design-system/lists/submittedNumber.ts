export interface NumberRange {
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  /** How much of the value is one of what people type. */
  unitSize?: number;
}

/** The number of the range that a typed text stands for, or nothing if it doesn't begin with one. */
export function submittedNumber(
  text: string,
  { minimumValue = -Infinity, maximumValue = Infinity, step, unitSize = 1 }: NumberRange,
): number | undefined {
  const typed = Number.parseInt(text, 10);
  if (Number.isNaN(typed)) return undefined;
  const intoRange = (value: number) => Math.min(Math.max(value, minimumValue), maximumValue);
  const value = intoRange(typed * unitSize);
  return step ? intoRange(Math.floor(value / step) * step) : value;
}
