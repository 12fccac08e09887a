/**
 * Defines the size, line height and weight behind each text variant. `satisfies` checks the table
 * against this entry type, so a weight other than 400 or 500 doesn't compile, while `as const`
 * keeps the exact keys and values. The variant names are derived from those keys: a new entry is
 * at once a valid variant, and removing one makes its uses fail to compile. Line heights are
 * absolute, so whoever changes a font size must scale them too.
 */
interface TypeScaleEntry {
  readonly fontSize: number;
  readonly lineHeight: number;
  readonly fontWeight: '400' | '500';
}

/** The sizes of Material 3. Letters keep the font's own spacing, so that a text measures as it is drawn. */
export const typeScale = {
  displayLarge: { fontSize: 57, lineHeight: 64, fontWeight: '400' },
  displayMedium: { fontSize: 45, lineHeight: 52, fontWeight: '400' },
  displaySmall: { fontSize: 36, lineHeight: 44, fontWeight: '400' },
  headlineLarge: { fontSize: 32, lineHeight: 40, fontWeight: '400' },
  headlineMedium: { fontSize: 28, lineHeight: 36, fontWeight: '400' },
  headlineSmall: { fontSize: 24, lineHeight: 32, fontWeight: '400' },
  titleLarge: { fontSize: 22, lineHeight: 28, fontWeight: '400' },
  titleMedium: { fontSize: 16, lineHeight: 24, fontWeight: '500' },
  titleSmall: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  bodyLarge: { fontSize: 16, lineHeight: 24, fontWeight: '400' },
  bodyMedium: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  bodySmall: { fontSize: 12, lineHeight: 16, fontWeight: '400' },
  labelLarge: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  labelMedium: { fontSize: 12, lineHeight: 16, fontWeight: '500' },
  labelSmall: { fontSize: 11, lineHeight: 16, fontWeight: '500' },
} as const satisfies Record<string, TypeScaleEntry>;

export type TypeScaleName = keyof typeof typeScale;
