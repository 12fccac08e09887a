/*
 * Describes a scan as running or as ended for a reason. Only found carries an advertisement and
 * only skipped an id, so test the reason before reading either.
 */
import type { ScanAdvertisement } from './ScanAdvertisement';

export type ScanState = { type: 'scanning' } | IdleScanState;

export type IdleScanState =
  | { type: 'idle'; reason: 'unknown' | 'timeout' | 'adapterError' | 'missingPermissions' | 'error' }
  | { type: 'idle'; reason: 'found'; advertisement: ScanAdvertisement }
  /** The peripheral with this id can be used without a scan. */
  | { type: 'idle'; reason: 'skipped'; id: string };

export function scanStateDebugDescription(state: ScanState): string {
  if (state.type === 'scanning') return state.type;
  // Gives for example idle/timeout, or idle/found/Device.
  const found = state.reason === 'found' ? `/${state.advertisement.name}` : '';
  return `idle/${state.reason}${found}`;
}
