import { Effect } from 'effect';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { encodeNetworkStoreDatabaseJson } from '@/mesh/formats/networkList';
import { encodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { encodeNodeDatabaseJson } from '@/mesh/formats/nodeRecord';
import { dbNameForNetwork, dbNameForNode, NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';

const LIST_VERSION = 2;

/** Leaves a network in the app's store as if the app had set it up, and as the only one. */
export function storeNetwork(network: NetworkDocument, store: KeyValueStore, appVersion: string): void {
  const id = network.meshUUID;
  store.clearAll();
  for (const node of network.nodes) {
    store.set(dbNameForNode(id, node.UUID), Effect.runSync(encodeNodeDatabaseJson(node)));
  }
  const nodes = network.nodes.map(({ UUID }) => UUID);
  store.set(dbNameForNetwork(id), Effect.runSync(encodeNetworkDatabaseJson({ ...network, nodes })));
  const overview = { id, cloudInfo: null, name: network.meshName, isArchived: false };
  const list = {
    version: LIST_VERSION,
    active: id,
    networks: [overview],
    adminPin: null,
    onboardingAppVersion: appVersion,
  };
  store.set(NETWORK_LIST_KEY, Effect.runSync(encodeNetworkStoreDatabaseJson(list)));
}
