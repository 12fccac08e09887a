/** The user's languages, the preferred first. */
export { getLocales as preferredLocales } from 'expo-localization';
/** Phones find the voice by themselves: the app declares its languages. */
export { writeIn as setSpokenLanguage } from './writing';
