/*
 * Sets the stored copy of a network against another version of it, to tell what would be lost and
 * to build the document that the phone goes on with. The merging itself is left to takeOver, which
 * learns about this phone's own state through memoryFor. Unreadable nodes are held apart from the
 * stored document, so each public method has to ask damagedOutside for them as well. The result of
 * join is handed back, and storing it is up to the caller.
 */
import { Effect, Option } from 'effect';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { tk } from '@/i18n/tk';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { loadNetworkDatabase, type StoredNetwork } from '../networks/loadNetworkDatabase';
import type { NetworkStoreContext } from '../networks/NetworkStoreContext';
import { writtenAt } from '../networks/timestamp';
import type { UnreadableNode } from '../networks/UnreadableNode';
import type { NetworkComparison } from './compareNetworks';
import { compareWithKnown, hasAllDevices, type Memory, takeOver } from './takeOver';

type Services = Pick<
  NetworkStoreContext,
  'backupStore' | 'bleMeshLibrary' | 'mmkvService' | 'translationService'
>;

/** Nothing if its record is damaged. */
export const readStored = ({ mmkvService }: Services, id: string): StoredNetwork | undefined =>
  Option.getOrUndefined(Effect.runSync(Effect.option(loadNetworkDatabase(mmkvService.mmkv, id))));

/** A network that the phone has, when another version of it comes. */
export class KnownNetwork {
  constructor(
    private readonly services: Services,
    private readonly stored: StoredNetwork,
  ) {}

  compareWith(other: NetworkDocument): NetworkComparison {
    const comparison = compareWithKnown(this.stored.document, other, this.memoryFor(other));
    const { translations } = this.services.translationService;
    // An empty name gets the translated word for an unnamed device, so the list has no blank
    // entry.
    const damaged = this.damagedOutside(other).map(
      ({ name }) => name || translations(tk.home.damaged_devices.unnamed),
    );
    return { ...comparison, missing: [...comparison.missing, ...damaged] };
  }

  /** Whether the other version has all devices but those that have left. */
  isCompleteIn(other: NetworkDocument): boolean {
    return hasAllDevices(this.stored.document, other) && this.damagedOutside(other).length === 0;
  }

  /** What the phone goes on with, and the nodes whose damaged records it keeps. */
  join(
    other: NetworkDocument,
    keepsRest: boolean,
    isSuccessor?: boolean,
  ): { document: NetworkDocument; damaged: UnreadableNode[] } {
    const memory = this.memoryFor(other);
    const document = takeOver(this.documentWithSetups, other, keepsRest, memory, isSuccessor);
    // Checked against the joined document, not the other one: a node that is in the result needs
    // no damaged record beside it.
    return { document, damaged: keepsRest ? this.damagedOutside(document) : [] };
  }

  private get documentWithSetups(): NetworkDocument {
    const { document } = this.stored;
    // A backup means that set-up isn't finished, and this overrides the configComplete in the
    // record.
    const isComplete = (nodeId: string) => !this.services.backupStore.hasBackup(nodeId, document.meshUUID);
    return {
      ...document,
      nodes: document.nodes.map((node) => ({ ...node, configComplete: isComplete(node.UUID) })),
    };
  }

  private memoryFor({ timestamp }: NetworkDocument): Memory {
    const { bleMeshLibrary, backupStore } = this.services;
    const { netKeys, meshUUID } = this.stored.document;
    const networkId = NetworkId.ofKey(netKeys[0]!.key);
    return {
      hasKnownKey: (address, deviceKey) => bleMeshLibrary.hasKnownKey(networkId, address, deviceKey),
      isBeingSetUp: ({ UUID }) => {
        const openedAt = backupStore.openedAt(UUID, meshUUID);
        // A version written at 10:00 can't know of a set-up opened at 10:05, so that one counts;
        // one opened at 9:55 doesn't.
        return openedAt !== undefined && writtenAt(timestamp) < openedAt;
      },
    };
  }

  /** Nothing but the damaged record tells of them. */
  private damagedOutside({ nodes }: NetworkDocument): UnreadableNode[] {
    const known = new Set(nodes.map(({ UUID }) => UUID));
    return this.stored.unreadableNodes.filter(({ id, isStored }) => isStored && !known.has(id));
  }
}
