/*
 * Turns one source colour into a light and a dark token table. The colour first becomes a palette,
 * which both tables share; each then picks its roles from it, and the derived colours are computed
 * from those roles. The order matters, because tints and faded colours must come from the light or
 * dark roles of their own table.
 */
import { hexFromArgb } from '@material/material-color-utilities';
import Color from 'color';
import { colorRoles } from './colorRoles';
import { fixedTokens } from './fixedTokens';
import { materialTheme } from './materialTheme';
import {
  type ColorRole,
  type ColorRoleKey,
  type DerivedColorKey,
  type PaletteName,
  type PaletteTokenKey,
  paletteNames,
  paletteTones,
  type TokenTable,
} from './TokenTable';

type Palette = Readonly<Record<PaletteTokenKey, string>>;
type Roles = Readonly<Record<ColorRoleKey, string>>;

/** A light and a dark token table in the tones of one source colour. */
export function materialTokensFromColor(source: string): { tokensLight: TokenTable; tokensDark: TokenTable } {
  const palette = paletteFromColor(source);
  const table = (dark: boolean): TokenTable => {
    const roles = rolesFromPalette(palette, dark);
    // The four groups have no key in common, so none overwrites another. Their order sets the
    // order of keys, which a test compares between tables.
    return { ...palette, ...fixedTokens, ...roles, ...deriveColors(roles) };
  };
  return { tokensLight: table(false), tokensDark: table(true) };
}

function paletteFromColor(source: string): Palette {
  const { neutralVariant, ...palettes } = materialTheme(source).palettes;
  // The library calls this palette `neutralVariant`, while token keys use a hyphen; the others
  // have the same name in both.
  const byName: Record<PaletteName, typeof neutralVariant> = {
    ...palettes,
    'neutral-variant': neutralVariant,
  };
  // Each name is paired with each tone, so primary and 40 give the key `md.ref.palette.primary40`
  // with that tone as a hex colour.
  const entries = paletteNames.flatMap((name) =>
    paletteTones.map((tone) => [`md.ref.palette.${name}${tone}`, hexFromArgb(byName[name].tone(tone))]),
  );
  return Object.fromEntries(entries);
}

function rolesFromPalette(palette: Palette, dark: boolean): Roles {
  const roles = Object.entries(colorRoles) as [ColorRole, (typeof colorRoles)[ColorRole]][];
  // A role holds two tones, the light one at index 0 and the dark one at index 1.
  return Object.fromEntries(
    roles.map(([role, tones]) => [`md.sys.color.${role}`, palette[`md.ref.palette.${tones[dark ? 1 : 0]}`]]),
  ) as Roles;
}

function deriveColors(roles: Roles): Readonly<Record<DerivedColorKey, string>> {
  // Mixes a little of the tint into the surface, 5 percent at level 1 and 14 at level 5. The
  // result is opaque, so it looks the same over any ground.
  const tinted = (level: 1 | 2 | 3 | 4 | 5) =>
    Color(roles['md.sys.color.surface'])
      .mix(
        Color(roles['md.sys.color.surface-tint-color']),
        fixedTokens[`md.sys.surface.elevation${level}.opacity`],
      )
      .hex();
  // Keeps the colour and appends its opacity as two hex digits: 0.12 * 255 is about 31, written
  // 1F. What lies below shows through.
  const faded = (role: ColorRole, opacity: number) =>
    Color(roles[`md.sys.color.${role}`]).alpha(opacity).hexa();
  const container = fixedTokens['md.custom.disabled.container.opacity'];
  const content = fixedTokens['md.custom.disabled.content.opacity'];
  return {
    'md.custom.color.surface.elevation1': tinted(1),
    'md.custom.color.surface.elevation2': tinted(2),
    'md.custom.color.surface.elevation3': tinted(3),
    'md.custom.color.surface.elevation4': tinted(4),
    'md.custom.color.surface.elevation5': tinted(5),
    'md.custom.color.on-surface.container.disabled': faded('on-surface', container),
    'md.custom.color.on-surface.content.disabled': faded('on-surface', content),
    'md.custom.color.on-surface.ripple': faded('on-surface', fixedTokens['md.custom.ripple.opacity']),
    'md.custom.color.surface-variant.container.disabled': faded('surface-variant', container),
    'md.custom.color.on-surface-variant.content.disabled': faded('surface-variant', content),
    'md.custom.color.scrim.semitransparent': faded('scrim', fixedTokens['md.custom.scrim.opacity']),
  };
}
