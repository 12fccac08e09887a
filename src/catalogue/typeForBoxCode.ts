import { ConfigEntryType } from './ConfigEntryType';
import { portTypes } from './portTypes';
import { type DeviceType, vendorMap } from './vendorMap';

const types = new Map<number, DeviceType>();
const inputs = new Map<number | undefined, DeviceType>();

for (const [type, { boxConfigEntryType: code, extraConfigType: kind }] of vendorMap) {
  if (code === ConfigEntryType.OrvantaIn) inputs.set(kind, inputs.get(kind) ?? type);
  else if (code !== null && code !== -1) types.set(code, types.get(code) ?? type);
}

types.set(ConfigEntryType.Enocean, portTypes.enoceanSwitch);
types.set(ConfigEntryType.EnoceanLegacy, portTypes.enoceanSwitch);

/** The first type of the catalogue that a box means by a code and the bytes after it. */
export const typeForBoxCode = (code: number, following: ArrayLike<number>): DeviceType | undefined =>
  code === ConfigEntryType.OrvantaIn ? inputs.get(following[0]) : types.get(code);
