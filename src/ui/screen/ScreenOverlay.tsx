import { useState } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenConfiguration } from '@/design-system';

/**
 * How high the overlay of a page is, for its configuration, and the listener that measures it. Until then it counts as
 * high as it usually is.
 */
export function useOverlayHeight(usualHeight = 0) {
  const [overlayHeight, setHeight] = useState(usualHeight);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return { overlayHeight, onLayout };
}

/** What floats just above a page's footer. */
export function ScreenOverlay({ style, ...viewProps }: ViewProps) {
  const { bottomContainerHeight } = useScreenConfiguration();
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[{ position: 'absolute', left, right, bottom: bottomContainerHeight + bottom }, style]}
      {...viewProps}
    />
  );
}
