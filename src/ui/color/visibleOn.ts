import Color from 'color';

/** What a symbol needs to be told from its ground. */
const VISIBLE = 3;

/** The first colour that a symbol can be seen in on this ground, or else the clearest. */
export function visibleOn(ground: string, colors: readonly [string, ...string[]]): string {
  const contrast = (color: string) => Color(color).contrast(Color(ground));
  return (
    colors.find((color) => contrast(color) >= VISIBLE) ??
    colors.reduce((best, color) => (contrast(color) > contrast(best) ? color : best))
  );
}
