import { isActuator } from '@/catalogue/deviceTypes';
import { vendorMap } from '@/catalogue/vendorMap';
import type { PowerManagementDefault } from '../formats/deviceSettings';
import type { LegacyValue } from './LegacyNetwork';

/** Gives an id to what had none, by a text that nothing else in the network has. */
export type IdMaker = (thing: string) => string;

/** What has no id, nothing could refer to. A name may be missing. */
export const named = <Item extends { id: string }>(items: readonly Item[] = []) =>
  items.filter(({ id }) => id).map((item) => ({ name: '', ...item }));

export const migrateUUID = (id: string): string => id.toUpperCase();

export const isEqualCaseInsensitive = (a: string, b: string): boolean => a.toUpperCase() === b.toUpperCase();

export const parseAddress = (hex: string): number => Number.parseInt(hex, 16);

const POWER_SETTINGS: readonly PowerManagementDefault[] = ['turnOff', 'defaultValues', 'lastState'];

export const migratePowerSettings = (code: number | undefined): PowerManagementDefault =>
  POWER_SETTINGS[code ?? 0] ?? 'turnOff';

/** What doesn't fit the type becomes its value when off. */
export function migrateValue(value: LegacyValue, type: string): number[] {
  const off = isActuator(type) ? [...(vendorMap.get(type)?.defaultOffValue ?? [])] : [];
  if (typeof value === 'boolean' && off.length === 1) return [value ? 1 : 0];
  if (typeof value === 'number' && off.length === 1) return [value];
  return Array.isArray(value) && value.length === off.length ? value : off;
}
