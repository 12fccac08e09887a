/** The key of a row: the id of what it shows, or else its place. */
export const idKeyExtractor = (item: unknown, index: number): string =>
  String((item as { id?: string | number | null } | null | undefined)?.id ?? index);
