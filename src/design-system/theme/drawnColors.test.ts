import Color from 'color';
import { expect, test } from 'vitest';
import { buttonColors, buttonVariants } from '../buttons/buttonColors';
import { checkboxColors } from '../checkboxes/checkboxColors';
import { containerColorForProp, contentColorForProp } from '../fab/fabLook';
import { drawnColors } from './drawnColors';
import * as themes from './themes';

test.each(Object.entries(themes))('what %s draws stands out from where it is drawn', (_, theme) => {
  const { tokens } = theme;
  const drawn = drawnColors(theme);
  const page = tokens['md.sys.color.background'];
  const card = tokens['md.custom.color.surface.elevation3'];
  const checkbox = checkboxColors(true, false);
  const buttons = buttonVariants.map((variant) => {
    const { content, container } = buttonColors(theme, variant, false);
    const ground = variant === 'text-inverse' ? tokens['md.sys.color.inverse-surface'] : card;
    return [content, container === 'transparent' ? ground : container] as const;
  });
  const texts = [
    [drawn['md.sys.color.on-surface-variant'], card],
    [drawn['md.sys.color.primary'], card],
    [contentColorForProp('surface', theme), containerColorForProp('surface', theme)],
    [contentColorForProp('primary', theme), containerColorForProp('primary', theme)],
    ...buttons,
  ] as const;
  const controls = [
    [drawn[checkbox.border], page],
    [drawn[checkbox.fill], page],
    [drawn[checkbox.glyph], drawn[checkbox.fill]],
  ] as const;
  const contrast = ([color, ground]: readonly [string, string]) => Color(color).contrast(Color(ground));
  expect(Math.min(...texts.map(contrast))).toBeGreaterThanOrEqual(4.5);
  expect(Math.min(...controls.map(contrast))).toBeGreaterThanOrEqual(3);
});
