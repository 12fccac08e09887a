/*
 * Passes three shared scroll values down the tree by a React context, so that a scroll view can
 * write them and the bars read them without a render.
 */
import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** How a screen's content is scrolled. Bars, backgrounds and footers move with it. */
export interface SharedScrollViewValue {
  contentOffsetY: SharedValue<number>;
  contentSizeHeight: SharedValue<number>;
  scrollViewHeight: SharedValue<number>;
}

export const SharedScrollViewValueContext = createContext<SharedScrollViewValue | undefined>(undefined);

export function useSharedScrollViewValue(): SharedScrollViewValue {
  const value = useContext(SharedScrollViewValueContext);
  // The context has no default, so a missing provider fails at the first render and not as a bar
  // that never moves.
  if (!value) {
    throw new Error('useSharedScrollViewValue must be used within a SharedScrollViewValueContextProvider');
  }
  return value;
}
