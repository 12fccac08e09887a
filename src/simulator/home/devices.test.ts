import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta } from '@/bluetooth-mesh/values/meshTime';
import { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import { SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { Simulator } from './Simulator';
import { homeWith, settled, TestPhone } from './TestPhone';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const AT_ONCE = { steps: 0, resolution: 0 };
const FRIDAY_EVENING = Date.UTC(2026, 2, 6, 20, 59);

beforeEach(() => void vi.useFakeTimers({ now: FRIDAY_EVENING }).setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('a light keeps scenes, recalls them, and says so when it has no room for another one', async () => {
  const { phone, first: light, address } = await homeWith('com.orvanta.led.rgb.spot');
  const color = (lightness: number, hue: number) =>
    phone.ask(address, Messages.LightHslSet(lightness, hue, 60_000, lightness));
  await color(40_000, 10_000);
  await phone.ask(address, Messages.SceneStore(7));
  await color(20_000, 50_000);
  await phone.ask(address, Messages.SceneRecall(7, 1));
  expect(light.outputs[0]).toEqual({ isOn: true, lightness: 40_000, hue: 10_000, saturation: 60_000 });
  expect(await phone.ask(address, Messages.SceneGet())).toMatchObject({ currentScene: 7 });

  for (let scene = 100; scene < 115; scene++) await phone.ask(address, Messages.SceneStore(scene));
  const answers = [
    await phone.ask(address, Messages.SceneStore(200)),
    await phone.ask(address, Messages.SceneStore(7)),
  ];
  expect(answers).toMatchObject([
    { status: SceneStatusCode.RegisterFull },
    { status: SceneStatusCode.Success },
  ]);
});

test('a light does not take the same message twice, unless it comes much later', async () => {
  const { phone, first: light, address } = await homeWith('com.orvanta.led.white');
  const brighter = async () => {
    await phone.ask(address, Messages.GenericDeltaSet(10_000, 77));
    return light.outputs[0]!.lightness;
  };
  const first = await brighter();
  expect(first).toBeGreaterThan(0);
  await settled(5000);
  expect(await brighter()).toBe(first);
  await settled(1000);
  expect(await brighter()).toBe(Number(first) + 10_000);
});

test('a hue that moves goes round the wheel until it is stopped', async () => {
  const { phone, first: light, address } = await homeWith('com.orvanta.led.rgb.spot');
  const move = (delta: number, id: number) =>
    phone.ask(address + 2, Messages.GenericMoveSet(delta, id, Transition.fromSteps(1, 1), 0));
  const hue = () => Number(light.outputs[0]!.hue);
  await move(0x6000, 1);
  await settled(2000);
  const beforeTheEnd = hue();
  await settled(1000);
  expect([beforeTheEnd > 0x8000, hue() < 0x8000]).toEqual([true, true]);
  await move(0, 2);
  const end = hue();
  await settled(5000);
  expect(hue()).toBe(end);
});

test('a light follows its schedule by its own clock, also when summer time begins', async () => {
  const { simulator, phone, first: light, address } = await homeWith('de.rozize.zen');
  vi.setTimerTickMode('manual');
  const [EVERY_YEAR, EVERY_MONTH, FRIDAY, SATURDAY, SUNDAY] = [100, 4095, 16, 32, 64];
  const plan = (index: number, hour: number, day: number, action: number) =>
    phone.ask(
      address,
      Messages.SchedulerActionSet(
        index,
        ScheduledTime(EVERY_YEAR, EVERY_MONTH, 0, hour, 0, 0, day, action, AT_ONCE, 0),
      ),
    );
  await plan(0, 22, FRIDAY, 1);
  await plan(1, 6, SATURDAY, 0);
  await plan(2, 6, SUNDAY, 1);
  simulator.clock.advance(24 * HOUR);
  expect(light.isOn).toBe(false);

  const tell = async (now: number) => {
    const precision = { zone: 4, delta: TaiUtcDelta.fromCurrent() };
    const tai = TaiSeconds.fromDate(new Date(now));
    await phone.ask(address, Messages.TimeSet(tai, 0, 0, false, precision.delta, precision.zone));
  };
  const nextFriday = FRIDAY_EVENING + 7 * 24 * HOUR;
  await tell(nextFriday);
  const states = [0, 2 * MINUTE, 7 * HOUR + 58 * MINUTE, 2 * MINUTE].map((time) => {
    simulator.clock.advance(time);
    return light.isOn;
  });
  expect(states).toEqual([false, true, true, false]);

  const summer = Date.UTC(2026, 2, 29, 1);
  await phone.ask(address, Messages.TimeZoneSet(8, TaiSeconds.fromDate(new Date(summer))));
  await tell(summer - HOUR);
  simulator.clock.advance(HOUR + 2 * HOUR + 59 * MINUTE);
  expect(light.isOn).toBe(false);
  simulator.clock.advance(2 * MINUTE);
  expect(light.isOn).toBe(true);
});

test('a box that gets another configuration comes back with other elements', async () => {
  const simulator = new Simulator();
  const phone = new TestPhone(simulator);
  await phone.start();
  const box = simulator.add('com.orvanta.24v.quendra.v2');
  const address = await phone.provision(box);
  const count = async () => {
    const answer = await phone.configure(box.address!, Messages.CompositionDataGet());
    return Messages.isCompositionDataStatus(answer) ? answer.pageData.elements.length : undefined;
  };
  await phone.addKey(address);
  const [KVO, BOX] = [0x07e91000, 0x07e91006].map(ModelId.fromNumber) as [ModelId, ModelId];
  await phone.bind(address, KVO, BOX);
  // A colour light on ports 0 to 2, a permanent supply on port 3, and an EnOcean switch.
  const configuration = [3, 20, 0, 1, 2, 22, 3, 251];
  await phone.ask(address, Messages.QuendraConfigurationSet(configuration));
  expect(await count()).toBe(1);
  await phone.configure(address, Messages.NodeReset());
  await settled();
  expect(box.address).toBeUndefined();
  await phone.provision(box);
  expect(await count()).toBe(4 + 8);
});
