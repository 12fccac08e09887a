import { requireOptionalNativeModule } from 'expo';
import { PixelRatio, type TextStyle } from 'react-native';

export type Font = Pick<TextStyle, 'fontSize' | 'fontFamily' | 'fontWeight' | 'letterSpacing'>;

interface TextMeasurer {
  measureWidth(text: string, font: Font): number;
}

/** A development client that was built without the native module estimates. */
const native: TextMeasurer = requireOptionalNativeModule<TextMeasurer>('TextMeasurer') ?? {
  measureWidth: (text, { fontSize = 14 }) => text.length * fontSize * 0.55,
};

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
