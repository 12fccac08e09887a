import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';

const filling = createViewStyle({ flex: 1 });

/** Holds what an overlay is drawn over. Phones' screen readers leave it out while the overlay is there. */
export const CoveredView = ({ isCovered, children }: { isCovered: boolean; children?: ReactNode }) => (
  <View
    style={filling}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    accessibilityElementsHidden={isCovered}
  >
    {children}
  </View>
);
