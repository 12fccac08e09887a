import { type FirmwareProgress, type FirmwareUpload, firmwareUploader } from '@/platform/firmwareUploader';

/** The device waits in update mode. */
export type DfuOptions = Pick<FirmwareUpload, 'deviceAddress' | 'filePath'> & Partial<FirmwareUpload>;

type Unchecked<Options> = { [Name in keyof Options]?: Options[Name] | null };

const LOST_CONNECTION = ['DFU DEVICE DISCONNECTED', 'GATT ERROR', 'DFUErrorDeviceDisconnected'];

/** Whether an upload failed for want of a connection, so that another attempt may succeed. */
export const isConnectionLost = ({ message, code }: { message?: string; code?: string }): boolean =>
  [message, code].some((text) => text !== undefined && LOST_CONNECTION.includes(text));

/** Sends firmware to a device in update mode, one upload at a time. */
export const NordicDFU = {
  /** Rejects with a `message` and a `code`. */
  async startDFU(options: Unchecked<DfuOptions>): Promise<void> {
    const { deviceAddress, filePath } = options;
    if (!deviceAddress) throw new Error('NordicDFU.startDFU: No deviceAddress defined');
    if (!filePath) throw new Error('NordicDFU.startDFU: No filePath defined');
    await firmwareUploader.start({
      deviceAddress: deviceAddress.toUpperCase(),
      deviceName: options.deviceName ?? null,
      filePath,
      alternativeAdvertisingNameEnabled: options.alternativeAdvertisingNameEnabled ?? true,
      packetReceiptNotificationParameter: options.packetReceiptNotificationParameter ?? 0,
      packetsReceiptNotificationsEnabled: options.packetsReceiptNotificationsEnabled ?? null,
      retries: options.retries ?? null,
      maxMtu: options.maxMtu ?? null,
    });
  },

  /** The running upload then fails. */
  abortDFU: (): Promise<void> => firmwareUploader.abort(),
};

export const DFUEmitter = {
  addListener: (_event: 'DFUProgress', listener: (progress: FirmwareProgress) => void) => ({
    remove: firmwareUploader.onProgress(listener),
  }),
};
