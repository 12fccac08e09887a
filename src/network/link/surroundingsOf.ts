import countBy from 'lodash/countBy';
import sortBy from 'lodash/sortBy';
import type { Surroundings } from '@/bluetooth-mesh/client/ProxySession';
import { isGroup } from '@/bluetooth-mesh/stack/addresses';
import { isLikelySoundProxy } from '@/catalogue/deviceTypes';
import type { Network } from '../networks/Network';

/** What the mesh library has to know of a home. */
export const surroundingsOf = ({ groupStore, deviceStore }: Network): Surroundings => ({
  /** Those that most buttons and sensors talk to, and then what other phones may switch. */
  groups: () => {
    const models = deviceStore.nodes.flatMap(({ elements }) => elements.flatMap((element) => element.models));
    const targets = models.map(({ publish }) => Number.parseInt(publish?.address ?? '', 16)).filter(isGroup);
    const uses = countBy(targets);
    const others = groupStore.groups.map(({ multicastAddress }) => multicastAddress.asNumber);
    return sortBy([...new Set([...targets, ...others])], (address) => -(uses[address] ?? 0));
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
