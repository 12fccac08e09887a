export interface MessageNumber {
  ivIndex: number;
  sequence: number;
}

/** Remembers the latest message of each sender, so that a recorded one can't be played again. */
export class ReplayList {
  private readonly latest: Map<number, MessageNumber>;

  constructor(
    entries: Iterable<[source: number, number: MessageNumber]> = [],
    private readonly changed: () => void = () => {},
  ) {
    this.latest = new Map(entries);
  }

  isNew(source: number, number: MessageNumber): boolean {
    const latest = this.latest.get(source);
    return !latest || isLater(number, latest);
  }

  remember(source: number, { ivIndex, sequence }: MessageNumber): void {
    if (!this.isNew(source, { ivIndex, sequence })) return;
    this.latest.set(source, { ivIndex, sequence });
    this.changed();
  }

  /** For addresses that have gone to another device, which counts anew. */
  forget(address: number, count: number): void {
    for (let i = 0; i < count; i++) this.latest.delete(address + i);
    this.changed();
  }

  entries = (): [number, MessageNumber][] => [...this.latest];
}

export const isLater = (a: MessageNumber, b: MessageNumber): boolean =>
  a.ivIndex > b.ivIndex || (a.ivIndex === b.ivIndex && a.sequence > b.sequence);
