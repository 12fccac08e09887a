import difference from 'lodash/difference';
import { idleTargetOf } from '@/devices/parts/controls/ModuleModel';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { isGivenUp } from '../scenes/isGivenUp';
import { chosenTargetOf, sceneNumberOf } from '../schedules/scheduleTarget';
import { combineNetworks } from './combineNetworks';
import { compareNetworks, lastingIdOf, type NetworkComparison } from './compareNetworks';
import { withOpenWork } from './openWork';
import { withKnownIds, withKnownKeys } from './recogniseNetwork';

type LeftDevice = NonNullable<NetworkDocument['kvo_network']['leftDevices']>[number];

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
  const network = withKnownKeys(known, keepsRest ? combineNetworks(here, there) : there);
  return withOpenWork(withoutLostTargets(network), [known, other]);
}

/** A device that came back on one phone may act on what the other one has deleted. */
function withoutLostTargets(network: NetworkDocument): NetworkDocument {
  const ids = new Set([...network.kvo_groups, ...network.kvo_scenes].map(({ id }) => id));
  const isLost = (target: ModuleTarget | null) =>
    (target?.type === 'group' && !ids.has(target.groupId)) ||
    (target?.type === 'scene' && !ids.has(target.sceneId));
  return {
    ...network,
    nodes: network.nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => ({
        ...device,
        modules:
          device.modules?.map((module) =>
            isLost(module.target) ? { ...module, target: idleTargetOf(device.type) } : module,
          ) ?? null,
      })),
    })),
  };
}

/** Without the scenes and devices that have been deleted on one of the phones: these don't come back. */
function inCommonTerms(known: NetworkDocument, other: NetworkDocument): [NetworkDocument, NetworkDocument] {
  const deleted = new Set([...deletedIn(known), ...deletedIn(other)]);
  const left = [known, other].flatMap(({ kvo_network }) => kvo_network.leftDevices ?? []);
  return [
    withoutScenes(withoutDevices(known, left, other), deleted),
    withoutScenes(withoutDevices(other, left, known), deleted),
  ];
}

/** One that has joined again since is listed on one phone where it was, and on the other where it is. */
function withoutDevices(
  network: NetworkDocument,
  left: readonly LeftDevice[],
  rival: NetworkDocument,
): NetworkDocument {
  if (left.length === 0) return network;
  const isBack = new Set(rival.nodes.map(lastingIdOf));
  const hasLeft = (device?: KvoDeviceJson) =>
    left.some(({ id, address }) => id === device?.id && address === device.meshAddress);
  return {
    ...network,
    nodes: network.nodes
      .filter((node) => isBack.has(lastingIdOf(node)) || !hasLeft(node.kvo_devices[0]))
      .map((node) => ({
        ...node,
        kvo_devices: node.kvo_devices.filter((device, index) => index === 0 || !hasLeft(device)),
      })),
  };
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
  return {
    ...network,
    kvo_scenes: network.kvo_scenes.filter((scene) => !isDeleted(scene)),
    kvo_schedules: network.kvo_schedules.map((schedule) =>
      numbers.has(sceneNumberOf(chosenTargetOf(schedule.target)) ?? 0)
        ? { ...schedule, state: 'deleting' as const }
        : schedule,
    ),
  };
}
