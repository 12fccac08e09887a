import { Observable, Subject, share } from 'rxjs';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { randomBytes } from '@/platform/random';
import type { GattRadio } from './bearer/GattRadio';
import { PROXY_SERVICE } from './bearer/gattServices';
import { DeviceConnection, type DeviceSession } from './client/DeviceConnection';
import {
  type ConnectionEvent,
  type ManagerEvent,
  ManagerMessageType,
  type MeshMessageEvent,
  MeshMessageType,
  type ProvisioningEvent,
} from './client/events';
import { GivenNumbers } from './client/GivenNumbers';
import { parseNetwork } from './client/ImportedNetwork';
import { MeshClient } from './client/MeshClient';
import { hasKnownKey, storedAddress } from './client/NetworkMemory';
import { PerhapsJoined } from './client/PerhapsJoined';
import { type ProvisionedNode, ProvisioningSession } from './client/ProvisioningSession';
import { ProxySession, type Surroundings } from './client/ProxySession';
import type { ProxyTraits } from './client/ProxyTrial';
import { Scanner } from './client/Scanner';
import type { ScanRecord } from './client/ScanRecord';
import type { Wish } from './client/Turns';
import { encodePdu } from './messages/pdu';
import { equalBytes } from './stack/bytes';
import type { ProxyPdu } from './stack/proxy/ProxyPdu';
import type { AccessEnvelope } from './stack/transport-layer/Transport';
import { type Bytes, fromHex, type Payload, toHex, written } from './values/bytes';
import type { NetworkId } from './values/NetworkId';

interface BridgeEvents {
  bleScanUpdate: ScanRecord;
  bleMeshConnectionUpdate: ConnectionEvent;
  bleMeshMessageUpdate: MeshMessageEvent;
}

/** Without a source, it is the phone's own. */
export type ToldMessage = Pick<AccessEnvelope, 'destination' | 'pdu'> & { source?: number };

const SETTING_EVENTS = {
  bluetooth: ManagerMessageType.BluetoothSettingsChanged,
  location: ManagerMessageType.LocationSettingsChanged,
} as const;

/** The one connection, the one network and the radio of the phone, below everything that the app calls. */
export class MeshBridge {
  /** Learns why something failed that the app only sees missing. The texts hold no keys and no payloads. */
  onDiagnostic: ((message: string, cause: unknown) => void) | undefined;

  /** Set by the app for the network that it has open. */
  surroundings: Surroundings | undefined;

  readonly rxManagerEventsShared: Observable<ManagerEvent>;
  private readonly connectionEvents = new Subject<ConnectionEvent>();
  private readonly provisioningEvents = new Subject<ProvisioningEvent>();
  private readonly messageEvents = new Subject<MeshMessageEvent>();
  private readonly received = new Subject<AccessEnvelope>();
  private readonly told = new Subject<ToldMessage>();
  private readonly heard = new Subject<void>();
  readonly rxConnectionEventsShared = this.connectionEvents.asObservable();
  readonly rxProvisioningEventsShared = this.provisioningEvents.asObservable();
  /** Messages to the phone and to groups. */
  readonly rxReceived = this.received.asObservable();
  /** What anybody tells anybody under an application key, this phone included. */
  readonly rxTold = this.told.asObservable();
  /** The proxy lives, since it has said or handed on something. Phones learn seconds late that it has gone. */
  readonly rxHeard = this.heard.asObservable();

  private readonly scanner: Scanner;
  private readonly events: { [Name in keyof BridgeEvents]: Observable<BridgeEvents[Name]> };
  private client: MeshClient | undefined;
  /** The wanted one, behind those that are still ending. */
  private connections: DeviceConnection[] = [];
  private refreshServices = false;
  private readonly knownProxies = new Map<string, ProxyTraits>();
  private latestSendId = 0;
  private messagesUnderWay = 0;

  constructor(
    private readonly radio: GattRadio,
    private readonly store: KeyValueStore,
  ) {
    this.scanner = new Scanner(radio, (failure) => this.diagnose('The scan failed', failure));
    this.events = {
      bleScanUpdate: this.scanner.rxStarted,
      bleMeshConnectionUpdate: this.connectionEvents,
      bleMeshMessageUpdate: this.messageEvents,
    };
    this.rxManagerEventsShared = new Observable<ManagerEvent>((subscriber) =>
      radio.onSettingChange(({ setting, isOn }) =>
        subscriber.next({ type: SETTING_EVENTS[setting], data: { enabled: isOn } }),
      ),
    ).pipe(share());
  }

  /** Advertisements while somebody listens. A failed scan ends it with a `ScanFailure`. */
  get rxScan(): Observable<ScanRecord> {
    return this.scanner.rxScan;
  }

  /** Whether the phone looks for devices. Android lets an app wait that has begun many scans. */
  get rxIsScanning(): Observable<boolean> {
    return this.scanner.rxIsScanning;
  }

  addListener<Name extends keyof BridgeEvents>(
    name: Name,
    listener: (event: BridgeEvents[Name]) => void,
  ): { remove(): void } {
    const subscription = this.events[name].subscribe(listener);
    return { remove: () => subscription.unsubscribe() };
  }

  /** Scans for the listeners of "bleScanUpdate" until `stopScan` was called as often. */
  startScan = (): void => this.scanner.start();
  stopScan = (): void => this.scanner.stop();
  /** For those who are about to leave `rxScan`, and may be back at once. */
  keepScan = (): void => this.scanner.keep();

  checkBluetoothEnabled = (): Promise<boolean> => this.radio.isBluetoothOn();
  checkLocationEnabled = (): Promise<boolean> => this.radio.isLocationOn();
  enableLocationService = (): Promise<void> => this.radio.requestLocation();
  listConnectedPeripherals = () => this.radio.connectedPeripherals();

  /** The services of the next device are read anew: a firmware update may have changed them. */
  async setClearCacheRequired(): Promise<void> {
    this.refreshServices = true;
  }

  /** Makes the network of a configuration database the current one. */
  async importNetwork(json: string): Promise<void> {
    const network = parseNetwork(json);
    this.client?.saveNow();
    const client = new MeshClient(network, this.store, {
      send: (pdu) => this.sendToProxy(pdu),
      received: (message) => this.handleMessage(message),
      overheard: (message) => this.told.next(message),
      diagnose: (message, cause) => this.diagnose(message, cause),
    });
    this.client?.stop();
    this.client = client;
    if (!(this.session instanceof ProxySession)) return;
    await this.session.changeNetwork().catch((error) => this.diagnose('The proxy is gone', error));
  }

  ownAddressIn = (networkId: NetworkId): number | undefined =>
    storedAddress(this.store, networkId.toString());

  hasKnownKey = (networkId: NetworkId, address: number, deviceKey: string): boolean =>
    hasKnownKey(this.store, networkId.toString(), address, deviceKey);

  numbersGivenIn = (networkId: NetworkId): GivenNumbers => new GivenNumbers(this.store, networkId.toString());

  forgetPerhapsJoinedIn = (networkId: NetworkId): void =>
    new PerhapsJoined(this.store, networkId.toString()).forgetAll();

  leaveNetwork(): void {
    this.client?.stop();
    this.client = undefined;
    // What it has stored is tried again when the phone comes back.
    this.knownProxies.clear();
  }

  /** The phone's part in the current network. */
  get network(): MeshClient | undefined {
    return this.client;
  }

  /** Answers at once; the number comes back in the event that the message has been sent, or that it can't be. */
  sendAccessMessage(
    destination: number,
    opcode: number,
    payload: Payload,
    useDeviceKey: boolean,
    key: Bytes,
    wish?: Wish,
  ): number {
    const sendId = ++this.latestSendId;
    const tell = (type: 'AccessMessageSent' | 'AccessMessageFailed') =>
      setTimeout(() => this.messageEvents.next({ type, data: { sendId } }));
    this.send(destination, opcode, payload, useDeviceKey, key, wish).then(
      () => tell(MeshMessageType.AccessMessageSent),
      (error) => {
        this.diagnose('A message could not be sent', error);
        tell(MeshMessageType.AccessMessageFailed);
      },
    );
    return sendId;
  }

  /** Settles when the message has been handed over, or is wanted no more. */
  async send(
    destination: number,
    opcode: number,
    payload: Payload,
    useDeviceKey: boolean,
    key: Bytes,
    wish: Wish = {},
  ): Promise<void> {
    if (!this.client) throw new Error('There is no network to send to');
    const session = this.proxySession;
    const pdu = Uint8Array.from(encodePdu(opcode, written(payload)));
    let hasBegun = false;
    const begun = () => {
      if (!hasBegun && typeof payload === 'function') pdu.set(encodePdu(opcode, payload()));
      // First, since an answer may be quicker than the news that the message has left.
      if (!hasBegun && !useDeviceKey) this.told.next({ destination, pdu });
      hasBegun = true;
      wish.begun?.();
    };
    // What has begun is told to its end.
    const isWanted = () => hasBegun || (wish.isWanted?.() ?? true);
    const takeTurn = (pause?: number) =>
      session.takeTurn(destination, { urgency: wish.urgency, isWanted, begun }, pause);
    const isForNeighbour = session.isForNeighbour(destination, wish);
    this.messagesUnderWay += 1;
    try {
      await this.client.send(destination, pdu, useDeviceKey, Uint8Array.from(key), takeTurn, isForNeighbour);
    } finally {
      this.messagesUnderWay -= 1;
    }
  }

  /** Messages wait for their turn, or haven't arrived in whole. */
  get isSending(): boolean {
    return this.messagesUnderWay > 0;
  }

  /** Ends a former connection first: there is only one. */
  async connectDevice(id: string): Promise<void> {
    this.scanner.release();
    const former = this.connections.filter(({ hasEnded }) => !hasEnded);
    const appearance = this.scanner.appearanceOf(id);
    const peripheral = { id, name: appearance.name ?? null };
    const connection = new DeviceConnection(this.radio, peripheral, {
      report: (event) => this.connectionEvents.next(event),
      openSession: ({ uuid }, send, messageTime) =>
        uuid === PROXY_SERVICE.uuid
          ? new ProxySession(send, {
              messageTime,
              client: () => this.client,
              heard: () => this.heard.next(),
              rxReceived: this.received,
              surroundings: () => this.surroundings,
              knownProxies: this.knownProxies,
            })
          : new ProvisioningSession(send, appearance),
      diagnose: (message, cause) => this.diagnose(message, cause),
    });
    this.connections = [...former, connection];
    if (former.length > 0) await Promise.all(former.map((other) => other.disconnect()));
    const { refreshServices } = this;
    this.refreshServices = false;
    await connection.open(refreshServices);
  }

  async disconnect(): Promise<void> {
    await this.connection?.disconnect();
  }

  /** Lets the connected, unprovisioned device show itself. An event tells its capabilities. */
  identifyNode(networkKey: string, attentionSeconds: number, uuid: string): void {
    this.provisioningStep(async (session) => {
      const { client } = this;
      if (!client || !equalBytes(client.networkKey, Uint8Array.from(fromHex(networkKey)))) {
        throw new Error('The network is not the current one');
      }
      const data = await session.identify(attentionSeconds, uuid);
      client.dismiss(uuid);
      return { type: 'PROVISIONING_CAPABILITIES', data };
    });
  }

  /** Makes the identified device a node. An event tells its address and device key. */
  startProvisioningWithNoOOB(): void {
    this.provisioningStep(async (session) => {
      const { client } = this;
      if (!client) throw new Error('There is no network');
      const node = await session.provision(client, (admitted) =>
        this.provisioningEvents.next({ type: 'PROVISIONING_ADMITTED', data: identityOf(admitted) }),
      );
      this.client?.addNode(node);
      return { type: 'PROVISIONING_COMPLETE', data: identityOf(node) };
    });
  }

  /** The address of the node that the phone is connected to. */
  get proxy(): number | undefined {
    return this.session instanceof ProxySession ? this.session.proxy : undefined;
  }

  /** Whether the phone hears everything that is said in the mesh. */
  get hearsAll(): boolean {
    return this.session instanceof ProxySession && this.session.hearsAll;
  }

  /** Whether each message takes its time, and so does the answer. */
  get isSlow(): boolean {
    return this.session instanceof ProxySession && this.session.isSlow;
  }

  /** Switches act on other groups than before. */
  groupsChanged(): void {
    if (this.session instanceof ProxySession) void this.session.groupsChanged();
  }

  /** Has the proxy say something, if it is there. No device hears of that. */
  callProxy(): void {
    if (this.session instanceof ProxySession) void this.session.call();
  }

  generateKey = (): string => toHex(randomBytes(16));

  private get connection(): DeviceConnection | undefined {
    return this.connections.at(-1);
  }

  private get session(): DeviceSession | undefined {
    return this.connection?.session;
  }

  /** After a failure the device takes no further step: the next attempt needs a new connection. */
  private async provisioningStep(
    step: (session: ProvisioningSession) => Promise<ProvisioningEvent>,
  ): Promise<void> {
    const { connection, session } = this;
    try {
      if (!(session instanceof ProvisioningSession)) throw new Error('No device waits to be provisioned');
      this.provisioningEvents.next(await step(session));
    } catch (error) {
      this.diagnose('Provisioning failed', error);
      const hasLinkEnded = session instanceof ProvisioningSession && session.hasEnded;
      if (hasLinkEnded) return;
      this.provisioningEvents.next({ type: 'PROVISIONING_FAILED' });
      if (session instanceof ProvisioningSession) await connection?.disconnect();
    }
  }

  private get proxySession(): ProxySession {
    if (!(this.session instanceof ProxySession)) throw new Error('There is no connection to the mesh');
    return this.session;
  }

  private async sendToProxy(pdu: ProxyPdu): Promise<void> {
    await this.proxySession.sendMessage(pdu);
  }

  private handleMessage(message: AccessEnvelope): void {
    const { source, destination, pdu } = message;
    this.received.next(message);
    const type = MeshMessageType.AccessMessageReceived;
    this.messageEvents.next({ type, source, destination, data: { accessPdu: Array.from(pdu) } });
  }

  private diagnose(message: string, cause: unknown): void {
    this.onDiagnostic?.(message, cause);
  }
}

const identityOf = ({ address, deviceKey }: ProvisionedNode) => ({
  source: address,
  deviceKey: toHex(deviceKey),
});
