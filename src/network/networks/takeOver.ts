import difference from 'lodash/difference';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { isGivenUp } from '../scenes/isGivenUp';
import { chosenTargetOf, sceneNumberOf } from '../schedules/scheduleTarget';
import { combineNetworks } from './combineNetworks';
import { compareNetworks, type NetworkComparison } from './compareNetworks';
import { withOpenWork } from './openWork';
import { withKnownIds, withKnownKeys } from './recogniseNetwork';

/** What would be lost or clash if the other document took the place of the known one. */
export const compareWithKnown = (known: NetworkDocument, other: NetworkDocument): NetworkComparison =>
  compareNetworks(...inCommonTerms(known, withKnownIds(known, other)));

/** What the phone goes on with that knows the network already. With `keepsRest`, it also keeps what only it knows. */
export function takeOver(
  known: NetworkDocument,
  document: NetworkDocument,
  keepsRest: boolean,
): NetworkDocument {
  const other = withKnownIds(known, document);
  const [here, there] = inCommonTerms(known, other);
  const network = keepsRest ? combineNetworks(here, there) : there;
  return withOpenWork(withKnownKeys(known, network), [known, other]);
}

/** Without the scenes that have been deleted on one of the phones: these don't come back. */
function inCommonTerms(known: NetworkDocument, other: NetworkDocument): [NetworkDocument, NetworkDocument] {
  const deleted = new Set([...deletedIn(known), ...deletedIn(other)]);
  return [withoutScenes(known, deleted), withoutScenes(other, deleted)];
}

/** Earlier versions brought some back. */
function deletedIn({ kvo_network: { deletedSceneNumbers = [] }, kvo_scenes }: NetworkDocument): number[] {
  const alive = kvo_scenes.filter((scene) => !isGivenUp(scene, deletedSceneNumbers));
  return difference(
    deletedSceneNumbers,
    alive.map(({ sceneNumber }) => sceneNumber),
  );
}

function withoutScenes(network: NetworkDocument, numbers: ReadonlySet<number>): NetworkDocument {
  const isDeleted = ({ kind, sceneNumber }: KvoSceneJson) => kind === 'scene' && numbers.has(sceneNumber);
  const ids = new Set(network.kvo_scenes.filter(isDeleted).map(({ id }) => id));
  if (ids.size === 0) return network;
  return {
    ...network,
    kvo_scenes: network.kvo_scenes.filter((scene) => !isDeleted(scene)),
    kvo_schedules: network.kvo_schedules.map((schedule) =>
      numbers.has(sceneNumberOf(chosenTargetOf(schedule.target)) ?? 0)
        ? { ...schedule, state: 'deleting' as const }
        : schedule,
    ),
    nodes: network.nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => ({
        ...device,
        modules:
          device.modules?.map((module) =>
            module.target?.type === 'scene' && ids.has(module.target.sceneId)
              ? { ...module, target: null }
              : module,
          ) ?? null,
      })),
    })),
  };
}
