/*
 * Checks DeviceBoxConfiguration on its way from JSON to the bytes for a box and back through
 * parseConfigArrayToConfig, and also sorting, the null configuration and comparison. Most tests
 * share home, four assignments, and homeBytes, the form they are written in. home has to stay in
 * sorted order, since the sorting test expects exactly that list.
 */
import { describe, expect, test } from 'vitest';
import { parseConfigArrayToConfig, sortConfigArray } from '@/catalogue/format/boxConfigurationBytes';
import { vendorMap } from '@/catalogue/vendorMap';
import { DeviceBoxConfiguration } from './DeviceBoxConfiguration';

const on = (type: string, ...ports: number[]) => ({ type, ports });
/**
 * Keeps type and ports only, so that further fields of a parsed entry, such as skipCreation, don't
 * disturb the comparison.
 */
const assignments = (bytes: number[]) =>
  parseConfigArrayToConfig(bytes).map(({ type, ports }) => on(type, ...ports));

const home = [
  on('com.orvanta.led.multiwhite.spot', 0, 1),
  on('com.orvanta.led.white', 2),
  on('com.orvanta.dimmer', 0),
  on('com.orvanta.enocean.switch.double'),
];
/**
 * The first byte counts the entries. Then the spot takes 18 0 1, the light 0 2, the dimmer the
 * five bytes from 21 to 3, and the switch 251 alone.
 */
const homeBytes = [4, 18, 0, 1, 0, 2, 21, 1, 0, 1, 3, 251];

describe('bytes of a box', () => {
  test('are written and read', () => {
    const configuration = DeviceBoxConfiguration.fromJSON(home);
    expect(configuration.asBytes()).toEqual(homeBytes);
    expect(assignments(homeBytes)).toEqual(home);

    const legacy = configuration.asBytes(true);
    // Only the switch differs in the legacy form: 251 gives way to the two bytes 236 and 1.
    expect(legacy).toEqual([...homeBytes.slice(0, -1), 236, 1]);
    expect(parseConfigArrayToConfig(legacy).at(-1)).toMatchObject({ ...home[3], skipCreation: true });
  });

  test('hold nothing that is fixed or that a box does not know', () => {
    const configuration = DeviceBoxConfiguration.fromJSON([
      { ...on('com.orvanta.led.rgb', 0, 1, 2), configurable: false },
      on('com.orvanta.furniture.sensor.mains', 3),
      on('com.orvanta.pushbutton', 3),
      on('com.example.lamp', 3),
      on('com.orvanta.led.white', 4),
    ]);
    // One entry remains of five, the light with its code 0 on port 4.
    expect(configuration.asBytes()).toEqual([1, 0, 4]);
  });

  test('read back as the first type with the same code', () => {
    const readAs: Record<string, string> = {};
    for (const [type, entry] of vendorMap) {
      const ports = entry.skipConfigPorts
        ? []
        : Array.from({ length: entry.requiredSlotCount }, (_, port) => port);
      const [read] = assignments(DeviceBoxConfiguration.fromJSON([on(type, ...ports)]).asBytes());
      // A type that writes no entry reads back as nothing and is passed over here.
      if (read) expect(read.ports).toEqual(ports);
      if (read && read.type !== type) readAs[type] = read.type;
    }
    const newType =
      'a new type joins this list if it may be taken for the other; else it needs a code of its own';
    expect(readAs, newType).toEqual({
      'io.mirelo.ombrix.motion': 'io.mirelo.ombrix.switch',
      'de.rozize.leggera.switch': 'io.mirelo.ombrix.switch',
      'de.rozize.leggera.slider': 'io.mirelo.ombrix.switch',
      'com.orvanta.led.multiwhite.2200K': 'com.orvanta.led.multiwhite.2700K',
      'com.orvanta.enocean.switch.single': 'com.orvanta.enocean.switch.double',
    });
  });

  // Odd input is skipped and throws nothing: after 99 2 the reading finds the light on port 3, and
  // with a count of 200 it stops where the bytes end.
  test.each([
    [
      'the two kinds of legacy EnOcean switches',
      [2, 236, 0, 236, 7],
      [on('com.orvanta.enocean.switch.single'), on('com.orvanta.enocean.switch.double')],
    ],
    [
      'an unknown code between two lights',
      [3, 0, 1, 99, 2, 0, 3],
      [on('com.orvanta.led.white', 1), on('com.orvanta.led.white', 3)],
    ],
    ['an unknown kind of input before a light', [2, 21, 9, 0, 1, 3, 0, 4], [on('com.orvanta.led.white', 4)]],
    ['a count that is too high', [200, 0, 1], [on('com.orvanta.led.white', 1)]],
    ['no bytes', [], []],
  ])('with %s', (_, bytes, config) => {
    expect(assignments(bytes)).toEqual(config);
  });

  test('that are cut off lose the last entry only', () => {
    const complete = homeBytes.map((_, length) => assignments(homeBytes.slice(0, length)).length);
    // The index is the number of bytes kept, 0 to 11. The spot is whole from 4 bytes on, the light
    // from 6 and the dimmer from 11; the switch would need the twelfth.
    expect(complete).toEqual([0, 0, 0, 0, 1, 1, 2, 2, 2, 2, 2, 3]);
  });
});

test('outputs come before inputs, by port, and switches without a port last', () => {
  const [spot, light, dimmer, enocean] = home;
  // By port alone the dimmer on 0 would come before the light on 2; as an input it follows both
  // lights.
  expect(sortConfigArray([enocean, dimmer, light, spot])).toEqual(home);
});

test('no configuration is not an empty one', () => {
  const configuration = DeviceBoxConfiguration.fromJSON(home);
  // The four entries stay in config although nothing is written, and a clone writes them again.
  configuration.setConfigurations(null);
  expect([configuration.asKvoJson, configuration.asBytes(), configuration.config.length]).toEqual([
    null,
    [],
    4,
  ]);
  expect(configuration.clone().asBytes()).toEqual(homeBytes);

  // An empty list still writes its count, 0, whereas null writes no byte at all.
  configuration.setConfigurations([]);
  expect([configuration.asKvoJson, configuration.asBytes()]).toEqual([[], [0]]);
});

test('configurations are equal when the same types sit on the same ports in the same order', () => {
  const configuration = DeviceBoxConfiguration.fromJSON(home);
  // The first differs only in configurable, which doesn't count; the second has another order, and
  // the third lacks the spot.
  const others = [home.map((entry) => ({ ...entry, configurable: false })), home.toReversed(), home.slice(1)];
  expect(others.map((other) => configuration.compare(DeviceBoxConfiguration.fromJSON(other)))).toEqual([
    true,
    false,
    false,
  ]);
});
