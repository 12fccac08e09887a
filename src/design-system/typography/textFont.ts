/** Makes the text font ready to draw and measure with. Phones have it built in (app.json). */
export const loadTextFont = async (): Promise<void> => {};
