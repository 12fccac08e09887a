import type { ConnectOptions, GattConnection, ScanListener } from '@/bluetooth-mesh/bearer/GattRadio';
import { MemoryRadio } from '@/bluetooth-mesh/bearer/MemoryRadio';

/** The phone's Bluetooth in the simulated home. */
export class SimulatedRadio extends MemoryRadio {
  /** So many writes reach the device without the phone learning of it. */
  unconfirmedWrites = 0;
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
      if (this.unconfirmedWrites === 0) return;
      this.unconfirmedWrites--;
      throw new Error('The phone lost the confirmation');
    };
    const { name, services, longestWrite } = connection;
    return { id, name, services, longestWrite, write, listen: (...wanted) => connection.listen(...wanted) };
  }
}
