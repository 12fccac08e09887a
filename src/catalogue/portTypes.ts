import type { DeviceType } from './vendorMap';

/** Switches without a mesh radio, by their rockers. */
export const enoceanSwitchTypes = {
  single: 'com.orvanta.enocean.switch.single',
  double: 'com.orvanta.enocean.switch.double',
} as const satisfies Record<string, DeviceType>;
export type EnoceanSwitchType = (typeof enoceanSwitchTypes)[keyof typeof enoceanSwitchTypes];

/** What the app takes something on a box for until it knows better. */
export const portTypes = {
  input: 'com.orvanta.dimmer',
  /** What a lighting pad talks to others by. */
  padSensor: 'de.rozize.lighting.pad.sensor',
  /** A box doesn't say how many buttons the switch has. */
  enoceanSwitch: enoceanSwitchTypes.double,
} as const satisfies Record<string, DeviceType>;
