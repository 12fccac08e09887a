import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { BluetoothAdapter } from './bluetoothAdapter';

export type { BluetoothAdapter } from './bluetoothAdapter';

export const bluetoothAdapter: BluetoothAdapter = simulatedPhone.bluetooth;
