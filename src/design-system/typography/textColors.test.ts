/*
 * Holds five text roles of every exported theme to a minimum contrast with the background; the
 * disabled role has no limit here.
 */
import Color from 'color';
import { expect, test } from 'vitest';
import * as themes from '../theme/themes';
import { textColors } from './textColors';

test.each(Object.entries(themes))('texts of %s can be read on its background', (_, theme) => {
  const background = Color(theme.tokens['md.sys.color.background']);
  const contrast = (color: string) => {
    const text = Color(color);
    // Contrast ignores opacity, so a faded colour is first blended with the background by its own
    // share.
    return background.mix(text.alpha(1), text.alpha()).contrast(background);
  };
  const { primary, secondary, hint, error, accent } = textColors(theme);
  expect(contrast(primary)).toBeGreaterThan(7);
  expect(contrast(secondary)).toBeGreaterThan(4.5);
  expect(contrast(error)).toBeGreaterThan(4.5);
  expect(contrast(accent)).toBeGreaterThan(4.5);
  expect(contrast(hint)).toBeGreaterThan(4.5);
});
