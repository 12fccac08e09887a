import type { FirmwareProgress, FirmwareUpload, FirmwareUploader } from '@/platform/firmwareUploader';
import { Signal } from './Signal';

type Receiver = (upload: FirmwareUpload, onProgress: (percent: number) => void) => Promise<void>;

const failure = (message: string, code: string): Error => Object.assign(new Error(message), { code });

export class SimulatedFirmwareUploader implements FirmwareUploader {
  /** Phones for which somebody has built the app without firmware lack them. */
  hasPackages = true;
  /** Takes the upload for the device. Whoever simulates the devices around the phone puts it here. */
  receiver: Receiver = async ({ deviceAddress }) => {
    throw failure('GATT ERROR', `No device answers at ${deviceAddress}`);
  };
  private readonly progress = new Signal<FirmwareProgress>();
  /** Ends the running upload. */
  private stop?: (reason: Error) => void;

  onProgress = this.progress.add;

  start = async (upload: FirmwareUpload): Promise<void> => {
    if (this.stop) throw failure('An upload is running', 'BUSY');
    let end: Error | undefined;
    const stopped = new Promise<never>((_, reject) => {
      this.stop = (reason) => {
        end = reason;
        reject(reason);
      };
    });
    // The device gets nothing more of an upload that has ended.
    const tell = (percent: number) => {
      if (end) throw end;
      this.progress.emit({ percent });
    };
    try {
      await Promise.race([this.receiver(upload, tell), stopped]);
    } finally {
      this.stop = undefined;
    }
  };

  abort = async (): Promise<void> => this.stop?.(failure('DFU ABORTED', 'ABORTED'));
}
