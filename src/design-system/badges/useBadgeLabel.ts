export interface BadgeLabelOptions {
  /** The largest count shown in full. */
  maxCount?: number;
  /** The largest number of characters shown. */
  maxLength?: number;
}

/** The text of a badge, short enough for one. */
export function useBadgeLabel(
  label: string | number | undefined | null,
  { maxCount = 999, maxLength = 4 }: BadgeLabelOptions = {},
): string {
  const isTooLarge = typeof label === 'number' && label > maxCount;
  return (isTooLarge ? `${maxCount}+` : String(label ?? '')).slice(0, maxLength);
}
