import type { FirmwareProgress, FirmwareUpload, FirmwareUploader } from '@/platform/firmwareUploader';
import { Signal } from './Signal';

type Receiver = (upload: FirmwareUpload, onProgress: (percent: number) => void) => Promise<void>;

export class SimulatedFirmwareUploader implements FirmwareUploader {
  /** Takes the upload for the device. Whoever simulates the devices around the phone puts it here. */
  receiver: Receiver = async ({ deviceAddress }) => {
    throw Object.assign(new Error('GATT ERROR'), { code: `No device answers at ${deviceAddress}` });
  };
  private readonly progress = new Signal<FirmwareProgress>();
  private isBusy = false;

  onProgress = this.progress.add;

  start = async (upload: FirmwareUpload): Promise<void> => {
    if (this.isBusy) throw Object.assign(new Error('An upload is running'), { code: 'BUSY' });
    this.isBusy = true;
    try {
      await this.receiver(upload, (percent) => this.progress.emit({ percent }));
    } finally {
      this.isBusy = false;
    }
  };
}
