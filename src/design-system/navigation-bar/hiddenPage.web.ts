import type { ViewStyle } from 'react-native';

/** Keeps the Tab key out of the page. It stays scrolled as it was, unlike a page that isn't laid out. */
export const hiddenPage = { visibility: 'hidden' } as ViewStyle;
