import type { Catalogue } from '@/i18n/Catalogue';
import en from '@/i18n/en';
import { languages } from '@/i18n/languages';
import { tk } from '@/i18n/tk';
import { preferredLocales } from '@/platform/locales';
import { Logger } from '../logger/Logger';
import { detectLanguage } from './detectLanguage';
import { dynamicText, type Translate } from './TranslatedText';

const logger = new Logger('i18n');

type Node = { readonly [name: string]: string | Node };
type Texts = ReadonlyMap<string, string>;

/** The texts of a catalogue by their keys. */
function textsOf(catalogue: Catalogue): Texts {
  const texts = new Map<string, string>();
  const collect = (keys: Node, node: Node) => {
    for (const [name, key] of Object.entries(keys)) {
      const value = node[name];
      if (typeof key !== 'string') collect(key, (value ?? {}) as Node);
      else if (typeof value === 'string') texts.set(key, value);
    }
  };
  collect(tk, catalogue);
  return texts;
}

function translateWith(texts: Texts): Translate {
  return (key: string, values?: Readonly<Record<string, string | number>>) => {
    const valueAt = (_braces: string, name: string) => String(values?.[name] ?? '');
    return dynamicText((texts.get(key) ?? '').replace(/{{\s*(\w+)\s*}}/g, valueAt));
  };
}

const english = textsOf(en);
let current = { t: translateWith(english), language: 'en' };

async function start(): Promise<Translate> {
  const locales = preferredLocales();
  const language = detectLanguage(locales, Object.keys(languages));
  logger.trace('get locales', locales, language);
  try {
    const { default: catalogue } = await languages[language]();
    if (catalogue !== en)
      current = { t: translateWith(new Map([...english, ...textsOf(catalogue)])), language };
  } catch (error) {
    // A browser may fail to fetch a language. English is better than no texts at all.
    logger.error('could not load the catalogue', language, error);
  }
  return current.t;
}

/** The translate function of the phone's language, which stays the same while the app runs. */
export default start();

/** The translate function for views, and the code of its language. */
export const useTranslation = () => current;
