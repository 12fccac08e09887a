import { sendIntent } from 'expo-linking';

/** The phone's Bluetooth switch. Whether it is on is the mesh library's to tell. */
export interface BluetoothAdapter {
  /** Android asks its owner whether Bluetooth may be switched on. iOS knows no such question, and it rejects. */
  requestOn(): Promise<void>;
}

export const bluetoothAdapter: BluetoothAdapter = {
  requestOn: () => sendIntent('android.bluetooth.adapter.action.REQUEST_ENABLE'),
};
