import Color from 'color';
import { fromTokens } from '../tokens/fromTokens';
import type { ColorTokenKey, TokenTable } from '../tokens/TokenTable';
import type { Theme } from './Theme';
import { useTheme } from './ThemeContext';

/** What to draw instead where a theme made a colour for areas, and it is too faint for lines and texts. */
const substitutes = {
  'md.sys.color.primary': ['md.ref.palette.primary50', 'md.ref.palette.primary40'],
  'md.sys.color.on-surface-variant': [
    'md.ref.palette.neutral-variant40',
    'md.ref.palette.neutral-variant60',
    'md.ref.palette.neutral-variant70',
  ],
} as const satisfies { readonly [key in ColorTokenKey]?: readonly ColorTokenKey[] };

const READABLE = 4.5;

const tokensToDraw = fromTokens((tokens): TokenTable => {
  const card = Color(tokens['md.custom.color.surface.elevation3']);
  const readable = (key: keyof typeof substitutes) =>
    tokens[[key, ...substitutes[key]].find((one) => Color(tokens[one]).contrast(card) >= READABLE) ?? key];
  return {
    ...tokens,
    'md.sys.color.primary': readable('md.sys.color.primary'),
    'md.sys.color.on-surface-variant': readable('md.sys.color.on-surface-variant'),
  };
});

/**
 * The theme's tokens for what is drawn on a page, a bar or a card: texts, icons, lines and controls. Areas that hold
 * something take the theme's own tokens.
 */
export const drawnColors = ({ tokens }: Pick<Theme, 'tokens'>): TokenTable => tokensToDraw(tokens);

export const useDrawnColors = (): TokenTable => drawnColors(useTheme());
