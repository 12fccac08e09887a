import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import type { DeviceSession } from './DeviceConnection';
import type { MeshClient } from './MeshClient';

type Heard = NonNullable<ReturnType<MeshClient['receive']>>;

/** A proxy of another network stays silent; so may a slow one. */
const PATIENCE = 1000;
const ATTEMPTS = 3;
/** Of which a proxy is a member at once. */
const MOST_NETWORKS = 8;

/** The phone's part in the mesh while it is connected to a proxy. */
export class ProxySession implements DeviceSession {
  private readonly heard = new Set<Heard>();
  private readonly beacons: ProxyPdu[] = [];
  private wake: (() => void) | undefined;
  private hasEnded = false;

  constructor(
    readonly send: (pdu: ProxyPdu) => Promise<void>,
    private readonly client: () => MeshClient | undefined,
  ) {}

  async sendMessage(pdu: ProxyPdu): Promise<void> {
    await this.send(pdu);
    if (this.heard.has('beacon') && !this.heard.has('filter status')) await this.askForAll();
  }

  receive(pdu: ProxyPdu): void {
    if (pdu.type === ProxyPduType.Beacon && this.beacons.length < MOST_NETWORKS) this.beacons.push(pdu);
    this.read(pdu);
  }

  /** The proxy's first beacon tells the IV index, without which nobody would understand the phone. */
  async prepare(): Promise<void> {
    if (!this.client()) return;
    await this.until('beacon');
    await this.openFilter();
  }

  /** The proxy has told its state to nobody, or to a member of another network. */
  async changeNetwork(): Promise<void> {
    this.heard.clear();
    for (const beacon of this.beacons) this.read(beacon);
    await this.openFilter();
  }

  end(): void {
    this.hasEnded = true;
    this.wake?.();
    this.client()?.stop();
  }

  private read(pdu: ProxyPdu): void {
    const heard = this.client()?.receive(pdu);
    if (!heard) return;
    this.heard.add(heard);
    this.wake?.();
  }

  /** Until the proxy has confirmed it, the phone hears nothing of what the devices say to groups. */
  private async openFilter(): Promise<void> {
    for (let attempt = 1; attempt <= ATTEMPTS && !this.heard.has('filter status'); attempt++) {
      const client = this.client();
      if (!client || this.hasEnded) return;
      if (attempt === ATTEMPTS && this.heard.has('beacon')) client.leapAhead();
      await this.askForAll();
      await this.until('filter status');
    }
  }

  private async askForAll(): Promise<void> {
    const request = this.client()?.openFilter();
    if (request) await this.send(request);
  }

  private until(what: Heard): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, PATIENCE);
      this.wake = () => {
        if (!this.heard.has(what) && !this.hasEnded) return;
        clearTimeout(timer);
        resolve();
      };
      this.wake();
    });
  }
}
