import { requireNativeModule } from 'expo';
import type { TextStyle } from 'react-native';

export type Font = Pick<TextStyle, 'fontSize' | 'fontFamily' | 'fontWeight' | 'letterSpacing'>;

const { measureWidth: measure } = requireNativeModule<{ measureWidth(text: string, font: Font): number }>(
  'MeasureText',
);

/** The width in points of a single line of text, at once. */
export function measureWidth(text: string, font: Font = {}): number {
  const { fontSize, fontFamily, fontWeight, letterSpacing } = font;
  return measure(text, {
    fontSize,
    fontFamily,
    fontWeight: fontWeight === undefined ? undefined : (String(fontWeight) as Font['fontWeight']),
    letterSpacing,
  });
}
