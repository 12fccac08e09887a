/*
 * Feeds the simulated phone's insets to the safe area library and renders again when they change.
 */
import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { SafeAreaProvider as Provider, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

export function SafeAreaProvider({ children }: PropsWithChildren) {
  const { insets } = simulatedPhone;
  // The snapshot must stay the same object between changes, or React would keep rendering.
  const edges = useSyncExternalStore(insets.onChange, () => insets.edges);
  const frame = { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight };
  // Initial metrics only seed the provider; the inner context passes on later edges.
  return (
    <Provider initialMetrics={{ insets: edges, frame }}>
      <SafeAreaInsetsContext.Provider value={edges}>{children}</SafeAreaInsetsContext.Provider>
    </Provider>
  );
}
