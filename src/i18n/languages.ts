import type { Catalogue } from './Catalogue';
import en from './en';

/**
 * The languages of the app, by their codes. English is part of the app, and fills in where another language lacks
 * a text. Any other joins as `de: () => import('./de')`, so that only phones that ask for it load it.
 */
export const languages: Readonly<Record<string, () => Promise<{ default: Catalogue }>>> = {
  en: async () => ({ default: en }),
  de: () => import('./de'),
  ja: () => import('./ja'),
  fr: () => import('./fr'),
  es: () => import('./es'),
  it: () => import('./it'),
  nl: () => import('./nl'),
};
