export interface MessageNumber {
  ivIndex: number;
  sequence: number;
}

/**
 * Each form counts by itself: a short message may overtake the segments of an earlier one, and a confirmation
 * both.
 */
const FORMS = ['whole', 'segmented', 'control'] as const;
export type MessageForm = (typeof FORMS)[number];

/** Remembers the latest message of each sender, so that a recorded one can't be played again. */
export class ReplayList {
  private readonly latest: Map<string, MessageNumber>;

  constructor(
    entries: Iterable<[sender: string, number: MessageNumber]> = [],
    private readonly changed: () => void = () => {},
  ) {
    this.latest = new Map(entries);
  }

  /** A message in segments has the number of its first one. */
  isNew(form: MessageForm, source: number, number: MessageNumber): boolean {
    const latest = this.latest.get(sender(form, source));
    return !latest || isLater(number, latest);
  }

  /** Over a link of its own, nothing overtakes anything. */
  isLatest(source: number, number: MessageNumber): boolean {
    return FORMS.every((form) => this.isNew(form, source, number));
  }

  remember(form: MessageForm, source: number, { ivIndex, sequence }: MessageNumber): void {
    if (!this.isNew(form, source, { ivIndex, sequence })) return;
    this.latest.set(sender(form, source), { ivIndex, sequence });
    this.changed();
  }

  /** For addresses that have gone to another device, which counts anew. */
  forget(address: number, count: number): void {
    for (let i = 0; i < count; i++) for (const form of FORMS) this.latest.delete(sender(form, address + i));
    this.changed();
  }

  entries = (): [string, MessageNumber][] => [...this.latest];
}

const sender = (form: MessageForm, source: number): string => `${form} ${source}`;

export const isLater = (a: MessageNumber, b: MessageNumber): boolean =>
  a.ivIndex > b.ivIndex || (a.ivIndex === b.ivIndex && a.sequence > b.sequence);
