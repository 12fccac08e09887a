/*
 * Ties a page's touches and its resting to the focus of its route: without the focus it takes no
 * touches and counts as covered.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createViewStyle, SecondTapShield } from '@/design-system';
import { CoveredPage } from './CoveredPage';

const filling = createViewStyle({ flex: 1 });

/** A page of a stack or a tab, which others can cover. */
export function PageAmongOthers({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  // The shield is mounted anew whenever the focus returns.
  return (
    <View style={filling} pointerEvents={isFocused ? 'auto' : 'none'}>
      <CoveredPage isCovered={!isFocused}>{children}</CoveredPage>
      {isFocused ? <SecondTapShield /> : null}
    </View>
  );
}
