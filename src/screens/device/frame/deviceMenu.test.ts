/*
 * Checks which entries `deviceMenuItems` returns, and in which order, for a table of devices and
 * circumstances. Each row names only what differs from a basic lamp in a basic home, and the test
 * merges the two before the call.
 */
import { expect, test } from 'vitest';
import { type DeviceMenuItem, deviceMenuItems } from './deviceMenu';

/**
 * Taken from the function's signature, so the fixtures follow its parameters without exporting
 * their types.
 */
type Facts = Parameters<typeof deviceMenuItems>;

/**
 * A mains device that is set up and has nothing to configure.
 */
const lamp: Facts[0] = {
  type: 'de.rozize.zen',
  isRealDevice: true,
  hasConfigurablePorts: false,
  supportsBlobTransfer: false,
  isBatteryDevice: false,
  enoceanTeachedInList: [],
  node: { setupComplete: true },
};
/**
 * Connected and with two rooms, the fewest that allow a move.
 */
const home: Facts[1] = {
  isConnected: true,
  roomCount: 2,
  isDebugMode: false,
  featureFlags: { moveRoomDevice: true, debugOptions: false },
};

// For example, "out of reach" changes just `isConnected`: "move" and "delete" go, and "forget"
// comes.
test.each<[string, Partial<Facts[0]>, Partial<Facts[1]>, DeviceMenuItem[]]>([
  ['a lamp', {}, {}, ['rename', 'move', 'settings', 'delete']],
  ['a lamp out of reach', {}, { isConnected: false }, ['rename', 'settings', 'forget']],
  ['a lamp in the only room', {}, { roomCount: 1 }, ['rename', 'settings', 'delete']],
  ['a part of a box', { isRealDevice: false }, {}, ['rename', 'settings']],
  [
    'an interrupted set-up',
    { isBatteryDevice: true, node: { setupComplete: false } },
    {},
    ['rename', 'move', 'delete'],
  ],
  ['a remote', { isBatteryDevice: true }, {}, ['rename', 'move', 'battery', 'settings', 'delete']],
  ['a box', { hasConfigurablePorts: true }, {}, ['rename', 'move', 'configure', 'settings', 'delete']],
  [
    'a switch with layouts',
    { type: 'de.jung.wallswitch.1button.mains' },
    { roomCount: 1 },
    ['rename', 'configure', 'settings', 'delete'],
  ],
  [
    'an EnOcean switch, which a box can unlearn',
    {
      type: 'com.orvanta.enocean.switch.single',
      isRealDevice: false,
      enoceanTeachedInList: [{ address: '0A', secret: '0B' }],
    },
    {},
    ['rename', 'orientation', 'settings', 'delete'],
  ],
  [
    'the same without the box',
    { type: 'com.orvanta.enocean.switch.single', isRealDevice: false },
    { isConnected: false },
    ['rename', 'settings'],
  ],
  [
    'a gateway that takes files, for a developer',
    { type: 'com.orvanta.gateway', supportsBlobTransfer: true },
    { roomCount: 1, isDebugMode: true, featureFlags: { moveRoomDevice: true, debugOptions: true } },
    ['rename', 'debug', 'node', 'settings', 'mqtt', 'delete'],
  ],
])('the menu of %s', (_, device, circumstances, items) => {
  // The merge is shallow, so a row that changes `node` or `featureFlags` has to give the whole
  // object. `toEqual` compares the order, too.
  expect(deviceMenuItems({ ...lamp, ...device }, { ...home, ...circumstances })).toEqual(items);
});
