import type { TextKey } from '@/i18n/TextKey';

declare const translated: unique symbol;

/** A text in the user's language, fit to be shown. Views take no other, so that none shows a key or a code. */
export type TranslatedText = string & { readonly [translated]: true };

type Values<Variables extends string> = { readonly [Name in Variables]: string | number };

/** Gives the text of a key, with the values that the text asks for. */
export type Translate = <Variables extends string = never>(
  key: TextKey<Variables>,
  ...values: [Variables] extends [never] ? [] : [Values<Variables>]
) => TranslatedText;

/** Marks a fixed text that reads the same in every language. */
export const asTranslatedText = (text: string) => text as TranslatedText;

/** Marks a text that is made while the app runs: names that users gave, numbers, percentages. */
export const dynamicText = (text: string) => text as TranslatedText;

/** A text that a record names by its key, or holds itself. */
export type KeyOrText = { readonly key: TextKey } | { readonly text: string };

export const toTranslatedText = (t: Translate, value: KeyOrText): TranslatedText =>
  'key' in value ? t(value.key) : dynamicText(value.text);
