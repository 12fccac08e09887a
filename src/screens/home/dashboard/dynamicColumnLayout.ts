import { Logger } from '@/core/logger/Logger';

interface Layout {
  rowCount: number;
  /** At the right of each tile. */
  extraPadding: number;
}

const logger = new Logger('DynamicColumnLayout');

const GAP = 8;
/** A column that shows less than this at the edge of the screen is no use to anybody. */
const SLIVER = 16;

const columnWidths = (widths: readonly number[], rowCount: number): number[] =>
  Array.from({ length: Math.ceil(widths.length / rowCount) }, (_, column) =>
    Math.max(...widths.slice(column * rowCount, (column + 1) * rowCount)),
  );

/**
 * Lays tiles out in columns, from top to bottom: in as few rows as the window is wide enough for, at most `maxRows`.
 * Where they have to be scrolled, the tiles grow a little if that keeps a sliver of a column from the window's edge.
 */
export function dynamicColumnLayout(widths: readonly number[], windowWidth: number, maxRows: number): Layout {
  const available = windowWidth - 2 * GAP;
  for (let rowCount = 1; rowCount < maxRows; rowCount++) {
    const columns = columnWidths(widths, rowCount);
    const total = columns.reduce((sum, width) => sum + width, 0) + GAP * (columns.length - 1);
    if (total < available) return { rowCount, extraPadding: 0 };
  }
  const columns = columnWidths(widths, maxRows);
  logger.debug('columnWidths', columns);
  let remaining = available;
  for (const [index, width] of columns.entries()) {
    remaining -= width + GAP;
    logger.debug('remainingWidth', remaining);
    if (remaining < -SLIVER) break;
    if (Math.abs(remaining) < SLIVER && index < columns.length - 1) {
      return { rowCount: maxRows, extraPadding: (SLIVER + remaining) / (index + 1) };
    }
  }
  return { rowCount: maxRows, extraPadding: 0 };
}
