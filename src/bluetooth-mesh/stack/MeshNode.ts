import { fromHex, toHex } from '../values/bytes';
import { ALL_NODES } from './addresses';
import { equalBytes } from './bytes';
import { IvIndex } from './network-layer/IvIndex';
import { NetworkKeys } from './network-layer/NetworkKeys';
import type { NetworkMessage } from './network-layer/NetworkMessage';
import { ReplayList } from './network-layer/ReplayList';
import { SequenceNumbers, type SequenceState } from './network-layer/SequenceNumbers';
import { encodeSecureBeacon, type SecureBeacon } from './network-layer/secureBeacon';
import { virtualAddress } from './network-layer/virtualAddress';
import { type OutgoingAccess, Transport } from './transport-layer/Transport';
import { applicationKey, deviceKey, type TransportKey } from './transport-layer/TransportKey';

/** Everything that must outlive a restart, in a form that JSON can hold. It contains the keys. */
export interface MeshNodeState {
  /** Of the first element; the others follow it. */
  address: number;
  elementCount: number;
  networkKey: string;
  deviceKey: string;
  applicationKeys: { index: number; key: string }[];
  iv: SecureBeacon;
  sequence: SequenceState;
}

/** The index of an application key, or the key that only the provisioner shares. */
export type NodeKey = number | 'device';

export interface NodeMessage {
  /** The sending element. */
  source: number;
  destination: number;
  /** Opcode and parameters; other receivers may hold the same array. */
  pdu: Uint8Array;
  key: NodeKey;
  /** Of a virtual destination. */
  label?: Uint8Array;
}

export interface MeshNodeHost {
  /** Puts a message on the air. The next part of a long one waits until that is done. */
  transmit(message: NetworkMessage): Promise<void> | void;
  received(message: NodeMessage): void;
  /** Must have stored the new state when it returns: the node relies on it from then on. */
  stateChanged(state: MeshNodeState): void;
}

/** A provisioned device below its models: keys, addresses, encryption and segmentation. */
export class MeshNode {
  /** Groups and virtual addresses whose messages the node takes, beside those to all nodes. */
  readonly subscriptions = new Set<number>();
  readonly keys: NetworkKeys;
  readonly ivIndex: IvIndex;
  readonly sequence: SequenceNumbers;
  readonly replay = new ReplayList();
  private readonly transport: Transport;
  private readonly labels: Uint8Array[] = [];
  readonly #deviceKey: TransportKey;
  #state: MeshNodeState;
  #applicationKeys: { index: number; key: TransportKey }[] = [];

  constructor(
    state: MeshNodeState,
    private readonly host: MeshNodeHost,
  ) {
    this.#state = state;
    this.#deviceKey = deviceKey(Uint8Array.from(fromHex(state.deviceKey)));
    this.readApplicationKeys();
    this.keys = NetworkKeys.from(Uint8Array.from(fromHex(state.networkKey)));
    this.ivIndex = new IvIndex({ ...state.iv, isConfirmed: true }, ({ ivIndex, isIvUpdating }) =>
      this.change({ iv: { ivIndex, isIvUpdating } }),
    );
    this.sequence = new SequenceNumbers(state.sequence, (sequence) => this.change({ sequence }));
    this.transport = new Transport({
      keys: this.keys,
      ivIndex: this.ivIndex,
      sequence: this.sequence,
      replay: this.replay,
      owns: (address) => this.owns(address),
      listensTo: (group) => this.listensTo(group),
      labelsOf: (address) => this.labels.filter((label) => virtualAddress(label) === address),
      transportKeys: (_source, aid) => this.transportKeys(aid),
      transmit: (message) => host.transmit(message),
      received: ({ source, destination, key, pdu, label }) =>
        host.received({ source, destination, pdu, label, key: this.nameOf(key) }),
    });
  }

  get state(): MeshNodeState {
    return this.#state;
  }

  owns(address: number): boolean {
    return address >= this.#state.address && address < this.#state.address + this.#state.elementCount;
  }

  /** The node's own elements hear it too, if it is meant for them. Rejects when the node doesn't have the key. */
  async send(message: NodeMessage & Pick<OutgoingAccess, 'ttl' | 'micLength'>): Promise<void> {
    const key = this.keyNamed(message.key);
    const { source, destination, pdu, label } = message;
    if (this.owns(destination) || this.listensTo(destination)) {
      queueMicrotask(() => this.host.received({ source, destination, pdu, label, key: message.key }));
    }
    if (!this.owns(destination)) await this.transport.send({ ...message, key });
  }

  /** Takes everything that is on the air and picks what concerns the node. */
  receive(message: NetworkMessage): void {
    const { keys, ivIndex } = message;
    if (keys === this.keys && ivIndex === this.ivIndex.forReceived(ivIndex & 1))
      this.transport.receive(message);
  }

  addApplicationKey(index: number, key: Uint8Array): void {
    const others = this.#state.applicationKeys.filter((known) => known.index !== index);
    this.change({ applicationKeys: [...others, { index, key: toHex(key) }] });
    this.readApplicationKeys();
  }

  removeApplicationKey(index: number): void {
    this.change({ applicationKeys: this.#state.applicationKeys.filter((known) => known.index !== index) });
    this.readApplicationKeys();
  }

  /** Answers the virtual address that stands for the label. */
  subscribeToLabel(label: Uint8Array): number {
    const address = virtualAddress(label);
    this.subscriptions.add(address);
    if (!this.labels.some((known) => equalBytes(known, label))) this.labels.push(label);
    return address;
  }

  /** Tells the state of the network to whoever holds its key. */
  beacon(): Uint8Array {
    return encodeSecureBeacon(this.keys, this.ivIndex.current);
  }

  /** Gives up messages under way, as when the power goes. */
  stop(): void {
    this.transport.stop();
  }

  private listensTo(group: number): boolean {
    return group === ALL_NODES || this.subscriptions.has(group);
  }

  private transportKeys(aid: number | undefined): TransportKey[] {
    if (aid === undefined) return [this.#deviceKey];
    return this.#applicationKeys.map(({ key }) => key).filter((key) => key.aid === aid);
  }

  private keyNamed(name: NodeKey): TransportKey {
    const key =
      name === 'device' ? this.#deviceKey : this.#applicationKeys.find(({ index }) => index === name)?.key;
    if (!key) throw new Error(`The node has no application key ${name}`);
    return key;
  }

  private nameOf(key: TransportKey): NodeKey {
    return this.#applicationKeys.find((known) => known.key === key)?.index ?? 'device';
  }

  private readApplicationKeys(): void {
    this.#applicationKeys = this.#state.applicationKeys.map(({ index, key }) => ({
      index,
      key: applicationKey(Uint8Array.from(fromHex(key))),
    }));
  }

  private change(change: Partial<MeshNodeState>): void {
    const state = { ...this.#state, ...change };
    this.host.stateChanged(state);
    this.#state = state;
  }
}
