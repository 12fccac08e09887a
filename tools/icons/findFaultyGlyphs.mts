/*
 * Paints each drawing twice in a Chromium page, as an SVG image and as a character of the built
 * font, and returns the drawings whose two pictures differ in too many pixels. Node prepares the
 * samples and the page compares them, so all that goes into it has to be serialisable. Both
 * pictures use one canvas, painted white again before each.
 */
import { chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { type Glyph, readDrawing } from './buildFont.mts';

const SIZE = 240;
/** Pixels that may differ, since a font rounds its points. */
const TOLERANCE = 60;

/** The drawings whose glyph looks different from what a browser paints: outlining intricate paths can lose parts. */
export async function findFaultyGlyphs(glyphs: Glyph[], font: Uint8Array): Promise<string[]> {
  // Keyed by drawing, so glyphs that share one are compared once, by the code point of the last.
  const drawings = new Map(glyphs.map(({ drawing, codePoint }) => [drawing, codePoint]));
  const samples = [...drawings].map(([drawing, codePoint]) => ({
    drawing,
    character: String.fromCharCode(codePoint),
    svg: readDrawing(drawing).replace('width="24" height="24"', `width="${SIZE}" height="${SIZE}"`),
  }));
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  const faulty = await page.evaluate(
    async ({ samples, font, SIZE, TOLERANCE }) => {
      const face = new FontFace('Icons', new Uint8Array(font));
      document.fonts.add(await face.load());
      const canvas = new OffscreenCanvas(SIZE, SIZE).getContext('2d', { willReadFrequently: true })!;
      canvas.font = `${SIZE}px Icons`;
      const pixelsOf = (paint: () => void) => {
        canvas.fillStyle = 'white';
        canvas.fillRect(0, 0, SIZE, SIZE);
        canvas.fillStyle = 'black';
        paint();
        return canvas.getImageData(0, 0, SIZE, SIZE).data;
      };
      const faulty: string[] = [];
      for (const { drawing, character, svg } of samples) {
        const image = new Image();
        image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
        await image.decode();
        const painted = pixelsOf(() => canvas.drawImage(image, 0, 0));
        // The baseline lies 20 of the grid's 24 steps down: 240 * 20 / 24 = 200 pixels.
        const written = pixelsOf(() => canvas.fillText(character, 0, (SIZE * 20) / 24));
        // Pixels are RGBA and all paint is black on white, so the red value of each is enough.
        const differing = painted.filter((value, i) => i % 4 === 0 && Math.abs(value - written[i]!) > 128);
        if (differing.length > TOLERANCE) faulty.push(drawing);
      }
      return faulty;
    },
    { samples, font: [...font], SIZE, TOLERANCE },
  );
  await browser.close();
  return faulty;
}
