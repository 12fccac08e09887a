import type { GlyphName } from './GlyphName';

type KindOf<Name extends GlyphName> = Name extends `${'ios' | 'system'}-${infer Group}-${infer Own}`
  ? `${Group}/${Own}`
  : never;

/** How callers and stored records name an icon, as "ui/arrowRight". Stored ones may be unknown to this version. */
export type IconKind = KindOf<GlyphName> | (string & {});
