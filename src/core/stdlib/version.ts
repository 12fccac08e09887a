import gte from 'semver/functions/gte';
import lt from 'semver/functions/lt';
import prerelease from 'semver/functions/prerelease';
import valid from 'semver/functions/valid';

export { gte, lt, prerelease };

type Version = string | null | undefined;

export const isValid = (version: Version): version is string => valid(version) !== null;

/** False, instead of an error, when either version is missing or invalid. */
export const ltSafe = (a: Version, b: Version): boolean => isValid(a) && isValid(b) && lt(a, b);

/** Whether firmware of this version has a feature. Firmware that names only a build number has them all. */
export const checkFeature = (version: Version, minimum: Version): boolean =>
  typeof version === 'string' && !(version.includes('.') && ltSafe(version, minimum));
