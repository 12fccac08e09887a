import { expect, test } from 'vitest';
import { vendorMap } from '@/catalogue/vendorMap';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { readFirmwarePackage } from '@/simulator/home/readFirmwarePackage';

test('there is a package with the newest firmware for every device that takes updates', async () => {
  const types = [...vendorMap.keys()].filter((type) => !vendorUtils.getOtaNotSupported(type));
  const offered = await Promise.all(
    types.map(async (type) => [type, (await readFirmwarePackage(vendorUtils.getFirmware(type))).version]),
  );
  expect(offered).toEqual(types.map((type) => [type, vendorUtils.getFirmwareVersion(type)]));
});
