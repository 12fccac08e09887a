/** The label of a page's tab. */
export const getRouteLabel = ({ options }: { options: { title?: string } }): string | null =>
  options.title ?? null;
