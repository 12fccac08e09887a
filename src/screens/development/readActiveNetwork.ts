/*
 * Rebuilds the active network's document from a key-value store in which the list of networks,
 * each network and each node have their own records. The list names the active network, the
 * network's record names its nodes, and each node is then read by both ids. Every record passes
 * its decoder, and the first that doesn't fit fails the whole effect.
 */
import { Effect, type Schema } from 'effect';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { decodeNetworkStoreDatabaseJson } from '@/mesh/formats/networkList';
import { decodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { decodeNodeDatabaseJson } from '@/mesh/formats/nodeRecord';
import { dbNameForNetwork, dbNameForNode, NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';

/** The network that the app used last, put together from its records. Null when there is none. */
export const readActiveNetwork = (
  store: Pick<KeyValueStore, 'getString'>,
): Effect.Effect<NetworkDocument | null, Schema.SchemaError> =>
  Effect.gen(function* () {
    const list = store.getString(NETWORK_LIST_KEY);
    if (list === undefined) return null;
    const { active } = yield* decodeNetworkStoreDatabaseJson(list);
    if (active === null) return null;
    // A missing record goes to the decoder as empty text, so it isn't mistaken for having no
    // network.
    const read = (key: string) => store.getString(key) ?? '';
    const network = yield* decodeNetworkDatabaseJson(read(dbNameForNetwork(active)));
    const nodes = yield* Effect.forEach(network.nodes, (id) =>
      decodeNodeDatabaseJson(read(dbNameForNode(active, id))),
    );
    // The decoded nodes replace the list of ids, in the same order.
    return { ...network, nodes };
  });
