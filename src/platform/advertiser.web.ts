import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Advertiser } from './advertiser';

export type { Advertiser } from './advertiser';

export const advertiser: Advertiser = simulatedPhone.advertiser;
