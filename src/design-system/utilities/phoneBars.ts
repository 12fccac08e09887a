import { useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

// A phone that lies on its side has its bars, or its notch, at the left and right.

/** How much of the window's width they leave to pages. */
export function usePageWidth(): number {
  const { left, right } = useSafeAreaInsets();
  return useWindowDimensions().width - left - right;
}

/** For a strip that goes on beneath them, though its page keeps clear. */
export function useStripStyle(): ViewStyle {
  const { left, right } = useSafeAreaInsets();
  return { marginLeft: -left, marginRight: -right, paddingLeft: left, paddingRight: right };
}
