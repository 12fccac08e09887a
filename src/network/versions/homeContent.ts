import isEqual from 'lodash/isEqual';
import keyBy from 'lodash/keyBy';
import omit from 'lodash/omit';
import xor from 'lodash/xor';
import type { ConfigDb } from '@/mesh/formats/configDb';
import type { DeviceEntryStatus, KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { KvoNetworkJson, NetworkDocument } from '@/mesh/formats/networkDocument';
import type { NetworkDatabase } from '@/mesh/formats/networkRecord';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import type { ScheduleDatabase } from '@/mesh/formats/schedule';
import { isSameNode } from '@/mesh/nodes/nodeContent';
import { isGivenUp } from '../scenes/isGivenUp';
import { lastingIdOf } from './compareNetworks';

/** What the app adds to what mesh tools know of a network, and its name. */
type Section = Exclude<keyof NetworkDocument, keyof ConfigDb> | 'meshName';
type Home = Pick<NetworkDocument | NetworkDatabase, Section>;

/** What each phone notes for itself, and what it remembers of devices and scenes that are gone. */
const NOTES: readonly (keyof KvoNetworkJson)[] = [
  'version',
  'appVersion',
  'platform',
  'platformVersion',
  'platformDevice',
  'demoMode',
  'presharedKey',
  'provisionerMeshAddress',
  'shareCount',
  'deletedSceneNumbers',
  'returnedSceneNumbers',
  'leftDevices',
  'forgottenDevices',
  'isTakenOver',
  'uploadId',
  'formerUploadIds',
];

const isWanted = ({ status }: { status: DeviceEntryStatus }): boolean => status !== 'deleting';

const groupsOf = ({ kvo_groups }: Home): KvoGroupJson[] =>
  kvo_groups.filter(({ isToBeDeleted }) => !isToBeDeleted);

const contentOfGroup = ({ isToBeDeleted, deviceEntries, ...group }: KvoGroupJson) => ({
  ...group,
  members: new Set(deviceEntries.filter(isWanted).map(({ deviceId }) => deviceId)),
});

const scenesOf = ({ kvo_scenes, kvo_network }: Home): KvoSceneJson[] =>
  kvo_scenes.filter((scene) => !scene.isToBeDeleted && !isGivenUp(scene, kvo_network.deletedSceneNumbers));

/** With what lamps have been told: whoever has a copy believes the next one in that. */
const contentOfScene = ({ isToBeDeleted, ...scene }: KvoSceneJson) => scene;

const schedulesOf = ({ kvo_schedules }: Home): ScheduleDatabase[] =>
  kvo_schedules.filter(({ state }) => state !== 'deleting');

const contentOfSchedule = ({ state, ...schedule }: ScheduleDatabase) => schedule;

/** Records are replaced and never changed: in a large home, most are the very same. */
function areSame<Item extends { id: string }>(
  some: readonly Item[],
  others: readonly Item[],
  contentOf: (item: Item) => unknown,
): boolean {
  const known = new Map(others.map((item) => [item.id, item]));
  const isSame = (item: Item) => {
    const other = known.get(item.id);
    return item === other || (other !== undefined && isEqual(contentOf(item), contentOf(other)));
  };
  return some.length === others.length && some.every(isSame);
}

const COMPARISONS: { [Name in Section]: (one: Home, other: Home) => boolean } = {
  meshName: (one, other) => one.meshName === other.meshName,
  kvo_network: (one, other) => isEqual(omit(one.kvo_network, NOTES), omit(other.kvo_network, NOTES)),
  kvo_presets: (one, other) => isEqual(one.kvo_presets, other.kvo_presets),
  kvo_groups: (one, other) => areSame(groupsOf(one), groupsOf(other), contentOfGroup),
  kvo_scenes: (one, other) => areSame(scenesOf(one), scenesOf(other), contentOfScene),
  kvo_schedules: (one, other) => areSame(schedulesOf(one), schedulesOf(other), contentOfSchedule),
};

/** The same is made of the home, however far its devices have been told by themselves. */
const isSameHome = (one: Home, other: Home): boolean =>
  Object.values(COMPARISONS).every((isSame) => isSame(one, other));

/** Of the network's own record: its devices have one each. */
export const isSameRecord = (former: NetworkDatabase, latest: NetworkDatabase): boolean =>
  isSameHome(former, latest) && xor(former.nodes, latest.nodes).length === 0;

/** Whether a phone that has the copy would miss nothing of the other version, the keys of its devices included. */
export function isInStep(...versions: [copy: NetworkDocument, own: NetworkDocument]): boolean {
  // Some have fields without a value, which others lack.
  const [copy, own] = versions.map((version): NetworkDocument => JSON.parse(JSON.stringify(version)));
  const nodes = keyBy(own.nodes, lastingIdOf);
  return (
    isSameHome(copy, own) &&
    copy.nodes.length === own.nodes.length &&
    copy.nodes.every((node) => {
      const same = nodes[lastingIdOf(node)];
      return same !== undefined && isSameNode(node, same);
    })
  );
}
