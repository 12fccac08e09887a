import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench, slowDown } from '@/simulator/bench/openBench';
import { lifelikeMesh } from '@/simulator/home/Simulator';

const KINDS: readonly DeviceType[] = ['com.orvanta.led.white', 'com.generic.led.rgb', 'de.rozize.zen'];
const pass = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

async function open(size: number) {
  const home = await openBench({
    devices: Array.from({ length: size }, (_, index) => KINDS[index % KINDS.length]!),
    mesh: lifelikeMesh,
  });
  slowDown();
  // By then, the phone has tried its proxy: the two questions for that hold up a tap for half a second, once.
  await pass(3000);
  return home;
}

/** Milliseconds in which the proxy has passed on what the app has begun to tell or ask, and the answer. */
const SOON = 600;
/** At worst, the answer has two parts, which the phone confirms, and the tap before is being repeated. */
const AFTER_LONG_ANSWER = 5 * lifelikeMesh.sendingTime;

test.each<[string, number, (home: Awaited<ReturnType<typeof open>>) => Promise<void>]>([
  [
    'asks all lamps, and sets their clocks',
    SOON,
    async ({ network }) => network.networkTaskScheduler.resume(),
  ],
  [
    'stores a scene',
    AFTER_LONG_ANSWER,
    async ({ network, deviceStore }) => {
      const scene = network.sceneStore.createScene();
      scene.draft.selection.choose(deviceStore.realDevices);
      void scene.draft.onPressConfirm();
    },
  ],
])('in a home of 20 lamps, a tap is heard soon while the app %s', async (_, latest, begin) => {
  const home = await open(20);
  await begin(home);
  const { deviceStore, hardware } = home;
  const waits: number[] = [];
  for (const [index, lamp] of deviceStore.realDevices.entries()) {
    await pass(700);
    const start = Date.now();
    void lamp.output.onPressUiToggleDevice();
    while (!hardware[index]!.isOn && Date.now() < start + 5000) await pass(10);
    waits.push(Date.now() - start);
  }
  expect(waits.filter((wait) => wait > latest)).toEqual([]);
});

const BLUETOOTH_4 = 650;
/** Hardly ever, a tap comes behind three messages. */
const LATEST = 4 * BLUETOOTH_4;

test.each([
  ['old', 1],
  ['old', 2],
  ['newer', 1],
  ['newer', 2],
] as const)(
  'in a home with Bluetooth 4 and %s proxies, where %i have the app open, lamps hear each tap and none passes for silent',
  async (proxies, phones) => {
    const ann = await openBench({
      devices: Array.from({ length: 6 }, (_, index) => KINDS[index % KINDS.length]!),
      mesh: { proxies, sendingTime: BLUETOOTH_4 },
    });
    const { simulator, hardware } = ann;
    const people = phones === 1 ? [ann] : [ann, await ann.invite('Ben')];
    simulator.air.delay = () => 60;
    for (const { network } of people) network.networkTaskScheduler.resume();
    await pass(30_000);
    const late: number[] = [];
    for (const [index, lamp] of [...hardware, ...hardware].entries()) {
      const { deviceStore } = people[index % phones]!;
      const start = Date.now();
      void deviceStore.realDevices[index % hardware.length]!.output.onPressUiToggleDevice();
      const { isOn } = lamp;
      while (lamp.isOn === isOn && Date.now() < start + 5000) await pass(10);
      if (Date.now() - start > LATEST) late.push(Date.now() - start);
      await pass(10_000);
    }
    const silent = people.flatMap(({ deviceStore }) => deviceStore.nodes.filter(({ isSilent }) => isSilent));
    expect([late, silent.length]).toEqual([[], 0]);
  },
);
