import { sendIntent } from 'expo-linking';
import { BleManager, State } from 'react-native-ble-plx';

/** A Bluetooth device that the phone holds a connection to. */
export interface Peripheral {
  id: string;
  /** As it advertises it. */
  name: string | null;
}

export interface BluetoothAdapter {
  isOn(): Promise<boolean>;
  onChange(listener: (isOn: boolean) => void): () => void;
  /** Android asks its owner whether Bluetooth may be switched on. iOS has no such question. */
  requestOn(): Promise<void>;
  /** Those connected peripherals, of any app, that offer one of the services. */
  connectedPeripherals(serviceUuids: string[]): Promise<Peripheral[]>;
}

/** Made at the first use, since iOS asks for the Bluetooth permission as soon as there is one. */
const manager = () => new BleManager();

export const bluetoothAdapter: BluetoothAdapter = {
  isOn: async () => (await manager().state()) === State.PoweredOn,
  onChange(listener) {
    const subscription = manager().onStateChange((state) => listener(state === State.PoweredOn));
    return () => subscription.remove();
  },
  requestOn: () => sendIntent('android.bluetooth.adapter.action.REQUEST_ENABLE'),
  async connectedPeripherals(serviceUuids) {
    const devices = await manager().connectedDevices(serviceUuids);
    return devices.map(({ id, name }) => ({ id, name }));
  },
};
