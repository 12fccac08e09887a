import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import { isEnoceanSwitchType } from '@/catalogue/deviceTypes';
import { decodeTypeFromNativeName } from '@/catalogue/format/decodeName';
import { STEINEL_PRODUCTS } from '@/catalogue/steinelProducts';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { randomBytes } from '@/platform/random';
import { companyIds } from '../devices/kinds/companies';
import { toBytes, toNumber } from '../devices/littleEndian';

/** The first half of every MAC address. */
const MAKER = 'C0FFEE';
const REVISION = '10';

/** Some types exist only as a part of other devices, and phones would take them for something else. */
export function standsAlone(type: DeviceType): boolean {
  const { vendorNames, partnerName, jungProduct } = vendorMap.get(type);
  return vendorNames.length > 0 || partnerName !== undefined || jungProduct !== undefined;
}

/** Battery-less switches have another radio. */
export const hasBluetooth = (type: DeviceType): boolean => !isEnoceanSwitchType(type);

/** 12 hexadecimal digits. In large homes, chance alone gives two devices the same ones now and then. */
export function newMacAddress(others: ReadonlySet<string>): string {
  const macAddress = MAKER + toHex(randomBytes(3));
  return others.has(macAddress) ? newMacAddress(others) : macAddress;
}

/** In the form in which phones know a device. */
export const withColons = (macAddress: string): string => macAddress.match(/../g)!.join(':');

/** By which phones know a device again, whatever name and service it advertises. */
export function macBytesOf(type: DeviceType, macAddress: string): string {
  const steinel = steinelData(type, macAddress);
  if (steinel) return String(toNumber(steinel, steinel.length - 2));
  const [, macBytes] = decodeTypeFromNativeName(advertisedName(type, macAddress));
  return macBytes || macAddress.slice(-6);
}

/** What a device advertises, so that phones can tell its type if it has a name of its own. */
export function advertisedName(type: DeviceType, macAddress: string): string {
  const { vendorNames, vendor, partnerName } = vendorMap.get(type);
  if (partnerName) return `${partnerName[0]} ${macAddress.slice(-partnerName[1])}`;
  // Devices of today use the last one.
  return (vendorNames.at(-1) ?? `${vendor} `) + REVISION + macAddress.slice(-6);
}

/** 16 bytes, as hexadecimal text. Jung's devices make theirs of the MAC address. */
export function meshUuid(type: DeviceType, macAddress: string): string {
  if (vendorMap.get(type).vendor !== 'Jung') return toHex(randomBytes(16));
  return `${macAddress.slice(0, 6)}FFFE${macAddress.slice(6)}`.padEnd(32, '0');
}

/** The part of an advertisement that only the partner's own apps can read. */
export function manufacturerData(type: DeviceType, macAddress: string): Uint8Array | undefined {
  const { vendor } = vendorMap.get(type);
  const data = jungData(type, macAddress) ?? steinelData(type, macAddress);
  return data && Uint8Array.from([...toBytes(companyIds[vendor]!), ...data]);
}

function jungData(type: DeviceType, macAddress: string): number[] | undefined {
  const { jungProduct } = vendorMap.get(type);
  if (jungProduct === undefined) return undefined;
  const [version, actuator, sensor] = [3, 0, 1];
  const numbers = [jungProduct, actuator, sensor].flatMap((number) => toBytes(number));
  return [version, ...numbers, ...fromHex(macAddress).reverse()];
}

function steinelData(type: DeviceType, macAddress: string): number[] | undefined {
  const [product] = Object.keys(STEINEL_PRODUCTS[type] ?? {});
  if (product === undefined) return undefined;
  const [version, bootloader, hardware] = [[5, 1, 15], 7, 2];
  const hash = fromHex(macAddress).slice(-2);
  return [...toBytes(Number(product)), ...version, bootloader, hardware, ...hash];
}

/** A mesh UUID as the app's records have it. */
export const withHyphens = (uuid: string): string =>
  uuid.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
