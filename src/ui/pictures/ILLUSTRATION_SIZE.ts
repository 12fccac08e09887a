/** The edge of every illustration. */
export const ILLUSTRATION_SIZE = 230;
