import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { BackButton } from './backButton';

export type { BackButton, BackListener } from './backButton';

export const backButton: BackButton = simulatedPhone.backKey;
