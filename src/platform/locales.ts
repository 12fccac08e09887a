/** The user's languages, the preferred first. */
export { getLocales as preferredLocales } from 'expo-localization';
