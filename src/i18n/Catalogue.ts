import type en from './en';

type Texts<Node> = {
  readonly [Name in keyof Node]?: Node[Name] extends string ? string : Texts<Node[Name]>;
};

/**
 * What a language may hold: texts for the keys of the English catalogue, and no other key. English shows where a text
 * is missing, so that the app works while a translation waits; the tests over all catalogues name what is missing.
 */
export type Catalogue = Texts<typeof en>;
