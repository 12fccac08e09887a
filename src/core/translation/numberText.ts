/** These write 1.5, the other languages of the app 1,5. */
const WITH_POINT = /^(en|ja|ko|zh)/;

export const numberText = (value: number, language: string): string =>
  WITH_POINT.test(language) ? String(value) : String(value).replace('.', ',');

/** Takes either sign, as keyboards offer the one of their own language. */
export const typedNumber = (text: string): number => Number.parseFloat(text.replace(',', '.'));
