import type { DeviceType } from './vendorMap';

/** A device that shows as one of its own, by where it is on the node. */
type Insert = readonly [type: DeviceType, elementOffset: number, ports: readonly number[]];

const relay = 'de.jung.inset.relay';
const dimmer = 'de.jung.inset.dimmer';

/** What a switch or detector of Jung sits on, by the function that it tells. */
export const jungInserts = {
  relay: [[relay, 0, [0]]],
  relayTwoChannel: [
    [relay, 0, [0]],
    [relay, 1, [1]],
  ],
  dimmer: [[dimmer, 0, [0]]],
  dimmerTwoChannel: [
    [dimmer, 0, [0]],
    [dimmer, 1, [1]],
  ],
  dimmerTW: [['de.jung.inset.tw', 0, [0, 1]]],
  curtain: [['de.jung.inset.curtain', 0, [0, 1]]],
} as const satisfies Record<string, readonly Insert[]>;
