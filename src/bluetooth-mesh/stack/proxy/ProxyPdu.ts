import { concat } from '../bytes';

/** What a GATT link to a mesh device carries. */
export const ProxyPduType = {
  NetworkPdu: 0,
  Beacon: 1,
  Configuration: 2,
  Provisioning: 3,
} as const;
export type ProxyPduType = (typeof ProxyPduType)[keyof typeof ProxyPduType];

export interface ProxyPdu {
  type: ProxyPduType;
  bytes: Uint8Array;
}

const WHOLE = 0x00;
const FIRST = 0x40;
const MIDDLE = 0x80;
const LAST = 0xc0;
const INVALID = 0x3f;

/** Longer than any PDU of the four types. */
const LONGEST = 128;

/** Cuts a PDU into writes of at most `length` bytes. */
export function splitProxyPdu({ type, bytes }: ProxyPdu, length: number): Uint8Array[] {
  const size = length - 1;
  if (bytes.length <= size) return [concat([WHOLE | type], bytes)];
  const parts: Uint8Array[] = [];
  for (let start = 0; start < bytes.length; start += size) {
    const position = start === 0 ? FIRST : start + size >= bytes.length ? LAST : MIDDLE;
    parts.push(concat([position | type], bytes.subarray(start, start + size)));
  }
  return parts;
}

/** Puts the parts of PDUs together again, and drops what doesn't fit. */
export class ProxyPduReader {
  private partial: ProxyPdu | undefined;

  read(part: Uint8Array): ProxyPdu | undefined {
    const before = this.partial;
    this.partial = undefined;
    const header = part[0] ?? INVALID;
    const type = (header & 0x3f) as ProxyPduType;
    const position = header & 0xc0;
    if (type > ProxyPduType.Provisioning) return undefined;
    if (position === WHOLE) return { type, bytes: part.slice(1) };

    const isFirst = position === FIRST;
    if (!isFirst && before?.type !== type) return undefined;
    const bytes = isFirst ? part.slice(1) : concat(before!.bytes, part.subarray(1));
    if (bytes.length > LONGEST) return undefined;
    if (position === LAST) return { type, bytes };
    this.partial = { type, bytes };
    return undefined;
  }
}

/** Milliseconds that a radio may take to confirm a write. Some forget to, and the rest has to go on then. */
const WRITE_PATIENCE = 4000;
/** A radio that forgets so many writes one after the other takes no more of them. */
const MOST_FORGOTTEN = 2;

/** One direction of a GATT link: PDUs leave whole and in order, whatever fits into one write. */
export class ProxyPduWriter {
  private last: Promise<void> = Promise.resolve();
  private forgotten = 0;

  constructor(
    private readonly write: (part: Uint8Array) => Promise<void> | void,
    private readonly longestWrite: number,
    /** Only a new link helps. */
    private readonly stuck: () => void = () => {},
  ) {}

  send(pdu: ProxyPdu): Promise<void> {
    const sending = this.last.then(async () => {
      for (const part of splitProxyPdu(pdu, this.longestWrite)) {
        const writing = this.write(part);
        if (writing) await this.confirmation(writing);
      }
    });
    this.last = sending.catch(() => {});
    return sending;
  }

  private async confirmation(writing: Promise<void>): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const limit = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        this.forgotten++;
        reject(new Error('The radio has not confirmed a write'));
        if (this.forgotten === MOST_FORGOTTEN) this.stuck();
      }, WRITE_PATIENCE);
    });
    try {
      await Promise.race([writing, limit]);
      this.forgotten = 0;
    } finally {
      clearTimeout(timer);
    }
  }
}
