/*
 * Checks which single problem is told when several hold at once. The first table covers the phone
 * alone, the second a network together with the phone. Whatever a case leaves out describes a
 * ready phone and an unconnected home with two nodes and two devices.
 */
import { expect, test } from 'vitest';
import { missingRequirement, networkStatus } from './networkStatus';

const ready = { isLocationEnabled: true, isAdapterEnabled: true, isBleMeshPermissionsGranted: true };
const nothing = { isLocationEnabled: false, isAdapterEnabled: false, isBleMeshPermissionsGranted: false };

// Location comes before permissions, and permissions before the adapter: with all three missing
// the answer is 'location', with just location on it is 'permissions'.
test.each([
  [ready, undefined],
  [{ ...ready, isAdapterEnabled: false }, 'adapter'],
  [{ ...nothing, isLocationEnabled: true }, 'permissions'],
  [nothing, 'location'],
])('of a phone with %o the user mends %s first', (phone, expected) => {
  expect(missingRequirement(phone)).toBe(expected);
});

interface Case {
  /**
   * Becomes the state type of the connection task; if left out, there is no task at all.
   */
  connection?: string;
  devices?: number;
  nodes?: number;
  isResetting?: boolean;
  isDemo?: boolean;
  phone?: typeof ready;
}

// The requirement depends on nodes, the connection messages on devices. With 0 devices but 2
// nodes, a phone without Bluetooth still gives 'requirement'; with 0 of both it gives undefined. A
// demo network skips the requirement and falls through to 'disconnected', while a reset comes
// before everything else.
test.each<[string, Case, ReturnType<typeof networkStatus>]>([
  ['connected', { connection: 'connected' }, undefined],
  ['never connected', {}, 'disconnected'],
  ['connection lost', { connection: 'idle' }, 'disconnected'],
  ['searching', { connection: 'scanning' }, 'scanning'],
  ['connecting', { connection: 'connecting' }, 'connecting'],
  ['no devices, searching', { connection: 'scanning', devices: 0 }, undefined],
  ['no devices, no connection', { devices: 0 }, undefined],
  ['searching without Bluetooth', { connection: 'scanning', phone: nothing }, 'requirement'],
  ['nodes that are no devices, without Bluetooth', { devices: 0, phone: nothing }, 'requirement'],
  ['empty, without Bluetooth', { devices: 0, nodes: 0, phone: nothing }, undefined],
  ['demo without Bluetooth', { isDemo: true, phone: nothing }, 'disconnected'],
  ['resetting without Bluetooth', { isResetting: true, phone: nothing }, 'resetting'],
])(
  '%s',
  (_, {
    connection,
    devices = 2,
    nodes = 2,
    isResetting = false,
    isDemo = false,
    phone = ready,
  }, expected) => {
    // Holds just the fields that networkStatus reads; of nodes and devices the lengths alone
    // count.
    const home = {
      isDemoModus: isDemo,
      link: {
        isConnected: connection === 'connected',
        uiConnectionTask: connection ? { connectionState: { type: connection } } : null,
      },
      deviceStore: {
        removal: { isResettingDevice: isResetting },
        nodes: new Array(nodes).fill({}),
        devices: new Array(devices).fill({}),
      },
    };
    expect(networkStatus(home, phone)).toBe(expected);
  },
);
