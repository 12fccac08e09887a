import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { getFirmware, getFirmwareVersion, getOtaNotSupported } from '@/catalogue/deviceTypes';
import { vendorMap } from '@/catalogue/vendorMap';
import { readFirmwarePackage } from '@/simulator/home/readFirmwarePackage';
import { packagesForPhones } from './packagesForPhones';

test('there is a package with the newest firmware for every device that takes updates', async () => {
  const types = [...vendorMap.keys()].filter((type) => !getOtaNotSupported(type));
  const offered = await Promise.all(
    types.map(async (type) => [type, (await readFirmwarePackage(getFirmware(type))).version]),
  );
  expect(offered, '"npm run build:firmware" makes those of simulated devices').toEqual(
    types.map((type) => [type, getFirmwareVersion(type)]),
  );
});

test('phones get the real packages, all or none, and never those of simulated devices', () => {
  const root = mkdtempSync(join(tmpdir(), 'linvo-firmware-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const names = readdirSync('public/firmware');
  const put = (folder: string, name: string) => writeFileSync(join(root, folder, name), `${folder}/${name}`);
  mkdirSync(join(root, 'public/firmware'), { recursive: true });
  for (const name of names) put('public/firmware', name);
  expect(packagesForPhones(root)).toEqual([]);

  mkdirSync(join(root, 'firmware'));
  expect(packagesForPhones(root)).toEqual([]);
  const [missing, ...others] = names;
  for (const name of others) put('firmware', name);
  expect(() => packagesForPhones(root)).toThrow(missing);
  put('firmware', missing!);
  expect(packagesForPhones(root)).toEqual(names.map((name) => [name, Buffer.from(`firmware/${name}`)]));
});
