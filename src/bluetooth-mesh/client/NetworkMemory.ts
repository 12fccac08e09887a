import type { KeyValueStore } from '@/platform/keyValueStore';
import { aesEcb } from '../crypto/toolbox';
import type { IvState } from '../stack/network-layer/IvIndex';
import { type MessageNumber, ReplayList } from '../stack/network-layer/ReplayList';
import type { SequenceState } from '../stack/network-layer/SequenceNumbers';
import { deviceKey } from '../stack/transport-layer/TransportKey';
import { toHex } from '../values/bytes';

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
}

interface NetworkRecord {
  iv: IvState;
  /** By first address. */
  devices: Record<string, KnownDevice>;
}

/** New senders would be taken for old ones until the IV index has moved on this far. */
const INDEXES_UNTIL_REUSE = 2;
const REPLAY_LIST_DELAY = 2000;
const NEVER_USED: SequenceState = { ivIndex: -1, next: 0 };

/** What the phone must still know of a network after a restart, so that no message number is used twice. */
export class NetworkMemory {
  readonly replay: ReplayList;
  private record: NetworkRecord;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly store: KeyValueStore,
    private readonly networkId: string,
  ) {
    this.record = {
      iv: { ivIndex: 0, isIvUpdating: false, isConfirmed: false },
      devices: {},
      ...read<NetworkRecord>(store, this.recordKey),
    };
    const entries = read<[string, MessageNumber][]>(store, this.replayKey) ?? [];
    this.replay = new ReplayList(entries, () => this.saveReplayListSoon());
  }

  get iv(): IvState {
    return this.record.iv;
  }

  setIv = (iv: IvState): void => this.save({ ...this.record, iv });

  /** Of one of the phone's own addresses: it may have had several. */
  sequence = (address: number): SequenceState =>
    read<SequenceState>(this.store, this.sequenceKey(address)) ?? NEVER_USED;

  setSequence(address: number, sequence: SequenceState): void {
    this.store.set(this.sequenceKey(address), JSON.stringify(sequence));
  }

  rememberDevices(devices: Iterable<Device>): void {
    const known = { ...this.record.devices };
    const { ivIndex } = this.record.iv;
    for (const { address, elementCount, deviceKey: key } of devices) {
      const keyCheck = key && checkValue(key);
      if (known[address]?.keyCheck !== keyCheck) this.replay.forget(address, elementCount);
      known[address] = { elementCount, ivIndex, keyCheck };
    }
    this.save({ ...this.record, devices: known });
  }

  /** How many elements the device there had when it joined: the database learns it later. */
  elementCountAt = (address: number): number => this.record.devices[address]?.elementCount ?? 0;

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
    this.store.set(this.recordKey, JSON.stringify(record));
    this.record = record;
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

  private get recordKey(): string {
    return `network.${this.networkId}`;
  }

  private sequenceKey = (address: number): string => `sequence.${this.networkId}.${address}`;

  private get replayKey(): string {
    return `replay.${this.networkId}`;
  }
}

const ZEROS = new Uint8Array(16);
const checkValue = (key: Uint8Array): string => toHex(aesEcb(deviceKey(key).aes, ZEROS).subarray(0, 4));

/** A damaged record counts as lost, as after a new installation. With an error here, the network would be lost. */
function read<T>(store: KeyValueStore, key: string): T | undefined {
  try {
    return JSON.parse(store.getString(key) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}
