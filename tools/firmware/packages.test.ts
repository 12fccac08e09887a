import { expect, test } from 'vitest';
import { getFirmware, getFirmwareVersion, getOtaNotSupported } from '@/catalogue/deviceTypes';
import { vendorMap } from '@/catalogue/vendorMap';
import { readFirmwarePackage } from '@/simulator/home/readFirmwarePackage';

test('there is a package with the newest firmware for every device that takes updates', async () => {
  const types = [...vendorMap.keys()].filter((type) => !getOtaNotSupported(type));
  const offered = await Promise.all(
    types.map(async (type) => [type, (await readFirmwarePackage(getFirmware(type))).version]),
  );
  expect(offered).toEqual(types.map((type) => [type, getFirmwareVersion(type)]));
});
