import type { IconKind } from '../icons/IconKind';

/** The name of a button that shows an icon alone and was given no better one: "arrow backward". */
export const spokenIconName = (icon: IconKind): string =>
  icon
    .replace(/^.*\//, '')
    .replace(/[-_]|(?=[A-Z])/g, ' ')
    .toLowerCase();
