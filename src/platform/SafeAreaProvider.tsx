import type { PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider as Provider } from 'react-native-safe-area-context';

/** Tells views how much of the window's edges the phone's own bars and rounded corners take. */
export const SafeAreaProvider = ({ children }: PropsWithChildren) => (
  <Provider initialMetrics={initialWindowMetrics}>{children}</Provider>
);
