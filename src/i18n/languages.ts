import type { Catalogue } from './Catalogue';
import en from './en';

/**
 * The languages of the app, by their codes. English is part of the app: it fills in wherever another language
 * lacks a text. Any other joins as `de: () => import('./de')`, and only a phone that asks for it loads it.
 */
export const languages = {
  en: async () => ({ default: en }),
} satisfies Record<string, () => Promise<{ default: Catalogue }>>;

export type LanguageCode = keyof typeof languages;
