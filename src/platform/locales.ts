/** The user's languages, the preferred first. */
export { getLocales as preferredLocales } from 'expo-localization';

let spoken = 'en';

/** Phones find the voice by themselves: the app declares its languages. */
export const setSpokenLanguage = (language: string): void => {
  spoken = language;
};

/** As the app's language writes them, whatever the phone's is: Turkish has an "I" with a dot. */
export const inCapitals = (text: string): string => text.toLocaleUpperCase(spoken);
