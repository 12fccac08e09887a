/**
 * Already settled, so nothing that awaits the font is held up.
 */
export const textFontLoaded: Promise<void> = Promise.resolve();
