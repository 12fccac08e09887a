/*
 * Checks when the phone gives up its link to a lamp that has fallen silent, and when it has to
 * keep it. Each test starts with `open`, which waits until a simulated lamp holds the link and
 * from then on counts how often the connection becomes idle. The first test hangs that lamp and
 * expects exactly one end. The others expect no further end: while the phone dozes, while other
 * lamps lack power, while a long message fails, and while the link serves a set-up or an update.
 */
import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { installer } from '@/simulator/bench/installer';
import { connectSlowly, openBench, slowDown } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { lifelikeMesh, type MeshManners, usualMesh } from '@/simulator/home/Simulator';
import type { Piece } from '@/simulator/home/seedNode';

const LAMP = 'com.orvanta.led.white';
const BLUETOOTH_4: MeshManners = { proxies: 'old', sendingTime: 650 };
const pass = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Somebody looks at the lamps, and the phone has been connected to one of them for a while. */
async function open(lamps: number, mesh: MeshManners, lamp: DeviceType | Piece = LAMP) {
  const home = await openBench({ devices: Array<typeof lamp>(lamps).fill(lamp), mesh });
  slowDown();
  connectSlowly();
  const { hardware, network, simulator, connectionStore, deviceStore } = home;
  network.networkTaskScheduler.resume();
  await pass(30_000);
  const isProxy = ({ antenna }: SimulatedDevice) => antenna.hasLink;
  const proxy = hardware.find(isProxy)!;
  const others = hardware.filter((lamp) => lamp !== proxy);
  let ends = 0;
  // Subscribed only after the 30 seconds above, so that whatever ended while the phone was still
  // connecting does not count.
  connectionStore.connectionManager.rxState.subscribe(({ type }) => {
    if (type === 'idle') ends += 1;
  });
  return {
    ...home,
    proxy,
    others,
    // Relies on `realDevices` and `hardware` having the same order.
    deviceOf: (lamp: SimulatedDevice) => deviceStore.realDevices[hardware.indexOf(lamp)]!,
    /** How often the phone has lost its link, or let it go. */
    ends: () => ends,
    /** The lamp neither says nor passes on anything any more, and the phone stays connected to it. */
    hang(lamp: SimulatedDevice) {
      // Ten minutes outlast the longest test here, which taps for two. The phone has to find out
      // by itself that nobody answers.
      simulator.radio.lossTime = 600_000;
      lamp.power(false);
    },
  };
}

type Home = Awaited<ReturnType<typeof open>>;

test.each<[string, string, number, number, MeshManners]>([
  ['four lamps of today', 'every other second', 2000, 4, lifelikeMesh],
  ['four lamps of today', 'now and then', 12_000, 4, lifelikeMesh],
  ['eight lamps with Bluetooth 4', 'every other second', 2000, 8, BLUETOOTH_4],
  ['one lamp, which has started anew', 'every other second', 2000, 1, usualMesh],
])(
  'the lamp hangs that the phone stays connected to: in a home of %s, who taps %s is heard again within a minute',
  async (_home, _often, pause, lamps, mesh) => {
    const { hang, proxy, others, deviceOf, ends } = await open(lamps, mesh);
    // In a home with one lamp `others` is empty, and the lamp that hangs is also the one that is
    // tapped.
    const [lamp = proxy] = others;
    hang(proxy);
    if (lamp === proxy) lamp.power(true);
    const heard: boolean[] = [];
    // With a pause of 2000 this makes 60 taps, of which the 30 from the second minute on count.
    // With 12,000 it makes 10, of which 5 count.
    for (let time = 0; time < 120_000; time += pause) {
      const { isOn } = lamp;
      // Not awaited: a tap into the dead link must not delay the next one.
      void deviceOf(lamp).output.onPressUiToggleDevice();
      await pass(pause);
      if (time >= 60_000) heard.push(lamp.isOn !== isOn);
    }
    expect(heard).not.toContain(false);
    // The dead link is given up once, and the one that follows it holds.
    expect(ends()).toBe(1);
  },
);

/** The phone holds up the app. What has waited there for its time goes on at once then, and what others say comes later. */
const doze = (milliseconds: number) =>
  (setTimeout as unknown as { clock: { jump(milliseconds: number): void } }).clock.jump(milliseconds);

test.each<[string, (home: Home) => unknown]>([
  [
    'the phone dozes before it hears an answer',
    async ({ network }) => {
      // Left open on purpose, so that the clock jumps while the question is still under way.
      void network.link.contact.callProxy();
      doze(60_000);
    },
  ],
  [
    'somebody taps one lamp after the other, and some have no power',
    async ({ others, deviceOf }) => {
      // Of the seven others, the last three go dark. The 14 taps below take 42 seconds.
      for (const lamp of others.slice(4)) lamp.power(false);
      for (const lamp of [...others, ...others]) {
        void deviceOf(lamp).output.onPressUiToggleDevice();
        await pass(3000);
      }
    },
  ],
  [
    'a lamp is told at length what it never answers',
    ({ others, deviceOf }) =>
      expect(deviceOf(others[0]!).mesh.setBoxConfiguration(Array(200).fill(3))).rejects.toThrow(),
  ],
])('in a home with Bluetooth 4, the phone keeps its link while %s', async (_, act) => {
  const home = await open(8, BLUETOOTH_4);
  await act(home);
  // Another minute, in which a late decision to give up the link would still be counted.
  await pass(60_000);
  expect(home.ends()).toBe(0);
});

test.each<[string, (home: Home) => SimulatedDevice | Promise<SimulatedDevice>]>([
  [
    'is set up',
    async (home) => {
      const lamp = home.simulator.add(LAMP);
      const person = installer(home);
      await person.choose(lamp, 'Hall');
      void person.start();
      return lamp;
    },
  ],
  [
    'is to get firmware',
    ({ otaStore, nodes, hardware }) => {
      otaStore.updateNode(nodes[0]!);
      return hardware[0]!;
    },
  ],
])('a lamp that hangs while it %s keeps its link, which is not that of the home', async (_, begin) => {
  const home = await open(2, usualMesh, { type: LAMP, firmware: '5.1.0' });
  const { simulator, hang, ends } = home;
  const lamp = await begin(home);
  simulator.log.clear();
  const isAsked = () => simulator.log.messages.some(({ destination }) => destination === lamp.address);
  // The lamp may hang only once the link is up and something has been sent to it. The log was
  // cleared before, so older messages don't pass for that.
  while (!lamp.antenna.hasLink || !isAsked()) await pass(10);
  hang(lamp);
  // Compared with the count at this moment instead of zero, since reaching this lamp may have
  // ended the link to the home.
  const before = ends();
  await pass(60_000);
  expect(ends()).toBe(before);
});
