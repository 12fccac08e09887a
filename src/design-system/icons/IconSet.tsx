/*
 * Draws an icon as one character of the icon font inside a Text that is hidden from screen
 * readers. Until the font is loaded it draws a space as wide as the icon, so the layout keeps its
 * place.
 */
import type { ComponentProps } from 'react';
import { type ColorValue, Text } from 'react-native';
import { createTextStyle } from '../utilities/createStyle';
import { formerGlyphNames } from './formerGlyphNames';
import { glyphMap } from './glyphMap';
import { ICON_FONT_FAMILY, useIsIconFontLoaded } from './iconFont';

export interface IconSetProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  name: string;
  size?: number;
  color?: ColorValue;
}

const codePoints: Readonly<Record<string, number | undefined>> = glyphMap;

/**
 * Tries the current name, then a former one, then the question mark. String.fromCharCode keeps 16
 * bits, so code points must stay within 0xFFFF.
 */
const characterOf = (name: string) =>
  String.fromCharCode(codePoints[name] ?? glyphMap[formerGlyphNames[name] ?? 'system-ui-questionMark']);

/**
 * Applied last, so a caller's style cannot replace the icon font.
 */
const fontStyle = createTextStyle({
  fontFamily: ICON_FONT_FAMILY,
  fontWeight: 'normal',
  fontStyle: 'normal',
});

/** Draws one glyph of the icon font, by its name in the glyph map. */
export default function IconSet({ name, size, color, style, ...textProps }: IconSetProps) {
  const isFontLoaded = useIsIconFontLoaded();
  return (
    <Text
      accessible={false}
      allowFontScaling={false}
      aria-hidden
      selectable={false}
      {...textProps}
      style={[{ fontSize: size, color }, !isFontLoaded && { width: size }, style, fontStyle]}
    >
      {isFontLoaded ? characterOf(name) : ' '}
    </Text>
  );
}
