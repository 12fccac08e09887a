import { Effect } from 'effect';
import isEqual from 'lodash/isEqual';
import { v4 } from '@/core/stdlib/uuid';
import {
  encodeNetworkChangesJson,
  encodeNetworkDatabaseJson,
  type NetworkDatabase,
} from '@/mesh/formats/networkRecord';
import { dbNameForNetwork, dbNameForNetworkChanges } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';

/** A network's record as it lies in the store. Those that came with an import have no edition yet. */
export interface WrittenRecord {
  record: NetworkDatabase;
  edition?: string;
  size: number;
}

/** Whatever else is in the record. Mesh tools are told nothing of groups and scenes that isn't in these themselves. */
const restOf = ({
  kvo_groups,
  kvo_scenes,
  groups,
  scenes,
  timestamp,
  netKeys,
  ...rest
}: NetworkDatabase) => ({
  ...rest,
  ids: [...kvo_groups, ...kvo_scenes].map(({ id }) => id),
  key: netKeys[0].key,
});

/**
 * Writes the record of a network. In a large home it is large, and each lamp that joins a group changes it: groups and
 * scenes that have changed lie beside it until something else has changed, too, or they are many.
 */
export class NetworkRecordWriter {
  constructor(
    private readonly storage: KeyValueStore,
    private written?: WrittenRecord,
  ) {}

  /** Throws what doesn't fit the format, or the store. */
  write(record: NetworkDatabase): void {
    const changes = this.written && changesSince(this.written, record);
    if (changes) {
      this.storage.set(dbNameForNetworkChanges(record.meshUUID), changes);
      return;
    }
    const edition = v4();
    const text = Effect.runSync(encodeNetworkDatabaseJson({ ...record, edition }));
    this.storage.set(dbNameForNetwork(record.meshUUID), text);
    this.written = { record, edition, size: text.length };
  }
}

/** Nothing if the whole record is to be written. */
function changesSince({ record: former, edition, size }: WrittenRecord, record: NetworkDatabase) {
  if (edition === undefined || !isEqual(restOf(former), restOf(record))) return undefined;
  const text = Effect.runSync(
    encodeNetworkChangesJson({
      edition,
      kvo_groups: record.kvo_groups.filter((group, index) => !isEqual(group, former.kvo_groups[index])),
      kvo_scenes: record.kvo_scenes.filter((scene, index) => !isEqual(scene, former.kvo_scenes[index])),
    }),
  );
  return text.length < size / 2 ? text : undefined;
}
