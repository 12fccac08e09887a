/** Only the browser has an address, and only `?development` asks for the developers' page. */
export const asksForDevelopment = (): boolean => false;
