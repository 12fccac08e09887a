/*
 * Derives the colour of each text role from the tokens of a theme. Secondary and hint texts are
 * the primary colour at a lower opacity, so what lies behind them shows through.
 */
import Color from 'color';
import { drawnColors } from '../theme/drawnColors';
import type { Theme } from '../theme/Theme';
import { fromTokens } from '../tokens/fromTokens';

export type TextColorRole = 'primary' | 'secondary' | 'hint' | 'disabled' | 'error' | 'accent';

const colorsFromTokens = fromTokens((tokens): Readonly<Record<TextColorRole, string>> => {
  const primary = tokens['md.sys.color.on-surface'];
  // The opacity becomes the last two hex digits: 0.74 gives BD.
  const faded = (opacity: number) => Color(primary).alpha(opacity).hexa();
  return {
    primary,
    secondary: faded(0.74),
    hint: faded(0.65),
    disabled: tokens['md.custom.color.on-surface.content.disabled'],
    error: tokens['md.sys.color.error'],
    accent: drawnColors({ tokens })['md.sys.color.primary'],
  };
});

/** The colour of each text role. */
export const textColors = ({ tokens }: Theme) => colorsFromTokens(tokens);
