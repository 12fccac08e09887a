import type { KeyValueStore } from '@/platform/keyValueStore';
import { isGroup } from '../stack/addresses';
import { IvIndex } from '../stack/network-layer/IvIndex';
import { NetworkKeys } from '../stack/network-layer/NetworkKeys';
import {
  decodeNetworkPdu,
  encodeNetworkPdu,
  type NetworkMessage,
} from '../stack/network-layer/NetworkMessage';
import { firstSequenceNumber, SequenceNumbers } from '../stack/network-layer/SequenceNumbers';
import { decodeSecureBeacon, encodeSecureBeacon } from '../stack/network-layer/secureBeacon';
import type { ProvisioningData } from '../stack/provisioning/ProvisioningData';
import {
  decodeProxyConfiguration,
  encodeProxyConfiguration,
  type ProxyConfiguration,
} from '../stack/proxy/configuration';
import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import { type AccessEnvelope, type OutgoingAccess, Transport } from '../stack/transport-layer/Transport';
import { applicationKey, deviceKey, type TransportKey } from '../stack/transport-layer/TransportKey';
import { fromHex, toHex } from '../values/bytes';
import type { NetworkId } from '../values/NetworkId';
import { freeAddress } from './freeAddress';
import type { ImportedNetwork, ImportedNode } from './ImportedNetwork';
import { NetworkMemory } from './NetworkMemory';
import { PerhapsJoined, type PerhapsJoinedDevice } from './PerhapsJoined';
import type { ProvisionedNode } from './ProvisioningSession';

interface MeshClientHost {
  /** To the proxy; rejects without one. */
  send(pdu: ProxyPdu): Promise<void>;
  received(message: AccessEnvelope): void;
  /** Somebody tells a device or a group something. */
  overheard(message: AccessEnvelope): void;
  diagnose(message: string, cause: unknown): void;
}

/** What a proxy has said, or handed on. */
export type Heard =
  | ({ type: 'message' } & Pick<NetworkMessage, 'source' | 'ttl'>)
  /** `correction` is for a proxy that has missed a change of the IV index. */
  | { type: 'beacon'; correction?: ProxyPdu }
  /** The phone's own message. */
  | { type: 'echo' }
  /** How many addresses are on its list. */
  | { type: 'filter status'; proxy: number; size: number };

/** A proxy repeats each segment on the air several times. Many need longer for that, which the phone finds out. */
const SHORTEST_INTERVAL = 60;
const NEXT_TO_PROXY = 2;
/** Message numbers of some weeks. */
const LEAP = 0x8000;

/** The phone as a member of one network, which it reaches through whatever proxy it is connected to. */
export class MeshClient {
  private readonly memory: NetworkMemory;
  private readonly sender: { keys: NetworkKeys; ivIndex: IvIndex; sequence: SequenceNumbers };
  private readonly transport: Transport;
  private hasLeapt = false;
  private readonly perhapsJoined: PerhapsJoined;
  readonly #network: ImportedNetwork;
  readonly #deviceKeys = new Map<number, TransportKey>();
  readonly #applicationKeys: Set<TransportKey>;

  constructor(
    network: ImportedNetwork,
    store: KeyValueStore,
    private readonly host: MeshClientHost,
  ) {
    const { address } = network;
    const keys = NetworkKeys.from(network.networkKey);
    const memory = new NetworkMemory(store, keys.id.toString(), (error) =>
      host.diagnose('The phone refuses to store what it knows of the network', error),
    );
    this.memory = memory;
    const nodes = network.nodes.map((node) => ({
      ...node,
      elementCount: Math.max(node.elementCount, memory.elementCountAt(node.address)),
    }));
    // Without its key, a known device can't be told from a later one at its address.
    memory.rememberDevices(nodes.filter((node) => node.deviceKey || !memory.elementCountAt(node.address)));
    this.perhapsJoined = new PerhapsJoined(store, keys.id.toString());
    this.#network = { ...network, nodes };
    this.#applicationKeys = new Set(network.applicationKeys.map(applicationKey));
    for (const node of nodes) this.rememberKey(node);
    this.sender = {
      keys,
      ivIndex: new IvIndex(memory.iv, memory.setIv),
      sequence: new SequenceNumbers(
        memory.sequence(address),
        (sequence) => memory.setSequence(address, sequence),
        firstSequenceNumber,
      ),
    };
    this.transport = new Transport(
      {
        ...this.sender,
        replay: memory.replay,
        owns: (other) => other === address,
        // Whatever passes the proxy may change what the phone shows.
        listensTo: () => true,
        labelsOf: () => [],
        transportKeys: (source, aid) => this.transportKeys(source, aid),
        transmit: (message) => host.send({ type: ProxyPduType.NetworkPdu, bytes: encodeNetworkPdu(message) }),
        received: (message) => {
          const { destination, key } = message;
          if (key.aid !== undefined) host.overheard(message);
          if (destination === address || isGroup(destination)) host.received(message);
        },
      },
      SHORTEST_INTERVAL,
    );
  }

  get id(): NetworkId {
    return this.sender.keys.id;
  }

  /** The phone's own. */
  get address(): number {
    return this.#network.address;
  }

  /** How many messages can still leave from its address. */
  get messagesLeft(): number {
    const { sequence, ivIndex } = this.sender;
    return sequence.left(ivIndex.forSending);
  }

  get networkKey(): Uint8Array {
    return this.#network.networkKey;
  }

  get applicationKey(): Uint8Array | undefined {
    return this.#network.applicationKeys[0];
  }

  /** Of the nodes that it can ask for something. */
  get knownNodes(): number[] {
    return [...this.#deviceKeys.keys()];
  }

  /** Without its keys. */
  nodeAt(address: number): Omit<ImportedNode, 'deviceKey'> | undefined {
    const node = this.#network.nodes.find(
      (known) => address >= known.address && address < known.address + known.elementCount,
    );
    if (!node) return undefined;
    const { deviceKey: _secret, ...visible } = node;
    return visible;
  }

  /**
   * Settles when the message has left the phone. Answers will come under the same key. What is for a neighbour of the proxy, no
   * other node passes on.
   */
  async send(
    destination: number,
    pdu: Uint8Array,
    isDeviceKey: boolean,
    keyBytes: Uint8Array,
    takeTurn: OutgoingAccess['takeTurn'],
    isForNeighbour = false,
  ): Promise<void> {
    const key = isDeviceKey ? deviceKey(keyBytes) : applicationKey(keyBytes);
    if (isDeviceKey) this.#deviceKeys.set(destination, key);
    else this.#applicationKeys.add(key);
    const ttl = isForNeighbour ? NEXT_TO_PROXY : undefined;
    await this.transport.send({ source: this.#network.address, destination, pdu, key, takeTurn, ttl });
  }

  /** The same under the key of a known node. If it isn't next to the proxy, it doesn't hear that: nobody passes it on. */
  async ask(node: number, pdu: Uint8Array, takeTurn: OutgoingAccess['takeTurn']): Promise<void> {
    const key = this.#deviceKeys.get(node);
    if (!key) throw new Error('The phone has no key of the node');
    await this.transport.send({
      source: this.address,
      destination: node,
      pdu,
      key,
      takeTurn,
      ttl: NEXT_TO_PROXY,
    });
  }

  /** Whether parts of a long message to the phone are here already. */
  isReceivingFrom(address: number): boolean {
    return this.transport.isReceiving(address, this.#network.address);
  }

  /** Answers what the PDU was, when it proved to be of this network. */
  receive({ type, bytes }: ProxyPdu): Heard | undefined {
    const { keys, ivIndex } = this.sender;
    if (type === ProxyPduType.NetworkPdu) {
      const message = decodeNetworkPdu(bytes, keys, ivIndex.forReceived);
      if (!message) return undefined;
      this.transport.receive(message);
      const { source, ttl } = message;
      return source === this.#network.address ? { type: 'echo' } : { type: 'message', source, ttl };
    }
    if (type === ProxyPduType.Beacon) {
      const beacon = decodeSecureBeacon(keys, bytes);
      if (!beacon) return undefined;
      ivIndex.follow(beacon);
      const correction = ivIndex.correctionOf(beacon);
      return {
        type: 'beacon',
        correction: correction && { type, bytes: encodeSecureBeacon(keys, correction) },
      };
    }
    if (type !== ProxyPduType.Configuration) return undefined;
    let proxy = 0;
    const status = decodeProxyConfiguration(this.sender, bytes, (message) => {
      proxy = message.source;
      return this.isNewStatus(message);
    });
    if (status?.type !== 'status') return undefined;
    return { type: 'filter status', proxy, size: status.size };
  }

  /** A recorded one would pass for a proxy that answers. */
  private isNewStatus(message: NetworkMessage): boolean {
    const { replay } = this.memory;
    const isNew = replay.isLatest(message.source, message);
    if (isNew) replay.remember('configuration', message.source, message);
    return isNew;
  }

  /** Tells the proxy what to hand on. It always answers with the size of its list. */
  filterRequest(message: ProxyConfiguration): ProxyPdu | undefined {
    try {
      const bytes = encodeProxyConfiguration(this.sender, this.#network.address, message);
      return { type: ProxyPduType.Configuration, bytes };
    } catch (error) {
      // The device is not to blame, so the connection to it stays.
      this.host.diagnose('There is no message number to ask the proxy with', error);
      return undefined;
    }
  }

  /**
   * For a proxy that takes the phone's messages for old ones: it has heard higher numbers, of which the phone
   * has lost its memory. Once it has leapt, numbers aren't the reason any more, and slow proxies must not cost any with each
   * connection.
   */
  leapAhead(): void {
    if (!this.hasLeapt) this.hasLeapt = this.sender.sequence.skip(LEAP);
  }

  /** What a new device gets to become a node; nothing when no addresses are left for it. */
  provisioningData(elementCount: number): ProvisioningData | undefined {
    const { networkKey, networkKeyIndex } = this.#network;
    const nodes = [...this.#network.nodes, ...this.perhapsJoined.devices];
    const address = freeAddress({ ...this.#network, nodes }, elementCount, this.memory.rememberedAddresses());
    if (address === undefined) return undefined;
    this.memory.rememberDevices([{ address, elementCount }]);
    return { networkKey, networkKeyIndex, iv: this.sender.ivIndex.current, address };
  }

  /** How slow the proxy seemed the last time. */
  slownessOf = (proxy: number): number | undefined => this.memory.slownessOf(proxy);
  /** The same of most others. */
  get usualSlowness(): number | undefined {
    return this.memory.usualSlowness;
  }
  rememberSlowness = (proxy: number, slowness: number): void => this.memory.rememberSlowness(proxy, slowness);

  admit({ deviceKey: key, ...device }: ProvisionedNode): void {
    this.perhapsJoined.add({ ...device, deviceKey: toHex(key), joinedAt: Date.now() });
  }

  dismiss(uuid: string): void {
    this.forgetPerhapsJoined((device) => device.uuid === uuid);
  }

  get perhapsJoinedDevices(): PerhapsJoinedDevice[] {
    return this.perhapsJoined.devices;
  }

  settlePerhapsJoined(address: number, hasJoined: boolean): void {
    const device = this.perhapsJoined.devices.find((known) => known.address === address);
    if (device && hasJoined) {
      this.addNode({ ...device, deviceKey: Uint8Array.from(fromHex(device.deviceKey)) });
    }
    this.forgetPerhapsJoined((known) => known.address === address);
  }

  /** Its key stays among those of the perhaps joined: nobody else may have stored it yet. */
  addNode(node: ImportedNode): void {
    if (!this.nodeAt(node.address)) this.#network.nodes.push(node);
    this.rememberKey(node);
    this.memory.rememberDevices([node]);
  }

  /** Before another client takes over the same network. */
  saveNow(): void {
    this.memory.saveReplayList();
  }

  /** Gives up messages under way. */
  stop(): void {
    this.transport.stop();
  }

  private forgetPerhapsJoined(isSettled: (device: PerhapsJoinedDevice) => boolean): void {
    try {
      this.perhapsJoined.remove(isSettled);
    } catch (error) {
      this.host.diagnose('The phone refuses to store which devices have joined', error);
    }
  }

  private rememberKey({ address, deviceKey: key }: ImportedNode): void {
    if (key) this.#deviceKeys.set(address, deviceKey(key));
  }

  private transportKeys(source: number, aid: number | undefined): TransportKey[] {
    if (aid !== undefined) return [...this.#applicationKeys].filter((key) => key.aid === aid);
    const key = this.#deviceKeys.get(source);
    return key ? [key] : [];
  }
}
