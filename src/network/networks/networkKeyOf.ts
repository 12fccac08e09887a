import { Effect, Option } from 'effect';
import { decodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { dbNameForNetwork } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';

/** By its key a network is known whatever it is called, and however it came here. Nothing if its record is damaged. */
export const networkKeyOf = (store: KeyValueStore, networkId: string): string | undefined =>
  Option.getOrUndefined(
    Effect.runSync(
      Effect.option(decodeNetworkDatabaseJson(store.getString(dbNameForNetwork(networkId)) ?? '')),
    ),
  )?.netKeys[0].key;
