declare const variables: unique symbol;

/**
 * A key that names a text of the catalogues. Only the key tree holds such keys.
 * `Variables` are the names that the text puts in double braces: whoever shows it gives each a value.
 */
export type TextKey<Variables extends string = never> = string & { readonly [variables]: () => Variables };

type VariablesOf<Text extends string> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Trimmed<Name> | VariablesOf<Rest>
  : never;

type Trimmed<Name extends string> = Name extends ` ${infer Inner}` | `${infer Inner} `
  ? Trimmed<Inner>
  : Name;

/** The shape of `Node`, with the key of every text in place of the text. */
export type KeyTree<Node, Path extends string = ''> = {
  readonly [Name in keyof Node & string]: Node[Name] extends string
    ? `${Path}${Name}` & TextKey<VariablesOf<Node[Name]>>
    : KeyTree<Node[Name], Path extends '' ? `${Name}:` : `${Path}${Name}.`>;
};
