/** Settles when texts can be drawn and measured in their font. Phones have it built in (app.json). */
export const textFontLoaded: Promise<void> = Promise.resolve();
