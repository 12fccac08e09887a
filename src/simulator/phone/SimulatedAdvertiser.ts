import { fromHex } from '@/bluetooth-mesh/values/bytes';
import type { Advertiser } from '@/platform/advertiser';

/** Devices listen now and then. What is gone sooner reaches none of them. */
const HEARD_AFTER = 100;

export class SimulatedAdvertiser implements Advertiser {
  /** Every payload that the app sent. */
  readonly sent: string[] = [];
  /** Whoever simulates the devices around the phone listens here. */
  receiver: (payload: Uint8Array) => void = () => {};
  /** What the phone refuses to do, if anything. */
  failure: Error | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  start = async (payload: string): Promise<void> => {
    clearTimeout(this.timer);
    if (this.failure) throw this.failure;
    this.sent.push(payload);
    this.timer = setTimeout(() => this.receiver(Uint8Array.from(fromHex(payload))), HEARD_AFTER);
  };

  stop = async (): Promise<void> => clearTimeout(this.timer);
}
