import type { MicLength } from '../../crypto/toolbox';
import { isUnicast, isVirtual } from '../addresses';
import { concat } from '../bytes';
import type { IvIndex } from '../network-layer/IvIndex';
import type { NetworkKeys } from '../network-layer/NetworkKeys';
import type { NetworkMessage } from '../network-layer/NetworkMessage';
import type { ReplayList } from '../network-layer/ReplayList';
import type { SequenceNumbers } from '../network-layer/SequenceNumbers';
import { type AccessContext, openAccess, sealAccess } from './accessSecurity';
import {
  accessHeader,
  aidOf,
  decodeAcknowledgment,
  encodeAcknowledgment,
  encodeSegment,
  isSegment,
  MOST_SEGMENTS,
  SEGMENT_LENGTH,
} from './lowerPdu';
import { Pace } from './Pace';
import { type AssembledMessage, Reassembler } from './Reassembler';
import { SegmentSender } from './SegmentSender';
import type { TransportKey } from './TransportKey';

/** An access message on its way between two elements. `pdu` is opcode and parameters, never changed. */
export interface AccessEnvelope {
  source: number;
  destination: number;
  key: TransportKey;
  pdu: Uint8Array;
  /** The label UUID behind a virtual destination. */
  label?: Uint8Array;
}

export interface OutgoingAccess extends AccessEnvelope {
  ttl?: number;
  /** 8 makes forging harder and the message longer. */
  micLength?: MicLength;
  /**
   * Settles when the message may leave, or its next part, so many milliseconds after the last one. False: nobody wants it any
   * more. Devices don't wait.
   */
  takeTurn?(pause?: number): Promise<boolean>;
}

/** What the transport layer needs to know of the device that it serves. */
export interface TransportHost {
  readonly keys: NetworkKeys;
  readonly ivIndex: IvIndex;
  readonly sequence: SequenceNumbers;
  readonly replay: ReplayList;
  owns(address: number): boolean;
  /** Whether messages to this group concern the device. */
  listensTo(group: number): boolean;
  labelsOf(virtualAddress: number): readonly Uint8Array[];
  /** The keys that may fit a message: the device key without `aid`, else application keys. */
  transportKeys(source: number, aid: number | undefined): Iterable<TransportKey>;
  transmit(message: NetworkMessage): Promise<void> | void;
  received(message: AccessEnvelope): void;
}

const LONGEST_WHOLE_MESSAGE = 15;
const LONGEST_MESSAGE = MOST_SEGMENTS * SEGMENT_LENGTH;
const DEFAULT_TTL = 7;
const UNICAST_ROUNDS = 5;
const GROUP_ROUNDS = 3;

/** Seals access messages, splits long ones, and does the reverse for those that arrive. */
export class Transport {
  private readonly reassembler: Reassembler;
  private readonly sending = new Map<string, SegmentSender>();
  /** Segmented messages to one destination leave one after the other. */
  private readonly queues = new Map<string, Promise<void>>();
  private readonly pace: Pace;
  private stops = 0;

  constructor(
    private readonly host: TransportHost,
    /** Milliseconds between two segments at least. */
    shortestInterval = 0,
  ) {
    this.pace = new Pace(shortestInterval);
    this.reassembler = new Reassembler({
      isNew: (source, number, destination) => host.replay.isNew('segmented', source, number, destination),
      acknowledge: (origin, seqZero, block) => {
        // A lost confirmation is made up for: the sender repeats its segments.
        this.acknowledge(origin, seqZero, block).catch(() => {});
      },
      complete: (message) => this.deliverAssembled(message),
    });
  }

  /** Settles when the message has left; with a long one, when the receiver has it or won't answer. */
  async send(message: OutgoingAccess): Promise<void> {
    const { source, destination, pdu, micLength = 4 } = message;
    const length = pdu.length + micLength;
    if (pdu.length === 0 || length > LONGEST_MESSAGE) throw new RangeError('Unfit message length');
    const { takeTurn } = message;
    const { stops } = this;
    // Its turn may come in the very moment in which all are given up, and the numbers are another one's from then on.
    const giveUpIfStopped = () => {
      if (stops !== this.stops) throw new Error('The message was given up');
    };
    if (length <= LONGEST_WHOLE_MESSAGE && micLength === 4) {
      if (takeTurn && !(await takeTurn())) return;
      giveUpIfStopped();
      return this.sendWhole(message);
    }

    const route = `${source}>${destination}`;
    const turn = (this.queues.get(route) ?? Promise.resolve()).then(async () => {
      giveUpIfStopped();
      if (takeTurn && !(await takeTurn())) return;
      giveUpIfStopped();
      await this.sendInSegments(message);
    });
    const end = turn
      .catch(() => {})
      .then(() => {
        if (this.queues.get(route) === end) this.queues.delete(route);
      });
    this.queues.set(route, end);
    return turn;
  }

  receive(message: NetworkMessage): void {
    const { source, destination, payload, isControl } = message;
    const { host } = this;
    if (!host.owns(destination) && !host.listensTo(destination)) return;
    if (!isUnicast(source) || host.owns(source)) return;
    if (isSegment(payload)) {
      if (!isControl) this.reassembler.accept(message);
      return;
    }
    if (isControl) this.receiveControl(message);
    else if (host.replay.isNew('whole', source, message, destination)) this.deliverWhole(message);
  }

  isReceiving(source: number, destination: number): boolean {
    return this.reassembler.isReceiving(source, destination);
  }

  /** Gives up every message under way, and those that wait for their turn. */
  stop(): void {
    this.stops++;
    this.reassembler.stop();
    for (const sender of this.sending.values()) sender.stop();
  }

  private async sendWhole(message: OutgoingAccess): Promise<void> {
    const { source, destination, key, pdu, ttl = DEFAULT_TTL, label } = message;
    const ivIndex = this.host.ivIndex.forSending;
    const sequence = this.host.sequence.take(ivIndex);
    const context = { ivIndex, sequence, source, destination, micLength: 4, label } as const;
    const payload = concat([accessHeader(key.aid)], sealAccess(key, context, pdu));
    await this.transmit({ ivIndex, isControl: false, ttl, sequence, source, destination, payload });
  }

  private async sendInSegments(message: OutgoingAccess): Promise<void> {
    const { source, destination, key, pdu, ttl = DEFAULT_TTL, micLength = 4, label } = message;
    const ivIndex = this.host.ivIndex.forSending;
    const first = this.host.sequence.take(ivIndex);
    const context = { ivIndex, sequence: first, source, destination, micLength, label };
    const sealed = sealAccess(key, context, pdu);
    const count = Math.ceil(sealed.length / SEGMENT_LENGTH);
    const seqZero = first & 0x1fff;
    let unusedFirst: number | undefined = first;

    const sender = new SegmentSender({
      count,
      rounds: isUnicast(destination) ? UNICAST_ROUNDS : GROUP_ROUNDS,
      pace: this.pace,
      takeTurn: message.takeTurn,
      patience: 200 + 50 * ttl,
      transmit: (index) => {
        const sequence = unusedFirst ?? this.host.sequence.take(ivIndex);
        unusedFirst = undefined;
        const bytes = sealed.subarray(index * SEGMENT_LENGTH, (index + 1) * SEGMENT_LENGTH);
        const header = accessHeader(key.aid);
        const payload = encodeSegment({ header, micLength, seqZero, index, last: count - 1, bytes });
        return this.transmit({ ivIndex, isControl: false, ttl, sequence, source, destination, payload });
      },
    });
    const id = `${source}>${destination}/${seqZero}`;
    this.sending.set(id, sender);
    try {
      await sender.run();
    } finally {
      this.sending.delete(id);
    }
  }

  private receiveControl(message: NetworkMessage): void {
    const { source, destination, payload } = message;
    const { replay } = this.host;
    const acknowledgment = decodeAcknowledgment(payload);
    if (!acknowledgment || !replay.isNew('control', source, message, destination)) return;
    replay.remember('control', source, message, destination);
    const { seqZero, block } = acknowledgment;
    this.sending.get(`${destination}>${source}/${seqZero}`)?.acknowledge(block);
  }

  private deliverWhole(message: NetworkMessage): void {
    const { payload, source, destination, ivIndex, sequence } = message;
    const context = { ivIndex, sequence, source, destination, micLength: 4 } as const;
    this.deliver(aidOf(payload[0]!), context, payload.subarray(1), message);
  }

  private deliverAssembled({ origin, header, sealed, ivIndex, sequence, micLength }: AssembledMessage): void {
    const { source, destination } = origin;
    this.deliver(aidOf(header), { ivIndex, sequence, source, destination, micLength }, sealed);
  }

  private deliver(
    aid: number | undefined,
    context: AccessContext,
    sealed: Uint8Array,
    whole?: NetworkMessage,
  ): void {
    const { host } = this;
    const { source, destination } = context;
    for (const label of labels(host, destination)) {
      for (const key of host.transportKeys(source, aid)) {
        const pdu =
          whole && !label
            ? openOnce(whole, key, () => openAccess(key, context, sealed))
            : openAccess(key, { ...context, label }, sealed);
        if (!pdu || pdu.length === 0) continue;
        host.replay.remember(whole ? 'whole' : 'segmented', source, context, destination);
        host.received({ source, destination, key, pdu, label });
        return;
      }
    }
  }

  private async acknowledge(origin: NetworkMessage, seqZero: number, block: number): Promise<void> {
    if (!this.host.owns(origin.destination)) return;
    const ivIndex = this.host.ivIndex.forSending;
    await this.transmit({
      ivIndex,
      isControl: true,
      ttl: DEFAULT_TTL,
      sequence: this.host.sequence.take(ivIndex),
      source: origin.destination,
      destination: origin.source,
      payload: encodeAcknowledgment({ seqZero, block }),
    });
  }

  private transmit(message: Omit<NetworkMessage, 'keys'>): Promise<void> | void {
    return this.host.transmit({ ...message, keys: this.host.keys });
  }
}

const NO_LABEL = [undefined];

const labels = (host: TransportHost, destination: number): readonly (Uint8Array | undefined)[] =>
  isVirtual(destination) ? host.labelsOf(destination) : NO_LABEL;

type Opened = Map<TransportKey, Uint8Array | undefined>;
const opened = new WeakMap<NetworkMessage, Opened>();

/** A group message that many simulated nodes receive is decrypted by the first of them. */
function openOnce(
  message: NetworkMessage,
  key: TransportKey,
  open: () => Uint8Array | undefined,
): Uint8Array | undefined {
  const results: Opened = opened.get(message) ?? new Map();
  opened.set(message, results);
  if (!results.has(key)) results.set(key, open());
  return results.get(key);
}
