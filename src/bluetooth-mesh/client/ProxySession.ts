import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import type { DeviceSession } from './DeviceConnection';
import type { MeshClient } from './MeshClient';

type Heard = NonNullable<ReturnType<MeshClient['receive']>>;

/** A proxy of another network stays silent; so may a slow one. */
const PATIENCE = 1000;
/** Of which a proxy is a member at once. */
const MOST_NETWORKS = 8;

/** The phone's part in the mesh while it is connected to a proxy. */
export class ProxySession implements DeviceSession {
  private readonly heard = new Set<Heard>();
  private readonly beacons: ProxyPdu[] = [];
  private wake: (() => void) | undefined;

  constructor(
    readonly send: (pdu: ProxyPdu) => Promise<void>,
    private readonly client: () => MeshClient | undefined,
  ) {}

  receive(pdu: ProxyPdu): void {
    if (pdu.type === ProxyPduType.Beacon && this.beacons.length < MOST_NETWORKS) this.beacons.push(pdu);
    const heard = this.client()?.receive(pdu);
    if (!heard) return;
    this.heard.add(heard);
    this.wake?.();
  }

  /** The proxy's first beacon tells the IV index, without which nobody would understand the phone. */
  async prepare(): Promise<void> {
    if (!this.client()) return;
    await this.until('beacon');
    await this.client()?.openFilter();
    await this.until('filter status');
  }

  /** The proxy has told its state to nobody, or to a member of another network. */
  async changeNetwork(): Promise<void> {
    for (const beacon of this.beacons) this.client()?.receive(beacon);
    await this.client()?.openFilter();
  }

  end(): void {
    this.wake = undefined;
    this.client()?.stop();
  }

  private until(what: Heard): Promise<void> {
    if (this.heard.has(what)) return Promise.resolve();
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, PATIENCE);
      this.wake = () => {
        if (!this.heard.has(what)) return;
        clearTimeout(timer);
        resolve();
      };
    });
  }
}
