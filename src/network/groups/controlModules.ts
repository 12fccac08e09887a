import type { DeviceBase } from '@/devices/model/DeviceBase';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

/** A button, channel or sensor input whose target can be changed. */
interface ControlModule {
  /** What the user wants it to act on. */
  readonly target: ModuleTarget | null;
  /** What the device has been configured with. */
  readonly current: ModuleTarget | null;
  setTarget(target: ModuleTarget | null): void;
  setUiTarget(target: ModuleTarget | null): void;
  setCurrent(target: ModuleTarget | null): void;
}

const isControlModule = (module: object): module is ControlModule => 'setTarget' in module;

export const actsOnGroup = (target: ModuleTarget | null, groupId: string): boolean =>
  target?.type === 'group' && target.groupId === groupId;

/** Devices that were configured for a target that is being deleted are offered for a new set-up. */
export async function releaseControls(
  devices: readonly DeviceBase[],
  isDeleted: (target: ModuleTarget | null) => boolean,
): Promise<void> {
  for (const device of devices.filter((control) => releaseModules(control, isDeleted))) {
    offerQuickSetup(device);
    await device.saveToStorage();
  }
}

/** Answers whether the device had been configured for the target. */
function releaseModules(device: DeviceBase, isDeleted: (target: ModuleTarget | null) => boolean): boolean {
  const modules: readonly object[] = device.moduleList;
  let wasConfigured = false;
  for (const module of modules.filter(isControlModule)) {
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

function offerQuickSetup(device: DeviceBase): void {
  if ('quickSetup' in device && 'setQuickSetup' in device) {
    (device as DeviceBase & { setQuickSetup(isOn: boolean): void }).setQuickSetup(true);
  }
}
