import type { Observable } from 'rxjs';
import { Messages } from '../messages/Messages';
import { encodePdu, parsePdu } from '../messages/pdu';
import type { AccessEnvelope } from '../stack/transport-layer/Transport';
import type { MeshClient } from './MeshClient';
import { MESSAGE_TIME, type Turns, type Wish } from './Turns';

/** What was found out about a proxy. */
export interface ProxyTraits {
  /** How many times as long as usual it needs for a message. */
  slowness: number;
  /** Whether it lets others hear what its phone hears as well. */
  passesOnAll: boolean;
}

interface ProxyTrialHost {
  readonly client: MeshClient;
  readonly turns: Turns;
  /** Messages to the phone. */
  readonly rxReceived: Observable<AccessEnvelope>;
  /** Changes what the proxy hands on. Answers how many addresses are on its list. */
  changeList(type: 'add' | 'remove', addresses: number[]): Promise<number | undefined>;
}

/** Every node answers this, and nobody else asks for it. */
export const QUESTION = pduOf(Messages.BeaconGet());
const ANSWER = Messages.BeaconStatus(0).opcode.value;

/** Milliseconds in which a node answers, also through a slow proxy. */
const ANSWERING_TIME = 2500;
/** With Bluetooth 4, a proxy needs 650 ms for a message. All others are quicker, unless others talk at the same time. */
const QUICK = 400;
/** Bluetooth 4 takes four times as long as usual. */
const SLOWEST = 5;
const PAIRS = 3;
const ATTEMPTS = 3;
/** In a large home, most nodes are out of the proxy's own reach. */
const MOST_PAIRS = 8;

/** Finds out by questions to some nodes what the proxy does with messages. */
export class ProxyTrial {
  private readonly answered = new Set<number>();
  /** The node to which a bad proxy lets nobody talk at this moment. */
  private listed: number | undefined;

  constructor(
    private readonly host: ProxyTrialHost,
    /** Nodes that should answer. */
    private readonly nodes: readonly number[],
  ) {}

  /** Without one, nothing was found out. */
  get hasAnswers(): boolean {
    return this.answered.size > 0;
  }

  /**
   * Asks two nodes at once. The proxy passes on one question after the other, so the time between the answers is what it
   * needs for a message. Answers how many times as long as usual that is, unless nobody knows. One that seems slow is spared
   * until the next answers.
   */
  async measure(): Promise<number | undefined> {
    const { turns } = this.host;
    let shortest: number | undefined;
    const unasked = [...this.nodes];
    /** It has answered, unlike the one that was asked with it. */
    let neighbour: number | undefined;
    for (let asked = 0, measured = 0; asked < MOST_PAIRS && measured < PAIRS; asked += 1) {
      const one = neighbour ?? unasked.shift();
      const other = unasked.shift();
      if (one === undefined || other === undefined) break;
      const [first, second] = await Promise.all([this.ask(one), this.ask(other, {}, 0)]);
      neighbour = first ? one : second && other;
      if (!first || !second) continue;
      neighbour = undefined;
      measured += 1;
      shortest = Math.min(shortest ?? Number.POSITIVE_INFINITY, Math.abs(second - first));
      // Otherwise something may have held up an answer.
      if (shortest <= QUICK) return 1;
      turns.slowness = Math.min(shortest / MESSAGE_TIME, SLOWEST);
      unasked.unshift(one, other);
    }
    return shortest && turns.slowness;
  }

  /** Whether a node hears the phone although the phone wants to hear all that the node is told. */
  async passesOnAll(): Promise<boolean> {
    const { client, changeList } = this.host;
    const candidates = [...this.answered, ...this.nodes.filter((node) => !this.answered.has(node))];
    let asked = 0;
    for (const node of candidates) {
      this.listed = node;
      const size = await changeList('add', [client.address, node]);
      // On a full list the node isn't entered, and any proxy would pass.
      if (size !== 2) return false;
      const isListed = () => this.listed === node;
      const begun = () => {
        asked += 1;
      };
      const hasAnswered = await this.ask(node, { isWanted: isListed, begun });
      await this.unlist(node);
      if (hasAnswered) return true;
      if (asked === ATTEMPTS) break;
    }
    return false;
  }

  /** Somebody is about to tell the node something. An answer to a question from before still counts. */
  async unlist(node: number): Promise<void> {
    if (node !== this.listed) return;
    this.listed = undefined;
    await this.host.changeList('remove', [node]);
  }

  /** Answers when the answer has come. */
  private ask(node: number, wish: Wish = {}, pause?: number): Promise<number | undefined> {
    return new Promise((resolve) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const { client, turns, rxReceived } = this.host;
      const end = (time?: number) => {
        clearTimeout(timer);
        answers.unsubscribe();
        resolve(time);
      };
      const answers = rxReceived.subscribe(({ source, pdu }) => {
        if (source !== node || parsePdu(pdu)?.opcode !== ANSWER) return;
        this.answered.add(node);
        end(Date.now());
      });
      const takeTurn = async () => {
        const isWanted = await turns.take({ urgency: 'press', ...wish }, pause);
        if (isWanted) timer = setTimeout(end, ANSWERING_TIME);
        else end();
        return isWanted;
      };
      client.ask(node, QUESTION, takeTurn).catch(() => end());
    });
  }
}

function pduOf({ opcode, payload }: ReturnType<typeof Messages.BeaconGet>): Uint8Array {
  return Uint8Array.from(encodePdu(opcode.value, payload));
}
