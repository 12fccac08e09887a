import type { Theme } from '@/design-system';
import { drawingColors } from './drawingColors';

/** Puts colours in the place of the paints that a drawing names. */
export function paint(drawing: string, theme: Theme, own: Record<string, string | undefined> = {}): string {
  const colors = drawingColors(theme);
  return drawing.replace(/var\(--(\w+)\)/g, (_, name: string) => own[name] ?? colors[name] ?? 'none');
}
