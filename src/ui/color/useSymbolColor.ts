import { useTheme } from '@/design-system';
import { visibleOn } from './visibleOn';

/** White, or dark where white is too faint on the tile. */
export function useSymbolColor(tileColor?: string): string {
  const { tokens } = useTheme();
  const white = tokens['md.ref.palette.neutral100'];
  return tileColor ? visibleOn(tileColor, [white, tokens['md.ref.palette.neutral10']]) : white;
}
