export interface MessageNumber {
  ivIndex: number;
  sequence: number;
}

/**
 * Each form counts by itself: a short message may overtake the segments of an earlier one, a confirmation both, and
 * what a proxy says to its own client comes by another way than the rest.
 */
const FORMS = ['whole', 'segmented', 'control', 'configuration'] as const;
export type MessageForm = (typeof FORMS)[number];

/** What a sender has said since it was silent last. */
interface Talk {
  heardAt: number;
  /** The latest number before. */
  start: MessageNumber;
  byDestination: Map<number, MessageNumber>;
}

const NONE: MessageNumber = { ivIndex: -1, sequence: -1 };

/** Remembers the latest message of each sender, so that a recorded one can't be played again. */
export class ReplayList {
  private readonly latest: Map<string, MessageNumber>;
  private readonly talks = new Map<string, Talk>();

  constructor(
    entries: Iterable<[sender: string, number: MessageNumber]> = [],
    private readonly changed: () => void = () => {},
    /**
     * Who also hears what isn't meant for them lets messages to one destination overtake those to another, until
     * their sender has been silent for so many milliseconds.
     */
    private readonly silence = 0,
  ) {
    this.latest = new Map(entries);
  }

  /** A message in segments has the number of its first one. */
  isNew(form: MessageForm, source: number, number: MessageNumber, destination = 0): boolean {
    const id = sender(form, source);
    const latest = this.latest.get(id);
    if (!latest || isLater(number, latest)) return true;
    const talk = this.talkOf(id);
    const former = talk?.byDestination.get(destination) ?? talk?.start;
    return former !== undefined && isLater(number, former);
  }

  /** Over a link of its own, nothing overtakes anything. */
  isLatest(source: number, number: MessageNumber): boolean {
    return FORMS.every((form) => {
      const latest = this.latest.get(sender(form, source));
      return !latest || isLater(number, latest);
    });
  }

  remember(form: MessageForm, source: number, { ivIndex, sequence }: MessageNumber, destination = 0): void {
    const number = { ivIndex, sequence };
    if (!this.isNew(form, source, number, destination)) return;
    const id = sender(form, source);
    const latest = this.latest.get(id);
    if (this.silence > 0) {
      const talk = this.talkOf(id) ?? { heardAt: 0, start: latest ?? NONE, byDestination: new Map() };
      talk.byDestination.set(destination, number);
      this.talks.set(id, Object.assign(talk, { heardAt: Date.now() }));
    }
    if (latest && !isLater(number, latest)) return;
    this.latest.set(id, number);
    this.changed();
  }

  /** For addresses that have gone to another device, which counts anew. */
  forget(address: number, count: number): void {
    for (let i = 0; i < count; i++) {
      for (const form of FORMS) {
        this.latest.delete(sender(form, address + i));
        this.talks.delete(sender(form, address + i));
      }
    }
    this.changed();
  }

  entries = (): [string, MessageNumber][] => [...this.latest];

  private talkOf(id: string): Talk | undefined {
    const talk = this.talks.get(id);
    return talk && Date.now() - talk.heardAt < this.silence ? talk : undefined;
  }
}

const sender = (form: MessageForm, source: number): string => `${form} ${source}`;

export const isLater = (a: MessageNumber, b: MessageNumber): boolean =>
  a.ivIndex > b.ivIndex || (a.ivIndex === b.ivIndex && a.sequence > b.sequence);
