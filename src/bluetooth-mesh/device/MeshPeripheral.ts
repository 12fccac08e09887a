import { randomBytes } from '@/platform/random';
import type { Advertisement } from '../bearer/GattRadio';
import { type MeshService, PROVISIONING_SERVICE, PROXY_SERVICE } from '../bearer/gattServices';
import type { GattPeripheral, GattServer, PhoneLink } from '../bearer/MemoryRadio';
import { MESSAGE_TIME } from '../client/Turns';
import { bigEndian, concat } from '../stack/bytes';
import { MeshNode, type MeshNodeState, type NodeMessage } from '../stack/MeshNode';
import type { NetworkMessage } from '../stack/network-layer/NetworkMessage';
import { beProvisioned, type Provisioned } from '../stack/provisioning/beProvisioned';
import { ProvisioningDialogue } from '../stack/provisioning/ProvisioningDialogue';
import { type ProxyPdu, ProxyPduReader, ProxyPduType, ProxyPduWriter } from '../stack/proxy/ProxyPdu';
import { type ProxyKind, ProxyServer, proxyKinds } from '../stack/proxy/ProxyServer';
import { toHex } from '../values/bytes';
import type { AirReceiver, MeshAir } from './MeshAir';

export interface MeshPeripheralOptions {
  id: string;
  name: string;
  /** 16 bytes. */
  uuid: Uint8Array;
  air: MeshAir;
  elementCount(): number;
  /** A message for one of the node's elements or groups. */
  received(message: NodeMessage): void;
  /** Must have stored the state when it returns; nothing means that the device belongs to no network. */
  stateChanged(state: MeshNodeState | undefined): void;
  /** Draws attention for some seconds while the device is being provisioned. */
  identify?(seconds: number): void;
  /** Without it, the proxy is sound. While a phone is connected, it is what it was when that came. */
  proxyKind?(): ProxyKind;
}

const LONGEST_NOTIFICATION = 20;
const FAIR_SIGNAL = -60;

/** A mesh device as phones and other nodes meet it, from its first advertisement to its life as a proxy. */
export class MeshPeripheral implements GattPeripheral, AirReceiver {
  readonly id: string;
  readonly name: string;
  /** A silent device doesn't advertise, so that phones can't find it. */
  isSilent = false;
  private ownNode: MeshNode | undefined;
  private link: PhoneLink | undefined;
  private proxy: ProxyServer | undefined;
  private showsIdentity = false;

  constructor(
    private readonly options: MeshPeripheralOptions,
    state?: MeshNodeState,
  ) {
    this.id = options.id;
    this.name = options.name;
    if (state) this.ownNode = this.createNode(state);
  }

  /** Nothing while the device belongs to no network. */
  get node(): MeshNode | undefined {
    return this.ownNode;
  }

  get memory(): number {
    return proxyKinds[this.options.proxyKind?.() ?? 'sound'].memory;
  }

  advertisement(): Omit<Advertisement, 'id'> | undefined {
    if (this.isSilent || this.link) return undefined;
    const { name } = this;
    const service = this.service.uuid;
    const data = this.ownNode ? this.proxyIdentification(this.ownNode) : concat(this.options.uuid, [0, 0]);
    return {
      name,
      localName: name,
      rssi: FAIR_SIGNAL,
      serviceUuids: [service],
      serviceData: { [service]: data },
    };
  }

  accept(link: PhoneLink): GattServer | undefined {
    if (this.link) return undefined;
    this.link = link;
    const { uuid, dataIn, dataOut } = this.service;
    const writer = new ProxyPduWriter((part) => link.notify(dataOut, part), LONGEST_NOTIFICATION);
    const send = (pdu: ProxyPdu) => {
      writer.send(pdu).catch(() => {});
    };
    const session = this.ownNode ? this.serveProxy(this.ownNode, send) : this.serveProvisioning(send, link);
    const reader = new ProxyPduReader();
    return {
      services: [uuid],
      // A phone finds out by itself who is slower than usual.
      messageTime: () => Math.min(this.options.air.sendingTime, MESSAGE_TIME),
      listening: (characteristic) => {
        if (characteristic === dataOut) session.start();
      },
      write: (characteristic, value) => {
        const pdu = characteristic === dataIn ? reader.read(value) : undefined;
        if (pdu) session.receive(pdu);
      },
      closed: () => {
        this.link = undefined;
        session.end();
      },
    };
  }

  receive(message: NetworkMessage): void {
    const { ownNode: node } = this;
    if (!node) return;
    node.receive(message);
    const isForOthers = message.ttl > 1 && !node.owns(message.destination) && !node.owns(message.source);
    if (isForOthers && message.keys === node.keys) {
      this.pass(message, () => this.options.air.repeat(message, this));
    }
  }

  /** Leaves the network, as after a node reset. */
  reset(): void {
    this.options.stateChanged(undefined);
    this.ownNode?.stop();
    this.ownNode = undefined;
    this.disconnect();
  }

  disconnect(): void {
    this.link?.close();
  }

  private get service(): MeshService {
    return this.ownNode ? PROXY_SERVICE : PROVISIONING_SERVICE;
  }

  /** The id of the network and that of the node take turns. */
  private proxyIdentification({ keys, state }: MeshNode): Uint8Array {
    this.showsIdentity = !this.showsIdentity;
    if (this.showsIdentity) return concat([0], keys.id.raw);
    return concat([1], keys.id.nodeIdentity(randomBytes(8), bigEndian(state.address, 2)));
  }

  private serveProxy(node: MeshNode, send: (pdu: ProxyPdu) => void) {
    const relay = (message: NetworkMessage) => void this.transmit(message);
    const proxy = new ProxyServer(node, { send, relay }, this.options.proxyKind?.());
    this.proxy = proxy;
    return {
      start: () => proxy.start(),
      receive: (pdu: ProxyPdu) => proxy.receive(pdu),
      end: () => {
        this.proxy = undefined;
      },
    };
  }

  private serveProvisioning(send: (pdu: ProxyPdu) => void, link: PhoneLink) {
    const { elementCount, identify = () => {} } = this.options;
    const dialogue = new ProvisioningDialogue((bytes) => send({ type: ProxyPduType.Provisioning, bytes }));
    beProvisioned(dialogue, { elementCount: elementCount(), identify }).then(
      (provisioned) => this.join(provisioned, elementCount()),
      // Later, so that the phone still hears the reason. The next attempt needs a new connection.
      () => setTimeout(() => link.close()),
    );
    return {
      start: () => {},
      receive: ({ type, bytes }: ProxyPdu) => {
        if (type === ProxyPduType.Provisioning) dialogue.receive(bytes);
      },
      end: () => dialogue.end('The link has closed'),
    };
  }

  private join({ networkKey, deviceKey, address, iv }: Provisioned, elementCount: number): void {
    const state: MeshNodeState = {
      address,
      elementCount,
      networkKey: toHex(networkKey),
      deviceKey: toHex(deviceKey),
      applicationKeys: [],
      iv,
      sequence: { ivIndex: 0, next: 0 },
    };
    this.options.stateChanged(state);
    this.ownNode = this.createNode(state);
  }

  private createNode(state: MeshNodeState): MeshNode {
    const { received, stateChanged } = this.options;
    return new MeshNode(state, {
      received,
      stateChanged,
      transmit: (message) => this.transmit(message),
    });
  }

  private transmit(message: NetworkMessage): Promise<void> | void {
    return this.pass(message, () => this.options.air.transmit(message, this));
  }

  /** A node that has no room for another message loses it, for its phone as well. */
  private pass(message: NetworkMessage, send: () => Promise<void> | void): Promise<void> | void {
    if (!this.options.air.hasRoom(this)) return;
    if (this.proxy?.offer(message) ?? true) return send();
  }
}
