import type { DeviceType } from './vendorMap';

/** Of a device that doesn't tell what it is. */
export const GENERIC_TYPE: DeviceType = 'com.generic.ble.device';
