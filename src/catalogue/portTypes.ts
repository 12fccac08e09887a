import type { DeviceType } from './vendorMap';

/** What the app takes something on a box for until it knows better. */
export const portTypes = {
  input: 'com.orvanta.dimmer',
  /** What a lighting pad talks to others by. */
  padSensor: 'de.rozize.lighting.pad.sensor',
  /** A box doesn't say how many buttons the switch has. */
  enoceanSwitch: 'com.orvanta.enocean.switch.double',
} as const satisfies Record<string, DeviceType>;
