/*
 * Sizes a help drawing to the page and frames it in theme colours.
 */
import { usePageWidth, useTheme } from '@/design-system';

const MARGIN = 16;
const WIDEST = 500;

/** Of a drawing that explains how something works. */
export function useHelpImageStyle() {
  const { tokens, spacing } = useTheme();
  // The cap comes before the margins: a page of 360 gives 328 by about 231, and from 500 on it
  // stays 468 wide.
  const width = Math.min(usePageWidth(), WIDEST) - 2 * MARGIN;
  return {
    width,
    height: (width * 760) / 1080,
    borderRadius: tokens['md.sys.shape.corner.large'],
    marginVertical: spacing(2),
    borderWidth: 1,
    borderColor: tokens['md.sys.color.outline-variant'],
  };
}
