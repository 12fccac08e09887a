/*
 * Measures a line of text in the browser with a canvas that is never added to the page and that
 * later calls use again.
 */
import type { Font } from './measureWidth';

export type { Font } from './measureWidth';

/** What react-native-web draws a text with that names no font. */
const DEFAULT_FAMILY =
  '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif, "Apple Color Emoji"';

let canvas: CanvasRenderingContext2D | null = null;

export function measureWidth(text: string, font: Font = {}): number {
  canvas ??= document.createElement('canvas').getContext('2d');
  if (!canvas) return 0;
  const { fontSize = 14, fontFamily = DEFAULT_FAMILY, fontWeight = 'normal', letterSpacing = 0 } = font;
  canvas.font = `${fontWeight} ${fontSize}px ${fontFamily}`;
  // Spacing counts for each UTF-16 unit, the last included: 2 on "abc" adds 6.
  return canvas.measureText(text).width + Number(letterSpacing) * text.length;
}
