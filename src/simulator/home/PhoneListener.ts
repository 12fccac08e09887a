/*
 * Decrypts what a phone writes to a proxy and passes on the access messages in it, whoever they
 * are for. Parts are joined to proxy PDUs; beacons update the IV index, and network PDUs go
 * through a transport layer that takes itself for the receiver of each one. The destination of the
 * current message is shared state that the transport's callbacks read.
 */
import type { MeshNodeState } from '@/bluetooth-mesh/stack/MeshNode';
import { IvIndex } from '@/bluetooth-mesh/stack/network-layer/IvIndex';
import { NetworkKeys } from '@/bluetooth-mesh/stack/network-layer/NetworkKeys';
import { decodeNetworkPdu } from '@/bluetooth-mesh/stack/network-layer/NetworkMessage';
import { ReplayList } from '@/bluetooth-mesh/stack/network-layer/ReplayList';
import { SequenceNumbers } from '@/bluetooth-mesh/stack/network-layer/SequenceNumbers';
import { decodeSecureBeacon } from '@/bluetooth-mesh/stack/network-layer/secureBeacon';
import { ProxyPduReader, ProxyPduType } from '@/bluetooth-mesh/stack/proxy/ProxyPdu';
import { type AccessEnvelope, Transport } from '@/bluetooth-mesh/stack/transport-layer/Transport';
import { applicationKey, deviceKey } from '@/bluetooth-mesh/stack/transport-layer/TransportKey';
import { fromHex } from '@/bluetooth-mesh/values/bytes';

const bytesOf = (hex: string): Uint8Array => Uint8Array.from(fromHex(hex));

/** Hears everything that a phone sends through a proxy, also to devices that don't. It knows all their keys. */
export class PhoneListener {
  private readonly reader = new ProxyPduReader();
  private readonly keys: NetworkKeys;
  private readonly ivIndex: IvIndex;
  private readonly transport: Transport;
  private destination = 0;

  constructor(
    proxy: MeshNodeState,
    nodes: () => readonly MeshNodeState[],
    heard: (message: AccessEnvelope) => void,
  ) {
    this.keys = NetworkKeys.from(bytesOf(proxy.networkKey));
    this.ivIndex = new IvIndex({ ...proxy.iv, isConfirmed: true });
    this.transport = new Transport({
      keys: this.keys,
      ivIndex: this.ivIndex,
      sequence: new SequenceNumbers({ ivIndex: 0, next: 0 }, () => {}),
      replay: new ReplayList(),
      // True for whatever message is being handled, so that the transport accepts those to single
      // devices as if they were its own.
      owns: (address) => address === this.destination,
      listensTo: () => true,
      labelsOf: () => [],
      transportKeys: (_source, aid) => {
        // A device answers to one address per element: with address 10 and three elements, 10 to
        // 12 match and 13 doesn't.
        const isReceiver = ({ address, elementCount }: MeshNodeState) =>
          this.destination >= address && this.destination < address + elementCount;
        if (aid === undefined)
          return nodes()
            .filter(isReceiver)
            .map((node) => deviceKey(bytesOf(node.deviceKey)));
        // Asked anew for each message, so keys of devices that joined later count too. Members
        // share keys, hence the set; several different keys may still have the same AID.
        const keys = nodes().flatMap(({ applicationKeys }) => applicationKeys.map(({ key }) => key));
        return [...new Set(keys)].map((key) => applicationKey(bytesOf(key))).filter((key) => key.aid === aid);
      },
      // Stays silent, so the real receiver's acknowledgements are the only ones.
      transmit: () => {},
      received: heard,
    });
  }

  write(part: Uint8Array): void {
    const pdu = this.reader.read(part);
    const beacon = pdu?.type === ProxyPduType.Beacon && decodeSecureBeacon(this.keys, pdu.bytes);
    // Without this, messages sent after a change of the IV index could no longer be decrypted.
    if (beacon) this.ivIndex.follow(beacon);
    if (pdu?.type !== ProxyPduType.NetworkPdu) return;
    const message = decodeNetworkPdu(pdu.bytes, this.keys, this.ivIndex.forReceived);
    if (!message) return;
    // Has to be set before the transport gets the message, since `owns` and `transportKeys`
    // compare with it.
    this.destination = message.destination;
    this.transport.receive(message);
  }

  stop(): void {
    this.transport.stop();
  }
}
