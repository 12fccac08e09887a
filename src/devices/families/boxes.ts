import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../model/Device';
import type { Family } from './Family';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** Some types answer to no key. */
const unlessKeyless =
  (bind: (device: Device, force: boolean) => Promise<void>): NonNullable<Family['bind']> =>
  async (device, force) => {
    if (!device.vendorInfo.takesNoKey) await bind(device, force);
  };

const bindSwitch = unlessKeyless(({ models }, force) => models.bindSwitch(force));

/** A box, or a device that the app does little with: all of its node, or one element of a box. */
export const box: Family = {
  elementCount: ({ isRealDevice, node }) => (isRealDevice ? node.elements.length : 1),
  bind: unlessKeyless(({ models }, force) => models.bindVendor(force)),
};

export const button: Family = { ...box, bind: bindSwitch };

/** A device with a battery that the app does little with. */
const withBattery = (bindOwn: (device: Device, force: boolean) => Promise<void>): Family => ({
  ...box,
  hasBattery: true,
  bind: async (device, force) => {
    if (!force && device.isModelKeyBound) return;
    await device.battery?.bind(force);
    await bindOwn(device, force);
    device.note({ isModelKeyBound: true });
  },
});

export const batteryButton = withBattery(bindSwitch);

export const batteryMotionDetector = withBattery(async (device) => {
  const address = device.deviceMeshAddress.asNumber;
  await device.models.bindElementApplicationKey(GENERIC_ON_OFF_CLIENT, address);
  if (device.hasModelAt(address, SCENE_CLIENT)) {
    await device.models.bindElementApplicationKey(SCENE_CLIENT, address);
  }
});
