import type { KeyValueStore } from '@/platform/keyValueStore';
import type { IvState } from '../stack/network-layer/IvIndex';
import { type MessageNumber, ReplayList } from '../stack/network-layer/ReplayList';
import type { SequenceState } from '../stack/network-layer/SequenceNumbers';

interface NetworkRecord {
  iv: IvState;
  /** By own address: the phone may have had several. */
  sequences: Record<string, SequenceState>;
  /** By first address: the elements that a device has had there, and the IV index when it was last known. */
  devices: Record<string, { elementCount: number; ivIndex: number }>;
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
    this.record = read<NetworkRecord>(store, this.recordKey) ?? {
      iv: { ivIndex: 0, isIvUpdating: false, isConfirmed: false },
      sequences: {},
      devices: {},
    };
    const entries = read<[number, MessageNumber][]>(store, this.replayKey) ?? [];
    this.replay = new ReplayList(entries, () => this.saveReplayListSoon());
  }

  get iv(): IvState {
    return this.record.iv;
  }

  setIv = (iv: IvState): void => this.save({ ...this.record, iv });

  sequence(address: number): SequenceState {
    return this.record.sequences[address] ?? NEVER_USED;
  }

  setSequence(address: number, sequence: SequenceState): void {
    this.save({ ...this.record, sequences: { ...this.record.sequences, [address]: sequence } });
  }

  rememberDevices(devices: Iterable<{ address: number; elementCount: number }>): void {
    const known = { ...this.record.devices };
    const { ivIndex } = this.record.iv;
    for (const { address, elementCount } of devices) known[address] = { elementCount, ivIndex };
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

  private get replayKey(): string {
    return `replay.${this.networkId}`;
  }
}

function read<T>(store: KeyValueStore, key: string): T | undefined {
  const text = store.getString(key);
  return text === undefined ? undefined : (JSON.parse(text) as T);
}
