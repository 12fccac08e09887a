import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import { Subscription } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import { stdlib } from '@/core/stdlib/stdlib';
import { isCommand, messageIn, type Order } from '@/mesh/messages/Command';
import type { Network } from '../networks/Network';
import { addUp } from './addUp';
import { mayMove, REPETITION, sendRepeatedly } from './sendRepeatedly';

interface Told {
  orders: readonly Order[];
  /** When somebody has tapped. */
  at: number;
  /** When the first copies have left the phone. */
  sentAt?: number;
  /** Counts the links. */
  link: number;
  isByOthers: boolean;
}

/** Milliseconds after which nobody expects a tap to do anything any more, unless its lamps follow one after the other. */
const LATEST = 15_000;
/** Lamps that are told one by one may take far longer. Whoever changes a setting meanwhile would take them for silent. */
const LONGEST_PRECEDENCE = 3000;
const NUMBERED = ['transactionId', 'payload'] as const;
/** In which a message reaches the mesh: whoever is heard later has shown that it did. */
const DELIVERY = 200;
/** As a rule, devices are asked what they make of a command, and answer by then. */
const PATIENCE = 1000;

/**
 * What people have told the home since anybody there was heard. Phones learn seconds late that a lamp has gone to which
 * they are connected, and until then commands get lost without a word. So what they add up to is told again over the next
 * link, unless the app itself has let the last one go: somebody may have been at a wall switch by the time it is back.
 */
export class UnheardOrders {
  private told: readonly Told[] = [];
  private isRepeating = false;
  /** Ends when whoever has tapped last, here or elsewhere, has repeated that. */
  private lastTap: Promise<unknown> = Promise.resolve();
  private links = 0;
  private isLinkLost = false;
  private subscription = Subscription.EMPTY;
  private check?: ReturnType<typeof setTimeout>;

  constructor(private readonly network: Network) {}

  /** Resolves when the first copies have left the phone, or the link has gone and the next one is to take them. */
  async send(orders: readonly Order[]): Promise<void> {
    const hadLink = !this.isLinkLost;
    const told: Told = { orders, at: Date.now(), link: this.links, isByOthers: false };
    const former = this.isRepeating ? this.told : this.told.filter(isRecent);
    if (!this.network.demoMode) this.keep([...former, told]);
    const sending = sendRepeatedly(this.network, orders);
    this.lastTap = sending.then(() => stdlib.promise.timeout(REPETITION)).catch(() => {});
    try {
      await sending;
      told.sentAt = Date.now();
    } catch (error) {
      if (hadLink && this.isLinkLost && orders.every(this.isLasting)) return;
      this.keep(this.told.filter((other) => other !== told));
      throw error;
    }
  }

  /**
   * There is a link. Answers when all is told again, or takes too long for whoever waits for that. Nothing if nothing was
   * lost.
   */
  noteLink(): Promise<void> | undefined {
    this.links += 1;
    this.isLinkLost = false;
    this.subscription.unsubscribe();
    const { rxHeard, rxTold } = this.network.bleMeshLibrary;
    this.subscription = rxHeard.subscribe(() => this.noteHeard());
    this.subscription.add(rxTold.subscribe((message) => this.noteOthers(message)));
    this.lastTap = Promise.resolve();
    for (const told of this.told) told.sentAt = undefined;
    this.keep(this.told.filter(isRecent));
    this.isRepeating = this.nextSteps([]).length > 0;
    return this.isRepeating
      ? Promise.race([this.repeat(), stdlib.promise.timeout(LONGEST_PRECEDENCE)])
      : undefined;
  }

  noteLoss(): void {
    this.isLinkLost = true;
  }

  forget(): void {
    this.subscription.unsubscribe();
    this.keep([]);
  }

  /** See `NetworkLink`. */
  tryOut(): () => void {
    const before = new Set(this.told);
    return () => this.keep(this.told.filter((told) => before.has(told) || told.isByOthers));
  }

  /**
   * One step after the other: of two commands that alternate, devices would follow each copy. Whoever taps meanwhile comes
   * first, with all copies, and what is left to say then is summed up anew: it must not undo that.
   */
  private async repeat(): Promise<void> {
    const { network, links } = this;
    const said: Order[] = [];
    try {
      // Whoever goes on tapping doesn't keep the app from its questions.
      for (let end = Date.now() + LATEST; Date.now() < end; ) {
        const { told } = this;
        await this.lastTap;
        const [orders] = this.nextSteps(said);
        if (!orders) break;
        const before = said.length;
        const say = async (order: Order) => {
          const isWanted = () => told === this.told;
          const copies = await sendRepeatedly(network, [order], { beside: orders, isWanted });
          if (await copies.end) said.push(order);
        };
        await Promise.all(orders.map(say));
        // The next link begins anew.
        if (links !== this.links) return;
        if (said.length > before) end = Date.now() + LATEST;
      }
      for (const told of this.told) told.sentAt ??= Date.now();
    } catch (error) {
      // The next link tells them.
      network.logger.debug('could not tell the home again', error);
    } finally {
      if (links === this.links) {
        this.isRepeating = false;
        this.keep(this.told);
      }
    }
  }

  private nextSteps(said: readonly Order[]): Order[][] {
    const isDue = ({ link, isByOthers }: Told, order: Order) =>
      link < this.links && !isByOthers && !said.includes(order) && this.isLasting(order);
    const taps = this.told.flatMap((told, call) =>
      told.orders.map((order) => ({
        order,
        call,
        isDue: isDue(told, order),
        isByOthers: told.isByOthers,
      })),
    );
    return addUp(this.network, taps)
      .map((step) => step.filter((order) => !said.some((other) => isAlike(order, other))))
      .filter(({ length }) => length > 0);
  }

  private isLasting = (order: Order): boolean => !mayMove(this.network, order);

  private noteHeard(): void {
    if (this.isLinkLost || this.isRepeating || this.told.length === 0) return;
    const now = Date.now();
    const left = this.told.filter(({ sentAt = now }) => sentAt + DELIVERY > now);
    if (left.length < this.told.length) this.keep(left);
  }

  private noteOthers({ source, destination, pdu }: ToldMessage): void {
    const message = source !== undefined && this.told.length > 0 && messageIn(pdu);
    if (!message || !isCommand(message)) return;
    const now = Date.now();
    const told = { orders: [[message, destination]] as const, at: now, sentAt: now, link: this.links };
    this.told = [...this.told, { ...told, isByOthers: true }];
    this.lastTap = stdlib.promise.timeout(REPETITION);
  }

  private keep(told: readonly Told[]): void {
    this.told = told;
    clearTimeout(this.check);
    // If nobody says anything by himself.
    if (told.length > 0) this.check = setTimeout(() => this.network.link.contact.callProxy(), PATIENCE);
  }
}

/** What a lamp is told alone has another number each time. */
const isAlike = ([one, here]: Order, [other, there]: Order): boolean =>
  here === there && isEqual(omit(one, NUMBERED), omit(other, NUMBERED));

const isRecent = ({ at }: Told): boolean => Math.abs(Date.now() - at) < LATEST;
