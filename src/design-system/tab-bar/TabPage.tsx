import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';

const filling = createViewStyle({ flex: 1 });

/** Keeps a browser's Tab key out of the pages beside the one that shows: it would scroll them into view. */
export function TabPage({ children }: { children: ReactNode }) {
  const whileBeside = { inert: !useIsFocused() };
  return (
    <View style={filling} {...whileBeside}>
      {children}
    </View>
  );
}
