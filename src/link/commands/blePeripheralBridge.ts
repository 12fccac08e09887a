import { advertiser } from '@/platform/advertiser';

/** No device hears what is gone sooner. */
const SHORTEST_MS = 1000;

/** The phone as a device that others hear. */
class BlePeripheralBridge {
  private startedAt = 0;
  private stopping: ReturnType<typeof setTimeout> | undefined;

  startAdvertising(payload: string): Promise<void> {
    clearTimeout(this.stopping);
    this.startedAt = Date.now();
    return advertiser.start(payload);
  }

  /** What has just started stays on the air for a moment, unless something else takes its place. */
  async stopAdvertising(): Promise<void> {
    clearTimeout(this.stopping);
    const rest = this.startedAt + SHORTEST_MS - Date.now();
    if (rest > 0) await new Promise<void>((resolve) => (this.stopping = setTimeout(resolve, rest)));
    await advertiser.stop();
  }
}

export const blePeripheralBridge = new BlePeripheralBridge();
