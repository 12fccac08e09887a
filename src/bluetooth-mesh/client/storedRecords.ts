import type { KeyValueStore } from '@/platform/keyValueStore';

/** A damaged record counts as lost, as after a new installation. With an error here, the network would be lost. */
export function read(store: KeyValueStore, key: string): unknown {
  try {
    return JSON.parse(store.getString(key) ?? 'null');
  } catch {
    return undefined;
  }
}

export const fields = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};

export const isCount = (value: unknown, end: number): value is number =>
  Number.isInteger(value) && (value as number) >= 0 && (value as number) < end;
