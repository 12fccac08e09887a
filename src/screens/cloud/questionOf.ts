/** What another service calls its question, by the page that shows it. */
export const questionOf = (page?: { params?: object }) =>
  (page?.params as { state?: string } | undefined)?.state;
