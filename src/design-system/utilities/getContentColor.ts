/*
 * Finds the colour role for content on a background of a given role by a lookup in a fixed table.
 */
import type { ColorRoleKey } from '../tokens/TokenTable';

/**
 * The type allows gaps, so the compiler doesn't tell when a new background role lacks its entry.
 * The last pair breaks the naming pattern, inverse-on-surface instead of on-inverse-surface, so a
 * prefix can't replace the table.
 */
const contentColors: { readonly [background in ColorRoleKey]?: ColorRoleKey } = {
  'md.sys.color.primary': 'md.sys.color.on-primary',
  'md.sys.color.primary-container': 'md.sys.color.on-primary-container',
  'md.sys.color.secondary': 'md.sys.color.on-secondary',
  'md.sys.color.secondary-container': 'md.sys.color.on-secondary-container',
  'md.sys.color.tertiary': 'md.sys.color.on-tertiary',
  'md.sys.color.tertiary-container': 'md.sys.color.on-tertiary-container',
  'md.sys.color.error': 'md.sys.color.on-error',
  'md.sys.color.error-container': 'md.sys.color.on-error-container',
  'md.sys.color.background': 'md.sys.color.on-background',
  'md.sys.color.surface': 'md.sys.color.on-surface',
  'md.sys.color.surface-variant': 'md.sys.color.on-surface-variant',
  'md.sys.color.inverse-surface': 'md.sys.color.inverse-on-surface',
};

/** The token of the colour that is read on the given background, or nothing if the token is no background. */
export const getContentColor = (background: ColorRoleKey): ColorRoleKey | undefined =>
  contentColors[background];
