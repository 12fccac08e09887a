import type { ViewStyle } from 'react-native';

/** What takes a page that doesn't show out of reach, beyond moving it away. */
export const hiddenPage: ViewStyle = {};

/** Around all pages. Those that were moved away would make a browser's window scroll. */
export const clipped: ViewStyle = { overflow: 'hidden' };
