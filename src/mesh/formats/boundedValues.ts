import { Schema } from 'effect';

/** Bounds are inclusive. Never a plain number: JSON would store NaN as null. */
export const numberBetween = (minimum: number, maximum: number) =>
  Schema.Finite.check(Schema.isBetween({ minimum, maximum }));

export const integerBetween = (minimum: number, maximum: number) =>
  Schema.Int.check(Schema.isBetween({ minimum, maximum }));

/** A text that matches the pattern; `expected` is what a parse error calls it. */
export const textLike = (pattern: RegExp, expected: string) =>
  Schema.String.check(Schema.isPattern(pattern, { expected }));

export const hexDigits = (count: number) =>
  textLike(new RegExp(`^[0-9A-F]{${count}}$`, 'i'), `${count} hexadecimal digits`);
