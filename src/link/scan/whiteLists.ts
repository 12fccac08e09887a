import { isGenericTunableLightType, isSengledBulbType } from '@/catalogue/deviceTypes';
import type { Env } from '@/core/environment/Env';

type Build = Pick<Env, 'variant' | 'isDev' | 'isPrerelease'>;

const startsWithOneOf = (text: string, ...beginnings: string[]): boolean =>
  beginnings.some((beginning) => text.startsWith(beginning));

/** Whether the app can bring devices of this type into a network. */
export function orvantaWhiteList(
  { isPrerelease }: Pick<Build, 'isPrerelease'>,
  type: string | null,
  name: string | null,
): boolean {
  if (!type) return false;
  if (isSengledBulbType(type)) return isPrerelease;
  if (isGenericTunableLightType(type) && name?.startsWith('RPGB')) return true;
  return !startsWithOneOf(type, 'com.generic', 'io.mirelo');
}

/** Whether this edition of the app offers devices of this type. */
export function ombrixWhiteList({ variant, isDev, isPrerelease }: Build, type: string | null): boolean {
  if (!type) return false;
  const isRelease = !isDev && !isPrerelease;
  return !(variant === 'ombrix' && isRelease && startsWithOneOf(type, 'com.orvanta', 'de.rozize'));
}
