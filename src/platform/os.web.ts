/*
 * Gives the browser the simulated phone's system name and version.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { OperatingSystem } from './os';

export type { OperatingSystem } from './os';

export const os: OperatingSystem = simulatedPhone.os;
