import { Effect } from 'effect';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { decodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { decodeNodeDatabaseJson, type KvoNodeJson } from '@/mesh/formats/nodeRecord';
import { dbNameForNetwork, dbNameForNode } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';
import type { UnreadableNode } from './UnreadableNode';

export interface StoredNetwork {
  document: NetworkDocument;
  unreadableNodes: UnreadableNode[];
}

/** A damaged node costs that node alone; fails if the network's own record is damaged. */
export const loadNetworkDatabase = (store: KeyValueStore, networkId: string) =>
  Effect.gen(function* () {
    const record = yield* decodeNetworkDatabaseJson(store.getString(dbNameForNetwork(networkId)) ?? '');
    const nodes: KvoNodeJson[] = [];
    const unreadableNodes: UnreadableNode[] = [];
    for (const id of record.nodes) {
      const text = store.getString(dbNameForNode(networkId, id));
      const node = yield* Effect.option(decodeNodeDatabaseJson(text ?? ''));
      if (node._tag === 'Some') nodes.push(node.value);
      else unreadableNodes.push({ id, name: text && nameIn(text), isStored: text !== undefined });
    }
    return { document: { ...record, nodes }, unreadableNodes } satisfies StoredNetwork;
  });

function nameIn(text: string): string | undefined {
  try {
    const name: unknown = JSON.parse(text).kvo_devices[0].name;
    return typeof name === 'string' ? name : undefined;
  } catch {
    return undefined;
  }
}

export const nodeIdsOf = ({ document, unreadableNodes }: StoredNetwork): string[] => [
  ...document.nodes.map(({ UUID }: NetworkDocument['nodes'][number]) => UUID),
  ...unreadableNodes.map(({ id }) => id),
];
