/*
 * Checks how partsOfBox splits one mixed list into sensor, actuators and switches, using plain
 * objects that carry just the fields it reads.
 */
import { expect, test } from 'vitest';
import { partsOfBox } from './partsOfBox';

const part = (type: string, address: number, isSensor = false) => ({
  type,
  isSensor,
  deviceMeshAddress: { asNumber: address },
});

test('a box lists its first sensor, what is plugged in by port, and the switch that it hears', () => {
  // The part at address 9 stands first but is expected last, after 5 and 7. The switch at 2 is
  // flagged as a sensor too, yet the dimmer at 3 is the sensor expected.
  const parts = [
    part('com.orvanta.led.rgb', 9),
    part('com.orvanta.enocean.switch.single', 2, true),
    part('com.orvanta.dimmer', 3, true),
    part('com.orvanta.motion', 4, true),
    part('com.orvanta.pushlock', 5),
    part('com.example.unheard.of', 7),
  ];
  const { sensor, actuators, switches } = partsOfBox(parts);
  expect(switches.map(({ type }) => type)).toEqual(['com.orvanta.enocean.switch.single']);
  expect(sensor?.type).toBe('com.orvanta.dimmer');
  expect(actuators.map(({ type }) => type)).toEqual([
    'com.orvanta.pushlock',
    'com.example.unheard.of',
    'com.orvanta.led.rgb',
  ]);
});
