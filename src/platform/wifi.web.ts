/*
 * Follows the simulated phone's Wi-Fi in a browser.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Wifi } from './wifi';

export type { Wifi, WifiNetwork } from './wifi';

export const wifi: Wifi = simulatedPhone.wifi;
