import type { Device } from '@/devices/model/Device';

/** Switches off a box's receiver for EnOcean switches, if new firmware has no room for it beside the rest. */
export async function disableUnsupportedEnocean(device: Device): Promise<void> {
  const { node } = device;
  const plan = device.box.portPlan;
  // Somebody may have planned other ports, and given that up.
  plan?.loadDeviceConfiguration();
  if (!plan?.disableEnoceanIfNotConfigurable().changed || !node.firmwareVersion) return;
  try {
    await device.models.bindConfiguration();
    await device.box.writeConfiguration(plan.asBoxConfiguration());
    await plan.onPressSaveConfiguration();
  } catch (error) {
    // The box has kept its receiver, and the next attempt has to find it.
    plan.loadDeviceConfiguration();
    throw error;
  }
}
