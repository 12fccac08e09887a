import type { Catalogue } from './Catalogue';
import en from './en';

/**
 * The languages of the app, by their codes. English is part of the app, and fills in where another language lacks
 * a text. Any other joins as `de: () => import('./de')`, so that only phones that ask for it load it.
 */
export const languages: Readonly<Record<string, () => Promise<{ default: Catalogue }>>> = {
  en: async () => ({ default: en }),
  cs: () => import('./cs'),
  da: () => import('./da'),
  de: () => import('./de'),
  es: () => import('./es'),
  fi: () => import('./fi'),
  fr: () => import('./fr'),
  it: () => import('./it'),
  ja: () => import('./ja'),
  ko: () => import('./ko'),
  nb: () => import('./nb'),
  nl: () => import('./nl'),
  pl: () => import('./pl'),
  pt: () => import('./pt'),
  ro: () => import('./ro'),
  ru: () => import('./ru'),
  sk: () => import('./sk'),
  sv: () => import('./sv'),
  tr: () => import('./tr'),
  'zh-CN': () => import('./zh-CN'),
  'zh-TW': () => import('./zh-TW'),
};
