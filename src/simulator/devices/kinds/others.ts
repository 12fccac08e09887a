import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { BlobServer } from '../behaviours/BlobServer';
import { GatewayProperties } from '../behaviours/GatewayProperties';
import { Setting } from '../behaviours/Setting';
import { lightSwitch, plainDimmer, slider } from './controls';
import { tunableWhiteLight } from './lights';
import { plainRelay, relay } from './outputs';
import type { Part } from './Part';

/** A box alone does nothing: what is on its ports does. */
export const box: Part = () => [];

export const gateway: Part = (device) => {
  const properties = new GatewayProperties(device);
  return [[properties, new BlobServer((id, bytes) => properties.keepFile(id, bytes))]];
};

/** A relay with a button of its own. */
export const socketWithButton: Part = (device, facts) => [
  ...relay(device, facts),
  ...plainDimmer(device, facts),
];

/** A table lamp with a switch and a slider in it. */
export const lampWithSwitch: Part = (device, facts) => [
  ...tunableWhiteLight(device, facts),
  ...lightSwitch(device, facts),
  ...slider(device, facts),
];

/** The main light of a pad, which also says whether the pad's sensors act. */
export const padLight: Part = (device, facts) => {
  const [first = [], ...others] = tunableWhiteLight(device, facts);
  return [[...first, new Setting(device, KvoPropertyId.SensorEnabled, [1])], ...others];
};

/** The lock of a flap; light and switch are on its ports. */
export const flapFitting = plainRelay;
