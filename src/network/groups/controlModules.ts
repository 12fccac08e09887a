import type { Device } from '@/devices/model/Device';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

export const actsOnGroup = (target: ModuleTarget | null, groupId: string): boolean =>
  target?.type === 'group' && target.groupId === groupId;

/** Devices that were configured for a target that is being deleted are offered for a new set-up. */
export async function releaseControls(
  devices: readonly Device[],
  isDeleted: (target: ModuleTarget | null) => boolean,
): Promise<void> {
  for (const device of devices.filter((control) => releaseModules(control, isDeleted))) {
    if (hasButtons(device)) device.controls.setQuickSetup(true);
    await device.saveToStorage();
  }
}

/** Answers whether the device had been configured for the target. */
function releaseModules(device: Device, isDeleted: (target: ModuleTarget | null) => boolean): boolean {
  let wasConfigured = false;
  for (const module of device.controls?.modules ?? []) {
    if (isDeleted(module.current)) {
      module.setCurrent(null);
      wasConfigured = true;
    }
    if (isDeleted(module.target)) {
      module.setTarget(null);
      module.setUiTarget(null);
    }
  }
  return wasConfigured;
}
