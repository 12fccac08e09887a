import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { createViewStyle } from '@/design-system';
import { CoveredPage } from './CoveredPage';

const filling = createViewStyle({ flex: 1 });
const DOUBLE_TAP = 300;

/** A page of a stack or a tab, which others can cover. */
export function PageAmongOthers({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(isFocused);
  // The second tap on the button that closed a page is not for what lies below it.
  useEffect(() => {
    const timer = setTimeout(() => setReady(isFocused), isFocused ? DOUBLE_TAP : 0);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return (
    <View style={filling} pointerEvents={isReady ? 'auto' : 'none'}>
      <CoveredPage isCovered={!isFocused}>{children}</CoveredPage>
    </View>
  );
}
