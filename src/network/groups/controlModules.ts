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

/** Answers whether the device had been configured for the group. */
export function releaseModules(device: DeviceBase, groupId: string): boolean {
  const modules: readonly object[] = device.moduleList;
  let wasConfigured = false;
  for (const module of modules.filter(isControlModule)) {
    if (actsOnGroup(module.current, groupId)) {
      module.setCurrent(null);
      wasConfigured = true;
    }
    if (actsOnGroup(module.target, groupId)) {
      module.setTarget(null);
      module.setUiTarget(null);
    }
  }
  return wasConfigured;
}

/** The user is offered to set the device up for something else. */
export function offerQuickSetup(device: DeviceBase): void {
  if ('quickSetup' in device && 'setQuickSetup' in device) {
    (device as DeviceBase & { setQuickSetup(isOn: boolean): void }).setQuickSetup(true);
  }
}
