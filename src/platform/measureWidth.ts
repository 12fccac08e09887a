import { requireNativeModule } from 'expo';
import { PixelRatio, type TextStyle } from 'react-native';

export type Font = Pick<TextStyle, 'fontSize' | 'fontFamily' | 'fontWeight' | 'letterSpacing'>;

/** MeasureText.kt and MeasureText.swift. */
const native = requireNativeModule<{ measureWidth(text: string, font: Font): number }>('MeasureText');

/** The width in points of a single line of text, at once. A whole text style may be passed. */
export function measureWidth(text: string, font: Font = {}): number {
  const { fontSize, fontFamily, fontWeight, letterSpacing } = font;
  const given = Object.entries({
    fontSize,
    fontFamily,
    fontWeight: fontWeight && String(fontWeight),
    letterSpacing,
  });
  const set = Object.fromEntries(given.filter(([, value]) => value !== undefined));
  return native.measureWidth(text, set) * PixelRatio.getFontScale();
}
