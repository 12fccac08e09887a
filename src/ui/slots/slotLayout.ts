/** Between two slots. */
export const SLOT_SPACING = 8;
/** Around the strip. */
export const STRIP_MARGIN = 16;
const LARGEST_SLOT = 50;
/** Boxes with fewer slots show them in the same size. */
const MOST_SLOTS = 6;

export function slotSizeIn(windowWidth: number): number {
  const room = windowWidth - 2 * STRIP_MARGIN - (MOST_SLOTS - 1) * SLOT_SPACING;
  return Math.min(room / MOST_SLOTS, LARGEST_SLOT);
}

/** Of a tile over so many slots, with the gaps between them. */
export const tileWidth = (slotCount: number, slotSize: number, spacing: number): number =>
  slotCount * slotSize + (slotCount - 1) * spacing;
