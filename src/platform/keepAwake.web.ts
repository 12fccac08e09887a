import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { KeepAwake } from './keepAwake';

export type { KeepAwake } from './keepAwake';

export const keepAwake: KeepAwake = {
  async activate(tag) {
    simulatedPhone.awakeFor.add(tag);
  },
  async deactivate(tag) {
    simulatedPhone.awakeFor.delete(tag);
  },
};
