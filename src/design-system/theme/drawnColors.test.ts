/*
 * Measures the contrast of drawn texts, buttons, checkboxes and floating buttons in each exported
 * theme. Translucent colours are first flattened onto what lies below them, since contrast is a
 * matter of the colour finally seen. `drawnColors` keeps the theme's own colour when no substitute
 * is readable, and this test is where that shows.
 */
import Color from 'color';
import { expect, test } from 'vitest';
import { buttonColors, buttonVariants } from '../buttons/buttonColors';
import { checkboxColors } from '../checkboxes/checkboxColors';
import { containerColorForProp, contentColorForProp } from '../fab/fabLook';
import { drawnColors } from './drawnColors';
import * as themes from './themes';

/** What is left of a translucent colour there. */
const on = (ground: string, color: string): string =>
  Color(ground).mix(Color(color).alpha(1), Color(color).alpha()).hex();

// Runs over all exports of the themes module, so a new theme is covered at once, and an export
// that is no theme would break the test.
test.each(Object.entries(themes))('what %s draws stands out from where it is drawn', (_, theme) => {
  const { tokens } = theme;
  const drawn = drawnColors(theme);
  const page = tokens['md.sys.color.background'];
  const card = tokens['md.custom.color.surface.elevation3'];
  const checkbox = checkboxColors(true, false);
  const buttonsThat = (areDisabled: boolean) =>
    buttonVariants.map((variant) => {
      const { content, container } = buttonColors(theme, variant, areDisabled);
      const ground = variant === 'text-inverse' ? tokens['md.sys.color.inverse-surface'] : card;
      // The container is flattened onto its ground first, then the content onto the result, as
      // they lie on the screen.
      const area = on(ground, container);
      return [on(area, content), area] as const;
    });
  const texts = [
    [drawn['md.sys.color.on-surface-variant'], card],
    [drawn['md.sys.color.primary'], card],
    [contentColorForProp('surface', theme), containerColorForProp('surface', theme)],
    [contentColorForProp('primary', theme), containerColorForProp('primary', theme)],
    ...buttonsThat(false),
  ] as const;
  const controls = [
    [drawn[checkbox.border], page],
    [drawn[checkbox.fill], page],
    [drawn[checkbox.glyph], drawn[checkbox.fill]],
  ] as const;
  const contrast = ([color, ground]: readonly [string, string]) => Color(color).contrast(Color(ground));
  // The smallest ratio counts, so one faint pair fails the whole theme. Texts need 4.5, the limit
  // by which `drawnColors` picks its substitutes, and the parts of a checkbox need 3.
  expect(Math.min(...texts.map(contrast))).toBeGreaterThanOrEqual(4.5);
  expect(Math.min(...controls.map(contrast))).toBeGreaterThanOrEqual(3);
  // Their spinners, too.
  expect(Math.min(...buttonsThat(true).map(contrast))).toBeGreaterThanOrEqual(2);
});
