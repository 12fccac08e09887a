import { action, computed, makeObservable, observableRef, runInAction } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { Device } from '@/devices/model/Device';
import type { ProvisionerJson } from '@/mesh/formats/configProvisioner';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { randomBytes } from '@/platform/random';
import { work } from '@/platform/work';
import { groupAddressesOf } from '../versions/compareNetworks';
import { type Departure, isEndedBy, joinedAt } from '../versions/memberships';
import type { Network } from './Network';
import { nextOwnAddress } from './ownAddress';
import {
  givenOutBy,
  isWithin,
  movePhone,
  type NumberKind,
  ownAddressesOf,
  provisionerAt,
  unicastRangesOf,
  withNewPiece,
} from './provisioners';

type OwnSections = Pick<NetworkDocument, 'kvo_groups' | 'kvo_scenes' | 'kvo_network'>;

type Leaver = Pick<Device, 'id' | 'deviceMeshAddress'> & { node: Pick<Device['node'], 'kvo_node'> };

const departureOf = ({ id, deviceMeshAddress, node: { kvo_node } }: Leaver): Departure => ({
  id,
  address: deviceMeshAddress.asNumber,
  joinedAt: joinedAt({ kvo_node }),
});

/** With so many messages left, the phone waits for a quiet moment to move: a tablet at rest needs them in two days. */
const FEW_MESSAGES = 0x8000;
/** With these, it waits no longer: no more leave in a minute. */
const LAST_MESSAGES = 1000;

/** What this phone sends from, and what it gives out: to groups, scenes, messages and other phones. */
export class NetworkNumbers {
  /** The phones that are known to give out addresses in the network, this one among them. */
  provisioners: readonly ProvisionerJson[];
  /** The highest ones given away of the piece that the phone gives out. */
  private readonly latest: Record<NumberKind, number>;
  /** Devices drop what repeats the last message for some seconds, in which the app may have been started anew. */
  private TID = randomBytes(1)[0]!;

  /** The phone has its place in the document. */
  constructor(
    private readonly network: Network,
    document: NetworkDocument,
  ) {
    this.provisioners = document.provisioners;
    const numbers = numbersIn(document);
    this.latest = {
      groups: this.highestGiven('groups', [...numbers.groups, ...groupAddressesHeldIn(document)]),
      scenes: this.highestGiven('scenes', numbers.scenes),
    };
    makeObservable<NetworkNumbers, 'ensureLeft'>(this, {
      provisioners: observableRef,
      provisionerMeshAddress: computed,
      moveOwnAddress: action,
      ensureLeft: action,
    });
  }

  /** What this phone sends from. */
  get provisionerMeshAddress(): MeshAddress {
    return MeshAddress.fromString(this.network.record.provisionerMeshAddress);
  }

  get ownProvisioner(): ProvisionerJson {
    const own = provisionerAt(this.provisioners, this.provisionerMeshAddress.asNumber);
    if (!own) throw new Error('The phone has no place in the network');
    return own;
  }

  /** One sequence for all unacknowledged messages: devices take a repeated id for a repeated message. */
  nextTID(): number {
    this.TID = (this.TID + 1) % 256;
    return this.TID;
  }

  getNextMulticastAddress = (): number => this.next('groups');
  getNextSceneNumber = (): number => this.next('scenes');

  /** For one group. They follow each other. */
  getNextGroupAddresses(): [number, number, number, number] {
    this.ensureLeft('groups', 4);
    const { getNextMulticastAddress: next } = this;
    return [next(), next(), next(), next()];
  }

  /** They stay taken, whatever becomes of the network on this phone. Throws if that can't be stored. */
  keepGiven(sections: OwnSections): void {
    const { groups, scenes } = numbersIn(sections);
    this.given.add('groups', groups);
    this.given.add('scenes', scenes);
  }

  /** No other scene gets the number, since switches that sleep go on recalling it. */
  retireSceneNumber(number: number): void {
    this.network.update({ deletedSceneNumbers: [...this.deletedSceneNumbers, number] });
  }

  /** A device has left, for good or to join anew. Other phones don't know that. */
  retireDevice(device: Leaver): void {
    const { leftDevices = [] } = this.network.record;
    this.network.update({ leftDevices: [...leftDevices, departureOf(device)] });
  }

  /** Whether the device that joined then, at that address, has left since. */
  hasRetired(membership: Pick<Departure, 'address' | 'joinedAt'>): boolean {
    const { leftDevices = [] } = this.network.record;
    return leftDevices.some((departure) => isEndedBy(departure, membership));
  }

  /** This phone alone does without a device, which others may go on using. Answers how to undo it. */
  forgetDevice(device: Leaver): () => void {
    const { forgottenDevices } = this.network.record;
    this.network.update({ forgottenDevices: [...(forgottenDevices ?? []), departureOf(device)] });
    return () => this.network.update({ forgottenDevices });
  }

  /** To an address that no other phone has. */
  incrementProvisionerAddress(): void {
    this.moveOwnAddress(this.nextOwnAddress());
    this.network.save();
  }

  /** Rejects, and keeps the former one, if it can't be stored. */
  async changeProvisionerAddress(): Promise<void> {
    const { network, provisioners } = this;
    const { provisionerMeshAddress, shareCount } = network.record;
    this.incrementProvisionerAddress();
    await storeOrUndo(
      () => network.store(),
      () =>
        runInAction(() => {
          this.provisioners = provisioners;
          network.update({ provisionerMeshAddress, shareCount });
        }),
    );
    await network.nativeNetworkInject();
    // Devices remember how far the phone has counted there.
    this.given.add('phones', [MeshAddress.fromString(provisionerMeshAddress).asNumber]);
  }

  /**
   * Devices ignore a phone whose message numbers are used up, so it moves to another address before. Whatever is under way then
   * gets lost. Nor does it move early: many devices remember only some addresses, and these for good.
   */
  async keepBeingHeard(): Promise<void> {
    const { bleMeshLibrary, deviceStore, logger } = this.network;
    const isAnswerDue = deviceStore.nodes.some(({ isSilent, mesh }) => !isSilent && mesh.isAwaited);
    const isBusy = work.isOngoing || bleMeshLibrary.isSending || isAnswerDue;
    if (bleMeshLibrary.messagesLeft > (isBusy ? LAST_MESSAGES : FEW_MESSAGES)) return;
    // It is tried again in a minute.
    await this.changeProvisionerAddress().catch((error) => logger.error('could not change address', error));
  }

  moveOwnAddress(address: MeshAddress): void {
    const own = this.ownProvisioner;
    const moved = movePhone(own, address.asNumber);
    this.provisioners = this.provisioners.map((other) => (other === own ? moved : other));
    this.network.update({ provisionerMeshAddress: address.asString, shareCount: 0 });
  }

  /** An address for one other phone. */
  getNextProvisionerAddressForSharing(): MeshAddress {
    const next = this.nextOwnAddress();
    this.given.add('phones', [next.asNumber]);
    this.network.update({ shareCount: this.shareCount + 1 });
    this.network.save();
    return next;
  }

  private nextOwnAddress(): MeshAddress {
    const claimed = this.provisioners.flatMap(unicastRangesOf);
    const ofPhones = new Set(this.provisioners.flatMap(ownAddressesOf));
    const given = this.given.runsOf('phones');
    const { nodes } = this.network.deviceStore;
    return nextOwnAddress(this.provisionerMeshAddress, this.shareCount, {
      isClaimed: (address) => claimed.some(isWithin(address)),
      isUsed: (address) =>
        ofPhones.has(address) ||
        given.some(isWithin(address)) ||
        nodes.some((node) => node.hasElementWithMeshAddress(address)),
    });
  }

  /** How many phones got an address below the own one. */
  private get shareCount(): number {
    return this.network.record.shareCount ?? 0;
  }

  private get deletedSceneNumbers(): readonly number[] {
    return this.network.record.deletedSceneNumbers ?? [];
  }

  private get given() {
    return this.network.bleMeshLibrary.numbersGivenIn(this.network.networkId);
  }

  private next(kind: NumberKind): number {
    this.ensureLeft(kind, 1);
    this.latest[kind] += 1;
    return this.latest[kind];
  }

  /** Once the phone has given out all of its piece, it goes on with another one. */
  private ensureLeft(kind: NumberKind, count: number): void {
    const isLeft = () => this.latest[kind] + count <= givenOutBy(this.ownProvisioner, kind).high;
    if (isLeft()) return;
    const { ownProvisioner: own, provisioners } = this;
    const numbers = numbersIn(this.network.ownSections)[kind];
    const used = [...this.given.runsOf(kind), ...numbers.map((number) => ({ low: number, high: number }))];
    const renewed = withNewPiece(own, kind, provisioners, used);
    this.provisioners = provisioners.map((other) => (other === own ? renewed : other));
    this.latest[kind] = this.highestGiven(kind, numbers);
    if (!isLeft()) throw new Error(`The phone has no numbers left for ${kind}`);
  }

  /** What others have given out lies elsewhere. */
  private highestGiven(kind: NumberKind, numbers: readonly number[]): number {
    const { low, high } = givenOutBy(this.ownProvisioner, kind);
    const runs = this.given.runsOf(kind).filter((run) => run.low <= high);
    const known = runs.map((run) => Math.min(run.high, high));
    return [...numbers, ...known].reduce(
      (highest, next) => (next > highest && next <= high ? next : highest),
      low,
    );
  }
}

/** What the groups and scenes of a network are known by, and deleted scenes were. */
const numbersIn = ({ kvo_groups, kvo_scenes, kvo_network }: OwnSections): Record<NumberKind, number[]> => ({
  groups: kvo_groups.flatMap(groupAddressesOf),
  scenes: [...kvo_scenes.map(({ sceneNumber }) => sceneNumber), ...(kvo_network.deletedSceneNumbers ?? [])],
});

/**
 * Devices may still listen to the addresses of a group whose deletion didn't reach them. A new group with such an
 * address would switch their lights too.
 */
const groupAddressesHeldIn = ({ nodes }: NetworkDocument): number[] =>
  nodes.flatMap(({ elements }) =>
    elements.flatMap(({ models }) =>
      models.flatMap(({ subscribe, publish }) =>
        [...subscribe, publish?.address ?? ''].map((text) => Number.parseInt(text, 16)),
      ),
    ),
  );
