import type { ViewStyle } from 'react-native';

/** Keeps the Tab key out of the page. It stays scrolled as it was, unlike a page that isn't laid out. */
export const hiddenPage = { visibility: 'hidden' } as ViewStyle;

/** What is only hidden is scrolled all the same when something in a page that comes or goes is brought into sight. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
