import type { MeshNode } from '../MeshNode';
import { decodeNetworkPdu, encodeNetworkPdu, type NetworkMessage } from '../network-layer/NetworkMessage';
import { decodeProxyConfiguration, encodeProxyConfiguration, FilterType } from './configuration';
import { type ProxyPdu, ProxyPduType } from './ProxyPdu';

interface ProxyServerHost {
  /** To the client. */
  send(pdu: ProxyPdu): void;
  /** To the other nodes. */
  relay(message: NetworkMessage): void;
}

/** The device side of a proxy connection: lets one client take part in the mesh through a node. */
export class ProxyServer {
  private filter: FilterType = FilterType.AcceptList;
  private readonly addresses = new Set<number>();

  constructor(
    private readonly node: MeshNode,
    private readonly host: ProxyServerHost,
  ) {}

  start(): void {
    this.host.send({ type: ProxyPduType.Beacon, bytes: this.node.beacon() });
  }

  receive({ type, bytes }: ProxyPdu): void {
    if (type === ProxyPduType.NetworkPdu) this.takeFromClient(bytes);
    if (type === ProxyPduType.Configuration) this.configure(bytes);
  }

  /** Offers a message of the mesh to the client. */
  offer(message: NetworkMessage): void {
    if (this.node.owns(message.destination)) return;
    const isListed = this.addresses.has(message.destination);
    if (message.keys !== this.node.keys || isListed !== (this.filter === FilterType.AcceptList)) return;
    this.host.send({ type: ProxyPduType.NetworkPdu, bytes: encodeNetworkPdu(message) });
  }

  private takeFromClient(pdu: Uint8Array): void {
    const message = decodeNetworkPdu(pdu, this.node.keys, this.node.ivIndex.forReceived);
    if (!message) return;
    if (this.filter === FilterType.AcceptList) this.addresses.add(message.source);
    else this.addresses.delete(message.source);
    this.node.receive(message);
    if (message.ttl > 1 && !this.node.owns(message.destination)) this.host.relay(message);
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
        if (message.type === 'add') this.addresses.add(address);
        else this.addresses.delete(address);
      }
    }
    const status = { type: 'status', filter: this.filter, size: this.addresses.size } as const;
    const bytes = encodeProxyConfiguration(this.node, this.node.state.address, status);
    this.host.send({ type: ProxyPduType.Configuration, bytes });
  }
}
