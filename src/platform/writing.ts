/** These write 1.5, the other languages of the app 1,5. */
const WITH_POINT = /^(en|ja|ko|zh)/;

let spoken = 'en';

/** The app's language, whatever the phone's is. */
export const writeIn = (language: string): void => {
  spoken = language;
};

/** Turkish has an "I" with a dot. */
export const inCapitals = (text: string): string => text.toLocaleUpperCase(spoken);

export const numberText = (value: number, language = spoken): string =>
  WITH_POINT.test(language) ? String(value) : String(value).replace('.', ',');

/** Takes either sign, as keyboards offer the one of their own language. */
export const typedNumber = (text: string): number => Number.parseFloat(text.replace(',', '.'));
