/*
 * Checks which page a device type leads to, first by type alone, then with facts that change the
 * answer, and last for types without a page of their own. The cases matter most where a type fits
 * several rows of the table, since there the order of the rows decides.
 */
import { expect, test } from 'vitest';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { type DetailKind, detailKind } from './detailKind';

/**
 * Facts left out count as false or as an empty list. One empty entry is enough for a device that
 * has been taught in, because detailKind reads only the length of that list.
 */
const kindOf = (type: string, facts: { isHsl?: boolean; isTaughtIn?: boolean } = {}) =>
  detailKind({
    type,
    isHsl: facts.isHsl ?? false,
    enoceanTeachedInList: facts.isTaughtIn ? [{} as never] : [],
  });

test.each<[DeviceType, DetailKind]>([
  // Lights and sockets that are boxes first.
  ['com.orvanta.dali.relay', 'box'],
  ['com.orvanta.dali.mw', 'box'],
  ['com.orvanta.quorell.nibraw', 'box'],
  ['com.orvanta.24v.quendra.v2', 'portBox'],
  ['de.rozize.lighting.pad', 'lightingPad'],
  ['de.rozize.lighting.pad.direct', 'tunableLight'],
  ['de.rozize.lighting.pad.indirect', 'tunableLight'],
  ['de.rozize.lighting.pad.sensor', 'lightingPadSensor'],
  ['de.rozize.esp.r1m', 'light'],
  ['de.rozize.esp.r1mw', 'tunableLight'],
  ['io.mirelo.ombrix.updown', 'lift'],
  ['com.orvanta.lift.wardrobe', 'motor'],
  ['com.orvanta.wallcontroller', 'wallSwitch'],
  ['com.orvanta.wallcontroller.actuator', 'onOff'],
  ['de.jung.wallswitch.1button.mains', 'wallSwitch'],
  ['de.jung.inset.relay', 'onOff'],
  ['de.jung.socket', 'jungSocket'],
  ['com.orvanta.pushlock.5s', 'lock'],
])('%s has the page of the kind "%s"', (type, kind) => {
  expect(kindOf(type)).toBe(kind);
});

// The same type is asked twice with one fact changed, so a difference can come only from that
// fact. The last case has a type that no row knows and must end at "other", not throw.
test('what a device can do or has learnt decides where its type alone does not', () => {
  expect(kindOf('com.sengled.bulb')).toBe('light');
  expect(kindOf('com.sengled.bulb', { isHsl: true })).toBe('colorLight');
  expect(kindOf('com.orvanta.enocean.switch.single')).toBe('newEnoceanSwitch');
  expect(kindOf('com.orvanta.enocean.switch.single', { isTaughtIn: true })).toBe('wallSwitch');
  expect(kindOf('com.example.unheard.of')).toBe('other');
});

test('these types have the plain page', () => {
  // Goes through the whole vendorMap, so a type added there without a row in the table shows up as
  // a change to this snapshot. The list follows the order of the map's keys. No facts are given,
  // so a type counts here only if it ends at "other" without them.
  const others = [...vendorMap.keys()].filter((type) => kindOf(type) === 'other');
  expect(others).toMatchInlineSnapshot(`
    [
      "io.mirelo.ombrix.notification",
      "io.mirelo.ombrix.switch",
      "io.mirelo.ombrix.motion",
      "io.mirelo.ombrix.button",
      "com.orvanta.dali.unconfigured",
      "de.rozize.leggera",
      "de.jung.inset.tw",
      "de.jung.inset.curtain",
      "com.nordic.devkit.level",
      "com.nordic.devkit.button",
      "com.generic.led.multiwhite",
      "com.generic.button",
      "com.generic.level",
      "com.generic.ble.device",
    ]
  `);
});
