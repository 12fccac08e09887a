import Color from 'color';
import { useDrawnColors } from '@/design-system';

const VISIBLE = 1.5;

/** The colour for a line on a page, or another one where the page looks almost the same. */
export function useLineColor(color: string): string {
  const tokens = useDrawnColors();
  const ground = Color(tokens['md.custom.color.surface.elevation1']);
  return Color(color).contrast(ground) < VISIBLE ? tokens['md.sys.color.on-surface-variant'] : color;
}
