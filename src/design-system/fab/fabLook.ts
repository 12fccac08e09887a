/*
 * Turns a variant and a theme into the colours of a floating button, and holds the measures of its
 * sizes. Both colour functions prefer an override and otherwise look the variant up in one table
 * of token keys. The container reads the theme's tokens directly, while the content goes through
 * `drawnColors`.
 */
import { drawnColors } from '../theme/drawnColors';
import type { Theme } from '../theme/Theme';
import type { ColorTokenKey } from '../tokens/TokenTable';

export type FabVariant = 'primary' | 'secondary' | 'tertiary' | 'surface';
/**
 * Derived from the table below, so a size added there is accepted here at once.
 */
export type FabSize = keyof typeof fabSizes;

/** `margin` is the distance from the right and bottom edges of the parent. */
export const fabSizes = {
  small: { container: 40, margin: 8, icon: 24, corner: 'md.sys.shape.corner.medium' },
  default: { container: 56, margin: 16, icon: 24, corner: 'md.sys.shape.corner.large' },
  large: { container: 96, margin: 16, icon: 36, corner: 'md.sys.shape.corner.extra-large' },
} as const;

interface VariantColors {
  readonly container: ColorTokenKey;
  readonly content: ColorTokenKey;
}

const variants: Readonly<Record<FabVariant, VariantColors>> = {
  primary: { container: 'md.sys.color.primary', content: 'md.sys.color.on-primary' },
  secondary: {
    container: 'md.sys.color.secondary-container',
    content: 'md.sys.color.on-secondary-container',
  },
  tertiary: { container: 'md.sys.color.tertiary-container', content: 'md.sys.color.on-tertiary-container' },
  surface: { container: 'md.sys.color.surface', content: 'md.sys.color.primary' },
};

/**
 * With `||` an empty override falls back to the token as well, and a variant unknown at run time
 * gets the colours of `surface`.
 */
export const containerColorForProp = (variant: FabVariant, { tokens }: Theme, override?: string): string =>
  override || tokens[(variants[variant] ?? variants.surface).container];

/** The colour of icon, label, loading indicator and press feedback. */
export const contentColorForProp = (variant: FabVariant, theme: Theme, override?: string): string =>
  override || drawnColors(theme)[(variants[variant] ?? variants.surface).content];
