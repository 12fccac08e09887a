import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { createViewStyle, SecondTapShield } from '@/design-system';
import { CoveredPage } from './CoveredPage';

const filling = createViewStyle({ flex: 1 });
const SETTLING = 300;

/** A page of a stack or a tab, which others can cover. It takes touches again once those have gone. */
export function PageAmongOthers({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(isFocused);
  useEffect(() => {
    const timer = setTimeout(() => setReady(isFocused), isFocused ? SETTLING : 0);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return (
    <View style={filling} pointerEvents={isReady ? 'auto' : 'none'}>
      <CoveredPage isCovered={!isFocused}>{children}</CoveredPage>
      {isFocused ? <SecondTapShield /> : null}
    </View>
  );
}
