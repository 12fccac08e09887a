import { expect, test } from 'vitest';
import { currentFirmwareBuildNumber, latestFirmwareVersion } from '@/catalogue/firmware';
import type { DeviceType } from '@/catalogue/vendorMap';
import { isBeforeMigration, needsBootloaderUpgrade, needsFirmwareUpgrade } from './firmwareNeeds';

const LAMP: DeviceType = 'com.orvanta.led.white';
const PARTNER_SWITCH: DeviceType = 'de.jung.wallswitch.1button.mains';

test.each([
  [LAMP, '5.1.12', true],
  [LAMP, latestFirmwareVersion, false],
  [LAMP, '2993', true],
  [LAMP, currentFirmwareBuildNumber, false],
  [LAMP, null, false],
  [LAMP, '5.1.beta', false],
  ['com.orvanta.gateway', '0.0.1', false],
  [PARTNER_SWITCH, '0.0.1', false],
  ['com.orvanta.known.to.newer.apps', '0.0.1', false],
])('%s with firmware %s needs an update: %s', (type, version, isNeeded) => {
  expect(needsFirmwareUpgrade(type, version)).toBe(isNeeded);
});

test.each([
  ['5.0.9', true],
  ['5.0.10', false],
  ['2993', false],
])('the update of firmware %s migrates what the node stores: %s', (version, isMigrated) => {
  expect(isBeforeMigration(version)).toBe(isMigrated);
});

test.each([
  [LAMP, '<4.0.3', true],
  [LAMP, '4.2.4', false],
  [LAMP, null, false],
  [PARTNER_SWITCH, '<4.0.3', false],
])('%s with bootloader %s needs a new one: %s', (type, version, isNeeded) => {
  expect(needsBootloaderUpgrade(type, version)).toBe(isNeeded);
});
