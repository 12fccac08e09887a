import { Effect } from 'effect';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { encodeNetworkStoreDatabaseJson } from '@/mesh/formats/networkList';
import { recordsOfNetwork } from '@/mesh/formats/recordsOfNetwork';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';

const LIST_VERSION = 2;

/** Leaves a network in the app's store as if the app had set it up, and as the only one. */
export function storeNetwork(network: NetworkDocument, store: KeyValueStore, appVersion: string): void {
  const id = network.meshUUID;
  store.clearAll();
  for (const [key, text] of recordsOfNetwork(network)) store.set(key, text);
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
