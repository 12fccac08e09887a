/*
 * Hands the browser the simulated phone's location services, behind the interface that the
 * device's have.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { LocationServices } from './locationServices';

export type { LocationServices } from './locationServices';

export const locationServices: LocationServices = simulatedPhone.location;
