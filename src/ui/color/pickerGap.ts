import { IconButtonConstants } from '@/design-system';

export const pickerCell = { size: IconButtonConstants.container, minimumGap: 24 };

/** The gap with which as many cells as fit fill a row from edge to edge. */
export function pickerGap(width: number): number {
  const { size, minimumGap } = pickerCell;
  const cells = Math.floor((width + minimumGap) / (size + minimumGap));
  if (cells < 2) return minimumGap;
  // Rounded down: a row that is too long by a fraction of a point loses its last cell.
  return Math.floor(((width - cells * size) / (cells - 1)) * 100) / 100;
}
