import type { GlyphName } from './GlyphName';

/** Names that older versions stored, and the glyphs that took their place. */
export const formerGlyphNames: Readonly<Record<string, GlyphName>> = {
  'system-rooms-livingroom2': 'system-rooms-livingroom',
  'system-devices-sorvelOpened': 'system-devices-plindoOpened',
};
