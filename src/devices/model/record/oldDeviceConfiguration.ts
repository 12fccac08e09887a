/*
 * Takes a plain snapshot of a stored device and later finds the snapshot that fits an entry of a
 * new box configuration. Group membership is looked up from the groups' side, since the record
 * holds none that is copied here. The search goes by type and ports alone, so where several
 * snapshots fit, their order in the list decides.
 */
import isEqual from 'lodash/isEqual';
import { isRemoteType } from '@/catalogue/deviceTypes';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { StoredDevice } from './StoredDevice';

/** What a device of a box was like before the box was configured anew: its successor gets it back. */
export interface OldDeviceConfiguration
  extends Pick<
    KvoDeviceJson,
    | 'name'
    | 'ports'
    | 'type'
    | 'furnitureSensorSettings'
    | 'powerManagementDefault'
    | 'powerManagementDefaultValue'
    | 'enoceanTeachedInList'
  > {
  groups: { groupId: string }[];
  modules: Pick<KvoDeviceModuleJson, 'id' | 'target' | 'current' | 'sceneIdList'>[];
}

interface GroupWithEntries {
  id: string;
  deviceEntries: readonly { deviceId: string }[];
}

/**
 * A group counts once, however many of its entries name the device. A record whose modules are
 * null gives an empty list.
 */
export function oldConfigurationOf(
  device: StoredDevice,
  groups: readonly GroupWithEntries[],
): OldDeviceConfiguration {
  const { name, ports, type, modules, ...settings } = device.asKvoJson;
  return {
    name,
    ports,
    type,
    groups: groups
      .filter(({ deviceEntries }) => deviceEntries.some(({ deviceId }) => deviceId === device.id))
      .map(({ id }) => ({ groupId: id })),
    modules: (modules ?? []).map(({ id, target, current, sceneIdList }) => ({
      id,
      target,
      current,
      sceneIdList,
    })),
    furnitureSensorSettings: settings.furnitureSensorSettings,
    powerManagementDefault: settings.powerManagementDefault,
    powerManagementDefaultValue: settings.powerManagementDefaultValue,
    enoceanTeachedInList: settings.enoceanTeachedInList,
  };
}

/** The first of the old devices that sat where the entry now is, and did the same. */
export function findOldConfiguration(
  { type, ports }: { type: string; ports: BoxConfigurationEntryJson['ports'] | null },
  old: readonly OldDeviceConfiguration[],
): OldDeviceConfiguration | undefined {
  // Remote types stand in for one another; other types must be equal.
  const isSameType = (oldType: string) => oldType === type || (isRemoteType(type) && isRemoteType(oldType));
  // Null ports on either side leave the type to decide. Otherwise order matters too: [1, 2]
  // doesn't match [2, 1].
  return old.find(
    (device) =>
      isSameType(device.type) &&
      (ports === null || device.ports === null || isEqual([...ports], [...device.ports])),
  );
}
