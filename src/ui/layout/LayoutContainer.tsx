import type { ReactNode } from 'react';
import { ActivityIndicator, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectAndroidOrIOS, useDrawnColors, VStack } from '@/design-system';
import { orvantaLayout } from './orvantaLayout';

interface SafeProps extends ViewProps {
  /** The edges that keep clear of the phone's own bars; only Android needs it. */
  insets?: 'both' | 'top' | 'bottom';
}

const Basic = ({ style, ...viewProps }: ViewProps) => (
  <View style={[orvantaLayout.container, style]} {...viewProps} />
);
Basic.displayName = 'ContainerBasic';

function Safe({ insets = 'both', ...viewProps }: SafeProps) {
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = insets === 'bottom' ? 0 : selectAndroidOrIOS(top, 0);
  const paddingBottom = insets === 'top' ? 0 : selectAndroidOrIOS(bottom, 0);
  return (
    <View style={[orvantaLayout.container, { paddingTop, paddingBottom }]}>
      <Basic {...viewProps} />
    </View>
  );
}
Safe.displayName = 'SafeContainerBasic';

/** A spinner in place of the content for as long as it is active. */
function Loading({ active, children }: { active: boolean; children?: ReactNode }) {
  const tokens = useDrawnColors();
  if (!active) return children;
  return (
    <VStack flex alignItems="center" justifyContent="center">
      <ActivityIndicator color={tokens['md.sys.color.on-surface-variant']} />
    </VStack>
  );
}
Loading.displayName = 'LoadingContainer';

/** What a page fills its room with. */
export const LayoutContainer = { Basic, Safe, Loading, hooks: { useSafeAreaInsets } };
