import type { Catalogue } from './Catalogue';
import en from './en';

/**
 * The languages of the app, by their codes. English is part of the app, and fills in where another language lacks
 * a text. Any other joins as `de: () => import('./de')`, so that only phones that ask for it load it.
 */
export const languages: Readonly<Record<string, () => Promise<{ default: Catalogue }>>> = {
  en: async () => ({ default: en }),
  cs: () => import('./cs'),
  sk: () => import('./sk'),
  pl: () => import('./pl'),
  ru: () => import('./ru'),
  ro: () => import('./ro'),
  de: () => import('./de'),
  ja: () => import('./ja'),
  ko: () => import('./ko'),
  fr: () => import('./fr'),
  es: () => import('./es'),
  it: () => import('./it'),
  nl: () => import('./nl'),
  pt: () => import('./pt'),
  sv: () => import('./sv'),
  da: () => import('./da'),
  nb: () => import('./nb'),
  fi: () => import('./fi'),
  tr: () => import('./tr'),
  'zh-CN': () => import('./zh-CN'),
  'zh-TW': () => import('./zh-TW'),
};
