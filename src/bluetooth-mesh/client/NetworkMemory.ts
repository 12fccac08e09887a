import sortBy from 'lodash/sortBy';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { aesEcb } from '../crypto/toolbox';
import type { IvState } from '../stack/network-layer/IvIndex';
import { type MessageNumber, ReplayList } from '../stack/network-layer/ReplayList';
import { SEQUENCE_END, type SequenceState } from '../stack/network-layer/SequenceNumbers';
import { deviceKey } from '../stack/transport-layer/TransportKey';
import { fromHex, toHex } from '../values/bytes';
import { fields, isCount, read } from './storedRecords';

interface Device {
  /** Of the first element. */
  address: number;
  elementCount: number;
  /** Unknown if the provisioning has broken off. */
  deviceKey?: Uint8Array;
}

interface KnownDevice {
  elementCount: number;
  /** The IV index when the device was last known. */
  ivIndex: number;
  /** Tells the device from a later one at its address, without telling its key. */
  keyCheck?: string;
  /** How many times as long as usual it needs for a message when the phone is connected to it. */
  slowness?: number;
}

interface NetworkRecord {
  iv: IvState;
  /** What the phone has sent from last. */
  ownAddress?: number;
  /** By first address. */
  devices: Record<string, KnownDevice>;
}

/** New senders would be taken for old ones until the IV index has moved on this far. */
const INDEXES_UNTIL_REUSE = 2;
const REPLAY_LIST_DELAY = 2000;
/** No message is under way for so many milliseconds. */
const SILENCE = 10_000;
const NEVER_USED: SequenceState = { ivIndex: -1, next: 0 };

const recordKey = (networkId: string): string => `network.${networkId}`;
const sequenceKey = (networkId: string, address: number): string => `sequence.${networkId}.${address}`;

/** The number that the phone has reached under one of its own addresses; nothing when it doesn't know. */
function storedSequence(store: KeyValueStore, networkId: string, address: number): SequenceState | undefined {
  const stored = read(store, sequenceKey(networkId, address));
  return isSequence(stored) ? stored : undefined;
}

/** Under which of its own addresses the phone can go on counting its messages; nothing in a network new to it. */
export function storedAddress(store: KeyValueStore, networkId: string): number | undefined {
  const { ownAddress } = fields(read(store, recordKey(networkId)));
  const isKnown = isAddress(ownAddress) && storedSequence(store, networkId, ownAddress) !== undefined;
  return isKnown ? ownAddress : undefined;
}

/** Whether the phone has reached a device there under the key, which later ones may have followed. */
export function hasKnownKey(store: KeyValueStore, networkId: string, address: number, key: string): boolean {
  const device = fields(fields(read(store, recordKey(networkId))).devices)[address];
  const { keyCheck } = fields(device);
  return keyCheck !== undefined && keyCheck === checkValue(Uint8Array.from(fromHex(key)));
}

/** What the phone must still know of a network after a restart, so that no message number is used twice. */
export class NetworkMemory {
  readonly replay: ReplayList;
  private record: NetworkRecord;
  private isStored = true;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly store: KeyValueStore,
    private readonly networkId: string,
    /** Learns that something can't be stored. The phone goes on with what it knows, and tries again later. */
    private readonly refused: (error: unknown) => void = () => {},
  ) {
    const { iv, devices, ownAddress } = fields(read(store, recordKey(networkId)));
    this.record = {
      iv: isIvState(iv) ? iv : { ivIndex: 0, isIvUpdating: false, isConfirmed: false },
      ...(isAddress(ownAddress) && { ownAddress }),
      devices: Object.fromEntries(Object.entries(fields(devices)).filter(isKnownDevice)),
    };
    const entries = read(store, this.replayKey);
    const latest = Array.isArray(entries) ? entries.filter(isLatestMessage) : [];
    this.replay = new ReplayList(latest, () => this.saveReplayListSoon(), SILENCE);
  }

  get iv(): IvState {
    return this.record.iv;
  }

  setIv = (iv: IvState): void => this.save({ ...this.record, iv });

  /** Of one of the phone's own addresses: it may have had several. */
  sequence = (address: number): SequenceState =>
    storedSequence(this.store, this.networkId, address) ?? NEVER_USED;

  setSequence(address: number, sequence: SequenceState): void {
    this.store.set(sequenceKey(this.networkId, address), JSON.stringify(sequence));
    if (this.record.ownAddress !== address) this.save({ ...this.record, ownAddress: address });
  }

  rememberDevices(devices: Iterable<Device>): void {
    const known = { ...this.record.devices };
    const { ivIndex } = this.record.iv;
    for (const { address, elementCount, deviceKey: key } of devices) {
      const keyCheck = key && checkValue(key);
      const isSame = known[address]?.keyCheck === keyCheck;
      if (!isSame) this.replay.forget(address, elementCount);
      known[address] = { ...(isSame && known[address]), elementCount, ivIndex, keyCheck };
    }
    const isNew = JSON.stringify(known) !== JSON.stringify(this.record.devices);
    if (isNew || !this.isStored) this.save({ ...this.record, devices: known });
  }

  /** How many elements the device there had when it joined: the database learns it later. */
  elementCountAt = (address: number): number => this.record.devices[address]?.elementCount ?? 0;

  slownessOf = (address: number): number | undefined => this.record.devices[address]?.slowness;

  /** What most devices of the home are like, as far as the phone has been connected to them. */
  get usualSlowness(): number | undefined {
    const known = Object.values(this.record.devices).flatMap(({ slowness }) => slowness ?? []);
    return sortBy(known)[Math.floor(known.length / 2)];
  }

  rememberSlowness(address: number, slowness: number): void {
    const { devices } = this.record;
    const device = devices[address];
    if (!device || device.slowness === slowness) return;
    this.save({ ...this.record, devices: { ...devices, [address]: { ...device, slowness } } });
  }

  /** Addresses under which the other nodes may still remember a device. */
  rememberedAddresses(): Set<number> {
    const { devices, iv } = this.record;
    const addresses = new Set<number>();
    for (const [first, { elementCount, ivIndex }] of Object.entries(devices)) {
      if (iv.ivIndex >= ivIndex + INDEXES_UNTIL_REUSE) continue;
      for (let i = 0; i < elementCount; i++) addresses.add(Number(first) + i);
    }
    return addresses;
  }

  private save(record: NetworkRecord): void {
    this.record = record;
    try {
      this.store.set(recordKey(this.networkId), JSON.stringify(record));
      this.isStored = true;
    } catch (error) {
      this.isStored = false;
      this.refused(error);
    }
  }

  saveReplayList(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    try {
      this.store.set(this.replayKey, JSON.stringify(this.replay.entries()));
    } catch {
      // The next message tries again.
    }
  }

  /** After a crash in between, the latest messages could be played to the phone once more; that is all. */
  private saveReplayListSoon(): void {
    this.timer ??= setTimeout(() => this.saveReplayList(), REPLAY_LIST_DELAY);
  }

  private get replayKey(): string {
    return `replay.${this.networkId}`;
  }
}

const ZEROS = new Uint8Array(16);
const checkValue = (key: Uint8Array): string => toHex(aesEcb(deviceKey(key).aes, ZEROS).subarray(0, 4));

const isAddress = (value: unknown): value is number => isCount(value, 0x8000);
const isIvIndex = (value: unknown): value is number => isCount(value, 2 ** 32);

function isSequence(value: unknown): value is SequenceState {
  const { ivIndex, next } = fields(value);
  return isIvIndex(ivIndex) && isCount(next, SEQUENCE_END + 1);
}

function isIvState(value: unknown): value is IvState {
  const { ivIndex, isIvUpdating, isConfirmed } = fields(value);
  return isIvIndex(ivIndex) && typeof isIvUpdating === 'boolean' && typeof isConfirmed === 'boolean';
}

function isKnownDevice(entry: [string, unknown]): entry is [string, KnownDevice] {
  const { elementCount, ivIndex, keyCheck, slowness } = fields(entry[1]);
  const isKeyKnown = keyCheck === undefined || typeof keyCheck === 'string';
  const isPaceKnown = slowness === undefined || Number.isFinite(slowness);
  const isDevice = isCount(elementCount, 256) && isIvIndex(ivIndex) && isKeyKnown && isPaceKnown;
  return isCount(Number(entry[0]), 0x8000) && isDevice;
}

function isLatestMessage(value: unknown): value is [string, MessageNumber] {
  if (!Array.isArray(value) || typeof value[0] !== 'string') return false;
  const { ivIndex, sequence } = fields(value[1]);
  return isIvIndex(ivIndex) && isCount(sequence, SEQUENCE_END);
}
