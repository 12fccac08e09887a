import type { Catalogue } from '@/i18n/Catalogue';
import en from '@/i18n/en';
import { languages } from '@/i18n/languages';
import { preferredLocales, setSpokenLanguage } from '@/platform/locales';
import { numberText } from '@/platform/writing';
import { Logger } from '../logger/Logger';
import { detectLanguage } from './detectLanguage';
import { dynamicText, type Translate } from './TranslatedText';

const logger = new Logger('i18n');

type Node = { readonly [name: string]: string | Node | undefined };

/** The text behind a key, which is its way through the catalogue. A language may lack it. */
function textAt(catalogue: Catalogue, key: string): string | undefined {
  let node: string | Node | undefined = catalogue;
  // Whatever is no key has no text; it mustn't end a page.
  for (const name of String(key).split(/[:.]/)) node = (node as Node | undefined)?.[name];
  return typeof node === 'string' ? node : undefined;
}

function translateWith(catalogue: Catalogue, language: string): Translate {
  return (key: string, values?: Readonly<Record<string, string | number>>) => {
    const text = textAt(catalogue, key) ?? textAt(en, key) ?? '';
    const valueAt = (_braces: string, name: string) => {
      const value = values?.[name] ?? '';
      return typeof value === 'number' ? numberText(value, language) : value;
    };
    return dynamicText(text.replace(/{{\s*(\w+)\s*}}/g, valueAt));
  };
}

let current = { t: translateWith(en, 'en'), language: 'en' };

async function start(): Promise<Translate> {
  const locales = preferredLocales();
  const language = detectLanguage(locales, Object.keys(languages));
  logger.trace('get locales', locales, language);
  try {
    const { default: catalogue } = await languages[language]();
    if (catalogue !== en) current = { t: translateWith(catalogue, language), language };
  } catch (error) {
    // A browser may fail to fetch a language. English is better than no texts at all.
    logger.error('could not load the catalogue', language, error);
  }
  setSpokenLanguage(current.language);
  return current.t;
}

/** The translate function of the phone's language, which stays the same while the app runs. */
export default start();

/** The translate function for views, and the code of its language. */
export const useTranslation = () => current;
