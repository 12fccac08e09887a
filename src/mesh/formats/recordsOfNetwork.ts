import { Effect } from 'effect';
import type { NetworkDocument } from './networkDocument';
import { encodeNetworkDatabaseJson } from './networkRecord';
import { encodeNodeDatabaseJson } from './nodeRecord';
import { dbNameForNetwork, dbNameForNode } from './storageKeys';

/**
 * What is stored of a network, by key: each node, and last the record that names them, and those that are stored already.
 * Throws what doesn't fit.
 */
export function recordsOfNetwork(
  network: NetworkDocument,
  storedNodeIds: readonly string[] = [],
): Map<string, string> {
  const id = network.meshUUID;
  const records = new Map<string, string>();
  for (const node of network.nodes) {
    records.set(dbNameForNode(id, node.UUID), Effect.runSync(encodeNodeDatabaseJson(node)));
  }
  const nodes = [...network.nodes.map(({ UUID }) => UUID), ...storedNodeIds];
  return records.set(dbNameForNetwork(id), Effect.runSync(encodeNetworkDatabaseJson({ ...network, nodes })));
}
