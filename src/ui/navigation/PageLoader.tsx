import { ActivityIndicator } from 'react-native';
import { useDrawnColors, VStack } from '@/design-system';

/** Fills the screen while there is nothing to show yet. */
export function PageLoader() {
  const tokens = useDrawnColors();
  return (
    <VStack flex alignItems="center" justifyContent="center" testID="loader">
      <ActivityIndicator color={tokens['md.sys.color.primary']} />
    </VStack>
  );
}
