import { typeForBoxCode } from '@/catalogue/typeForBoxCode';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { ConfigEntryType } from '../ConfigEntryType';
import {
  getExtraConfigParams,
  getExtraConfigType,
  getSkipConfigPorts,
  isActuator,
  requiredSlotCountForType,
} from '../deviceTypes';
import { vendorMap } from '../vendorMap';

/**
 * The bytes that a box takes as its configuration: a count and the entries. What is fixed in a preconfigured
 * box isn't written. Boxes with firmware before 5.0.0 know EnOcean switches only by their legacy code.
 */
export function buildConfigArrayFromConfig(
  config: readonly BoxConfigurationEntryJson[] | null,
  legacyEnocean = false,
): number[] {
  if (!config) return [];
  const entries = config
    .filter((entry) => entry.configurable !== false)
    .map((entry) => entryBytes(entry, legacyEnocean))
    .filter((bytes) => bytes.length > 0);
  return [entries.length, ...entries.flat()];
}

function entryBytes({ type, ports }: BoxConfigurationEntryJson, legacyEnocean: boolean): number[] {
  const code = vendorMap.get(type)?.boxConfigEntryType ?? -1;
  if (code === -1) return [];
  if (code === ConfigEntryType.Enocean && legacyEnocean) return [ConfigEntryType.EnoceanLegacy, 1];
  return [
    code,
    ...getExtraConfigType(type),
    ...(getSkipConfigPorts(type) ? [] : ports),
    ...getExtraConfigParams(type),
  ];
}

/**
 * What a box says is on its ports. Entries that this app doesn't know are left out, and so is what is missing
 * at the end of the bytes.
 */
export function parseConfigArrayToConfig(bytes: ArrayLike<number>): BoxConfigurationEntryJson[] {
  const [count = 0, ...rest] = Array.from(bytes);
  const config: BoxConfigurationEntryJson[] = [];
  let remaining = rest;
  for (let read = 0; read < count; read++) {
    const { length, entry } = readEntry(remaining);
    if (length > remaining.length) break;
    if (entry) config.push(entry);
    remaining = remaining.slice(length);
  }
  return config;
}

function readEntry([code = -1, ...following]: number[]): {
  length: number;
  entry?: BoxConfigurationEntryJson;
} {
  if (code === ConfigEntryType.EnoceanLegacy) {
    const type =
      following[0] === 0 ? 'com.orvanta.enocean.switch.single' : 'com.orvanta.enocean.switch.double';
    return { length: 2, entry: { type, ports: [], configurable: true, skipCreation: true } };
  }
  const type = typeForBoxCode(code, following);
  // Inputs of a kind that came later are as long as the known ones.
  const layout = type ?? (code === ConfigEntryType.OrvantaIn ? 'com.orvanta.switch' : undefined);
  const firstPort = getExtraConfigType(layout).length;
  const portCount = getSkipConfigPorts(layout) ? 0 : requiredSlotCountForType(layout);
  const afterPorts = firstPort + portCount;
  return {
    length: 1 + afterPorts + getExtraConfigParams(layout).length,
    entry: type && {
      type,
      ports: following.slice(firstPort, afterPorts),
      configurable: true,
      skipCreation: null,
    },
  };
}

/** Outputs first, then inputs, each in the order of their ports; what takes no port comes last. */
export const sortConfigArray = (config: readonly BoxConfigurationEntryJson[]): BoxConfigurationEntryJson[] =>
  [...config].sort(
    (a, b) =>
      Number(isActuator(b.type)) - Number(isActuator(a.type)) ||
      Number(getSkipConfigPorts(a.type)) - Number(getSkipConfigPorts(b.type)) ||
      (a.ports[0] ?? 0) - (b.ports[0] ?? 0),
  );
