/*
 * Chooses the colour tokens and elevation of a card from its variant and enabled state. It returns
 * names of tokens and not colours, so it needs no theme and can be called outside a component.
 */
import type { ColorTokenKey } from '../tokens/TokenTable';

export type MaterialCardVariant = 'elevated' | 'filled' | 'outlined';

export interface MaterialCardLook {
  background?: ColorTokenKey;
  border?: ColorTokenKey;
  /** Left to the surface when undefined. */
  fixedElevation?: number;
}

export function materialCardLook(variant: MaterialCardVariant, enabled: boolean): MaterialCardLook {
  switch (variant) {
    case 'filled':
      return {
        background: enabled ? 'md.sys.color.surface-variant' : 'md.sys.color.surface',
        fixedElevation: 0,
      };
    // Disabled, it has no background token; the container then draws it transparent with its
    // outline.
    case 'outlined':
      return {
        background: enabled ? 'md.sys.color.surface' : undefined,
        border: 'md.sys.color.outline',
        fixedElevation: 0,
      };
    default:
      return { background: enabled ? 'md.sys.color.surface' : 'md.sys.color.surface-variant' };
  }
}
