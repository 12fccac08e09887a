import { action, makeObservable, observableRef } from 'mobx';
import type { Peripheral } from '@/link/scan/Peripheral';
import { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { haveSameDigits, isMemberOf, isOtherMember, type NodeTarget } from '@/link/scan/ScanTarget';
import { ServiceUUID, serviceUUIDMatches } from '@/link/scan/ServiceUUID';
import { isSameKind } from '@/mesh/backups/findMatchingDeviceInBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import type { JoiningPeripheral } from './DeviceAdmission';
import type { DeviceStore } from './DeviceStore';
import { judgeOffer, type Likeness, type Signs, TIME_FOR_OTHERS } from './judgeOffer';
import { RollCall } from './RollCall';

/** Devices with fewer digits often share them. */
const ALL_DIGITS = 6;

/** What an answer holds for: all nodes whose set-up is open, one node, or one radio in the place of a node. */
type Scope = string;
const SENT_AWAY: Scope = 'sent away';

type Candidate = Pick<JoiningPeripheral, 'id' | 'meshUUID' | 'macBytes'>;

/**
 * Says which device of the network it is that offers itself to join one: after a reset, an update, or with other ports.
 *
 * Nobody takes the place of a device that still answers under its key. Of one that has left, its UUID tells. It shows
 * that to everybody while it is in no network, though, so that somebody who is after the network's keys may show it,
 * too: of two with the same UUID neither is taken. An update may also change it, and the former app never knew it. Then
 * only the end of the MAC address fits, which anybody can show: so the owner is asked, once for all devices with a set-up
 * to finish. Nobody expects any other one back, such as a lamp without power: it has a question of its own, also when
 * somebody in its place has taken its firmware, and so has each radio that the phone knows as another one than the
 * device.
 */
export class ReturningDevices {
  /** It seems to be back. Somebody has to say whether it is. */
  question: Device | undefined;
  /** What the devices themselves say. */
  readonly rollCall: RollCall;
  private asked: Scope | undefined;
  private readonly answers = new Map<Scope, boolean>();
  /** Those that were taken back. */
  private readonly found = new Map<MeshDbNode, Candidate>();
  /** They were found waiting for firmware, and the app had sent none of them there. */
  private readonly unexpected = new WeakSet<MeshDbNode>();
  /** Whoever was heard before may have gone. */
  private since = 0;

  constructor(private readonly store: DeviceStore) {
    this.rollCall = new RollCall(store);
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
    this.since = Date.now();
    this.answers.clear();
    this.found.clear();
    this.rollCall.begin();
  }

  /** Somebody tries again: may have thought better of it, has overlooked the question, or has found the stranger. */
  reconsider(): void {
    this.question = undefined;
    this.since = Date.now();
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
    if (!this.question) return false;
    return this.offersFor(node).some(
      (offer) => this.likenessOf(node, offer) === 'alike' && this.scopeOf(node, offer.id) === this.asked,
    );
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
      hearOffer: (candidate, duration) => this.hearOffer(node, candidate, duration),
      hearMember: (advertisement, duration) => {
        if (!this.rollCall.hasPhone || isOtherMember({ networkId, nodeAddress }, advertisement)) return false;
        // Anybody can wait for firmware under its digits while it is still at work.
        if (advertisement.isDfuAdvertisement && duration < TIME_FOR_OTHERS) return false;
        this.rollCall.stop();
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
    // The phone learns late that the one that it is connected to has left.
    return onlyOne(alike.filter((node) => isRadioOf(node, peripheral) || !this.isHeard(node)));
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

  private hearOffer(node: MeshDbNode, candidate: Candidate, duration: number): boolean {
    const verdict = judgeOffer(this.signsOf(node, candidate), duration);
    if (verdict === 'call the device') void this.rollCall.hasLeft(node);
    if (verdict === 'ask the owner') this.ask(node, this.scopeOf(node, candidate.id));
    if (verdict !== 'take it') return false;
    this.found.set(node, candidate);
    this.settle(node);
    return true;
  }

  private signsOf(node: MeshDbNode, candidate: Candidate): Signs {
    const { id, meshUUID } = candidate;
    const rivals = this.offersFor(node).filter(
      (offer) => offer.id !== id && offer.latestAdvertisement.id !== id,
    );
    return {
      likeness: this.likenessOf(node, candidate),
      isOtherRadio: isOtherRadio(node, candidate),
      hasLeft: this.rollCall.knownDeparture(node),
      isCopied: rivals.some((rival) => rival.meshUUID === meshUUID),
      isAlone: rivals.length === 0,
      answer: this.answers.get(this.scopeOf(node, id)),
    };
  }

  private likenessOf(node: MeshDbNode, candidate: Candidate): Likeness {
    const { nodes } = this.store;
    const { id, meshUUID } = candidate;
    const found = this.found.get(node);
    const isKnown = meshUUID === node.UUID || meshUUID === found?.meshUUID;
    // Somebody may have deleted it meanwhile.
    if (!meshUUID || !this.rollCall.hasPhone || !nodes.includes(node)) return 'none';
    if (!isKnown && nodes.some(({ UUID }) => UUID === meshUUID)) return 'none';
    if (!isKnown && !haveSameDigits(candidate, node)) return 'none';
    if (found?.id === id && found.meshUUID === meshUUID) return 'found';
    return isKnown && !isOtherRadio(node, candidate) ? 'known' : 'alike';
  }

  /** Who offers itself in the place of the node. */
  private offersFor(node: MeshDbNode): Peripheral[] {
    const { peripherals } = this.store.network.ctx.networkStore.connectionStore;
    return peripherals.filter(
      (peripheral) =>
        peripheral.lastPresenceDate >= this.since &&
        serviceUUIDMatches(peripheral.serviceUUID, ServiceUUID.provision) &&
        this.likenessOf(node, peripheral) !== 'none',
    );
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
