/** `?app` in the address: the page is the app alone, however wide its window is. */
export const APP_PARAMETER = 'app';
