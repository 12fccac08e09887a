export const isEmpty = (value: unknown): boolean => typeof value !== 'string' || value === '';

export const upperFirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Only ever raises letters: "dIMMED" becomes "DIMMED". */
export const titleCase = (text: string): string =>
  text.replace(/(^|\s)(\S)/g, (_, before: string, first: string) => before + first.toUpperCase());

export const kebabCase = (text: string): string =>
  text
    .replace(/([a-z])(?=[A-Z])/g, '$1-')
    .replace(/[\s_]+/g, '-')
    .toLowerCase();
