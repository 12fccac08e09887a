/*
 * Picks the colour tokens of a checkbox from two flags. Disabled is tested first, so a disabled
 * checkbox with an error shows no error colour. The results are token keys, not colour values.
 */
import type { ColorTokenKey } from '../tokens/TokenTable';

export interface CheckboxColors {
  border: ColorTokenKey;
  fill: ColorTokenKey;
  glyph: ColorTokenKey;
}

export function checkboxColors(enabled: boolean, error: boolean): CheckboxColors {
  if (!enabled) {
    const disabled = 'md.custom.color.on-surface.content.disabled';
    return { border: disabled, fill: disabled, glyph: 'md.sys.color.surface' };
  }
  return error
    ? { border: 'md.sys.color.error', fill: 'md.sys.color.error', glyph: 'md.sys.color.on-error' }
    : {
        border: 'md.sys.color.on-surface-variant',
        fill: 'md.sys.color.primary',
        glyph: 'md.sys.color.surface',
      };
}
