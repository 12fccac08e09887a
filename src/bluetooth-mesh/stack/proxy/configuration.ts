/*
 * Turns the requests and answers about a proxy's filter into sealed network PDUs and back.
 * Encoding puts an opcode and its parameters into a control message with TTL 0 and destination 0;
 * decoding opens the PDU, checks these marks and only then reads the payload. What doesn't fit
 * comes back as `undefined`, so callers have no errors to catch for a wrong opcode or length.
 */
import { bigEndian, concat, readBigEndian } from '../bytes';
import type { IvIndex } from '../network-layer/IvIndex';
import type { NetworkKeys } from '../network-layer/NetworkKeys';
import { decodeNetworkPdu, encodeNetworkPdu, type NetworkMessage } from '../network-layer/NetworkMessage';
import type { SequenceNumbers } from '../network-layer/SequenceNumbers';

/** By which addresses a proxy chooses the messages that it hands on to its client. */
export const FilterType = { AcceptList: 0, RejectList: 1 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

export type ProxyConfiguration =
  | { type: 'set filter'; filter: FilterType }
  | { type: 'add' | 'remove'; addresses: number[] }
  | { type: 'status'; filter: FilterType; size: number };

interface Sender {
  readonly keys: NetworkKeys;
  readonly ivIndex: IvIndex;
  readonly sequence: SequenceNumbers;
}

/** These messages never go further than the link between client and proxy. */
export function encodeProxyConfiguration(
  { keys, ivIndex, sequence }: Sender,
  source: number,
  message: ProxyConfiguration,
): Uint8Array {
  // Read once, because the sequence number has to be taken under the same IV index that the PDU is
  // sealed with.
  const index = ivIndex.forSending;
  return encodeNetworkPdu(
    {
      keys,
      ivIndex: index,
      isControl: true,
      ttl: 0,
      sequence: sequence.take(index),
      source,
      destination: 0,
      payload: encode(message),
    },
    'proxy configuration',
  );
}

export function decodeProxyConfiguration(
  { keys, ivIndex }: Omit<Sender, 'sequence'>,
  pdu: Uint8Array,
  accepts: (message: NetworkMessage) => boolean = () => true,
): ProxyConfiguration | undefined {
  const message = decodeNetworkPdu(pdu, keys, ivIndex.forReceived, 'proxy configuration');
  // `accepts` comes last: a callback that remembers sequence numbers, as the proxy server's does,
  // must not see messages that failed the other checks. It still runs before the payload is
  // decoded.
  const isFit = message?.isControl && message.destination === 0 && accepts(message);
  return isFit ? decode(message.payload) : undefined;
}

function encode(message: ProxyConfiguration): Uint8Array {
  switch (message.type) {
    case 'set filter':
      return Uint8Array.of(0, message.filter);
    case 'add':
    case 'remove':
      return concat([message.type === 'add' ? 1 : 2], ...message.addresses.map((it) => bigEndian(it, 2)));
    case 'status':
      return concat([3, message.filter], bigEndian(message.size, 2));
  }
}

function decode(payload: Uint8Array): ProxyConfiguration | undefined {
  const [opcode, filter] = payload;
  if (opcode === 1 || opcode === 2) {
    // An odd byte at the end is ignored: 6 bytes give floor(5 / 2) = 2 addresses, at offsets 1 and
    // 3. The opcode alone gives an empty list.
    const count = Math.floor((payload.length - 1) / 2);
    const addresses = Array.from({ length: count }, (_, i) => readBigEndian(payload, 1 + 2 * i, 2));
    return { type: opcode === 1 ? 'add' : 'remove', addresses };
  }
  // Only after add and remove, whose second byte is half of an address and no filter. An empty
  // payload ends here too.
  if (filter !== FilterType.AcceptList && filter !== FilterType.RejectList) return undefined;
  if (opcode === 0 && payload.length === 2) return { type: 'set filter', filter };
  if (opcode === 3 && payload.length === 4)
    return { type: 'status', filter, size: readBigEndian(payload, 2, 2) };
  return undefined;
}
