/** The browser draws sheets as high as any page, so that clock and battery lie on them. */
export const sheetsFillScreen = true;
