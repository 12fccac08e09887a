import { defaultFeatureFlags, type FeatureFlags } from './FeatureFlags';

/** `?flags=cloudNetwork,debugOptions` turns on, for one page, what a build could have turned on for all. */
export function addressFlags(): Partial<FeatureFlags> {
  const names = new URLSearchParams(globalThis.location?.search).get('flags')?.split(',') ?? [];
  return Object.fromEntries(
    names.filter((name) => Object.hasOwn(defaultFeatureFlags, name)).map((name) => [name, true]),
  );
}
