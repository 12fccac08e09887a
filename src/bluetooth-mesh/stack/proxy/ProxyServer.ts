import { ALL_NODES, isUnicast } from '../addresses';
import type { MeshNode } from '../MeshNode';
import { decodeNetworkPdu, encodeNetworkPdu, type NetworkMessage } from '../network-layer/NetworkMessage';
import { decodeSecureBeacon } from '../network-layer/secureBeacon';
import { decodeProxyConfiguration, encodeProxyConfiguration, FilterType } from './configuration';
import { type ProxyPdu, ProxyPduType } from './ProxyPdu';

/**
 * How proxies differ. Some keep a message to a single device from the air if their client hears it as well, as if nobody
 * else could be meant: only what the node says itself, or also what it passes on for the client and for others. Addresses
 * for which the filter has no room are dropped without a word. `memory` is for messages, as `MeshAir` tells.
 */
export const proxyKinds = {
  /** ESP-IDF 4.0 to 5.1, Zephyr until 2.4. */
  old: { speaksToAll: false, passesOnToAll: false, room: 3, memory: 10 },
  /** Zephyr 2.5 to 3.3. */
  newer: { speaksToAll: false, passesOnToAll: true, room: 3, memory: 10 },
  /** Nordic's SDK. */
  sound: { speaksToAll: true, passesOnToAll: true, room: 32, memory: 32 },
};
export type ProxyKind = keyof typeof proxyKinds;

interface ProxyServerHost {
  /** To the client. */
  send(pdu: ProxyPdu): void;
  /** To the other nodes, and to the client itself if it wants to hear such messages: `offer` tells. */
  relay(message: NetworkMessage): void;
}

/** The device side of a proxy connection: lets one client take part in the mesh through a node. */
export class ProxyServer {
  private filter: FilterType = FilterType.AcceptList;
  private readonly addresses = new Set<number>();

  constructor(
    private readonly node: MeshNode,
    private readonly host: ProxyServerHost,
    private readonly kind: ProxyKind = 'sound',
  ) {}

  start(): void {
    this.host.send({ type: ProxyPduType.Beacon, bytes: this.node.beacon() });
  }

  receive({ type, bytes }: ProxyPdu): void {
    if (type === ProxyPduType.NetworkPdu) this.takeFromClient(bytes);
    if (type === ProxyPduType.Beacon) this.follow(bytes);
    if (type === ProxyPduType.Configuration) this.configure(bytes);
  }

  /** Offers a message of the mesh to the client. Answers whether it is for the air, too. */
  offer(message: NetworkMessage): boolean {
    const { source, destination } = message;
    if (!this.isHeard(destination)) return true;
    this.host.send({ type: ProxyPduType.NetworkPdu, bytes: encodeNetworkPdu(message) });
    const { speaksToAll, passesOnToAll } = proxyKinds[this.kind];
    return !isUnicast(destination) || (this.node.owns(source) ? speaksToAll : passesOnToAll);
  }

  private isHeard(destination: number): boolean {
    const isListed = this.addresses.has(destination);
    return this.filter === FilterType.AcceptList ? isListed || destination === ALL_NODES : !isListed;
  }

  /** Its client then hears what the node believes. */
  private follow(bytes: Uint8Array): void {
    const { keys, ivIndex } = this.node;
    const beacon = decodeSecureBeacon(keys, bytes);
    if (!beacon) return;
    ivIndex.follow(beacon);
    this.start();
  }

  private takeFromClient(pdu: Uint8Array): void {
    const message = decodeNetworkPdu(pdu, this.node.keys, this.node.ivIndex.forReceived);
    if (!message) return;
    if (this.filter === FilterType.AcceptList) this.add(message.source);
    else this.addresses.delete(message.source);
    this.node.receive(message);
    if (message.ttl > 1 && !this.node.owns(message.destination))
      this.host.relay({ ...message, ttl: message.ttl - 1 });
  }

  private add(address: number): void {
    if (this.addresses.size < proxyKinds[this.kind].room) this.addresses.add(address);
  }

  /** A recorded request must not change what the client hears. */
  private isNew(request: NetworkMessage): boolean {
    const { replay } = this.node;
    const isNew = replay.isLatest(request.source, request);
    if (isNew) replay.remember('control', request.source, request);
    return isNew;
  }

  private configure(pdu: Uint8Array): void {
    const message = decodeProxyConfiguration(this.node, pdu, (request) => this.isNew(request));
    if (!message || message.type === 'status') return;
    if (message.type === 'set filter') {
      this.filter = message.filter;
      this.addresses.clear();
    } else {
      for (const address of message.addresses) {
        if (message.type === 'add') this.add(address);
        else this.addresses.delete(address);
      }
    }
    const status = { type: 'status', filter: this.filter, size: this.addresses.size } as const;
    const bytes = encodeProxyConfiguration(this.node, this.node.state.address, status);
    this.host.send({ type: ProxyPduType.Configuration, bytes });
  }
}
