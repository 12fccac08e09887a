/** Text and icon colours that follow no theme. */
export const colors = {
  textPrimary: 'hsla(0, 0%, 0%, 0.87)',
  textSecondary: 'hsla(0, 0%, 0%, 0.54)',
  textHint: 'hsla(0, 0%, 0%, 0.38)',
  textDisabled: 'hsla(0, 0%, 0%, 0.38)',
  textInvertedPrimary: 'hsla(0, 0%, 100%, 1.0)',
  textInvertedSecondary: 'hsla(0, 0%, 100%, 0.7)',
  textInvertedHint: 'hsla(0, 0%, 100%, 0.5)',
  textInvertedDisabled: 'hsla(0, 0%, 100%, 0.5)',
  textIconActive: 'hsla(0, 0%, 0%, 0.54)',
  textIconInactive: 'hsla(0, 0%, 0%, 0.38)',
  textInvertedIconActive: 'hsla(0, 0%, 100%, 1.0)',
  textInvertedIconInactive: 'hsla(0, 0%, 100%, 0.5)',
} as const;
