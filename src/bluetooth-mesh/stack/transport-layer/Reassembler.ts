/*
 * Collects the segments of incoming messages by route, that is by source and destination, and
 * hands each message on once all its parts are here. A segment either repeats the route's last
 * complete message, which at most earns another confirmation, or goes to the running reassembly,
 * or starts a new one. Timers of a running reassembly report what has arrived so far and end it
 * when nothing new comes. Both maps are bounded and rely on insertion order to push out their
 * oldest entry.
 */
import type { MicLength } from '../../crypto/toolbox';
import type { NetworkMessage } from '../network-layer/NetworkMessage';
import { isLater, type MessageNumber } from '../network-layer/ReplayList';
import { decodeSegment, SEGMENT_LENGTH, type Segment } from './lowerPdu';

/** A message put together of its segments, still sealed. */
export interface AssembledMessage extends MessageNumber {
  /** One of its segments, for addresses and network. */
  origin: NetworkMessage;
  header: number;
  micLength: MicLength;
  sealed: Uint8Array;
}

interface ReassemblerHost {
  /**
   * Asked once for each reassembly, before it starts, not for each segment.
   */
  isNew(source: number, number: MessageNumber, destination: number): boolean;
  acknowledge(origin: NetworkMessage, seqZero: number, block: number): void;
  complete(message: AssembledMessage): void;
}

interface Reassembly extends MessageNumber {
  first: Segment;
  parts: (Uint8Array | undefined)[];
  /** One bit for each segment that is here. */
  block: number;
  heardAt: number;
  acknowledgmentTimer?: ReturnType<typeof setTimeout>;
  giveUpTimer?: ReturnType<typeof setTimeout>;
}

interface Completion extends MessageNumber {
  block: number;
  confirmedAt: number;
}

const MOST_AT_ONCE = 32;
/** After which a sender that lacks a confirmation has repeated its segments. */
const LONGEST_PAUSE = 1000;
const GIVE_UP_AFTER = 10_000;
/** Whoever missed a confirmation repeats many segments, and one more confirmation answers them all. */
const CONFIRMATION_PAUSE = 150;

/** Collects segments, tells senders what is missing, and forgets messages that never get complete. */
export class Reassembler {
  private readonly running = new Map<string, Reassembly>();
  /** The latest complete message of each route: its sender may have missed the confirmation. */
  private readonly complete = new Map<string, Completion>();

  constructor(private readonly host: ReassemblerHost) {}

  accept(message: NetworkMessage): void {
    const segment = decodeSegment(message.payload);
    if (!segment) return;
    // With `seqZero` 0x1ff0, a segment sent as 0x2001 is 0x11 past the first one, so the number is
    // 0x1ff0 again, although the low 13 bits have wrapped in between.
    const number = sealedUnder(message, segment.seqZero);
    // Sequence 5 with `seqZero` 10 would need a first segment numbered -8182, which no sender can
    // have used.
    if (number.sequence < 0) return;
    const route = routeOf(message);
    const done = this.complete.get(route);
    if (done && isSame(done, number)) {
      if (Date.now() - done.confirmedAt < CONFIRMATION_PAUSE) return;
      done.confirmedAt = Date.now();
      this.host.acknowledge(message, segment.seqZero, done.block);
      return;
    }

    let reassembly = this.running.get(route);
    // A later message replaces an unfinished one of the same route. Segments of an earlier one get
    // past this branch, but fail `isSame` below and are ignored.
    if (!reassembly || isLater(number, reassembly)) {
      if (!this.host.isNew(message.source, number, message.destination)) return;
      reassembly = this.start(route, number, segment);
    }
    if (isSame(reassembly, number) && belongs(segment, reassembly.first)) {
      this.add(route, reassembly, segment, message);
    }
  }

  /**
   * True for a second after the latest segment of an unfinished message, repeated segments
   * included.
   */
  isReceiving(source: number, destination: number): boolean {
    const reassembly = this.running.get(routeOf({ source, destination }));
    return reassembly !== undefined && Date.now() - reassembly.heardAt < LONGEST_PAUSE;
  }

  /**
   * Keeps `complete`, so repeats of finished messages are still confirmed afterwards.
   */
  stop(): void {
    for (const route of [...this.running.keys()]) this.drop(route);
  }

  private start(route: string, number: MessageNumber, first: Segment): Reassembly {
    this.drop(route);
    // The first key is the reassembly that started longest ago, however recently it got a segment.
    if (this.running.size >= MOST_AT_ONCE) this.drop(this.running.keys().next().value!);
    const reassembly: Reassembly = {
      ...number,
      first,
      parts: Array(first.last + 1).fill(undefined),
      block: 0,
      heardAt: Date.now(),
    };
    this.running.set(route, reassembly);
    return reassembly;
  }

  private add(route: string, reassembly: Reassembly, segment: Segment, message: NetworkMessage): void {
    reassembly.heardAt = Date.now();
    // A repeated segment counts as a sign of life in `heardAt`, but doesn't put off giving up.
    if (reassembly.parts[segment.index]) return;
    reassembly.parts[segment.index] = segment.bytes;
    // `1 << 31` is negative in JavaScript; `>>> 0` turns the result into the unsigned 0x80000000.
    reassembly.block = (reassembly.block | (1 << segment.index)) >>> 0;
    const { parts, block, first, ivIndex, sequence } = reassembly;
    // `every` skips holes, so this relies on `parts` having been filled with `undefined`; a bare
    // `Array(n)` would look complete after its first segment.
    if (parts.every((part) => part)) {
      // Dropping first cancels the pending partial confirmation, and remembering the completion
      // before the host is called lets a repeat that arrives meanwhile find it.
      this.drop(route);
      this.rememberComplete(route, { ivIndex, sequence, block, confirmedAt: Date.now() });
      this.host.acknowledge(message, first.seqZero, block);
      const { header, micLength } = first;
      const sealed = join(parts as Uint8Array[]);
      this.host.complete({ origin: message, ivIndex, sequence, header, micLength, sealed });
      return;
    }
    clearTimeout(reassembly.giveUpTimer);
    reassembly.giveUpTimer = setTimeout(() => this.drop(route), GIVE_UP_AFTER);
    // `??=` keeps a timer that is already running, so a steady stream of segments can't postpone
    // the report. With a TTL of 5 it comes after 150 + 250 = 400 ms, and it reads `block` only
    // then.
    reassembly.acknowledgmentTimer ??= setTimeout(
      () => {
        reassembly.acknowledgmentTimer = undefined;
        this.host.acknowledge(message, first.seqZero, reassembly.block);
      },
      150 + 50 * message.ttl,
    );
  }

  private drop(route: string): void {
    const reassembly = this.running.get(route);
    clearTimeout(reassembly?.acknowledgmentTimer);
    clearTimeout(reassembly?.giveUpTimer);
    this.running.delete(route);
  }

  private rememberComplete(route: string, message: Completion): void {
    // Setting an existing key would leave it at its old place in the map; deleting it first makes
    // the order that of completion.
    this.complete.delete(route);
    if (this.complete.size >= MOST_AT_ONCE) this.complete.delete(this.complete.keys().next().value!);
    this.complete.set(route, message);
  }
}

const routeOf = ({ source, destination }: Pick<NetworkMessage, 'source' | 'destination'>): string =>
  `${source}>${destination}`;

/** The number of the first segment: the latest one, up to this segment's own, that ends in `seqZero`. */
const sealedUnder = ({ ivIndex, sequence }: NetworkMessage, seqZero: number): MessageNumber => ({
  ivIndex,
  sequence: sequence - ((sequence - seqZero) & 0x1fff),
});

const isSame = (a: MessageNumber, b: MessageNumber): boolean =>
  a.ivIndex === b.ivIndex && a.sequence === b.sequence;

/**
 * Keeps a segment with the same number but another header, count or MIC length from being mixed
 * into the message.
 */
const belongs = (segment: Segment, first: Segment): boolean =>
  segment.header === first.header && segment.last === first.last && segment.micLength === first.micLength;

function join(parts: Uint8Array[]): Uint8Array {
  // Only the last part may be shorter than `SEGMENT_LENGTH`; the others are placed by their index.
  const joined = new Uint8Array((parts.length - 1) * SEGMENT_LENGTH + parts.at(-1)!.length);
  for (const [index, part] of parts.entries()) joined.set(part, index * SEGMENT_LENGTH);
  return joined;
}
