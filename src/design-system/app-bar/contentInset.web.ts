/** Browsers know no inset, so a padding stands in on the iOS form too. */
export const usesContentInset = false;
