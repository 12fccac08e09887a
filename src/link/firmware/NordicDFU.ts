import type { DfuOptions } from '@/core/services/OtaService';
import { type FirmwareProgress, firmwareUploader } from '@/platform/firmwareUploader';
import { os } from '@/platform/os';

type Unchecked<Options> = { [Name in keyof Options]?: Options[Name] | null };

const LOST_CONNECTION = ['DFU DEVICE DISCONNECTED', 'GATT ERROR', 'DFUErrorDeviceDisconnected'];

/** Whether an upload failed for want of a connection, so that another attempt may succeed. */
export const isConnectionLost = ({ message, code }: { message?: string; code?: string }): boolean =>
  [message, code].some((text) => text !== undefined && LOST_CONNECTION.includes(text));

/** Sends firmware to a device in update mode, one upload at a time. */
export const NordicDFU = {
  /** Rejects with a `message` and a `code`. */
  async startDFU(options: Unchecked<DfuOptions>): Promise<void> {
    const { deviceAddress, deviceName = null, filePath, alternativeAdvertisingNameEnabled } = options;
    if (!deviceAddress) throw new Error('NordicDFU.startDFU: No deviceAddress defined');
    if (!filePath) throw new Error('NordicDFU.startDFU: No filePath defined');
    const upload = {
      deviceAddress: deviceAddress.toUpperCase(),
      deviceName,
      filePath,
      alternativeAdvertisingNameEnabled: alternativeAdvertisingNameEnabled ?? true,
    };
    // iOS takes up a lost upload by itself.
    for (let retries = os.name === 'android' ? (options.retries ?? 0) : 0; ; retries--) {
      try {
        return await firmwareUploader.start(upload);
      } catch (error) {
        if (retries === 0 || !isConnectionLost(error as Error)) throw error;
      }
    }
  },
};

export const DFUEmitter = {
  addListener: (_event: 'DFUProgress', listener: (progress: FirmwareProgress) => void) => ({
    remove: firmwareUploader.onProgress(listener),
  }),
};
