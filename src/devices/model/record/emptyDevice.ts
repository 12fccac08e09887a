import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';

/** The record of a device that is new to the network; its id, type, icon and name are still to be added. */
export const emptyDevice: Omit<KvoDeviceJson, 'id' | 'type' | 'icon'> = {
  meshAddress: null,
  name: '',
  roomId: null,
  value: [0],
  lastValue: [0],
  powerManagementDefault: 'turnOff',
  powerManagementDefaultValue: [0],
  furnitureSensorSettings: null,
  enoceanTeachedInList: [],
  boxConfiguration: null,
  lastMigration: null,
  ports: null,
  modules: null,
  isFavorite: false,
  gatewaySettings: null,
  scheduleData: null,
};
