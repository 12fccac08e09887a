import { useWindowDimensions } from 'react-native';
import { usePageWidth } from '@/design-system';

const MARGIN = 16;
const GAP = 8;
const NARROWEST = 150;

/**
 * Of tiles that grow with their names, as far as the page is wide. As many of the narrowest stand beside one another
 * as it has room for. Large letters need more.
 */
export function useTileWidths(): { minWidth: number; maxWidth: number } {
  const { fontScale } = useWindowDimensions();
  const maxWidth = usePageWidth() - 2 * MARGIN;
  const available = maxWidth + GAP;
  const columns = Math.max(1, Math.floor(available / (NARROWEST * Math.max(1, fontScale) + GAP)));
  return { minWidth: Math.floor(available / columns) - GAP, maxWidth };
}
