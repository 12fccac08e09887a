/** The library knows no such thing in the browser. */
export const freezeScreens = (): void => {};
