import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../model/Device';
import type { Family } from './Family';

const {
  GENERIC_LEVEL_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  SCENE_CLIENT,
} = ModelId.mesh;

/** The models that the catalogue names for up to three elements. */
async function bindVendor(device: Device, force: boolean): Promise<void> {
  const { sigModels, sigModels2, sigModels3, takesNoKey } = device.vendorInfo;
  if (takesNoKey || (!force && device.isModelKeyBound)) return;
  for (const [offset, models = []] of [sigModels, sigModels2, sigModels3].entries()) {
    const element = device.deviceMeshAddress.asNumber + offset;
    for (const model of models) {
      await device.mesh.bindElementApplicationKey(ModelId.fromNumber(model), element, force);
    }
  }
  device.note({ isModelKeyBound: true });
}

/** The models by which a button controls others. */
export async function bindSwitch(device: Device, force: boolean): Promise<void> {
  if (device.vendorInfo.takesNoKey || (!force && device.isModelKeyBound)) return;
  const element = device.deviceMeshAddress.asNumber;
  const models = [
    ...(device.hasModelAt(element, SCENE_CLIENT) ? [SCENE_CLIENT] : []),
    GENERIC_ON_OFF_CLIENT,
    GENERIC_LEVEL_CLIENT,
    LIGHT_LIGHTNESS_CLIENT,
    LIGHT_CTL_CLIENT,
    LIGHT_HSL_CLIENT,
  ];
  for (const model of models) await device.mesh.bindElementApplicationKey(model, element, force);
}

/** A box, or a device that the app does little with: all of its node, or one element of a box. */
export const box: Family = {
  elementCount: ({ isRealDevice, node }) => (isRealDevice ? node.elements.length : 1),
  bind: bindVendor,
};

export const button: Family = { ...box, bind: bindSwitch };

/** A device with a battery that the app does little with. */
const withBattery = (bindOwn: (device: Device, force: boolean) => Promise<void>): Family => ({
  ...box,
  hasBattery: true,
  bind: async (device, force) => {
    if (!force && device.isModelKeyBound) return;
    await device.battery?.tryToBind(force);
    await bindOwn(device, force);
    device.note({ isModelKeyBound: true });
  },
});

export const batteryButton = withBattery(bindSwitch);

export const batteryMotionDetector = withBattery(async (device) => {
  const address = device.deviceMeshAddress.asNumber;
  await device.mesh.bindElementApplicationKey(GENERIC_ON_OFF_CLIENT, address);
  if (device.hasModelAt(address, SCENE_CLIENT)) {
    await device.mesh.bindElementApplicationKey(SCENE_CLIENT, address);
  }
});
