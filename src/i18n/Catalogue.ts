import type en from './en';

type Texts<Node> = {
  readonly [Name in keyof Node]: Node[Name] extends string ? string : Texts<Node[Name]>;
};

/** What each language holds: a text of its own for every key of the English catalogue, and no other key. */
export type Catalogue = Texts<typeof en>;
