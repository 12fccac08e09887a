/*
 * Renders icons to static HTML and compares what they draw with a short text such as
 * "system-ui-time 16px 20px" plus a colour. The helper reads the style and the character back from
 * the markup, then looks the character up in the glyph map to recover its name.
 */
import type { ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { defaultTheme, ThemeContext } from '../theme';
import { CompatIcon } from './CompatIcon';
import { glyphMap } from './glyphMap';
import { Icon } from './Icon';

/** The name of the glyph that an icon draws, its size, line height and colour. */
function drawnBy(icon: ReactElement) {
  // The greedy part runs to the last ">" that still has a character after it, which skips the
  // closing tag's own. The u flag makes the dot take a whole code point.
  const [, style, character] = renderToStaticMarkup(icon).match(/style="([^"]*)".*>(.)</u)!;
  // Anchoring at the start or a semicolon keeps "color" from matching inside "background-color".
  const value = (property: string) => style!.match(new RegExp(`(?:^|;)${property}:([^;]*)`))?.[1];
  return [
    Object.entries(glyphMap).find(([, codePoint]) => codePoint === character!.codePointAt(0))?.[0],
    value('font-size'),
    value('line-height'),
    value('color'),
  ].join(' ');
}

const BLACK = 'rgba(0,0,0,1.00)';
const RED = 'rgba(255,0,0,1.00)';

// The filled rows show that "ios" adds the suffix once at most and "system" ignores the flag. The
// last two rows cover a renamed glyph and the question mark for an unknown one.
test.for<[ReactElement, string]>([
  [<Icon kind="ui/arrowRight" />, `system-ui-arrowRight 24px 24px ${BLACK}`],
  [<Icon kind="ui/time" size={16} style={{ lineHeight: 20 }} />, `system-ui-time 16px 20px ${BLACK}`],
  [<Icon namespace="ios" kind="ui/home" filled />, `ios-ui-home-filled 24px 24px ${BLACK}`],
  [<Icon namespace="ios" kind="ui/home-filled" filled />, `ios-ui-home-filled 24px 24px ${BLACK}`],
  [<Icon kind="ui/home" filled />, `system-ui-home 24px 24px ${BLACK}`],
  [<Icon kind="ui/home-filled" filled color="red" />, `system-ui-home-filled 24px 24px ${RED}`],
  [<CompatIcon kind="ui/home" style={{ color: 'red' }} />, `system-ui-home 24px 24px ${RED}`],
  [<CompatIcon kind="ui/home" namespace="ios" color="red" />, `ios-ui-home 24px 24px ${RED}`],
  [<Icon kind="rooms/livingroom2" />, `system-rooms-livingroom 24px 24px ${BLACK}`],
  [<Icon kind="rooms/ofALaterVersion" />, `system-ui-questionMark 24px 24px ${BLACK}`],
])('%# draws the glyph that its props name', ([icon, drawn]) => {
  expect(drawnBy(icon)).toBe(drawn);
});

test('an icon without a colour takes the one that the theme has for things on a surface', () => {
  const tokens = { ...defaultTheme.tokens, 'md.sys.color.on-surface': 'red' };
  expect(
    drawnBy(
      <ThemeContext value={{ ...defaultTheme, tokens }}>
        <CompatIcon kind="ui/home" />
      </ThemeContext>,
    ),
  ).toBe(`system-ui-home 24px 24px ${RED}`);
});
