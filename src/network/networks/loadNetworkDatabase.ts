/*
 * Puts a network's document together from several records in a key-value store: the network's own,
 * one with changes to groups and scenes, and one for each node. The network's own record has to
 * decode, or the whole effect fails. Changes that can't be decoded are passed over, and a node
 * that can't is listed as unreadable while the others load.
 */
import { Effect } from 'effect';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { decodeNetworkChangesJson, decodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { decodeNodeDatabaseJson, type KvoNodeJson } from '@/mesh/formats/nodeRecord';
import { dbNameForNetwork, dbNameForNetworkChanges, dbNameForNode } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';
import type { WrittenRecord } from './NetworkRecordWriter';
import type { UnreadableNode } from './UnreadableNode';

export interface StoredNetwork {
  document: NetworkDocument;
  unreadableNodes: UnreadableNode[];
  written: WrittenRecord;
}

/** A damaged node costs that node alone; fails if the network's own record is damaged. */
export const loadNetworkDatabase = (store: KeyValueStore, networkId: string) =>
  Effect.gen(function* () {
    const text = store.getString(dbNameForNetwork(networkId)) ?? '';
    const { edition, ...written } = yield* decodeNetworkDatabaseJson(text);
    const changes = yield* Effect.option(
      decodeNetworkChangesJson(store.getString(dbNameForNetworkChanges(networkId)) ?? ''),
    );
    // Changes count only for the edition that they were made to: with the record at edition 5,
    // changes marked 4 are ignored.
    const isLater = changes._tag === 'Some' && changes.value.edition === edition;
    const record = isLater ? withChanges(written, changes.value) : written;
    const nodes: KvoNodeJson[] = [];
    const unreadableNodes: UnreadableNode[] = [];
    for (const id of record.nodes) {
      const nodeText = store.getString(dbNameForNode(networkId, id));
      const node = yield* Effect.option(decodeNodeDatabaseJson(nodeText ?? ''));
      if (node._tag === 'Some') nodes.push(node.value);
      else unreadableNodes.push({ id, name: nodeText && nameIn(nodeText), isStored: nodeText !== undefined });
    }
    // What is handed on as written is the record without the changes, and its size is the length
    // of the text, not a number of bytes.
    return {
      document: { ...record, nodes },
      unreadableNodes,
      written: { record: written, edition, size: text.length },
    } satisfies StoredNetwork;
  });

type Sections = Pick<NetworkDocument, 'kvo_groups' | 'kvo_scenes'>;

/**
 * Replaces items by id but adds and removes none, so order and number stay those of the record.
 * Groups and scenes share one map: with an id in common, the scene would win.
 */
function withChanges<Record extends Sections>(record: Record, { kvo_groups, kvo_scenes }: Sections): Record {
  const changed = new Map([...kvo_groups, ...kvo_scenes].map((item) => [item.id, item]));
  const latest = <Item extends { id: string }>(item: Item) =>
    (changed.get(item.id) as Item | undefined) ?? item;
  return { ...record, kvo_groups: record.kvo_groups.map(latest), kvo_scenes: record.kvo_scenes.map(latest) };
}

function nameIn(text: string): string | undefined {
  try {
    // Any step may throw on a damaged record, the parsing as well as the way down to the name.
    const name: unknown = JSON.parse(text).kvo_devices[0].name;
    return typeof name === 'string' ? name : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Readable nodes come first, so the order may differ from that in the record.
 */
export const nodeIdsOf = ({ document, unreadableNodes }: StoredNetwork): string[] => [
  ...document.nodes.map(({ UUID }: NetworkDocument['nodes'][number]) => UUID),
  ...unreadableNodes.map(({ id }) => id),
];
