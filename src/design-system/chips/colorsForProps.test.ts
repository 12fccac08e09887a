/*
 * Checks colorsForProps with a table of looks and the colours they must give. The token table
 * answers each key with the key itself, so the expectations name tokens and hold whatever colours
 * a theme has.
 */
import { expect, test } from 'vitest';
import { defaultTheme } from '../theme/themes';
import type { TokenTable } from '../tokens/TokenTable';
import { type ChipLook, colorsForProps } from './colorsForProps';

/** Each token's value is its own key. */
const tokens = new Proxy({} as TokenTable, { get: (_, key) => key });
/**
 * A plain enabled chip. Each row states just what differs from it.
 */
const usual: ChipLook = {
  variant: 'assist',
  theme: { ...defaultTheme, tokens },
  disabled: false,
  elevated: false,
  active: false,
};

const container = 'md.custom.color.on-surface.container.disabled';
const content = 'md.custom.color.on-surface.content.disabled';

// The rows with a style show the precedence: a caller's blue fill beats the active fill while the
// chip is enabled, but a disabled chip ignores both the blue fill and the white text.
test.for<[Partial<ChipLook>, fill: string | undefined, icon: string, text: string]>([
  [{}, 'transparent', 'md.sys.color.primary', 'md.sys.color.on-surface'],
  [{ elevated: true }, 'md.sys.color.surface', 'md.sys.color.primary', 'md.sys.color.on-surface'],
  [{ variant: 'suggestion' }, 'transparent', 'md.sys.color.primary', 'md.sys.color.on-surface-variant'],
  [
    { variant: 'filter' },
    'transparent',
    'md.sys.color.on-surface-variant',
    'md.sys.color.on-surface-variant',
  ],
  [
    { variant: 'filter', active: true },
    'md.sys.color.primary-container',
    'md.sys.color.on-primary-container',
    'md.sys.color.on-primary-container',
  ],
  [
    { active: true, style: [{ backgroundColor: 'blue' }], textStyle: { color: 'white' } },
    'blue',
    'md.sys.color.primary',
    'white',
  ],
  [{ disabled: true, textStyle: { color: 'white' } }, undefined, content, content],
  [{ disabled: true, active: true, style: { backgroundColor: 'blue' } }, container, content, content],
])('a chip with %o is filled with %s', ([look, fill, icon, text]) => {
  // Compares these three colours alone; the border and state colours may change without failing
  // here.
  expect(colorsForProps({ ...usual, ...look })).toMatchObject({
    backgroundColor: fill,
    iconColor: icon,
    textColor: text,
  });
});
