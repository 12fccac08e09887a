import { ltSafe } from '@/core/stdlib/version';
import { vendorFeatureFlags } from './vendorFeatureFlags';
import type { DeviceType } from './vendorMap';

const { remoteChangedGroupToggleBehaviourFromDoubleToLongPress: newer } = vendorFeatureFlags;

/** The two types of remotes with six channels differ in their firmware alone. */
export const remoteTypeFor = (firmwareVersion: string | null): DeviceType =>
  ltSafe(firmwareVersion, newer) ? 'com.orvanta.remote' : 'com.orvanta.remote.v2';
