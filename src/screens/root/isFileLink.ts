/** Whether a link brings a file, which the app imports as a network. */
export const isFileLink = (url: string | null | undefined): url is string =>
  /^(file|content)/.test(url ?? '');
