import { ActivityIndicator } from 'react-native';
import { useDrawnColors, VStack } from '@/design-system';

/** Fills the screen for a moment, while there is nothing to show yet. What comes then says its name itself. */
export function PageLoader() {
  const tokens = useDrawnColors();
  return (
    <VStack flex alignItems="center" justifyContent="center" testID="loader">
      <ActivityIndicator aria-hidden color={tokens['md.sys.color.primary']} />
    </VStack>
  );
}
