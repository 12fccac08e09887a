/*
 * Reads the wanted story, theme and mode from the page's query string, replacing unknown themes
 * and modes with defaults.
 */
import type { ThemeMode, ThemeVariant } from '../stores/ThemeStore';
import type { CatalogueAddress } from './catalogueAddress';

export type { CatalogueAddress } from './catalogueAddress';

/**
 * Typed as plain strings so that includes accepts any text, while satisfies still has the compiler
 * check the names against ThemeVariant.
 */
const variants: readonly string[] = ['next', 'linvo', 'ombrix'] satisfies ThemeVariant[];

export function catalogueAddress(): CatalogueAddress | undefined {
  const address = new URLSearchParams(window.location.search);
  const story = address.get('story');
  // Null means that the parameter is absent; ?story= gives an empty text and goes on, so theme and
  // mode still count.
  if (story === null) return undefined;
  const theme = address.get('theme') ?? '';
  return {
    story,
    theme: variants.includes(theme) ? (theme as ThemeVariant) : 'next',
    mode: address.get('mode') === 'dark' ? ('dark' satisfies ThemeMode) : 'light',
  };
}
