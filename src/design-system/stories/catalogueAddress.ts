import type { ThemeMode, ThemeVariant } from '../stores/ThemeStore';

/** What the address of the page asks the story catalogue for. */
export interface CatalogueAddress {
  /** The id of a story to show alone, or an empty text for all. */
  story: string;
  theme: ThemeVariant;
  mode: ThemeMode;
}

const variants: readonly string[] = ['next', 'linvo', 'ombrix'] satisfies ThemeVariant[];

export function catalogueAddress(): CatalogueAddress | undefined {
  const address = new URLSearchParams(window.location.search);
  const story = address.get('story');
  if (story === null) return undefined;
  const theme = address.get('theme') ?? '';
  return {
    story,
    theme: variants.includes(theme) ? (theme as ThemeVariant) : 'next',
    mode: address.get('mode') === 'dark' ? ('dark' satisfies ThemeMode) : 'light',
  };
}
