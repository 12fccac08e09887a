import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';

/** The props of a list, whose scrolling may be followed on the UI thread. */
export type AnimatedListProps<ListProps> = Omit<ListProps, 'onScroll'> & {
  onScroll?: ScrollHandlerProcessed | ((event: NativeSyntheticEvent<NativeScrollEvent>) => void);
  animatedProps?: Partial<ListProps>;
};
