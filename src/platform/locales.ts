/** The user's languages, the preferred first. */
export { getLocales as preferredLocales } from 'expo-localization';

/** Phones speak the language that the app declares. */
export const setSpokenLanguage = (_language: string): void => {};
