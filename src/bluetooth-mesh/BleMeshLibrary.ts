import {
  delay,
  filter,
  firstValueFrom,
  map,
  Subject,
  TimeoutError,
  take,
  takeUntil,
  throwIfEmpty,
} from 'rxjs';
import { appBridge } from './appBridge';
import type { GivenNumbers } from './client/GivenNumbers';
import type { PerhapsJoinedDevice } from './client/PerhapsJoined';
import type { Surroundings } from './client/ProxySession';
import type { MeshBridge } from './MeshBridge';
import type { AccessMessage } from './messages/AccessMessage';
import { Messages } from './messages/Messages';
import { answerTo } from './messages/opcodes';
import { parseAccessMessage } from './messages/parse';
import { parsePdu } from './messages/pdu';
import { isUnicast } from './stack/addresses';
import { type Bytes, toHex, written } from './values/bytes';
import type { NetworkId } from './values/NetworkId';

export interface MeshReply {
  data: { opcode: number; payload: number[] };
}

/** Answers the messages of a network without devices. */
export type DemoResponder = (
  message: AccessMessage,
  destination: number,
  useDeviceKey: boolean,
  key: Bytes,
) => Promise<AccessMessage | undefined>;

type SendArguments = Parameters<MeshBridge['send']>;

const REPLY_TIMEOUT = 5000;

/** What the app knows of the mesh: one object for sending, connecting, scanning and provisioning. */
export class BleMeshLibrary {
  /** Set while a demo network is open. */
  demoResponder: DemoResponder | undefined;

  constructor(private readonly bridge: MeshBridge = appBridge) {}

  get rxScan() {
    return this.bridge.rxScan;
  }

  get rxConnectionEventsShared() {
    return this.bridge.rxConnectionEventsShared;
  }

  get rxManagerEventsShared() {
    return this.bridge.rxManagerEventsShared;
  }

  get rxProvisioningEventsShared() {
    return this.bridge.rxProvisioningEventsShared;
  }

  get rxTold() {
    return this.bridge.rxTold;
  }

  get rxHeard() {
    return this.bridge.rxHeard;
  }

  get rxIsScanning() {
    return this.bridge.rxIsScanning;
  }

  /** Of the network that the app has open. */
  set surroundings(surroundings: Surroundings) {
    this.bridge.surroundings = surroundings;
  }

  /** Switches act on other groups than before. */
  groupsChanged = (): void => this.bridge.groupsChanged();

  /** Otherwise the phone hears what is for itself, for all, and for some groups. */
  get hearsAll(): boolean {
    return this.bridge.hearsAll;
  }

  /** Whether devices need several times as long as usual to answer. */
  get isSlow(): boolean {
    return this.bridge.isSlow;
  }

  /** The address of the node that the phone is connected to. What is for that one alone keeps nobody waiting. */
  get proxy(): number | undefined {
    return this.bridge.proxy;
  }

  /** Those that wait are given up when another network is imported, or the same with another address of the phone. */
  get isSending(): boolean {
    return this.bridge.isSending;
  }

  /** Devices ignore whatever else the phone would say from its address, until the IV index of the network changes. */
  get messagesLeft(): number {
    return this.bridge.network?.messagesLeft ?? Number.POSITIVE_INFINITY;
  }

  /** Whoever is there answers by `rxHeard`. */
  callProxy = (): void => this.bridge.callProxy();

  checkBluetoothEnabled = (): Promise<boolean> => this.bridge.checkBluetoothEnabled();
  checkLocationEnabled = (): Promise<boolean> => this.bridge.checkLocationEnabled();
  enableLocationService = (): Promise<void> => this.bridge.enableLocationService();

  /** The outcome shows in the connection events. */
  connectDevice = (id: string): Promise<void> => this.bridge.connectDevice(id);
  disconnect = (): Promise<void> => this.bridge.disconnect();

  identifyNode = (networkKey: string, attentionSeconds: number, uuid: string): void =>
    this.bridge.identifyNode(networkKey, attentionSeconds, uuid);

  startProvisioningWithNoOOB = (): void => this.bridge.startProvisioningWithNoOOB();

  /** Whether that is the current network. */
  isIn = (networkId: NetworkId): boolean => this.bridge.network?.id.toString() === networkId.toString();

  /**
   * Devices that have got their keys from this phone, until somebody has stored these, too. If the link ended just
   * then, such a device is a node if it advertises the network, or its identity at the address; if it advertises 1827
   * with its UUID, it is none. The list outlives restarts. A device leaves it by `settlePerhapsJoined`, and when it is
   * provisioned anew.
   */
  get perhapsJoinedDevices(): PerhapsJoinedDevice[] {
    return this.bridge.network?.perhapsJoinedDevices ?? [];
  }

  /** With `hasJoined`, the device is a node from now on, as after its provisioning. */
  settlePerhapsJoined = (address: number, hasJoined: boolean): void =>
    this.bridge.network?.settlePerhapsJoined(address, hasJoined);

  /** For a network that leaves the phone: no key of its devices stays behind. */
  forgetPerhapsJoinedIn = (networkId: NetworkId): void => this.bridge.forgetPerhapsJoinedIn(networkId);

  /** 32 hexadecimal digits. */
  generateKey = async (): Promise<string> => this.bridge.generateKey();

  /** Rejects a text that doesn't fit, and stays with the former network then. */
  asyncImportJson = (json: string): Promise<void> => this.bridge.importNetwork(json);

  /**
   * The address under which the devices of a network know the phone, and it can go on counting its messages. Without
   * one, as after a new installation, it has to take an address that nobody has used: for hours the devices would
   * take its messages for old ones.
   */
  ownAddressIn = (networkId: NetworkId): number | undefined => this.bridge.ownAddressIn(networkId);

  /** Whether a device of the network has had that key there, as far as this phone knows. */
  hasKnownKey = (...key: Parameters<MeshBridge['hasKnownKey']>): boolean => this.bridge.hasKnownKey(...key);

  /** What nothing new in a network may get, also after the app has forgotten it. */
  numbersGivenIn = (networkId: NetworkId): GivenNumbers => this.bridge.numbersGivenIn(networkId);

  /** Called before a network leaves the phone as a file. The stack writes everything down at once anyway. */
  suspend = async (): Promise<void> => {};

  /** Settles when the message has been handed to the proxy, or to the devices of a demo network. */
  asyncSendAccessMessageUnacknowledged = async (...parameters: SendArguments): Promise<void> => {
    if (!this.demoResponder) return this.bridge.send(...parameters);
    const [destination, opcode, payload, useDeviceKey, key] = parameters;
    const message = parseAccessMessage(opcode, written(payload));
    if (message) await this.demoResponder(message, destination, useDeviceKey, key);
  };

  /** Settles with the destination's answer; if the message has none that is known, with whatever it says next. */
  async asyncSendAccessMessage(...message: SendArguments): Promise<MeshReply> {
    const [destination, opcode, payload, useDeviceKey, key, wish] = message;
    const answer = answerTo(opcode);
    const turn = new Subject<void>();
    const begun = () => {
      turn.next();
      wish?.begun?.();
    };
    const reply = firstValueFrom(
      this.bridge.rxReceived.pipe(
        filter(({ source, destination: to }) => source === destination && isUnicast(to)),
        map(({ pdu }) => parsePdu(pdu)),
        filter((data) => data !== undefined),
        filter((data) => answer === undefined || data.opcode === answer),
        // The time begins with its turn.
        takeUntil(turn.pipe(take(1), delay(REPLY_TIMEOUT))),
        throwIfEmpty(() => new TimeoutError()),
      ),
    );
    const sent = this.bridge.send(destination, opcode, payload, useDeviceKey, key, { ...wish, begun });
    const [data] = await Promise.all([reply, sent.finally(() => turn.next())]);
    return { data };
  }

  /** Whether parts of a long message are here already. */
  isReceivingFrom = (address: number): boolean => this.bridge.network?.isReceivingFrom(address) ?? false;

  /** Reads a property that every device of the current network shows to its users. */
  async asyncGetGenericUserProperty(address: number, key: number) {
    const applicationKey = this.bridge.network?.applicationKey;
    if (!applicationKey) throw new Error('The network has no application key');
    const { opcode, payload } = Messages.GenericUserPropertyGet(key);
    const { data } = await this.asyncSendAccessMessage(address, opcode.value, payload, false, applicationKey);
    const [, , access, ...value] = data.payload;
    const type = 'onGenericUserPropertyStatusReceived';
    return { source: address, type, data: { key, access, data: toHex(value) } };
  }

  /** Leaves the current network and answers keys for a new one. */
  async asyncResetNetwork(): Promise<{ networkKey: string; applicationKey: string }> {
    this.bridge.leaveNetwork();
    return { networkKey: this.bridge.generateKey(), applicationKey: this.bridge.generateKey() };
  }

  /** The sender of demo networks: resolves with the answer, or with nothing. */
  async sendAccessMessage(...message: Parameters<DemoResponder>): Promise<AccessMessage | undefined> {
    return this.demoResponder?.(...message);
  }

  /** What the current network knows of the node at an address, without its keys. */
  async getNodeDescription(address: number): Promise<string | undefined> {
    const node = this.bridge.network?.nodeAt(address);
    return node && JSON.stringify(node);
  }
}
