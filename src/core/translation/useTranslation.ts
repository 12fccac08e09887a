import { useTranslation as useI18next } from 'react-i18next';
import type { Translate } from './TranslatedText';

/** The translate function for views, and the code of the language that it speaks. */
export function useTranslation(): { t: Translate; language: string } {
  const { t, i18n } = useI18next();
  return { t: t as Translate, language: i18n.language };
}
