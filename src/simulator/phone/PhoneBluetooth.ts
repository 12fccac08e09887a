import type { BluetoothAdapter, Peripheral } from '@/platform/bluetoothAdapter';
import { PhoneSwitch } from './PhoneSwitch';

export class PhoneBluetooth extends PhoneSwitch implements BluetoothAdapter {
  /** Answered by whoever simulates the devices around the phone. */
  peripherals: (serviceUuids: string[]) => Peripheral[] = () => [];

  connectedPeripherals = async (serviceUuids: string[]): Promise<Peripheral[]> =>
    this.peripherals(serviceUuids);
}
