import { currentBootloaderVersion } from '@/catalogue/firmware';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { ApplianceMemory, ApplianceSettings } from './Appliance';

/** Jung tells its versions as pairs of digits. */
const JUNG_VERSION = '01020304';
const SINGLE_ROCKER = 1;
const TWO_ROCKERS = 5;
const RELAY = 0;
const EMPTY_BOX = [0];

/** A device as it leaves its factory. */
export function newMemory(type: DeviceType, settings: Partial<ApplianceSettings> = {}): ApplianceMemory {
  const { firmwareVersion, vendor, kind } = vendorMap.get(type);
  const version = vendor === 'Jung' ? { firmware: JUNG_VERSION, bootloader: JUNG_VERSION } : {};
  return restarted({
    macAddress: '000000000000',
    firmware: firmwareVersion,
    bootloader: currentBootloaderVersion,
    isBatteryLow: false,
    boxConfiguration: EMPTY_BOX,
    insert: RELAY,
    buttonLayout: kind === 'jungDoubleSwitch' ? TWO_ROCKERS : SINGLE_ROCKER,
    ...version,
    ...settings,
  });
}

/** What is left when a device leaves its network. Only now does it become what its settings say. */
export const restarted = (settings: ApplianceSettings): ApplianceMemory => ({
  settings,
  build: { boxConfiguration: settings.boxConfiguration, buttonLayout: settings.buttonLayout },
  models: {},
  states: {},
});
