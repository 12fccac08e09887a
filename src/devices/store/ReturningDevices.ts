import { action, makeObservable, observableRef } from 'mobx';
import type { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { haveSameDigits, isOtherMember, type NodeTarget } from '@/link/scan/ScanTarget';
import { isSameKind } from '@/mesh/backups/findMatchingDeviceInBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import type { JoiningPeripheral } from './DeviceAdmission';
import type { DeviceStore } from './DeviceStore';

/** Milliseconds in which a device that still belongs to the network, or has kept its UUID, would have been heard. */
const TIME_BEFORE_QUESTION = 2000;
/** The same for a second device with the same digits. */
const TIME_TO_LISTEN = 5000;
/** Devices with fewer digits often share them. */
const ALL_DIGITS = 6;

/** What an answer holds for: one node, or all whose set-up is open. */
type Scope = MeshDbNode | 'sent away';

type Candidate = Pick<JoiningPeripheral, 'meshUUID' | 'macBytes'>;

/**
 * Says which device of the network it is that offers itself to join one: after a reset, an update, or with other ports.
 *
 * Its UUID tells, which nobody else knows. An update may change that, though, and the former app never knew it. Then
 * only the end of the MAC address fits, which anybody can show who is after the network's keys: so the owner is asked,
 * once for all devices with a set-up to finish. Nobody expects any other one back, such as a lamp without power: it has a
 * question of its own, also when somebody in its place has taken its firmware.
 */
export class ReturningDevices {
  /** It seems to be back. Somebody has to say whether it is. */
  question: Device | undefined;
  private asked: Scope | undefined;
  private readonly answers = new Map<Scope, boolean>();
  /** The UUIDs that were heard with the digits of a device, by these. */
  private readonly heard = new Map<string, Set<string>>();
  /** By which the devices are known that were taken back. */
  private readonly admitted = new Map<MeshDbNode, string>();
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
    this.heard.clear();
    this.admitted.clear();
  }

  /** Somebody tries again: may have thought better of it, has overlooked the question, or has found the stranger. */
  reconsider(): void {
    this.question = undefined;
    this.heard.clear();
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
    const isAsked = this.question !== undefined && this.asked === this.scopeOf(node);
    return isAsked && node.macBytes !== null && this.heard.has(node.macBytes);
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
      recognises: (advertisement) => {
        if (isOtherMember({ networkId, nodeAddress }, advertisement)) return false;
        if (node.setupComplete) this.noteMode(node, advertisement);
        this.settle(node);
        return true;
      },
    };
  }

  /** For somebody who chooses the device from a list, where it can show itself: that is an answer, too. */
  nodeOf(peripheral: JoiningPeripheral): MeshDbNode | undefined {
    const { nodes } = this.store;
    const known = nodes.find(({ UUID }) => UUID === peripheral.meshUUID);
    if (known || peripheral.macBytes?.length !== ALL_DIGITS) return known;
    const alike = nodes.filter(
      (node) => haveSameDigits(node, peripheral) && isSameKind(node.type, peripheral.type ?? ''),
    );
    return alike.length === 1 ? alike[0] : undefined;
  }

  /**
   * Whether the device has left the network, and offers itself to others. The app deletes its key then, so the digits
   * alone don't do, unless the app has never heard its UUID: it has heard those of devices that joined with it, which
   * older records only tell by the id.
   */
  isOfferOf(node: MeshDbNode, candidate: Candidate): boolean {
    const isUUIDKnown = Boolean(node.kvo_node.joinedAt) || node.primaryDevice?.id === node.UUID;
    return candidate.meshUUID === node.UUID || (!isUUIDKnown && haveSameDigits(candidate, node));
  }

  private admits(node: MeshDbNode, { meshUUID, macBytes }: Candidate, duration: number): boolean {
    const isForgotten = !this.store.nodes.includes(node);
    if (!meshUUID || isForgotten) return false;
    if (meshUUID === node.UUID || meshUUID === this.admitted.get(node)) {
      this.settle(node);
      return true;
    }
    const isOther = this.store.nodes.some(({ UUID }) => UUID === meshUUID);
    if (isOther || !macBytes || !haveSameDigits({ macBytes }, node)) return false;
    const rivals = this.heard.get(macBytes) ?? new Set();
    this.heard.set(macBytes, rivals.add(meshUUID));
    const isOwn = this.answers.get(this.scopeOf(node));
    if (isOwn === undefined && duration >= TIME_BEFORE_QUESTION) this.ask(node);
    const isAlone = rivals.size === 1 && duration >= TIME_TO_LISTEN;
    if (!isOwn || !isAlone) return false;
    this.admitted.set(node, meshUUID);
    return true;
  }

  private noteMode(node: MeshDbNode, { isDfuAdvertisement }: ScanAdvertisement): void {
    if (isDfuAdvertisement) this.unexpected.add(node);
    else this.unexpected.delete(node);
  }

  private scopeOf(node: MeshDbNode): Scope {
    return node.setupComplete || this.unexpected.has(node) ? node : 'sent away';
  }

  private ask(node: MeshDbNode): void {
    if (this.question) return;
    this.question = node.primaryDevice;
    this.asked = this.scopeOf(node);
  }

  /** The device has been found: whoever else shows its digits is a stranger. */
  private settle({ primaryDevice }: MeshDbNode): void {
    if (this.question?.id === primaryDevice?.id) this.question = undefined;
  }
}
