import { Subscription } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import { isUnicast } from '@/bluetooth-mesh/stack/addresses';
import type { Order } from '@/mesh/messages/Command';
import type { Network } from '../networks/Network';
import { mayMove, mayReplace, sendRepeatedly } from './sendRepeatedly';

interface Told {
  orders: readonly Order[];
  /** When somebody has tapped. */
  at: number;
  /** When the first copies have left the phone. */
  sentAt?: number;
}

/** Milliseconds after which nobody expects a tap to do anything any more. */
const LATEST = 15_000;
/** In which a message reaches the mesh: whoever is heard later has shown that it did. */
const DELIVERY = 200;
/** As a rule, devices are asked what they make of a command, and answer by then. */
const PATIENCE = 1000;

/**
 * What people have told the home since anybody there was heard. Phones learn seconds late that a lamp has gone to which
 * they are connected, and until then commands get lost without a word. So they are told again over the next link, unless
 * the app itself has let the last one go: somebody may have been at a wall switch by the time it is back.
 */
export class UnheardOrders {
  private told: readonly Told[] = [];
  private repetition: Promise<void> | undefined;
  private links = 0;
  private isLinkLost = false;
  private subscription = Subscription.EMPTY;
  private check?: ReturnType<typeof setTimeout>;

  constructor(private readonly network: Network) {}

  /** Resolves when the first copies have left the phone, or the link has gone and the next one is to take them. */
  async send(orders: readonly Order[]): Promise<void> {
    await this.repetition;
    const hadLink = !this.isLinkLost;
    const lasting = orders.filter((order) => !mayMove(this.network, order));
    const told: Told = { orders: lasting, at: Date.now() };
    if (lasting.length > 0 && !this.network.demoMode) this.keep([...this.told.filter(isRecent), told]);
    try {
      await sendRepeatedly(this.network, orders);
      told.sentAt = Date.now();
    } catch (error) {
      if (hadLink && this.isLinkLost && lasting.length === orders.length) return;
      this.keep(this.told.filter((other) => other !== told));
      throw error;
    }
  }

  /** There is a link. Answers when all is told again, or nothing if nothing was lost. */
  noteLink(): Promise<void> | undefined {
    this.links += 1;
    this.isLinkLost = false;
    this.subscription.unsubscribe();
    this.subscription = this.network.bleMeshLibrary.rxHeard.subscribe(() => this.noteHeard());
    this.keep(together(withoutOutdated(this.told.filter(isRecent))));
    if (this.told.length === 0) return undefined;
    this.repetition = this.repeat().finally(() => {
      this.repetition = undefined;
    });
    return this.repetition;
  }

  noteLoss(): void {
    this.isLinkLost = true;
  }

  forget(): void {
    this.subscription.unsubscribe();
    this.keep([]);
  }

  /** In their order, and one after the other: of two commands that alternate, devices would follow each copy. */
  private async repeat(): Promise<void> {
    const { network, links } = this;
    const news: ToldMessage[] = [];
    const listening = network.bleMeshLibrary.rxTold.subscribe((message) => {
      if (message.source !== undefined) news.push(message);
    });
    try {
      for (const told of this.told) {
        if (!isRecent(told)) continue;
        // Whoever acts now has the last word.
        const orders = told.orders.filter((order) => !news.some((message) => mayReplace(message, [order])));
        const copies = await sendRepeatedly(network, orders);
        await copies.end;
        // The next link begins anew.
        if (links !== this.links) return;
        told.sentAt = Date.now();
      }
    } catch (error) {
      // The next link tells them.
      network.logger.debug('could not tell the home again', error);
    } finally {
      listening.unsubscribe();
    }
  }

  private noteHeard(): void {
    if (this.isLinkLost || this.told.length === 0) return;
    const now = Date.now();
    const left = this.told.filter(({ sentAt = now }) => sentAt + DELIVERY > now);
    if (left.length < this.told.length) this.keep(left);
  }

  private keep(told: readonly Told[]): void {
    this.told = told;
    clearTimeout(this.check);
    // If nobody says anything by himself.
    if (told.length > 0) this.check = setTimeout(() => this.network.bleMeshLibrary.callProxy(), PATIENCE);
  }
}

const isRecent = ({ at }: Told): boolean => Math.abs(Date.now() - at) < LATEST;

/** The last of several commands of one kind to one address is enough. */
function withoutOutdated(told: readonly Told[]): Told[] {
  const latest = new Map<string, Order>();
  const nameOf = ([{ opcode }, address]: Order) => `${opcode.value} ${address}`;
  for (const { orders } of told) for (const order of orders) latest.set(nameOf(order), order);
  return told
    .map(({ at, orders }) => ({ at, orders: orders.filter((order) => latest.get(nameOf(order)) === order) }))
    .filter(({ orders }) => orders.length > 0);
}

/** What different devices are told one by one, they can hear at once: nobody waits for one after the other. */
function together(told: readonly Told[]): Told[] {
  const batches: { at: number; orders: Order[] }[] = [];
  for (const { at, orders } of told) {
    const batch = batches.at(-1);
    const taken = new Set(batch?.orders.map(([, address]) => address));
    const canJoin = [...taken, ...orders.map(([, address]) => address)].every(isUnicast);
    if (batch && canJoin && !orders.some(([, address]) => taken.has(address))) batch.orders.push(...orders);
    else batches.push({ at, orders: [...orders] });
  }
  return batches;
}
