import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createViewStyle } from '@/design-system';

const filling = createViewStyle({ flex: 1 });

/** While it is closed, nothing in it takes a touch. */
export const TouchGate = ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => (
  <View style={filling} pointerEvents={isOpen ? 'auto' : 'none'}>
    {children}
    {/* In a browser, a view that takes no touches has parts that do. */}
    {isOpen ? null : <View aria-hidden pointerEvents="auto" style={StyleSheet.absoluteFill} />}
  </View>
);
