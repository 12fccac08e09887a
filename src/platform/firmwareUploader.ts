import { NativeEventEmitter, NativeModules } from 'react-native';
import { os } from './os';

export interface FirmwareUpload {
  deviceAddress: string;
  /** For the notification that Android shows meanwhile. */
  deviceName: string | null;
  /** The address of the firmware package. */
  filePath: string;
  /** iOS finds the device again under a name made for this upload. */
  alternativeAdvertisingNameEnabled: boolean;
}

export interface FirmwareProgress {
  /** From 0 to 100. */
  percent: number;
}

/** Sends firmware to a device in update mode. One upload runs at a time. */
export interface FirmwareUploader {
  /** Rejects with a `message` and a `code`. */
  start(upload: FirmwareUpload): Promise<void>;
  onProgress(listener: (progress: FirmwareProgress) => void): () => void;
}

/** The module of react-native-nordic-dfu. */
const native = NativeModules.RNNordicDfu;

export const firmwareUploader: FirmwareUploader = {
  async start({ deviceAddress, deviceName, filePath, alternativeAdvertisingNameEnabled }) {
    const forIos = os.name === 'ios' ? [alternativeAdvertisingNameEnabled] : [];
    await native.startDFU(deviceAddress, deviceName, filePath, ...forIos);
  },
  onProgress(listener) {
    const emitter = new NativeEventEmitter<{ DFUProgress: [FirmwareProgress] }>(native);
    const subscription = emitter.addListener('DFUProgress', listener);
    return () => subscription.remove();
  },
};
