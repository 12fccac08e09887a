import { useWindowDimensions } from 'react-native';

const MARGIN = 16;
const GAP = 8;
const NARROWEST = 150;

/** How wide tiles are of which as many stand beside one another as the window has room for. Large letters need more. */
export function useTileWidth(): number {
  const { width, fontScale } = useWindowDimensions();
  const available = width - 2 * MARGIN + GAP;
  const columns = Math.max(1, Math.floor(available / (NARROWEST * Math.max(1, fontScale) + GAP)));
  return Math.floor(available / columns) - GAP;
}
