import { GENERIC_TYPE } from '@/catalogue/genericType';
import { STEINEL_PRODUCTS } from '@/catalogue/steinelProducts';
import { readManufacturerData } from './manufacturerData';

const COMPANY = '0563';
const LENGTH = 11;

export interface SteinelAdvertisement {
  deviceType: string;
  deviceName: string | undefined;
  productType: number;
  version: string;
  hwVersion: number;
  hashId: number;
  bootloaderVersion: number;
}

export function parseSteinelManufacturerData(data: string | null | undefined): SteinelAdvertisement | null {
  const view = readManufacturerData(data, COMPANY, LENGTH);
  if (!view) return null;
  const productType = view.getUint16(2, true);
  const product = Object.entries(STEINEL_PRODUCTS).find(([, names]) => productType in names);
  return {
    deviceType: product?.[0] ?? GENERIC_TYPE,
    deviceName: product?.[1][productType],
    productType,
    version: [4, 5, 6].map((offset) => view.getUint8(offset)).join('.'),
    hwVersion: view.getUint8(8),
    hashId: view.getUint16(9, true),
    bootloaderVersion: view.getUint8(7),
  };
}
