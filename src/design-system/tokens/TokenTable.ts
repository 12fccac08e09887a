/*
 * Names the keys of a token table and builds their types from two lists and the role table. The
 * palette lists exist at run time too, where `materialTokensFromColor` walks them to fill a table.
 */
import type { colorRoles } from './colorRoles';
import type { fixedTokens } from './fixedTokens';

export const paletteNames = [
  'primary',
  'secondary',
  'tertiary',
  'neutral',
  'neutral-variant',
  'error',
] as const;
/**
 * Six names with 13 tones each make 78 palette keys. `as const` keeps the literals, without which
 * the key types would widen to any string or number. The order here becomes the order of keys in
 * generated tables.
 */
export const paletteTones = [100, 99, 95, 90, 80, 70, 60, 50, 40, 30, 20, 10, 0] as const;

export type PaletteName = (typeof paletteNames)[number];
export type PaletteTone = `${PaletteName}${(typeof paletteTones)[number]}`;
export type ColorRole = keyof typeof colorRoles;
/**
 * Colours computed from a table's own roles by mixing or fading, not picked from the palette.
 */
export type DerivedColor =
  | `surface.elevation${1 | 2 | 3 | 4 | 5}`
  | 'on-surface.container.disabled'
  | 'on-surface.content.disabled'
  | 'on-surface.ripple'
  | 'surface-variant.container.disabled'
  | 'on-surface-variant.content.disabled'
  | 'scrim.semitransparent';

export type PaletteTokenKey = `md.ref.palette.${PaletteTone}`;
export type ColorRoleKey = `md.sys.color.${ColorRole}`;
export type DerivedColorKey = `md.custom.color.${DerivedColor}`;
export type ColorTokenKey = PaletteTokenKey | ColorRoleKey | DerivedColorKey;

/** The named colours, opacities, elevations and corner radii of one look, light or dark. */
export type TokenTable = Readonly<Record<ColorTokenKey, string>> & typeof fixedTokens;
