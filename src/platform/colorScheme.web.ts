import { useSyncExternalStore } from 'react';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

export function useColorScheme(): 'light' | 'dark' {
  const { appearance } = simulatedPhone;
  return useSyncExternalStore(appearance.onChange, () => appearance.scheme);
}
