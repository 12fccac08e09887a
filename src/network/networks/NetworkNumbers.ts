import { action, computed, makeObservable, observableRef, runInAction } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { Device } from '@/devices/model/Device';
import type { ProvisionerJson } from '@/mesh/formats/configProvisioner';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { randomBytes } from '@/platform/random';
import type { Network } from './Network';
import { nextOwnAddress } from './ownAddress';
import {
  givenOutBy,
  isWithin,
  movePhone,
  type NumberRange,
  ownAddressesOf,
  provisionerAt,
  unicastRangesOf,
} from './provisioners';

/** What this phone sends from, and what it gives out: to groups, scenes, messages and other phones. */
export class NetworkNumbers {
  /** The phones that are known to give out addresses in the network, this one among them. */
  provisioners: readonly ProvisionerJson[];
  private readonly range: { groups: NumberRange; scenes: NumberRange };
  /** The highest ones given away. */
  private multicastAddress: number;
  private sceneNumber: number;
  /** Devices drop what repeats the last message for some seconds, in which the app may have been started anew. */
  private TID = randomBytes(1)[0]!;

  /** The phone has its place in the document. */
  constructor(
    private readonly network: Network,
    document: NetworkDocument,
  ) {
    this.provisioners = document.provisioners;
    this.range = givenOutBy(this.ownProvisioner);
    this.multicastAddress = highestWithin(this.range.groups, groupAddressesIn(document));
    this.sceneNumber = highestWithin(this.range.scenes, [
      ...document.kvo_scenes.map((scene) => scene.sceneNumber),
      ...this.deletedSceneNumbers,
    ]);
    makeObservable(this, {
      provisioners: observableRef,
      provisionerMeshAddress: computed,
      moveOwnAddress: action,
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

  getNextMulticastAddress(): number {
    if (this.multicastAddress >= this.range.groups.high)
      throw new Error('The phone has no group address left');
    this.multicastAddress += 1;
    return this.multicastAddress;
  }

  getNextSceneNumber(): number {
    if (this.sceneNumber >= this.range.scenes.high) throw new Error('The phone has no scene number left');
    this.sceneNumber += 1;
    return this.sceneNumber;
  }

  /** No other scene gets the number, since switches that sleep go on recalling it. */
  retireSceneNumber(number: number): void {
    this.network.update({ deletedSceneNumbers: [...this.deletedSceneNumbers, number] });
  }

  /** A device has left for good. Other phones don't know that. */
  retireDevice({ id, deviceMeshAddress }: Pick<Device, 'id' | 'deviceMeshAddress'>): void {
    const { leftDevices = [] } = this.network.record;
    this.network.update({ leftDevices: [...leftDevices, { id, address: deviceMeshAddress.asNumber }] });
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
    this.network.update({ shareCount: this.shareCount + 1 });
    this.network.save();
    return next;
  }

  private nextOwnAddress(): MeshAddress {
    const claimed = this.provisioners.flatMap(unicastRangesOf);
    const ofPhones = new Set(this.provisioners.flatMap(ownAddressesOf));
    const { nodes } = this.network.deviceStore;
    return nextOwnAddress(this.provisionerMeshAddress, this.shareCount, {
      isClaimed: (address) => claimed.some(isWithin(address)),
      isUsed: (address) =>
        ofPhones.has(address) || nodes.some((node) => node.hasElementWithMeshAddress(address)),
    });
  }

  /** How many phones got an address below the own one. */
  private get shareCount(): number {
    return this.network.record.shareCount ?? 0;
  }

  private get deletedSceneNumbers(): readonly number[] {
    return this.network.record.deletedSceneNumbers ?? [];
  }
}

/**
 * Devices may still listen to the addresses of a group whose deletion didn't reach them. A new group with such an
 * address would switch their lights too.
 */
function groupAddressesIn({ kvo_groups, nodes }: NetworkDocument): number[] {
  const ofGroups = kvo_groups.flatMap((group) => [
    group.multicastAddress,
    group.multicastAddress2,
    group.multicastAddress3,
    group.multicastAddress4,
  ]);
  const ofNodes = nodes.flatMap(({ elements }) =>
    elements.flatMap(({ models }) =>
      models.flatMap(({ subscribe, publish }) =>
        [...subscribe, publish?.address ?? ''].map((text) => Number.parseInt(text, 16)),
      ),
    ),
  );
  return [...ofGroups, ...ofNodes];
}

/** What others have given out lies elsewhere. */
const highestWithin = (range: NumberRange, numbers: readonly number[]): number =>
  numbers.reduce((highest, next) => (next > highest && next <= range.high ? next : highest), range.low);
