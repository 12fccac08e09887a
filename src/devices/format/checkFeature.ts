import { lt, valid } from 'semver';

/** Whether firmware of this version has a feature that came with `minimum`. Build numbers are recent firmware. */
export function checkFeature(version: string | null | undefined, minimum: string): boolean {
  if (version == null) return false;
  return !valid(version) || !valid(minimum) || !lt(version, minimum);
}
