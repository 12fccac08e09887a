import { simulator } from '@/simulator/simulator';
import type { GattRadio } from './GattRadio';

/** The phone's Bluetooth in the simulated home of the page. */
export const simulatedRadio = simulator.radio;

export const openGattBearer = (): GattRadio => simulatedRadio;
