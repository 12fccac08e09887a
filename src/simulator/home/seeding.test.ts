/*
 * Checks how the simulator fills a home: which devices a seed yields, that repeated random numbers
 * leave none of them out, and that the lights take on the presets. The first two tests work on a
 * bare Simulator. The last one goes through a phone that sends mesh messages, and compares what
 * the devices then show with what the network document says.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { Simulator } from './Simulator';
import { homeWith, settled } from './TestPhone';

// In this mode the fake clock moves on to the next timer by itself, so awaited work that hangs on
// timers ends without a test moving the clock.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('every type of the catalogue can be in a home from the start', () => {
  const types = [...vendorMap.keys()] as DeviceType[];
  const simulator = new Simulator();
  const { nodes } = simulator.seed(types);
  // The network document has addresses as hexadecimal text and the simulator as numbers. Comparing
  // whole lists checks the order of the nodes, too.
  expect(nodes.map(({ unicastAddress }) => Number.parseInt(unicastAddress, 16))).toEqual(
    simulator.devices.map(({ address }) => address),
  );
  expect(simulator.devices.filter(({ isOn }) => isOn)).toEqual([]);
});

test('no two devices have the same MAC address, though chance gives each one twice', () => {
  const random = crypto.getRandomValues.bind(crypto);
  let draws = 0;
  const chance = vi.spyOn(crypto, 'getRandomValues').mockImplementation((bytes) => {
    random(bytes);
    // A Uint8Array drops fractions, so the draws of three bytes are filled with 0, 0, 1, 1, 2 and
    // so on: each value comes twice in a row. Requests of another length stay random.
    if (bytes?.byteLength === 3) (bytes as Uint8Array).fill(draws++ / 2);
    return bytes;
  });
  const simulator = new Simulator();
  simulator.seed(['com.orvanta.led.white', 'com.orvanta.led.white']);
  simulator.seedFormer({ Kitchen: ['com.orvanta.led.white', 'com.orvanta.led.white'] });
  simulator.add('com.orvanta.led.white');
  chance.mockRestore();
  // Two seeded, two from the kitchen and one added.
  expect(simulator.devices).toHaveLength(5);
});

test('the lights of a seeded home have its presets', async () => {
  const types = ['com.orvanta.led.white', 'com.orvanta.tirsa.mw', 'com.orvanta.led.rgb.spot'] as const;
  const { simulator, phone, network, group } = await homeWith(...types);
  for (const { sceneNumber, deviceSettings } of network.kvo_scenes) {
    await phone.send(group, Messages.SceneRecallUnacknowledged(sceneNumber, sceneNumber));
    await settled();
    const lights = simulator.devices.map(({ outputs: [light] }) => light);
    // Nodes and devices are matched by their place in the list. The first setting is the
    // lightness; what follows depends on the type: a temperature, or hue and saturation.
    const settings = network.nodes.map(({ UUID }) => deviceSettings[UUID]!.sceneValue);
    expect(lights).toMatchObject([
      { lightness: settings[0]![0] },
      { lightness: settings[1]![0], temperature: settings[1]![1] },
      { lightness: settings[2]![0], hue: settings[2]![1], saturation: settings[2]![2] },
    ]);
  }
  // Without this, a network that has no scenes would pass, as the loop would check nothing.
  expect(network.kvo_scenes).toHaveLength(4);
});
