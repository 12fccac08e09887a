import sortBy from 'lodash/sortBy';
import type { Surroundings } from '@/bluetooth-mesh/client/ProxySession';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { actsOnGroup } from '../groups/controlModules';
import type { Group } from '../groups/Group';
import type { Network } from '../networks/Network';

/** What the mesh library has to know of a home. */
export function surroundingsOf({ groupStore, deviceStore }: Network): Surroundings {
  /** How many buttons and sensors act on the group. Scenes are recalled in the whole home. */
  const controlsOf = (group: Group): number =>
    deviceStore.devices
      .filter(isControlDevice)
      .flatMap(({ controls }) => controls.modules)
      .filter(({ target }) =>
        target?.type === 'scene' ? group === groupStore.allGroup : actsOnGroup(target, group.id),
      ).length;
  return {
    groups: () =>
      sortBy(groupStore.groups, (group) => -controlsOf(group)).map(
        ({ multicastAddress }) => multicastAddress.asNumber,
      ),
    listeners: () =>
      deviceStore.nodes
        .filter(({ devices, isSilent }) => !isSilent && !devices.some((device) => device.isBatteryDevice))
        .map(({ meshAddress }) => meshAddress.asNumber),
    // Nobody knows with what others have built theirs.
    passesOnAll: (proxy) =>
      deviceStore.nodes.some(
        ({ meshAddress, isOrvantaDevice }) => isOrvantaDevice && meshAddress.asNumber === proxy,
      ),
  };
}
