/*
 * In a browser, the simulated phone provides the time unseen.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { TimeUnseen } from './timeUnseen';

export type { TimeUnseen } from './timeUnseen';

export const timeUnseen: TimeUnseen = simulatedPhone.timeUnseen;
