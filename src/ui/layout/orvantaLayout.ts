/*
 * Gives containers a column layout that fills the available room.
 */
import { StyleSheet } from 'react-native';

export const orvantaLayout = StyleSheet.create({
  container: { flex: 1, flexDirection: 'column', position: 'relative' },
});
