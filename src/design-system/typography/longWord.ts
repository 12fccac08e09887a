/** Narrow tiles have room for as many letters in their small texts. */
const SHORT = 10;
/** A paragraph doesn't shrink for one of its words. */
const LONGEST_LABEL = 80;

/** What no line may end in: hyphens, spaces and the writings of East Asia let it. */
const words = /[!-,.-\u0dff]+/g;

/** The longest word of a label, if it may need more than a line. Large letters need more room. */
export function longWordOf(text: string, fontScale: number): string | undefined {
  if (text.length > LONGEST_LABEL) return undefined;
  const found = text.match(words) ?? [];
  const longest = found.reduce((known, word) => (word.length > known.length ? word : known), '');
  return longest.length * Math.max(1, fontScale) > SHORT ? longest : undefined;
}

export interface WordFit {
  /** How wide the text was when its letters were chosen. */
  room: number;
  /** How large they are, of their usual size. */
  size: number;
}

/** Phones tell widths in whole points. */
const ROUNDING = 1;

/**
 * The letters for a text of several lines with a word of that width. The text is as wide as its longest line, so if it
 * got narrower, that may only be due to smaller letters.
 */
export function fitWord(known: WordFit, width: number, room: number, smallest: number): WordFit {
  const isLarge = known.size === 1;
  const isBroken = width * known.size > room + (isLarge ? -ROUNDING : ROUNDING);
  if (!isBroken && (isLarge || room <= known.room + ROUNDING)) return known;
  const size = Math.min(1, (room - 2 * ROUNDING) / width);
  // A word that is broken all the same is easier to read in large letters.
  const next = size < smallest ? 1 : size;
  return next === known.size ? known : { room, size: next };
}
