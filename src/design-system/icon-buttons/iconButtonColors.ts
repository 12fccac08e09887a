/*
 * Picks the content, container and border colours of an icon button from the theme, its variant
 * and its state. Two tables, one for unselected and one for selected buttons, name theme tokens
 * instead of colours, so the values are looked up anew for the theme passed in. A disabled button
 * takes its own branch.
 */
import { drawnColors } from '../theme/drawnColors';
import type { Theme } from '../theme/Theme';
import type { ColorTokenKey } from '../tokens/TokenTable';

export type IconButtonVariant = 'default' | 'filled' | 'tonal' | 'outlined';

interface IconButtonLook {
  readonly variant: IconButtonVariant;
  readonly selected: boolean;
  readonly enabled: boolean;
  /** These replace the variant's colours while the button is enabled. */
  readonly iconColor?: string;
  readonly backgroundColor?: string;
  readonly borderColor?: string;
}

interface VariantColors {
  readonly content: ColorTokenKey;
  /**
   * Left out where the variant has no fill; the result's container is then undefined unless a
   * background colour is passed.
   */
  readonly container?: ColorTokenKey;
}

const unselected: Readonly<Record<IconButtonVariant, VariantColors>> = {
  default: { content: 'md.sys.color.on-surface-variant' },
  filled: { content: 'md.sys.color.primary', container: 'md.sys.color.surface-variant' },
  tonal: { content: 'md.sys.color.on-surface-variant', container: 'md.sys.color.surface-variant' },
  outlined: { content: 'md.sys.color.on-surface-variant' },
};
const selected: Readonly<Record<IconButtonVariant, VariantColors>> = {
  default: { content: 'md.sys.color.primary' },
  filled: { content: 'md.sys.color.on-primary', container: 'md.sys.color.primary' },
  tonal: { content: 'md.sys.color.on-secondary-container', container: 'md.sys.color.secondary-container' },
  outlined: { content: 'md.sys.color.inverse-on-surface', container: 'md.sys.color.inverse-surface' },
};

export interface IconButtonColors {
  content: string;
  container?: string;
  border?: string;
}

export function iconButtonColors(theme: Theme, look: IconButtonLook): IconButtonColors {
  const { tokens } = theme;
  const colors = (look.selected ? selected : unselected)[look.variant];
  // Selecting an outlined button swaps its border for the inverse-surface fill, so the two never
  // come together from the tables.
  const hasBorder = look.variant === 'outlined' && !look.selected;
  // The table still decides whether there is a fill: a disabled outlined button gets a border in
  // the disabled colour when unselected, but a fill in that colour when selected.
  if (!look.enabled) {
    const disabled = tokens['md.custom.color.on-surface.container.disabled'];
    return {
      content: tokens['md.custom.color.on-surface.content.disabled'],
      container: colors.container && disabled,
      border: hasBorder ? disabled : undefined,
    };
  }
  return {
    content: look.iconColor ?? drawnColors(theme)[colors.content],
    container: look.backgroundColor ?? (colors.container && tokens[colors.container]),
    border: hasBorder ? (look.borderColor ?? tokens['md.sys.color.outline']) : undefined,
  };
}
