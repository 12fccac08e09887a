import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { Simulator } from '@/simulator/home/Simulator';
import { TestPhone } from '@/simulator/home/TestPhone';
import type { Measurement } from './run.mts';

const DEVICES = 200;
const MESSAGES = 50;
const WARM_UPS = 10;
const KINDS: readonly DeviceType[] = [
  'de.rozize.zen',
  'com.orvanta.led.white',
  'com.orvanta.led.rgb.spot',
  'com.orvanta.socket.actuator',
];

export async function run(): Promise<Measurement[]> {
  const store = openKeyValueStore('simulator');
  const simulator = new Simulator(store);
  const network = simulator.seed(Array.from({ length: DEVICES }, (_, i) => KINDS[i % KINDS.length]!));
  const phone = new TestPhone(simulator);
  await phone.start(network);
  const group = network.kvo_groups[0]!.multicastAddress;

  const times: number[] = [];
  for (let i = -WARM_UPS; i < MESSAGES; i++) {
    const sending = performance.now();
    await phone.send(group, Messages.GenericOnOffSetUnacknowledged(i % 2 === 0, i + WARM_UPS));
    await new Promise((resolve) => setTimeout(resolve));
    if (i >= 0) times.push(performance.now() - sending);
    if (simulator.devices.some(({ isOn }) => isOn !== (i % 2 === 0)))
      throw new Error('Some devices are dark');
  }
  const mean = times.reduce((sum, time) => sum + time) / MESSAGES;

  const storing = performance.now();
  simulator.storeNow();
  const stored = performance.now() - storing;
  const opening = performance.now();
  new Simulator(store);
  const opened = performance.now() - opening;
  return [
    { name: `Simulator: ${DEVICES} devices act on a group message`, value: mean, unit: 'ms' },
    { name: 'Simulator: the slowest of these messages', value: Math.max(...times), unit: 'ms' },
    { name: `Simulator: storing ${DEVICES} devices`, value: stored, unit: 'ms' },
    { name: `Simulator: opening a home of ${DEVICES} devices`, value: opened, unit: 'ms' },
  ];
}
