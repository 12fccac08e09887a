import type { SwitchBehaviour } from '@/mesh/formats/moduleTarget';
import type { ControlDevice } from '../ControlDevice';
import type { ControlDeviceWithSceneTrigger } from '../ControlDeviceWithSceneTrigger';

/** All modules are set up in one go, for one group, as long as none of them has a target. */
export interface QuickSetup {
  useQuickSetup: boolean;
  setQuickSetup(isOn: boolean): void;
  quickSetup(groupId: string): void;
  resetQuickSetup(): void;
}

/** The device has buttons, channels or inputs of its own that act on others. */
export const isControlDevice = <Device extends object>(device: Device): device is Device & ControlDevice =>
  'isControlDevice' in device;

export const isControlDeviceWithSceneTrigger = <Device extends object>(
  device: Device,
): device is Device & ControlDeviceWithSceneTrigger => 'moduleTriggerScene' in device;

export const isControlDeviceWithQuickSetup = <Device extends object>(
  device: Device,
): device is Device & QuickSetup => 'quickSetup' in device;

export const isControlDeviceWithDefaultBehaviour = <Device extends object>(
  device: Device,
): device is Device & { defaultBehaviour: SwitchBehaviour } => 'defaultBehaviour' in device;
