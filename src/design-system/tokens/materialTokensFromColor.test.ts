/*
 * Checks that the stored brand tables match what the generator makes of their source colours, and
 * how it reads and derives colours. A change to a role, a fixed token or a formula therefore needs
 * the stored tables made anew.
 */
import { expect, test } from 'vitest';
import { materialTokensFromColor } from './materialTokensFromColor';
import { tokensDarkMirelo, tokensLightMirelo } from './mireloTokens';
import { tokensDarkNext, tokensLightNext } from './nextTokens';
import { tokensDarkOrvanta, tokensLightOrvanta } from './orvantaTokens';

test('the stored brand tables are what their source colours give', () => {
  expect(materialTokensFromColor('#D6153E')).toEqual({
    tokensLight: tokensLightOrvanta,
    tokensDark: tokensDarkOrvanta,
  });
  expect(materialTokensFromColor('#c5c4dd')).toEqual({
    tokensLight: tokensLightMirelo,
    tokensDark: tokensDarkMirelo,
  });
});

// Case and the leading # don't matter, the first pair of eight digits is dropped, and three digits
// are doubled: f00 becomes ff0000.
test.each([
  ['d6153e', '#D6153E'],
  ['FFD6153E', '#D6153E'],
  ['f00', '#ff0000'],
])('the source %s means %s', (source, same) => {
  expect(materialTokensFromColor(source)).toEqual(materialTokensFromColor(same));
});

test('a source of another length is refused', () => {
  expect(() => materialTokensFromColor('#D6153')).toThrow('unexpected hex D6153');
});

test('colours derive from the roles of their own table', () => {
  expect(tokensLightOrvanta['md.custom.color.surface.elevation1']).toBe('#FCEEF5');
  expect(tokensDarkOrvanta['md.custom.color.surface.elevation1']).toBe('#2B2222');
  // The last two digits are the alpha: 0.38 * 255 is about 97, which is 61 in hex.
  expect(tokensLightOrvanta['md.custom.color.on-surface-variant.content.disabled']).toBe('#F4DDDD61');
  expect(tokensDarkOrvanta['md.sys.color.on-error-container']).toBe(tokensDarkOrvanta['md.sys.color.error']);
});

test('every table has the same keys in the same order', () => {
  const keys = Object.keys(tokensLightOrvanta);
  // The palette gives 78 keys, the fixed tokens 30 and the derived colours 11, which leaves 30 for
  // the roles.
  expect(keys).toHaveLength(149);
  for (const table of [
    tokensDarkOrvanta,
    tokensLightMirelo,
    tokensDarkMirelo,
    tokensLightNext,
    tokensDarkNext,
  ]) {
    expect(Object.keys(table)).toEqual(keys);
  }
});
