import { StyleSheet } from 'react-native';

export const { shrinking, withinParent } = StyleSheet.create({
  /**
   * For a text beside something else: without it, a long one pushes its neighbour out of view. Browsers would
   * keep the longest word whole.
   */
  shrinking: { flexShrink: 1, minWidth: 0 },
  /** For what is centred and holds such a text. */
  withinParent: { maxWidth: '100%' },
});
