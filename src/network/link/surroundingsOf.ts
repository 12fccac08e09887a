import compact from 'lodash/compact';
import countBy from 'lodash/countBy';
import intersection from 'lodash/intersection';
import sortBy from 'lodash/sortBy';
import union from 'lodash/union';
import type { Surroundings } from '@/bluetooth-mesh/client/ProxySession';
import { ALL_NODES, isGroup } from '@/bluetooth-mesh/stack/addresses';
import { isLikelySoundProxy } from '@/catalogue/deviceTypes';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '../networks/Network';

/** Milliseconds. No part of a few days, or whoever comes at the same time each evening would always meet the same remotes. */
const TURN = 46 * 60_000;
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

/** What the mesh library has to know of a home. */
export const surroundingsOf = ({ groupStore, deviceStore }: Network): Surroundings => ({
  /**
   * Those that most buttons and sensors talk to, and then what other phones may switch, since the app shows what comes of it.
   * There may be room for two: the second is that of a remote, if one is to be asked how its battery is. What is for all nodes,
   * most proxies hand on in any case.
   */
  groups: () => {
    const { nodes } = deviceStore;
    const groups = groupStore.groups.map(({ multicastAddress }) => multicastAddress.asNumber);
    const remotes = nodes.filter(({ primaryDevice }) => primaryDevice?.battery);
    const ofRemotes = intersection(
      inTurn(intersection(groups, remotes.flatMap(targetsOf))),
      remotes.filter(isToBeHeard).flatMap(targetsOf),
    );
    const targets = nodes.flatMap(targetsOf);
    const uses = countBy(targets);
    const [first, ...others] = sortBy(
      union(ofRemotes, targets, groups),
      (address) => address === ALL_NODES,
      (address) => -(uses[address] ?? 0),
    );
    const second = ofRemotes.find((address) => address !== first);
    return union(compact([first, second]), others);
  },
  listeners: () =>
    deviceStore.nodes
      .filter(({ devices, isSilent }) => !isSilent && !devices.some((device) => device.isBatteryDevice))
      .map(({ meshAddress }) => meshAddress.asNumber),
  passesOnAll: (proxy) =>
    deviceStore.nodes.some(
      ({ type, meshAddress }) => isLikelySoundProxy(type) && meshAddress.asNumber === proxy,
    ),
});
