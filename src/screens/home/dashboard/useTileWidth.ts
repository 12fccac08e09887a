import { useWindowDimensions } from 'react-native';

const MARGIN = 16;
const GAP = 8;
const NARROWEST = 150;

/** How wide tiles are of which as many stand beside one another as the window has room for. */
export function useTileWidth(): number {
  const available = useWindowDimensions().width - 2 * MARGIN + GAP;
  const columns = Math.max(1, Math.floor(available / (NARROWEST + GAP)));
  return Math.floor(available / columns) - GAP;
}
