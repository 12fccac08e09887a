import { useSyncExternalStore } from 'react';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

const { appearance } = simulatedPhone;

export const useColorScheme = (): 'light' | 'dark' =>
  useSyncExternalStore(appearance.onChange, () => appearance.ofApp);

export const setColorScheme = appearance.dressApp;

/** The browser has no such buttons. */
export const noteNewActivity = (): void => {};
