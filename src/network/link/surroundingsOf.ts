import compact from 'lodash/compact';
import countBy from 'lodash/countBy';
import intersection from 'lodash/intersection';
import partition from 'lodash/partition';
import sortBy from 'lodash/sortBy';
import union from 'lodash/union';
import type { Surroundings } from '@/bluetooth-mesh/client/ProxySession';
import { ALL_NODES, isGroup } from '@/bluetooth-mesh/stack/addresses';
import { getNeedsAttention, isLikelySoundProxy } from '@/catalogue/deviceTypes';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from '../groups/Group';
import type { Network } from '../networks/Network';

/** Milliseconds. No part of a few days, or whoever comes at the same time each evening would always meet the same remotes. */
const TURN = 46 * 60_000;
const HOUR = 60 * 60_000;
/** In one of so many turns, nobody listens to those that may lie in a drawer. */
const FREE_TURN = 4;

/** To which its buttons and sensors talk, once for each of their models. */
const targetsOf = ({ elements }: MeshDbNode): number[] =>
  elements
    .flatMap(({ models }) => models)
    .map(({ publish }) => Number.parseInt(publish?.address ?? '', 16))
    .filter(isGroup);

const currentTurn = (): number => Math.floor(Date.now() / TURN);

/**
 * Remotes are asked how their battery is when the phone hears them. Some lie in a drawer, so another one comes first each
 * time.
 */
function inTurn(ofRemotes: readonly number[]): readonly number[] {
  const turn = currentTurn();
  const first = (turn - Math.ceil(turn / FREE_TURN)) % ofRemotes.length;
  return [...ofRemotes.slice(first), ...ofRemotes.slice(0, first)];
}

/** The only remote that is left may lie in a drawer, and keeps the place of others. */
const isToBeHeard = ({ primaryDevice }: MeshDbNode): boolean =>
  primaryDevice?.battery?.isToBeAsked === true &&
  (!primaryDevice.battery.isPerhapsPutAway || currentTurn() % FREE_TURN > 0);

/** Whoever has used a remote once will do so again. */
const isInUse = ({ usedAt }: Group): boolean => Math.abs(Date.now() - usedAt) < HOUR;

/** What the mesh library has to know of a home. */
export const surroundingsOf = ({ groupStore, deviceStore }: Network): Surroundings => ({
  /**
   * Those that most buttons and sensors with mains power talk to, those of remotes, and then what other phones may switch,
   * since the app shows what comes of it. There may be room for two: the second is that of the remote in use, or of one that is
   * to be asked how its battery is. What is for all nodes, most proxies hand on in any case.
   */
  groups: () => {
    const addressOf = ({ multicastAddress }: Group) => multicastAddress.asNumber;
    const groups = groupStore.groups.map(addressOf);
    // Some switches with mains power are built like those with a battery.
    const [remotes, others] = partition(deviceStore.nodes, ({ type }) => getNeedsAttention(type));
    const ofRemotes = remotes.flatMap(targetsOf);
    const ofOthers = others.flatMap(targetsOf);
    const toBeAsked = intersection(
      inTurn(intersection(groups, ofRemotes)),
      remotes.filter(isToBeHeard).flatMap(targetsOf),
    );
    const inUse = sortBy(
      groupStore.groups.filter(isInUse),
      ({ usedAt }) => -usedAt,
      // Of a lamp that has changed, the app doesn't know which group did it. Others of a large one would have changed, too.
      ({ members }) => members.ids.length,
    ).map(addressOf);
    const uses = countBy([...ofRemotes, ...ofOthers]);
    const usesByOthers = countBy(ofOthers);
    const [first, ...rest] = sortBy(
      union(inUse, toBeAsked, ofOthers, ofRemotes, groups),
      (address) => address === ALL_NODES,
      // Lights with a controller, too, talk to others, which tells the app nothing.
      (address) => !groups.includes(address),
      // Remotes have the second place, and more models for each button.
      (address) => -(usesByOthers[address] ?? 0),
      (address) => -(uses[address] ?? 0),
    );
    const [latest] = union(intersection(inUse, ofRemotes), intersection(inUse, ofOthers));
    const next = toBeAsked.find((address) => address !== first);
    return union(compact([first, latest, next]), rest);
  },
  listeners: () =>
    deviceStore.nodes
      .filter(({ devices, isSilent }) => !isSilent && !devices.some((device) => device.isBatteryDevice))
      .map(({ meshAddress }) => meshAddress.asNumber),
  passesOnAll: (proxy) =>
    deviceStore.nodes.some(
      ({ type, meshAddress }) => isLikelySoundProxy(type) && meshAddress.asNumber === proxy,
    ),
  /** What is built with Nordic's mesh is quick. Who sleeps passes on nothing. */
  isLikelyQuick: () =>
    deviceStore.nodes.every(({ type }) => isLikelySoundProxy(type) || getNeedsAttention(type)),
});
