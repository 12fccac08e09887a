import type { ConnectOptions, GattConnection, ScanListener } from '@/bluetooth-mesh/bearer/GattRadio';
import { MemoryRadio } from '@/bluetooth-mesh/bearer/MemoryRadio';

/** The phone's Bluetooth in the simulated home. */
export class SimulatedRadio extends MemoryRadio {
  /**
   * What becomes of the confirmations of the next writes, which reach the device all the same: milliseconds
   * until the phone learns of them, or nothing for those that it never learns of.
   */
  confirmations: (number | 'lost')[] = [];
  /** Whether the phone's owner lets the app scan. */
  askPermission: () => Promise<boolean> = async () => this.isPermitted;

  override scan(listener: ScanListener): () => void {
    let isRunning = true;
    let stop = () => {};
    this.askPermission().then((isPermitted) => {
      this.isPermitted = isPermitted;
      if (isRunning) stop = super.scan(listener);
    });
    return () => {
      isRunning = false;
      stop();
    };
  }

  override async connect(id: string, options: ConnectOptions): Promise<GattConnection> {
    const connection = await super.connect(id, options);
    const write: GattConnection['write'] = async (...part) => {
      await connection.write(...part);
      const delay = this.confirmations.shift() ?? 0;
      if (delay === 'lost') throw new Error('The phone lost the confirmation');
      if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
    };
    const { name, services, longestWrite } = connection;
    return { id, name, services, longestWrite, write, listen: (...wanted) => connection.listen(...wanted) };
  }
}
