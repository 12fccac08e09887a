import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import { DeviceReset } from './setup/DeviceReset';

/** A device that can be set up, switched, kept up to date and reset. */
export abstract class DeviceBase extends DeviceReset {
  /** Switches choose here what a button does; other devices have nothing to choose. */
  async moduleConfigureSwitchBehaviour(..._choice: unknown[]): Promise<void> {}
}

/** The device has buttons, channels or inputs of its own that act on others. */
export const isControlDevice = <Device extends object>(
  device: Device,
): device is Device & { modules: readonly KvoDeviceModuleJson[] } => 'modules' in device;
