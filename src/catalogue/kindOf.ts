import type { DeviceKind } from './DeviceKind';
import { vendorMap } from './vendorMap';

/** Devices of a type that only newer apps know are listed, too. */
export const kindOf = (type: string | null | undefined): DeviceKind => vendorMap.get(type)?.kind ?? 'other';
