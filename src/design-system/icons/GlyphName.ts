/*
 * Derives the glyph names from the map's keys, keeping both in step.
 */
import type { glyphMap } from './glyphMap';

export type GlyphName = keyof typeof glyphMap;
