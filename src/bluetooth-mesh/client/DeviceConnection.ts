/*
 * Leads one connection from the attempt to its end and reports the steps to the host. It connects
 * through the radio, picks the mesh service, and joins the session of the host to the two
 * characteristics: a writer splits what is sent, a reader puts together what arrives. The state
 * only moves forward, from new over running to ended, mostly by way of closing. However it comes
 * about, the end of an opened connection passes through `end`, which reports it once.
 */
import type { GattConnection, GattRadio, Peripheral } from '../bearer/GattRadio';
import { type MeshService, PROVISIONING_SERVICE, PROXY_SERVICE } from '../bearer/gattServices';
import { type ProxyPdu, ProxyPduReader, ProxyPduWriter } from '../stack/proxy/ProxyPdu';
import type { ConnectionEnd, ConnectionEvent } from './events';

/** What a connection is used for: to take part in the mesh, or to bring a device into it. */
export interface DeviceSession {
  receive(pdu: ProxyPdu): void;
  /** Settles when the session can be used. */
  prepare(): Promise<void>;
  end(): void;
}

interface DeviceConnectionHost {
  report(event: ConnectionEvent): void;
  openSession(
    service: MeshService,
    send: (pdu: ProxyPdu) => Promise<void>,
    messageTime: GattConnection['messageTime'],
  ): DeviceSession;
  diagnose(message: string, cause: unknown): void;
}

/**
 * In order of preference: a device that offers both is treated as a node.
 */
const SERVICES = [PROXY_SERVICE, PROVISIONING_SERVICE];
const DISCONNECT_TIMEOUT = 5000;

/** One connection to one device, from the first attempt to its one end. */
export class DeviceConnection {
  private services: string[] = [];
  private ownSession: DeviceSession | undefined;
  private closing: Promise<void> | undefined;
  /** How the connection will have ended if it ends now. */
  private outcome: ConnectionEnd = 'onDeviceFailedToConnect';
  private state: 'new' | 'running' | 'closing' | 'ended' = 'new';

  constructor(
    private readonly radio: GattRadio,
    private peripheral: Peripheral,
    private readonly host: DeviceConnectionHost,
  ) {}

  get hasEnded(): boolean {
    return this.state === 'ended';
  }

  get session(): DeviceSession | undefined {
    return this.hasEnded ? undefined : this.ownSession;
  }

  /**
   * Works once; later calls do nothing. A failure isn't thrown but diagnosed, and shows as the
   * reported end.
   */
  async open(refreshServices: boolean): Promise<void> {
    if (this.state !== 'new') return;
    this.state = 'running';
    this.step('onDeviceConnecting');
    try {
      const closed = () => this.end();
      await this.use(await this.radio.connect(this.peripheral.id, { refreshServices, closed }));
    } catch (error) {
      // The attempt was ended on purpose or by the radio, so its error is no news.
      if (this.state !== 'running') return;
      this.host.diagnose('The connection failed', error);
      await this.close();
    }
  }

  /** Settles when the connection has ended. */
  async disconnect(): Promise<void> {
    // Set first, since `end` reports it: an attempt that is broken off on purpose doesn't count as
    // failed.
    this.outcome = 'onDeviceDisconnected';
    await this.close();
  }

  private async use(connection: GattConnection): Promise<void> {
    // `disconnect` may have given up waiting before the radio connected. Such a late connection
    // has no owner and is ended here.
    if (this.state !== 'running') {
      await this.radio.disconnect(connection.id);
      return;
    }
    this.peripheral = { ...this.peripheral, name: this.peripheral.name ?? connection.name };
    this.step('onDeviceConnected');
    const service = SERVICES.find(({ uuid }) => connection.services.includes(uuid));
    const others = connection.services.filter((uuid) => uuid !== service?.uuid);
    this.services = service ? [service.uuid, ...others] : others;
    this.step('onServicesDiscovered');
    if (!service) {
      this.outcome = 'onDeviceNotSupported';
      await this.close();
      return;
    }
    const write = (part: Uint8Array) => connection.write(service.uuid, service.dataIn, part);
    const writer = new ProxyPduWriter(write, connection.longestWrite, () => this.close());
    const session = this.host.openSession(service, (pdu) => writer.send(pdu), connection.messageTime);
    // Kept before the next waits, so that `end` also reaches a session that is still preparing.
    this.ownSession = session;
    const reader = new ProxyPduReader();
    // Listening comes before `prepare`, or answers to its first messages could be missed.
    await connection.listen(service.uuid, service.dataOut, (part) => {
      const pdu = reader.read(part);
      if (pdu && !this.hasEnded) session.receive(pdu);
    });
    await session.prepare();
    if (this.state !== 'running') return;
    // From here on an end is a lost connection; until now it was a failed attempt.
    this.outcome = 'onDeviceDisconnected';
    this.step('onDeviceReady');
  }

  private close(): Promise<void> {
    // Never opened: there is nothing to hang up, and the host hears nothing.
    if (this.state === 'new') this.state = 'ended';
    if (this.hasEnded) return Promise.resolve();
    this.state = 'closing';
    // Callers that close at the same time share one hang-up and wait for the same end.
    this.closing ??= this.hangUp();
    return this.closing;
  }

  private async hangUp(): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise<void>((resolve) => {
      timer = setTimeout(resolve, DISCONNECT_TIMEOUT);
    });
    const goodbye = this.radio
      .disconnect(this.peripheral.id)
      .catch((error) => this.host.diagnose('The device did not disconnect', error));
    // A radio that hasn't answered after 5 seconds doesn't hold up the end. If it calls `closed`
    // earlier, that has already ended the connection, and the `end` below does nothing.
    await Promise.race([goodbye, patience]);
    clearTimeout(timer);
    this.end();
  }

  private end(): void {
    if (this.state === 'ended') return;
    // Set before the session and the host are told, so that a call back from them can't end it
    // twice.
    this.state = 'ended';
    this.ownSession?.end();
    this.report(this.outcome);
  }

  private step(type: ConnectionEvent['type']): void {
    // Once closing has begun, progress is no longer reported, only the end.
    if (this.state === 'running') this.report(type);
  }

  private report(type: ConnectionEvent['type']): void {
    this.host.report({ type, data: { ...this.peripheral, services: this.services } });
  }
}
