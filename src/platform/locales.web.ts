import { phoneLanguages } from '@/simulator/phone/languages';
import { writeIn } from './writing';

/** Browsers mostly leave the script of a Chinese language out, which phones always name. */
export const preferredLocales = () =>
  phoneLanguages().map((locale) => {
    const { language } = locale;
    return {
      languageCode: language,
      languageTag: (language === 'zh' ? locale.maximize() : locale).toString(),
    };
  });

/** Screen readers choose their voice by it, and browsers how they draw and hyphenate. */
export const setSpokenLanguage = (language: string): void => {
  writeIn(language);
  if (globalThis.document) document.documentElement.lang = language;
};
