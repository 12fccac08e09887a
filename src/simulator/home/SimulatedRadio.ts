import type { ConnectOptions, GattConnection, ScanListener } from '@/bluetooth-mesh/bearer/GattRadio';
import { MemoryRadio } from '@/bluetooth-mesh/bearer/MemoryRadio';

const WHOLE = 0;
const LAST_PART = 3;

/** The phone's Bluetooth in the simulated home. */
export class SimulatedRadio extends MemoryRadio {
  /**
   * What becomes of the confirmations of the next messages, which reach the device all the same: so many
   * milliseconds pass until the phone learns of them, or it never does.
   */
  confirmations: (number | 'lost')[] = [];
  /** A phone is about to look for devices. */
  onSearch: () => void = () => {};
  /** Whether the phone's owner lets the app scan. */
  askPermission: () => Promise<boolean> = async () => this.isPermitted;

  override scan(listener: ScanListener): () => void {
    let isRunning = true;
    let stop = () => {};
    this.askPermission().then((isPermitted) => {
      this.isPermitted = isPermitted;
      if (!isRunning) return;
      this.onSearch();
      stop = super.scan(listener);
    });
    return () => {
      isRunning = false;
      stop();
    };
  }

  override async connect(id: string, options: ConnectOptions): Promise<GattConnection> {
    this.onSearch();
    const connection = await super.connect(id, options);
    const write: GattConnection['write'] = async (service, characteristic, value) => {
      await connection.write(service, characteristic, value);
      if (!endsMessage(value)) return;
      const delay = this.confirmations.shift() ?? 0;
      if (delay === 'lost') throw new Error('The phone lost the confirmation');
      if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
    };
    const { name, services, longestWrite } = connection;
    return { id, name, services, longestWrite, write, listen: (...wanted) => connection.listen(...wanted) };
  }
}

/** The first byte of each write tells whether more of the message follows. */
const endsMessage = ([head = 0]: Uint8Array): boolean => [WHOLE, LAST_PART].includes(head >> 6);
