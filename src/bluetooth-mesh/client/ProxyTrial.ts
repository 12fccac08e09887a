import partition from 'lodash/partition';
import sortBy from 'lodash/sortBy';
import type { Observable } from 'rxjs';
import { Messages } from '../messages/Messages';
import { encodePdu, parsePdu } from '../messages/pdu';
import type { AccessEnvelope } from '../stack/transport-layer/Transport';
import type { MeshClient } from './MeshClient';
import { MESSAGE_TIME, SLOWEST, type Turns, type Urgency, type Wish } from './Turns';

/** What was found out about a proxy. */
export interface ProxyTraits {
  /** How many times as long as usual it needs for a message. */
  slowness?: number;
  /** Whether it lets others hear what its phone hears as well. */
  passesOnAll?: boolean;
}

interface ProxyTrialHost {
  readonly client: MeshClient;
  readonly turns: Turns;
  /** Messages to the phone. */
  readonly rxReceived: Observable<AccessEnvelope>;
  /** Changes what the proxy hands on. Answers how many addresses are on its list. */
  changeList(type: 'add' | 'remove', addresses: number[]): Promise<number | undefined>;
}

/** Every node answers these, and nobody else asks for them. */
const QUESTIONS = [
  [Messages.BeaconGet(), Messages.BeaconStatus(0)],
  [Messages.DefaultTTLGet(), Messages.DefaultTTLStatus(0)],
  [Messages.FriendGet(), Messages.FriendStatus(0)],
  [Messages.NetKeyGet(), Messages.NetKeyList([])],
].map(([{ opcode, payload }, answer]) => ({
  pdu: Uint8Array.from(encodePdu(opcode.value, payload)),
  answer: answer.opcode.value,
}));
type Question = (typeof QUESTIONS)[number];
export const QUESTION = QUESTIONS[0]!.pdu;
/** They take turns, also from one connection to the next: an answer to the last one may come seconds late. */
let asked = 0;

/** Milliseconds in which a node answers, also through a slow proxy. */
const ANSWERING_TIME = 2500;
/** With Bluetooth 4, a proxy needs 650 ms for a message. All others are quicker, unless others talk at the same time. */
const QUICK = 600;
/** So many times nobody has talked by chance. */
const PAIRS = 3;
/** The same for a proxy that was quick: whoever makes a group nearby talks for half a minute. */
const PAIRS_OF_QUICK = 4;
/** Milliseconds until it gets another chance. */
const PAUSE = 2000;
const ATTEMPTS = 3;
/** In a large home, most nodes are out of the proxy's own reach. */
const MOST_VAIN = 8;
/** So many answers hardly get lost one after the other. */
const MOST_LOST = 2;

/** Finds out by questions to some nodes what the proxy does with messages. */
export class ProxyTrial {
  private readonly answered = new Set<number>();
  /** Those next to the proxy come first. */
  private nodes: number[];
  /** How many pairs have told nothing. */
  private vain = 0;
  private readonly times: number[] = [];
  /** How often somebody next to the proxy has said nothing in time. */
  private late = 0;
  /** The node to which a bad proxy lets nobody talk at this moment. */
  private listed: number | undefined;

  constructor(
    private readonly host: ProxyTrialHost,
    /** They should answer. */
    nodes: readonly number[],
    /** What it was like before, or what others of its home or all of their types are like. */
    public expected: number | undefined,
  ) {
    // The first ones may be slow themselves, or have no power. Lodash's `shuffle` would keep the `Math.random` that it was
    // loaded with, and no test could repeat what comes of it.
    this.nodes = sortBy(nodes, () => Math.random());
  }

  /** Without one, nothing was found out. */
  get hasAnswers(): boolean {
    return this.answered.size > 0;
  }

  /** How many times as long as usual the proxy needs for a message, as far as was measured. */
  get slowness(): number | undefined {
    const shortest = Math.min(...this.times);
    if (shortest < QUICK) return 1;
    return this.times.length > 0 ? Math.min(shortest / MESSAGE_TIME, SLOWEST) : undefined;
  }

  /** The same, as far as anybody can tell yet. */
  get likelySlowness(): number | undefined {
    const { expected, slowness, late } = this;
    if (expected === 1 && !this.isDoubtful) return 1;
    // Whoever answers, but never in time, has too much to do.
    return slowness ?? (late >= MOST_LOST ? SLOWEST : (expected ?? (this.isOver ? 1 : undefined)));
  }

  /** It was quick, and now it isn't. */
  private get isDoubtful(): boolean {
    const { expected, slowness, times, late } = this;
    return expected === 1 && slowness !== 1 && times.length + late >= PAIRS_OF_QUICK;
  }

  /** Nothing more can be found out about that. */
  get isOver(): boolean {
    const { times, nodes, vain, late, slowness, expected } = this;
    const isVain = vain >= Math.min(nodes.length, MOST_VAIN) && !this.answered.has(nodes[0]!);
    const isSurelySlow = times.length === (expected === 1 ? 2 * PAIRS_OF_QUICK : PAIRS);
    return slowness === 1 || isSurelySlow || nodes.length < 2 || isVain || late === MOST_VAIN;
  }

  /**
   * Asks two nodes at once. The proxy passes on one question after the other, so the time to the second one's answer tells how
   * long it needs for a message. Others may talk at the same time, so the quickest answer counts.
   */
  async measure(): Promise<void> {
    const [second, first, ...rest] = this.nodes;
    if (first === undefined || second === undefined) return;
    const { urgency } = this;
    if (this.isDoubtful) await new Promise((resolve) => setTimeout(resolve, PAUSE));
    const question = this.nextQuestion();
    let firstAnswer: Promise<number | undefined> | undefined;
    const start = await new Promise<number | undefined>((resolve) => {
      firstAnswer = this.ask(first, question, { urgency, begun: () => resolve(Date.now()) });
      void firstAnswer.then(() => resolve(undefined));
    });
    // Whatever else waits must not come between both.
    const end = start && (await this.ask(second, question, { urgency: 'press' }, 0));
    // Only who is next to the proxy can hear that.
    const isNear = (node: number) => this.answered.has(node);
    if (start && end) {
      this.times.push(end - start);
      this.nodes = partition([...rest, first, second], isNear).flat();
      return;
    }
    await firstAnswer;
    if (isNear(second)) this.late += 1;
    else this.vain += 1;
    // It may have lost its power meanwhile.
    this.nodes = [...partition([...rest, first], isNear).flat(), second];
  }

  /** Whether a node hears the phone although the phone wants to hear all that the node is told. */
  async passesOnAll(): Promise<boolean> {
    const { client, changeList } = this.host;
    const candidates = [...this.answered, ...this.nodes.filter((node) => !this.answered.has(node))];
    let attempts = 0;
    for (const node of candidates) {
      this.listed = node;
      const size = await changeList('add', [client.address, node]);
      // On a full list the node isn't entered, and any proxy would pass.
      if (size !== 2) return false;
      const isWanted = () => this.listed === node;
      const begun = () => {
        attempts += 1;
      };
      const hasAnswered = await this.ask(node, this.nextQuestion(), { urgency: 'press', isWanted, begun });
      await this.unlist(node);
      if (hasAnswered) return true;
      if (attempts === ATTEMPTS) break;
    }
    return false;
  }

  /** Somebody is about to tell the node something. An answer to a question from before still counts. */
  async unlist(node: number): Promise<void> {
    if (node !== this.listed) return;
    this.listed = undefined;
    await this.host.changeList('remove', [node]);
  }

  /** Once somebody has been late, everything else may be, too. Slow nodes would never catch up if this went on. */
  private get urgency(): Urgency {
    const { expected, times, late } = this;
    const slowPairs = times.length + late;
    if (slowPairs === 0 || this.isDoubtful) return 'press';
    return !expected && slowPairs === 1 ? 'setup' : 'question';
  }

  private nextQuestion(): Question {
    asked += 1;
    return QUESTIONS[asked % QUESTIONS.length]!;
  }

  /** Answers when the answer has come. */
  private ask(
    node: number,
    { pdu: question, answer }: Question,
    wish: Wish,
    pause?: number,
  ): Promise<number | undefined> {
    return new Promise((resolve) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const { client, turns, rxReceived } = this.host;
      const end = (time?: number) => {
        clearTimeout(timer);
        answers.unsubscribe();
        resolve(time);
      };
      const answers = rxReceived.subscribe(({ source, pdu }) => {
        if (source !== node || parsePdu(pdu)?.opcode !== answer) return;
        this.answered.add(node);
        end(Date.now());
      });
      const takeTurn = async () => {
        const isWanted = await turns.take(wish, pause);
        if (isWanted) timer = setTimeout(end, ANSWERING_TIME);
        else end();
        return isWanted;
      };
      client.ask(node, question, takeTurn).catch(() => end());
    });
  }
}
