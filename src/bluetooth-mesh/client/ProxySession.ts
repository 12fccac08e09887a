import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import type { DeviceSession } from './DeviceConnection';
import type { MeshClient } from './MeshClient';

type Heard = NonNullable<ReturnType<MeshClient['receive']>>;

/** A proxy of another network stays silent; so may a slow one. */
const PATIENCE = 1000;
const ATTEMPTS = 3;
/** Slow proxies need some seconds for their first word. Whoever says nothing even then is of no use. */
const LONGEST_SILENCE = 6000;
/** Of which a proxy is a member at once. */
const MOST_NETWORKS = 8;

/** The phone's part in the mesh while it is connected to a proxy. */
export class ProxySession implements DeviceSession {
  private readonly heard = new Set<Heard>();
  private readonly beacons: ProxyPdu[] = [];
  private wake: (() => void) | undefined;
  /** Without a message number, the phone can't ask, and silence tells nothing. */
  private hasAsked = false;
  private hasEnded = false;

  constructor(
    readonly send: (pdu: ProxyPdu) => Promise<void>,
    private readonly client: () => MeshClient | undefined,
    /** The proxy is there, or has handed on a message. */
    private readonly noteHeard: () => void = () => {},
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
    await this.until(() => this.heard.has('beacon'));
    await this.openFilter();
    // Anybody may have recorded the rest.
    const hasAnswered = () => this.heard.has('filter status');
    if (this.hasAsked) await this.until(hasAnswered, LONGEST_SILENCE);
    if (this.hasAsked && !hasAnswered()) throw new Error('The proxy says nothing');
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

  /** Has the proxy say something. */
  call(): void {
    void this.askForAll();
  }

  private read(pdu: ProxyPdu): void {
    const heard = this.client()?.receive(pdu);
    if (!heard) return;
    this.heard.add(heard);
    this.noteHeard();
    this.wake?.();
  }

  /** Until the proxy has confirmed it, the phone hears nothing of what the devices say to groups. */
  private async openFilter(): Promise<void> {
    for (let attempt = 1; attempt <= ATTEMPTS && !this.heard.has('filter status'); attempt++) {
      const client = this.client();
      if (!client || this.hasEnded) return;
      if (attempt === ATTEMPTS && this.heard.has('beacon')) client.leapAhead();
      await this.askForAll();
      await this.until(() => this.heard.has('filter status'));
    }
  }

  /** Only the answer counts: some phones forget to confirm that a request has left. */
  private async askForAll(): Promise<void> {
    const request = this.client()?.openFilter();
    if (!request) return;
    this.hasAsked = true;
    await this.send(request).catch(() => {});
  }

  private until(isEnough: () => boolean, patience = PATIENCE): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, patience);
      this.wake = () => {
        if (!isEnough() && !this.hasEnded) return;
        clearTimeout(timer);
        resolve();
      };
      this.wake();
    });
  }
}
