import {
  filter,
  firstValueFrom,
  map,
  type Observable,
  race,
  Subject,
  type Subscription,
  startWith,
  timer,
} from 'rxjs';
import type { GattConnection } from '../bearer/GattRadio';
import { isUnicast } from '../stack/addresses';
import { FilterType, type ProxyConfiguration } from '../stack/proxy/configuration';
import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import type { AccessEnvelope } from '../stack/transport-layer/Transport';
import type { DeviceSession } from './DeviceConnection';
import type { Heard, MeshClient } from './MeshClient';
import { Neighbours } from './Neighbours';
import { type ProxyTraits, ProxyTrial, QUESTION } from './ProxyTrial';
import { Turns, type Wish } from './Turns';

/** What only the app knows of the home around the phone. */
export interface Surroundings {
  /** Whose messages the phone should hear if it can't hear all. What matters most comes first. */
  groups(): readonly number[];
  /** The nodes that are always awake. */
  listeners(): readonly number[];
  /** Whether the node is likely to let others hear what its phone hears as well. It has to prove that all the same. */
  passesOnAll(proxy: number): boolean;
  /** Whether no node is of a type that may be slow. Those that are silent now count, too. */
  isLikelyQuick(): boolean;
}

interface ProxySessionHost {
  readonly messageTime: GattConnection['messageTime'];
  client(): MeshClient | undefined;
  /** The proxy is there, or has handed on a message. */
  heard(): void;
  /** Messages to the phone. */
  readonly rxReceived: Observable<AccessEnvelope>;
  surroundings(): Surroundings | undefined;
  /** By network and address. By network alone, what the last one seemed to be like. */
  readonly knownProxies: Map<string, ProxyTraits>;
}

/** A proxy of another network stays silent; so may a slow one. */
const PATIENCE = 1000;
const ATTEMPTS = 3;
/** In which a proxy answers as a rule, if it is still there. */
const FIRST_WORD = 300;
/** Slow proxies need some seconds for their first word. Whoever says nothing even then is of no use. */
const LONGEST_SILENCE = 6000;
/** Of which a proxy is a member at once. */
const MOST_NETWORKS = 8;
/** As many as fit into one request. */
const MOST_ADDRESSES = 5;

/** The phone's part in the mesh while it is connected to a proxy. */
export class ProxySession implements DeviceSession {
  /**
   * Whether the proxy hands on everything. Many can't: they keep a message to a single device from the air if their phone
   * hears it as well. Their phone hears only what is for itself, for all, and for some groups.
   */
  hearsAll = false;
  /** For what the proxy has to put on the air. */
  private turns: Turns;
  /** What is for the proxy itself is there once it has left the phone. */
  private directTurns = new Turns();
  private readonly answers: Subscription;
  private readonly neighbours = new Neighbours();
  /** Its address, once it has said it. */
  proxy: number | undefined;
  private readonly heard = new Set<Heard['type']>();
  /** The proxy tells its length after each change. */
  private list = { size: 0, changes: 0 };
  /** Begins with the first word of the proxy. */
  private acquaintance: Promise<void> | undefined;
  private trial: ProxyTrial | undefined;
  private readonly beacons: ProxyPdu[] = [];
  /** Networks whose IV index the proxy was told. One that can't follow would go on saying the old one. */
  private readonly corrected = new Set<string>();
  /** On the list, since the phone can't hear all. */
  private groups: readonly number[] | undefined;
  private readonly changes = new Subject<void>();
  /** Without a message number, the phone can't ask, and silence tells nothing. */
  private hasAsked = false;
  private hasEnded = false;

  constructor(
    readonly send: (pdu: ProxyPdu) => Promise<void>,
    private readonly host: ProxySessionHost,
  ) {
    this.turns = new Turns(host.messageTime);
    this.answers = host.rxReceived.subscribe(({ source }) => this.turns.noteAnswer(this.nodeAt(source)));
  }

  async sendMessage(pdu: ProxyPdu): Promise<void> {
    await this.send(pdu);
    if (this.heard.has('beacon') && !this.heard.has('filter status')) await this.setFilter();
  }

  /** Settles when a message may leave for there. False: nobody wants it any more. */
  takeTurn(destination: number, wish: Wish, pause?: number): Promise<boolean> {
    const node = this.nodeAt(destination);
    if (node === this.proxy)
      return pause === undefined ? this.turns.takeDirect(wish) : this.directTurns.take(wish, pause);
    const isAnswered = isUnicast(destination) && ['setup', 'look', 'question'].includes(wish.urgency ?? '');
    const begun = () => {
      // The request leaves first.
      void this.trial?.unlist(node);
      wish.begun?.();
    };
    return this.turns.take({ ...wish, begun }, pause, isAnswered ? node : undefined);
  }

  get isSlow(): boolean {
    return (this.turns.slowness ?? 1) > 1;
  }

  /** Whether only the proxy itself has to pass on the message. Slow nodes are busy for long with each that they repeat. */
  isForNeighbour(destination: number, { urgency }: Wish): boolean {
    const isQuestion = urgency === 'look' || urgency === 'question';
    return this.isSlow && isQuestion && this.neighbours.ask(this.nodeAt(destination));
  }

  receive(pdu: ProxyPdu): void {
    if (pdu.type === ProxyPduType.Beacon && this.beacons.length < MOST_NETWORKS) this.beacons.push(pdu);
    this.read(pdu);
  }

  /** The proxy's first beacon tells the IV index, without which nobody would understand the phone. */
  async prepare(): Promise<void> {
    if (!this.host.client()) return;
    await this.until(() => this.heard.has('beacon'));
    await this.openFilter();
    // Anybody may have recorded the rest.
    const hasAnswered = () => this.heard.has('filter status');
    if (this.hasAsked) await this.until(hasAnswered, LONGEST_SILENCE);
    if (this.hasAsked && !hasAnswered()) throw new Error('The proxy says nothing');
    await this.acquaintance;
  }

  /** The proxy has told its state to nobody, or to a member of another network. */
  async changeNetwork(): Promise<void> {
    // What still waits has the sender of before, whose message numbers are given out anew.
    this.endTurns();
    this.turns = new Turns(this.host.messageTime);
    this.directTurns = new Turns();
    this.heard.clear();
    this.acquaintance = undefined;
    for (const beacon of this.beacons) this.read(beacon);
    await this.openFilter();
    await this.acquaintance;
  }

  end(): void {
    this.hasEnded = true;
    this.changes.next();
    this.answers.unsubscribe();
    this.endTurns();
    this.host.client()?.stop();
  }

  /** Has the proxy say something. Some lose memory with each request about their list: it isn't the first question. */
  async call(): Promise<void> {
    const { proxy } = this;
    const client = this.host.client();
    if (client && proxy !== undefined && client.knownNodes.includes(proxy)) {
      const word = firstValueFrom(race(this.changes.pipe(map(() => true)), timer(FIRST_WORD)));
      client.ask(proxy, QUESTION, () => this.directTurns.take({}, 0)).catch(() => {});
      if ((await word) === true) return;
    }
    await this.request({ type: 'add', addresses: [] });
  }

  private endTurns(): void {
    this.turns.end();
    this.directTurns.end();
  }

  private read(pdu: ProxyPdu): void {
    const client = this.host.client();
    const heard = client?.receive(pdu);
    if (!client || !heard) return;
    // A proxy that follows says the new index by itself. Until then, it understands nothing.
    if (heard.type === 'beacon' && heard.correction) this.correct(heard.correction, client.id.toString());
    else this.heard.add(heard.type);
    if (heard.type === 'message') {
      this.turns.noteHeard();
      this.neighbours.noteHeard(this.nodeAt(heard.source), heard.ttl);
    }
    if (heard.type === 'filter status') {
      this.proxy = heard.proxy;
      this.list = { size: heard.size, changes: this.list.changes + 1 };
      this.acquaintance ??= this.getToKnow();
    }
    this.host.heard();
    this.changes.next();
  }

  private correct(beacon: ProxyPdu, network: string): void {
    if (this.corrected.has(network)) return;
    this.corrected.add(network);
    this.send(beacon).catch(() => {});
  }

  private async openFilter(): Promise<void> {
    for (let attempt = 1; attempt <= ATTEMPTS && !this.heard.has('filter status'); attempt++) {
      const client = this.host.client();
      if (!client || this.hasEnded) return;
      if (attempt === ATTEMPTS && this.heard.has('beacon')) client.leapAhead();
      await this.setFilter();
      await this.until(() => this.heard.has('filter status'));
    }
  }

  /** Begins with an empty list. */
  private setFilter(): Promise<void> {
    this.groups = undefined;
    const filterType = this.hearsAll ? FilterType.RejectList : FilterType.AcceptList;
    return this.request({ type: 'set filter', filter: filterType });
  }

  /** Only the answer counts: some phones forget to confirm that a request has left. */
  private async request(message: ProxyConfiguration): Promise<void> {
    const request = this.host.client()?.filterRequest(message);
    if (!request) return;
    this.hasAsked = true;
    await this.send(request).catch(() => {});
  }

  /** Finds out what the proxy can do, but for one that the phone knows already. */
  private async getToKnow(): Promise<void> {
    const client = this.host.client();
    const { proxy, turns } = this;
    if (!client || proxy === undefined || this.hearsAll) return;
    const { knownProxies, rxReceived } = this.host;
    const surroundings = this.host.surroundings();
    const name = `${client.id} ${proxy}`;
    const traits = knownProxies.get(name) ?? {};
    const isLikelySound = traits.passesOnAll === undefined && (surroundings?.passesOnAll(proxy) ?? false);
    const former = client.slownessOf(proxy);
    const ofOthers = client.usualSlowness ?? knownProxies.get(`${client.id}`)?.slowness;
    turns.slowness = traits.slowness ?? former ?? ofOthers;
    if (!isLikelySound) await this.listen(client, traits.passesOnAll);
    if (!isLikelySound && traits.slowness) return;
    const nodes = (surroundings?.listeners() ?? client.knownNodes).filter((node) => node !== proxy);
    // The list may be that of another network by then.
    const changeList: typeof this.changeList = async (...change) =>
      client === this.host.client() ? this.changeList(...change) : undefined;
    // Where most are quick, an old one may be among them, and would soon have too much to do.
    const expected = former ?? (ofOthers === 1 ? undefined : ofOthers);
    this.trial = new ProxyTrial({ client, turns, rxReceived, changeList }, nodes, expected);
    void this.tryOut(this.trial, traits, isLikelySound, (news) => {
      knownProxies.set(name, { ...knownProxies.get(name), ...news });
      if (news.slowness) client.rememberSlowness(proxy, news.slowness);
    });
  }

  /** Until all is known that can be found out. */
  private async tryOut(
    trial: ProxyTrial,
    { slowness: known }: ProxyTraits,
    isLikelySound: boolean,
    remember: (news: ProxyTraits) => void,
  ): Promise<void> {
    const client = this.host.client()!;
    const { turns } = this;
    const hasEnded = () => this.hasEnded || client !== this.host.client();
    const measure = async () => {
      await trial.measure();
      // What nobody can answer any more says nothing of the proxy.
      if (known || hasEnded()) return;
      const { slowness, likelySlowness, isOver } = trial;
      turns.slowness = likelySlowness ?? turns.slowness;
      if (slowness) this.host.knownProxies.set(`${client.id}`, { slowness });
      if (slowness && isOver) remember({ slowness });
    };
    if (!known) await measure();
    // Who is next to the proxy can tell all.
    while (!trial.hasAnswers && !trial.isOver && !hasEnded()) await measure();
    if (isLikelySound) {
      const passesOnAll = await trial.passesOnAll();
      if (hasEnded()) return;
      // One that should be sound may have failed only since messages got lost.
      if (passesOnAll) remember({ passesOnAll });
      // It may have seemed slow only since another phone has come at the same moment.
      if (passesOnAll && !known && this.host.surroundings()?.isLikelyQuick()) {
        trial.expected ??= 1;
        turns.slowness = trial.likelySlowness;
      }
      await this.listen(client, passesOnAll);
    }
    while (!known && !trial.isOver && !hasEnded()) await measure();
  }

  /** Switches act on other groups than before. */
  async groupsChanged(): Promise<void> {
    const client = this.host.client();
    if (!client || !this.groups || this.hearsAll || this.groups.join() === this.wantedGroups.join()) return;
    await this.listenToGroups(client);
  }

  private get wantedGroups(): readonly number[] {
    return (this.host.surroundings()?.groups() ?? []).slice(0, MOST_ADDRESSES - 1);
  }

  /**
   * What doesn't fit on the list is dropped without a word. So the phone's own address comes first, and the former groups make
   * room.
   */
  private async listenToGroups(client: MeshClient): Promise<void> {
    const { groups: former = [], wantedGroups: groups } = this;
    if (former.length > 0) await this.request({ type: 'remove', addresses: [...former] });
    this.groups = groups;
    await this.request({ type: 'add', addresses: [client.address, ...groups] });
  }

  private async listen(client: MeshClient, toAll = false): Promise<void> {
    this.hearsAll = toAll;
    if (toAll) {
      this.heard.delete('filter status');
      await this.openFilter();
    } else {
      await this.listenToGroups(client);
    }
  }

  /** Answers how long the list is afterwards. */
  private changeList = async (type: 'add' | 'remove', addresses: number[]): Promise<number | undefined> => {
    const { changes } = this.list;
    await this.request({ type, addresses });
    await this.until(() => this.list.changes > changes);
    return this.list.changes > changes ? this.list.size : undefined;
  };

  /** The first address of whoever has this one. */
  private nodeAt(address: number): number {
    return this.host.client()?.nodeAt(address)?.address ?? address;
  }

  private until(isEnough: () => boolean, patience = PATIENCE): Promise<unknown> {
    const end = this.changes.pipe(
      startWith(undefined),
      filter(() => isEnough() || this.hasEnded),
    );
    return firstValueFrom(race(end, timer(patience)));
  }
}
