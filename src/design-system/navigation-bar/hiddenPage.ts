import type { ViewStyle } from 'react-native';

/** What takes a page that doesn't show out of reach, beyond moving it away. */
export const hiddenPage: ViewStyle = {};
