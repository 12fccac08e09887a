import type { DeviceType } from './vendorMap';

/** Of a device that doesn't tell what it is. */
export const GENERIC_TYPE: DeviceType = 'com.generic.ble.device';

/** Of lights that no maker is named for. */
export const GENERIC_LIGHTS = {
  tunable: 'com.generic.led.multiwhite',
  color: 'com.generic.led.rgb',
} as const satisfies Record<string, DeviceType>;
