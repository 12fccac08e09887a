/*
 * Puts a device together: partsOf builds the device and whatever is on its ports as parts with
 * running element offsets, and elementsOf joins their elements into one list and adds the servers
 * of the node. Those servers go onto existing elements, so the offsets of the parts stay right.
 */
import { isConfigurable } from '@/catalogue/deviceTypes';
import { parseConfigArrayToConfig } from '@/catalogue/format/boxConfigurationBytes';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { Appliance } from '../Appliance';
import type { Behaviour } from '../Behaviour';
import { BoxConfigurationServer } from '../behaviours/BoxConfigurationServer';
import { ConfigurationServer } from '../behaviours/ConfigurationServer';
import { HealthServer } from '../behaviours/HealthServer';
import { MakersNode } from '../behaviours/MakersNode';
import { PropertyServer } from '../behaviours/PropertyServer';
import { TimeServer } from '../behaviours/TimeServer';
import { UserPropertyServer } from '../behaviours/UserPropertyServer';
import { hasOrvantaModule } from './companies';
import { kinds } from './kinds';

/** Something that a node shows as a device of its own. */
export interface PlacedPart {
  type: DeviceType;
  ports: readonly number[];
  /** The first of its elements, counted from the device's own first. */
  offset: number;
  elements: Behaviour[][];
}

/** The device itself, then what is on its ports. */
export function partsOf(device: Appliance): PlacedPart[] {
  const { type, facts, build } = device;
  // Ports from the catalogue come before those of the box configuration, and this order decides
  // the offsets.
  const ports = [...facts.configuration, ...parseConfigArrayToConfig(build.boxConfiguration)];
  let offset = 0;
  return [{ type, ports: [] }, ...ports].map((port) => {
    const part = port.type as DeviceType;
    // Hides the device's own facts: each part is built from the entry of its own type.
    const facts = vendorMap.get(part);
    const elements = kinds[facts.kind](device, facts);
    // Taken before the sum moves on: a device of 2 elements starts at 0 and its first port at 2.
    const start = offset;
    offset += elements.length;
    return { type: part, ports: port.ports, offset: start, elements };
  });
}

/** The behaviours of each element, with those that every device has on the first. */
export function elementsOf(device: Appliance, parts: readonly PlacedPart[]): Behaviour[][] {
  const hasModule = hasOrvantaModule(device.facts.vendor);
  // The default gives the node's servers an element even when the parts have none.
  const [first = [], ...others] = parts.flatMap(({ elements }) => elements);
  const node = [
    new ConfigurationServer(device),
    new HealthServer(device),
    new UserPropertyServer(device),
    new TimeServer(device),
    ...(hasModule ? [new MakersNode(device)] : []),
    ...(isConfigurable(device.type) ? [new BoxConfigurationServer(device)] : []),
  ];
  // Runs after the node's behaviours have joined the first element, so their properties count as
  // well.
  const withProperties = (behaviours: Behaviour[]) =>
    hasModule && behaviours.some(({ properties }) => properties)
      ? [...behaviours, new PropertyServer()]
      : behaviours;
  return [[...node, ...first], ...others].map(withProperties);
}
