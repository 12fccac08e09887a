import { writeIn } from './writing';

/** Browsers mostly leave the script of a Chinese language out, which phones always name. */
export const preferredLocales = () =>
  navigator.languages.map((tag) => {
    const locale = new Intl.Locale(tag);
    const { language } = locale;
    return { languageCode: language, languageTag: language === 'zh' ? locale.maximize().toString() : tag };
  });

/** Screen readers choose their voice by it, and browsers how they draw and hyphenate. */
export const setSpokenLanguage = (language: string): void => {
  writeIn(language);
  if (globalThis.document) document.documentElement.lang = language;
};
