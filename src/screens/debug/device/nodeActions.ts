/*
 * Builds the debug actions for a single mesh device: keys, composition, descriptions, set-up,
 * relay and transmit settings, and reset. An action's `run` receives the debug subject and does
 * the work; where `answers` is given, it turns what `run` resolved to into a line of text. The
 * set-up actions are exported as one list, the others singly. The two status formatters are
 * exported as well, so the same wording can be used for messages that arrive in another way.
 */
import pick from 'lodash/pick';
import type { Message } from '@/bluetooth-mesh/messages/Messages';
import { RelayState } from '@/bluetooth-mesh/values/RelayState';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { Device } from '@/devices/model/Device';
import { action, type DebugAction } from './DebugAction';

/**
 * Steps count from zero, so one is added before multiplying: 4 steps read "interval: 4 (50ms)",
 * and 0 steps still mean 10ms.
 */
const interval = (steps: number): string => `interval: ${steps} (${(steps + 1) * 10}ms)`;

export const relayText = ({ state, retransmit }: Message<'RelayStatus'>): string => {
  // Any state other than `enabled` reads "off"; the text does not tell such states apart.
  const relay = state === RelayState.enabled ? 'on' : 'off';
  // The leading 1 is the first sending, and `count` holds only the repeats. An enabled relay with
  // count 2 and 4 steps reads `relay: "on" count: 1 + 2 interval: 4 (50ms)`.
  return `relay: "${relay}" count: 1 + ${retransmit.count} ${interval(retransmit.intervalSteps)}`;
};

export const transmitText = ({ transmit }: Message<'NetworkTransmitStatus'>): string =>
  `network transmit count: ${transmit.count} ${interval(transmit.intervalSteps)}`;

/** People share log files, so this names what may stand there: the rest holds keys and passwords. */
const describe = ({ asKvoJson, node }: Device) => ({
  ...pick(asKvoJson, [
    'id',
    'type',
    'name',
    'meshAddress',
    'value',
    'lastValue',
    'ports',
    'modules',
    'boxConfiguration',
    'powerManagementDefault',
    'lastMigration',
    'scheduleData',
    'roomId',
  ]),
  node: pick(node, ['UUID', 'firmwareVersion', 'bootloaderVersion', 'hardwareVersion', 'macBytes']),
});

export const setUpActions: readonly DebugAction[] = [
  action('Add app key', {
    log: 'onRebindApplicationKey',
    run: ({ device }) => device.setup.onRebindApplicationKey(),
  }),
  action('Bind all app keys', { log: 'onRebindKeys', run: ({ device }) => device.setup.onRebindKeys() }),
  action('Get composition', {
    log: 'onPressGetComposition',
    run: ({ device }) => device.mesh.getCompositionData(),
    // The counts come from the node and not from the answer, which is ignored. Models are counted
    // per element, so one that sits on two elements counts twice.
    answers: (_, { device: { node } }) =>
      `got composition data: ${node.elements.length} elements, ${node.elements.flatMap(({ models }) => models).length} models`,
  }),
  action('Print node description', {
    log: 'onPressGetNodeDescription',
    run: ({ device, networkStore }) =>
      networkStore.ctx.bleMeshLibrary.getNodeDescription(device.deviceMeshAddress.asNumber),
    answers: () => 'got node description',
  }),
  action('Print device description', {
    log: 'onPressLogDevice',
    // `describe` returns at once; `async` makes its record a promise like the results of the other
    // runs.
    run: async ({ device }) => describe(device),
  }),
  action('Force initialize device', {
    log: 'onPressInitialize',
    run: ({ device }) => runPromiseSafe(device.node.initializeNode()),
    answers: () => 'did init device',
  }),
  action('Force configure device', {
    log: 'onPressConfigure',
    run: ({ device }) => device.setup.configureDevice(),
    answers: () => 'did configuree device',
  }),
];

export const getRelay = action('Get relay config', {
  log: 'onPressGetRelayConfig',
  run: ({ device }) => runPromiseSafe(device.node.mesh.getRelay()),
  answers: relayText,
});

export const getNetworkTransmit = action('Get network transmit', {
  log: 'onPressGetNetworkTransmit',
  run: ({ device }) => runPromiseSafe(device.node.mesh.getNetworkTransmit()),
  answers: transmitText,
});

/** The device leaves the network; the app goes on listing it. */
export const resetNode = action('Reset node', {
  log: 'reset node',
  run: ({ device }) => device.mesh.nodeReset(),
});
