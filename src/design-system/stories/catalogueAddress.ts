import type { ThemeMode, ThemeVariant } from '../stores/ThemeStore';

/** What the address of the page asks the story catalogue for. */
export interface CatalogueAddress {
  /** The id of a story to show alone, or an empty text for all. */
  story: string;
  theme: ThemeVariant;
  mode: ThemeMode;
}

/** Only the browser has an address, and only one with `?story=` asks for the catalogue. */
export const catalogueAddress = (): CatalogueAddress | undefined => undefined;
