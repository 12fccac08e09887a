/*
 * Builds the app's Env in layers, where a later one replaces an earlier: the base, then values
 * from the phone and the build settings, then the overrides. Feature flags are merged separately
 * in the same order, with those of the page's address just before the overrides.
 */
import { os } from '@/platform/os';
import { addressFlags } from './addressFlags';
import { buildSettings } from './buildSettings';
import { deviceInformationService } from './deviceInformationService';
import type { Env } from './Env';
import { entryFlags, type FeatureFlags } from './FeatureFlags';

export const defaultCloudBaseUrl = buildSettings.cloudUrl;

export type EnvOverrides = Partial<Omit<Env, 'featureFlags'>> & { featureFlags?: Partial<FeatureFlags> };

/** The overrides win over what the phone and the build say, and that wins over the base. */
export function computeEnv(base: Env, overrides: EnvOverrides): Env {
  const isPrerelease = deviceInformationService.isPrereleaseApp();
  // featureFlags has to follow the spread of the overrides, or a partial set of flags there would
  // replace the whole merged one.
  return {
    ...base,
    cloudBaseUrl: defaultCloudBaseUrl,
    feedback: { token: buildSettings.tracker.token },
    isSimulator: deviceInformationService.isEmulatorSync(),
    version: deviceInformationService.getVersion(),
    platform: os.name,
    platformVersion: os.version,
    isDev: false,
    isPrerelease,
    cloudDevUserName: '',
    cloudDevPassword: '',
    debugAppkey: undefined,
    debugNetkey: undefined,
    ...overrides,
    featureFlags: {
      ...base.featureFlags,
      ...buildSettings.flags,
      ...entryFlags,
      debugOptions: isPrerelease,
      isDemoModusAvailable: isPrerelease,
      ...addressFlags(),
      ...overrides.featureFlags,
    },
  };
}
