import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Links } from './links';

export type { Links } from './links';

export const links: Links = simulatedPhone.links;
