import { expect, test } from 'vitest';
import { vendorMap } from '../vendorMap';
import { decodeTypeFromNames, decodeTypeFromNativeName } from './decodeName';

test('names decode to the first type that has them, alone and with MAC and revision', () => {
  const owners = new Map(
    [...vendorMap].reverse().flatMap(([type, entry]) => entry.vendorNames.map((name) => [name, type])),
  );
  const exceptions: string[] = [];
  for (const [name, type] of owners) {
    for (const [form, mac, revision] of [
      [name, '', '10'],
      [`${name}ABCDEF`, 'ABCDEF', '10'],
      [`${name}12ABCDEF`, 'ABCDEF', '12'],
    ]) {
      const decoded = decodeTypeFromNativeName(form).join();
      if (decoded !== [type, mac, revision].join()) exceptions.push(`${form} -> ${decoded}`);
    }
  }
  // Each of these is also a shorter name of an earlier type with six or eight characters after it.
  expect(exceptions.sort()).toEqual([
    'DevKit Level -> com.nordic.devkit, Level,10',
    'JUVRAMWABCDEF -> com.orvanta.dali.unconfigured,ABCDEF,MW',
    'Orvanta IR Dimmer Modular -> com.orvanta.ir.dimmer,odular, M',
    'PIRQABDABCDEF -> com.orvanta.zentrio.eco.2wire.4c,ABCDEF,BD',
  ]);
});

test.each([
  ['LEDVANCE Plug 1A2B3', ['de.ledvance.socket', '1A2B3', '10']],
  ['Sengled-7F', ['com.sengled.bulb', '7F', '10']],
  ['ABCDEF', ['com.generic.ble.device', '', '10']],
  ['', ['com.generic.ble.device', '', '10']],
  [null, ['com.generic.ble.device', '', '10']],
])('decodes %j', (name, decoded) => {
  expect(decodeTypeFromNativeName(name)).toEqual(decoded);
});

test.each([
  ['QJ12', 'ZEN', ['de.rozize.zen', '', '10', 'ZEN']],
  ['QJ12', 'My lamp', ['com.orvanta.12v.quendra', '', '10', 'QJ12']],
  [null, null, ['com.generic.ble.device', '', '10', 'Device']],
])('name %j with local name %j', (name, localName, decoded) => {
  expect(decodeTypeFromNames(name, localName)).toEqual(decoded);
});
