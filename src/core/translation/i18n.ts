/*
 * Starts i18next in the phone's language as soon as the module is loaded, and exports a promise of
 * its translate function. If the catalogue can't be loaded, that promise is rejected.
 */
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import en from '@/i18n/en';
import { type LanguageCode, languages } from '@/i18n/languages';
import { preferredLocales } from '@/platform/locales';
import { Logger } from '../logger/Logger';
import { detectLanguage } from './detectLanguage';
import type { Translate } from './TranslatedText';

const logger = new Logger('i18n');

async function start(): Promise<Translate> {
  const locales = preferredLocales();
  const code = detectLanguage(locales, Object.keys(languages));
  logger.trace('get locales', locales, code);
  // The catalogue must be there before `init`, which gets all its texts at once and loads none
  // later.
  const { default: catalogue } = await languages[code as LanguageCode]();

  const t = await i18next.use(initReactI18next).init({
    lng: code,
    fallbackLng: 'en',
    resources: { en, [code]: catalogue },
    ns: Object.keys(en),
    defaultNS: 'common',
    interpolation: { escapeValue: false },
    // A value that wasn't passed leaves a gap in the text instead of its placeholder.
    missingInterpolationHandler: () => '',
    react: { useSuspense: false, transSupportBasicHtmlNodes: false, transKeepBasicHtmlNodesFor: [] },
  });
  return t as Translate;
}

/** The translate function, once the texts of the phone's language are there. The language stays while the app runs. */
export default start();
