import { action, makeObservable, observableRef } from 'mobx';
import type { Peripheral } from '@/link/scan/Peripheral';
import { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { haveSameDigits, isMemberOf, isOtherMember, type NodeTarget } from '@/link/scan/ScanTarget';
import { isSameKind } from '@/mesh/backups/findMatchingDeviceInBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import type { JoiningPeripheral } from './DeviceAdmission';
import type { DeviceStore } from './DeviceStore';

/** Milliseconds in which a device that still belongs to the network, or another one with the same UUID, would be heard. */
const TIME_FOR_OTHERS = 2000;
/** The same for a second device with the same digits. */
const TIME_TO_LISTEN = 5000;
/** Devices with fewer digits often share them. */
const ALL_DIGITS = 6;

/** What an answer holds for: all nodes whose set-up is open, one node, or one radio in the place of a node. */
type Scope = string;
const SENT_AWAY: Scope = 'sent away';

type Candidate = Pick<JoiningPeripheral, 'id' | 'meshUUID' | 'macBytes'>;

/** A device that says it is one of the network. */
interface Offer {
  readonly meshUUID: string;
  /** Of the answer that it depends on, if it does. */
  readonly scope: Scope | undefined;
}

/**
 * Says which device of the network it is that offers itself to join one: after a reset, an update, or with other ports.
 *
 * Its UUID tells. It shows that to everybody while it is in no network, though, so that somebody who is after the
 * network's keys may show it, too: of two with the same UUID neither is taken. An update may also change it, and the
 * former app never knew it. Then only the end of the MAC address fits, which anybody can show: so the owner is asked,
 * once for all devices with a set-up to finish. Nobody expects any other one back, such as a lamp without power: it has a
 * question of its own, also when somebody in its place has taken its firmware, and so has each radio that the phone
 * knows as another one than the device.
 */
export class ReturningDevices {
  /** It seems to be back. Somebody has to say whether it is. */
  question: Device | undefined;
  private asked: Scope | undefined;
  private readonly answers = new Map<Scope, boolean>();
  /** Who offers itself as a node, by the id under which the phone hears it. */
  private readonly offers = new Map<MeshDbNode, Map<string, Offer>>();
  /** Those that were taken back. */
  private readonly admitted = new Map<MeshDbNode, Candidate>();
  /** They were found waiting for firmware, and the app had sent none of them there. */
  private readonly unexpected = new WeakSet<MeshDbNode>();

  constructor(private readonly store: DeviceStore) {
    makeObservable<ReturningDevices, 'ask' | 'settle'>(this, {
      question: observableRef,
      begin: action,
      reconsider: action,
      answer: action,
      ask: action,
      settle: action,
    });
  }

  /** Another piece of work begins: what was answered before doesn't count for it. */
  begin(): void {
    this.question = undefined;
    this.answers.clear();
    this.offers.clear();
    this.admitted.clear();
  }

  /** Somebody tries again: may have thought better of it, has overlooked the question, or has found the stranger. */
  reconsider(): void {
    this.question = undefined;
    this.offers.clear();
    for (const [scope, isOwn] of this.answers) if (!isOwn) this.answers.delete(scope);
  }

  /** An alert may stay open after its question has gone. */
  answer(isOwn: boolean): void {
    if (!this.question || !this.asked) return;
    this.question = undefined;
    this.answers.set(this.asked, isOwn);
  }

  /** Whether the node was only not found because nobody has answered yet. */
  isInQuestion(node: MeshDbNode): boolean {
    const offers = [...(this.offers.get(node)?.values() ?? [])];
    return this.question !== undefined && offers.some(({ scope }) => scope === this.asked);
  }

  /** Finds the device wherever it is: in the network, in update mode, or waiting to join again. */
  targetOf(node: MeshDbNode): NodeTarget {
    const { networkId } = this.store.network;
    const nodeAddress = node.meshAddress.asNumber;
    return {
      type: 'node',
      macBytes: node.macBytes ?? '',
      networkId,
      nodeAddress,
      admits: (peripheral, duration) => this.admits(node, peripheral, duration),
      recognises: (advertisement, duration) => {
        if (isOtherMember({ networkId, nodeAddress }, advertisement)) return false;
        // Anybody can wait for firmware under its digits while it is still at work.
        if (advertisement.isDfuAdvertisement && duration < TIME_FOR_OTHERS) return false;
        if (node.setupComplete) this.noteMode(node, advertisement);
        this.settle(node);
        return true;
      },
    };
  }

  /** For somebody who chooses the device from a list, where it can show itself: that is an answer, too. */
  nodeOf(peripheral: JoiningPeripheral | Peripheral): MeshDbNode | undefined {
    const { nodes } = this.store;
    const known = nodes.find(({ UUID }) => UUID === peripheral.meshUUID);
    if (known) return known;
    const alike = nodes.filter(
      (node) => haveSameDigits(node, peripheral) && isSameKind(node.type, peripheral.type ?? ''),
    );
    if ('serviceData' in peripheral && this.isMember(peripheral)) {
      return nodes.find((node) => isRadioOf(node, peripheral)) ?? onlyOne(alike);
    }
    if (peripheral.macBytes?.length !== ALL_DIGITS) return undefined;
    return onlyOne(alike.filter((node) => !this.isHeard(node)));
  }

  /**
   * Whether the device seems to have left the network, and to offer itself to others. The app deletes its key then, so
   * the digits alone don't do, unless the app has never heard its UUID: it has heard those of devices that joined with
   * it, which older records only tell by the id.
   */
  isOfferOf(node: MeshDbNode, candidate: Candidate): boolean {
    if (isOtherRadio(node, candidate)) return false;
    const isUUIDKnown = Boolean(node.kvo_node.joinedAt) || node.primaryDevice?.id === node.UUID;
    return candidate.meshUUID === node.UUID || (!isUUIDKnown && haveSameDigits(candidate, node));
  }

  private admits(node: MeshDbNode, { id, meshUUID, macBytes }: Candidate, duration: number): boolean {
    const isForgotten = !this.store.nodes.includes(node);
    if (!meshUUID || isForgotten) return false;
    const admitted = this.admitted.get(node);
    const isKnown = meshUUID === node.UUID || meshUUID === admitted?.meshUUID;
    const isOther = !isKnown && this.store.nodes.some(({ UUID }) => UUID === meshUUID);
    if (isOther || (!isKnown && !haveSameDigits({ macBytes }, node))) return false;
    const wasAdmitted = admitted?.id === id && admitted.meshUUID === meshUUID;
    const needsAnswer = !wasAdmitted && !(isKnown && !isOtherRadio(node, { id }));
    const scope = needsAnswer ? this.scopeOf(node, id) : undefined;
    const rivals = this.noteOffer(node, id, { meshUUID, scope });
    const isSure = scope
      ? this.isConfirmed(node, id, scope, rivals.length === 0, duration)
      : rivals.every((rival) => rival.meshUUID !== meshUUID) && (wasAdmitted || duration >= TIME_FOR_OTHERS);
    if (!isSure) return false;
    this.admitted.set(node, { id, meshUUID, macBytes });
    this.settle(node);
    return true;
  }

  /** Answers who else there is. */
  private noteOffer(node: MeshDbNode, id: string, offer: Offer): Offer[] {
    const offers = this.offers.get(node) ?? new Map<string, Offer>();
    this.offers.set(node, offers.set(id, offer));
    return [...offers.values()].filter((other) => other !== offer);
  }

  private isConfirmed(
    node: MeshDbNode,
    id: string,
    scope: Scope,
    isAlone: boolean,
    duration: number,
  ): boolean {
    const isOwn = this.answers.get(scope);
    // Beside another one, which may be the device, nobody could tell who is meant.
    const isWorthAsking = isAlone || !isOtherRadio(node, { id });
    if (isOwn === undefined && isWorthAsking && duration >= TIME_FOR_OTHERS) this.ask(node, scope);
    return isOwn === true && isAlone && duration >= TIME_TO_LISTEN;
  }

  /** Whether the node is still at work in the network, so that whoever offers itself to one is another device. */
  private isHeard(node: MeshDbNode): boolean {
    const { peripherals } = this.store.network.ctx.networkStore.connectionStore;
    return (
      node.primaryDevice?.reach.isConnected === true ||
      peripherals.some((peripheral) => haveSameDigits(peripheral, node) && this.isMember(peripheral))
    );
  }

  private isMember({ id, serviceUUID, serviceData }: Peripheral): boolean {
    const { networkId } = this.store.network;
    const nodeAddresses = this.store.nodes.map(({ meshAddress }) => meshAddress.asNumber);
    const advertisement = new ScanAdvertisement({ id, serviceUUID, serviceData });
    return (
      advertisement.isProxyAdvertisement &&
      isMemberOf({ type: 'network', networkId, nodeAddresses }, advertisement)
    );
  }

  private noteMode(node: MeshDbNode, { isDfuAdvertisement }: ScanAdvertisement): void {
    if (isDfuAdvertisement) this.unexpected.add(node);
    else this.unexpected.delete(node);
  }

  private scopeOf(node: MeshDbNode, id: string): Scope {
    if (isOtherRadio(node, { id })) return `${node.id} ${id}`;
    return node.setupComplete || this.unexpected.has(node) ? node.id : SENT_AWAY;
  }

  private ask(node: MeshDbNode, scope: Scope): void {
    if (this.question) return;
    this.question = node.primaryDevice;
    this.asked = scope;
  }

  /** The device has been found: whoever else shows its digits is a stranger. */
  private settle({ primaryDevice }: MeshDbNode): void {
    if (this.question?.id === primaryDevice?.id) this.question = undefined;
  }
}

/** Addresses are the same for every phone that sees them; other phones have an id of their own for each device. */
const isAddress = (id: string): boolean => id.includes(':');

/** By which the phone knows the node as a member, if it knows one that it could compare with this. */
function knownId({ reachedAs, kvo_node }: MeshDbNode, id: string): string | undefined {
  const { proxyBleAddress } = kvo_node;
  return reachedAs ?? (isAddress(proxyBleAddress) && isAddress(id) ? proxyBleAddress : undefined);
}

const isRadioOf = (node: MeshDbNode, { id }: { id: string }): boolean => knownId(node, id) === id;
const isOtherRadio = (node: MeshDbNode, { id }: { id: string }): boolean => (knownId(node, id) ?? id) !== id;

const onlyOne = <Item>(items: readonly Item[]): Item | undefined =>
  items.length === 1 ? items[0] : undefined;
