import type { TokenTable } from '../tokens/TokenTable';

/** The colours, opacities, elevations, corners and spacing that views draw with. */
export interface Theme {
  readonly dark: boolean;
  readonly tokens: TokenTable;
  readonly customTokens: Readonly<Record<string, string | number>>;
  readonly spacing: (n: number) => number;
  readonly radius: (n: number) => number;
}
