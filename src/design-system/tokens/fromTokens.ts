import type { TokenTable } from './TokenTable';

/** Makes something of a token table once: tables never change, so all views of a theme share it. */
export function fromTokens<Result>(make: (tokens: TokenTable) => Result): (tokens: TokenTable) => Result {
  const made = new WeakMap<TokenTable, { result: Result }>();
  return (tokens) => {
    let known = made.get(tokens);
    if (!known) {
      known = { result: make(tokens) };
      made.set(tokens, known);
    }
    return known.result;
  };
}
