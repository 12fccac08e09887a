/*
 * Checks the names that TranslationService gives to devices and their modules, with the
 * catalogue's own kindOf and getLocalizedDeviceDefaultName passed in. One test asks before init()
 * has run, the other after it.
 */
import { Effect } from 'effect';
import { expect, test } from 'vitest';
import { TranslationService } from '@/core/translation/TranslationService';
import { kindOf } from './deviceTypes';
import { getLocalizedDeviceDefaultName } from './typeName';

const newService = () => new TranslationService({ kindOf, getLocalizedDeviceDefaultName });

test('names of products need no language', () => {
  // Without init(), a name that the catalogue holds as plain text is there already, while one that
  // needs a translation comes out empty.
  const early = newService();
  expect(early.getDeviceNameForType('de.steinel.sensor.quattro')).toBe('IR Quattro');
  expect(early.getDeviceNameForType('com.orvanta.remote')).toBe('');
});

test.each([
  ['com.orvanta.remote', 0, 'Remote 1'],
  ['com.orvanta.remote.eco', 0, 'Eco remote all channels'],
  ['com.orvanta.remote.eco', 2, 'Eco remote 2'],
  ['de.rozize.lighting.pad', 5, 'Uplight sensor'],
  ['de.rozize.lighting.pad', 4, 'Downlight sensor'],
  ['constructor', 0, 'Device 1'],
])('a module of %s with the number %i is called %s', async (parentDeviceType, id, name) => {
  const service = newService();
  await Effect.runPromise(service.init());
  expect(service.getModuleName({ parentDeviceType, id })).toBe(name);
});
