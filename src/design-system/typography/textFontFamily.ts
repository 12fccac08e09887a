/** The family of the files in assets/fonts. */
export const textFontFamily = 'Inter';
