import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Keyboard } from './keyboard';

export type { Keyboard, KeyboardFrame } from './keyboard';

export const keyboard: Keyboard = simulatedPhone.keyboard;
