import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Haptics } from './haptics';

export type { HapticPattern, Haptics } from './haptics';

export const haptics: Haptics = {
  play: (pattern) => {
    simulatedPhone.haptics.push(pattern);
  },
};
