/*
 * Runs ConfigurationTask against a simulated box and checks the states it passes through, what the
 * box then holds and whether it is still in the network. The helper configure opens the bench,
 * notes the ports in the app, sets the faults and collects states until the task is complete or
 * has failed. The tests differ mainly in the fault that they inject.
 */
import { expect, test } from 'vitest';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import type { Piece } from '@/simulator/home/seedNode';
import { configurationStateDebugDescription } from './ConfigurationState';
import { ConfigurationTask } from './ConfigurationTask';

const WHITE_ON_FIRST_PORT = { type: 'com.orvanta.led.white', ports: [0] };

const BOX = 'com.orvanta.24v.quendra.v2';

/** The app has noted a light on the first port of a new box, and tells the box. */
const configureBox = (...faults: Fault[]) => configure({ type: BOX }, [WHITE_ON_FIRST_PORT], faults);

async function configure(piece: Piece, ports: BoxConfigurationEntryJson[], faults: Fault[] = []) {
  const { network, connectionStore, deviceStore, hardware } = await openBench({ devices: [piece] });
  // box is the app's view of the device and boxHardware the simulated one, so a test can compare
  // both sides.
  const [box] = deviceStore.realDevices;
  const [boxHardware] = hardware;
  box!.setBoxConfiguration(ports);
  for (const fault of faults) boxHardware!.fail(fault);
  // Ends the bench's link, so that the task has to connect by itself.
  network.link.disconnect();
  const task = new ConfigurationTask({ device: box!, connectionStore });
  const states: string[] = [];
  const ended = new Promise<void>((resolve) => {
    // Subscribes before the start so as to miss no state. A BehaviorSubject also hands out its
    // current value at once, which is why the lists begin with idle.
    task.rxState.subscribe((state) => {
      // Cuts the detail after the slash unless it contains Error: the steps of connecting all
      // become plain connecting, while error/bindingError stays whole. Equal neighbours are then
      // noted once.
      const text = configurationStateDebugDescription(state).replace(/\/(?!.*Error).*/, '');
      if (text !== states.at(-1)) states.push(text);
      if (state.type === 'complete' || state.type === 'error') resolve();
    });
  });
  task.start();
  await ended;
  return { states, box: box!, boxHardware: boxHardware! };
}

const untilReset = [
  'idle',
  'connecting',
  'binding',
  'bindingComplete',
  'reconfiguring',
  'reconfiguringReset',
];

// When the answer to the reset is lost, the task skips reconfiguringComplete and goes straight to
// complete.
test.each<[string, Fault[], string[]]>([
  ['after it has answered', [], [...untilReset, 'reconfiguringComplete', 'complete']],
  [
    'before it has answered',
    [{ does: 'lose the answer', message: 'NodeReset' }],
    [...untilReset, 'complete'],
  ],
])('a box that leaves the network %s has its new configuration', async (_, faults, expected) => {
  const { states, box, boxHardware } = await configureBox(...faults);
  expect(states).toEqual(expected);
  expect(boxHardware.address).toBeUndefined();
  expect(boxHardware.parts.map(({ type }) => type)).toEqual([box.type, WHITE_ON_FIRST_PORT.type]);
  expect(box.boxConfiguration.asKvoJson).toMatchObject([WHITE_ON_FIRST_PORT]);
});

// A configuration that fails and a box that doesn't leave in time both end in the task's fail
// method, hence the same reason.
test.each<[string, Fault, string]>([
  [
    "doesn't take the configuration",
    { does: 'lose the message', message: 'QuendraConfigurationSet' },
    'error/bindingError',
  ],
  [
    'never hears that it is to leave',
    { does: 'lose the message', message: 'NodeReset' },
    'error/bindingError',
  ],
])('a box that %s stays in the network, and the task has failed', async (_, fault, expected) => {
  const { states, box, boxHardware } = await configureBox(fault);
  expect(states.at(-1)).toBe(expected);
  expect(boxHardware.address).toBe(box.nodeMeshAddress.asNumber);
  // What the app has noted outlives the failure, so a new task can take the same configuration
  // from the device.
  expect(box.boxConfiguration.asKvoJson).toMatchObject([WHITE_ON_FIRST_PORT]);
});

// The bench holds this box alone, so no other device can answer for it and the reason isn't
// indirect.
test('a box that nobody reaches ends the task', async () => {
  const { states } = await configureBox({ does: 'drop the link' });
  expect(states.at(-1)).toBe('error/connectionError');
});

test.each([
  ['4.9.0', [236, 1]],
  ['5.0.0', [251]],
])('a box with firmware %s is told of an EnOcean switch by %j', async (firmware, enocean) => {
  const ports = [WHITE_ON_FIRST_PORT, { type: 'com.orvanta.enocean.switch.double', ports: [] }];
  const { boxHardware } = await configure({ type: BOX, firmware }, ports);
  // The slice takes one byte more than the switch has: the 0 in front is the port of the light,
  // which is written before it.
  expect(boxHardware.record.memory.settings.boxConfiguration.slice(-enocean.length - 1)).toEqual([
    0,
    ...enocean,
  ]);
});
