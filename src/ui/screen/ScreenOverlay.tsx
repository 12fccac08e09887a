import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenConfiguration } from '@/design-system';

/** What floats just above a page's footer. */
export function ScreenOverlay({ style, ...viewProps }: ViewProps) {
  const { bottomContainerHeight } = useScreenConfiguration();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[{ position: 'absolute', left: 0, right: 0, bottom: bottomContainerHeight + bottom }, style]}
      {...viewProps}
    />
  );
}
