/*
 * Runs a simulated home on fake time and checks how soon, and with how many messages, the app
 * learns what its devices do. Most tests open a bench, call `resume()` so that questions are
 * allowed at all, change something on the simulated hardware, and let time pass until the app's
 * own model agrees. `openHalfDark` prepares the large home that several tests share, and
 * `timeUntil` turns waiting into a number to compare. Other tests clear the message log and look
 * at what was sent afterwards.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { lifelikeMesh, type MeshManners } from '@/simulator/home/Simulator';

const LAMP = 'com.orvanta.led.white';
const MINUTE = 60_000;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Milliseconds. */
async function timeUntil(isSo: () => boolean): Promise<number> {
  // Gives up after five minutes and returns the time that has passed instead of throwing, so the
  // caller has to compare the result. Time moves in steps of 100 ms, which is also how exact the
  // result is; a condition that holds already gives 0.
  const start = Date.now();
  while (!isSo() && Date.now() < start + 5 * MINUTE) await pass(100);
  return Date.now() - start;
}

type Home = Pick<Awaited<ReturnType<typeof openBench>>, 'deviceStore'>;
const deviceOf = ({ deviceStore }: Home, { address }: SimulatedDevice) =>
  deviceStore.realDevices.find(({ node }) => node.meshAddress.asNumber === address)!;

/** A large home in which every second lamp is silent, and somebody who looks at the app. */
async function openHalfDark(proxies: MeshManners['proxies'] = 'by type') {
  const home = await openBench({
    devices: Array.from({ length: 60 }, () => LAMP),
    mesh: { ...lifelikeMesh, proxies },
  });
  const { hardware, network } = home;
  // By then, the phone has tried its proxy. Lamps that fall silent in the middle of that make it take longer.
  await pass(3000);
  // The lamp that holds the link stays reachable, as the phone would lose its connection with it.
  // If its index is even, 29 of the 60 lamps fall silent, otherwise 30.
  const silent = hardware.filter((lamp, index) => index % 2 === 0 && !lamp.antenna.hasLink);
  for (const lamp of silent) lamp.reach = 'by nobody';
  const others = hardware.filter((lamp) => !silent.includes(lamp)).map((lamp) => deviceOf(home, lamp));
  const { states } = network.networkTaskScheduler;
  network.networkTaskScheduler.resume();
  return {
    ...home,
    silent,
    others,
    // `isUnknown` can be handed over without its object because it is an arrow function in a
    // field. It is true for every lamp while the link is connecting, so a new connection doesn't
    // pass for a known home.
    timeUntilKnown: () => timeUntil(() => !others.some(states.isUnknown)),
    timeUntilHeard: (lamp: SimulatedDevice) => timeUntil(() => !deviceOf(home, lamp).node.isSilent),
  };
}

test('who is known to be silent keeps nobody waiting for the light of the others, also after a new connection', async () => {
  const { timeUntilKnown, simulator, network } = await openHalfDark();
  // Nobody is known to be silent yet, so dark lamps hold up the four workers: at 2.4 s each,
  // thirty of them take about 30 × 2.4 / 4 = 18 s. Later `next()` puts them behind those that are
  // heard.
  const first = await timeUntilKnown();
  simulator.phone.bluetooth.turn(false);
  await pass(5000);
  simulator.phone.bluetooth.turn(true);
  await timeUntil(() => network.link.isConnected);
  const second = await timeUntilKnown();
  expect([first < 55_000, second < 20_000]).toEqual([true, true]);
});

test('a lamp that has come back is noticed although the others change all the time', async () => {
  const { silent, network, timeUntilHeard } = await openHalfDark();
  const [late, ...others] = silent;
  for (const lamp of others) lamp.reach = 'by everybody';
  // The pause of the lamp that stays dark doubles meanwhile, 10, 20, 40, 80 and 160 s, and then
  // stays at its limit of 300 s. Its timer alone would hardly find it within the 30 s allowed
  // below.
  await pass(10 * MINUTE);
  const room = network.groupStore.defaultRoom!;
  const taps = setInterval(() => void room.output.onPressToggleGenericOnOff(), 5000);
  await pass(MINUTE);
  late!.reach = 'by everybody';
  const time = await timeUntilHeard(late!);
  // Stopped before the assertion, which would leave the taps running if it threw.
  clearInterval(taps);
  expect(time).toBeLessThan(MINUTE / 2);
});

test('whoever opens the page of a silent lamp sees at once that it has come back', async () => {
  const home = await openHalfDark();
  const times: number[] = [];
  for (const lamp of home.silent.slice(0, 8)) {
    // Without this wait, a lamp that hasn't been found silent yet would count as heard at once,
    // with a time of 0.
    await timeUntil(() => deviceOf(home, lamp).node.isSilent);
    lamp.reach = 'by everybody';
    // `next()` counts the watched device among those that are heard, so it needn't wait for the
    // one question in ten that goes to silent ones.
    home.network.networkTaskScheduler.watch(deviceOf(home, lamp).id);
    times.push(await home.timeUntilHeard(lamp));
  }
  expect(times.filter((time) => time > 5000)).toEqual([]);
});

test('a phone that hears little goes on asking who answers, however many are silent', async () => {
  const { others, timeUntilKnown, simulator } = await openHalfDark('old');
  await timeUntilKnown();
  simulator.log.clear();
  // With 1.5 s between questions, some thirty lamps take about 45 s plus their answers. At the
  // rare pace of 5 s they would need 150 s, so the round must neither slow down nor spend its
  // turns on silent lamps.
  await pass(1.5 * MINUTE);
  const asked = simulator.log.messages.map(({ destination }) => destination);
  const addresses = others.map(({ deviceMeshAddress }) => deviceMeshAddress.asNumber);
  expect(addresses.filter((address) => !asked.includes(address))).toEqual([]);
});

test.each<DeviceType>(['com.generic.led.rgb', 'de.rozize.esp.l4mw', 'com.orvanta.zentrio.esp.rgb.1c'])(
  'a phone that hears everything also learns what another one has its own proxy do, a %s',
  async (type) => {
    const ann = await openBench({
      devices: [type, LAMP, LAMP, LAMP],
      mesh: { ...lifelikeMesh, proxies: 'by type' },
    });
    const { hardware, simulator } = ann;
    const [lamp, ...others] = hardware;
    // Keeps the phone away from the other lamps until the first one has the link, so that Ann's
    // proxy is the type under test.
    for (const other of others) other.reach = 'by devices';
    await timeUntil(() => lamp!.antenna.hasLink);
    for (const other of others) other.reach = 'by everybody';
    const ben = await ann.invite('Ben');
    for (const { network } of [ann, ben]) network.networkTaskScheduler.resume();
    await pass(MINUTE);
    expect([ann, ben].map(({ network }) => network.bleMeshLibrary.hearsAll)).toEqual([false, true]);
    // A box has its light on a port.
    const lightOf = (home: Home) => deviceOf(home, lamp!).node.devices.at(-1)!;
    // Both directions, so that a state Ben's app happened to show already can't pass for both.
    for (const isOn of [true, false]) {
      await lightOf(ann).output.onPressUiToggleDevice();
      await pass(MINUTE / 2);
      expect([lamp!.isOn, lightOf(ben).output.isDeviceOn]).toEqual([isOn, isOn]);
    }
    ann.end();
    // Longer than the three minutes for which the round goes on after another phone was last
    // heard. After that, Ben's phone has to be quiet.
    await pass(5 * MINUTE);
    simulator.log.clear();
    await pass(5 * MINUTE);
    expect(simulator.log.messages).toEqual([]);
  },
);

test.each([0, 1000])(
  'whoever uses a wall switch %d ms after the app has connected sees in the app, too, what all lamps do',
  async (time) => {
    const { hardware, restart } = await openBench({
      devices: [LAMP, LAMP, LAMP, LAMP, { type: 'com.orvanta.wallswitch', switchesRoom: true }],
      mesh: lifelikeMesh,
    });
    // Not awaited yet, since the switch is to be pressed while the app may still be starting.
    const opening = restart(6000, true);
    await pass(time);
    hardware.at(-1)!.press();
    const home = await opening;
    await pass(MINUTE / 2);
    const lamps = hardware.slice(0, -1);
    expect(lamps.map((lamp) => [lamp.isOn, deviceOf(home, lamp).output.isDeviceOn])).toEqual(
      lamps.map(() => [true, true]),
    );
  },
);

test('a phone that hears little asks less while nothing changes, and more once something has', async () => {
  const { network, deviceStore, simulator } = await openBench({
    devices: [LAMP, LAMP, LAMP],
    mesh: { ...lifelikeMesh, proxies: 'old' },
  });
  network.networkTaskScheduler.resume();
  // Two minutes have room for at most 120 / 1.5 = 80 questions at the usual pace and 120 / 5 = 24
  // at the rare one, hence the limits of 60 and 24. With the half minute before, a call takes 150
  // s, less than the 180 s after which a home counts as quiet.
  const questions = async () => {
    await pass(MINUTE / 2);
    simulator.log.clear();
    await pass(2 * MINUTE);
    return simulator.log.messages.filter(({ name }) => name === 'LightLightnessGet').length;
  };
  const first = await questions();
  await pass(5 * MINUTE);
  const atRest = await questions();
  // Another phone has told the lamp something through its own proxy.
  deviceStore.realDevices[0]!.output.setLightness(1);
  const afterwards = await questions();
  expect([first > 60, atRest <= 24, afterwards > 60]).toEqual([true, true, true]);
});

test('a lamp whose answer is late is known by it, and not asked again for that', async () => {
  const home = await openBench({ devices: [LAMP, LAMP] });
  const { hardware, network, simulator } = home;
  const lamp = hardware.find(({ antenna }) => !antenna.hasLink)!;
  const device = deviceOf(home, lamp);
  await pass(MINUTE);
  const mend = lamp.fail({ does: 'lose the answer', message: 'LightLightnessGet' });
  network.networkTaskScheduler.resume();
  await timeUntil(() => device.reach.isUnreachable);
  mend();
  simulator.log.clear();
  device.node.handleMeshMessage(lamp.address!, Messages.LightLightnessStatus(0x7fff));
  expect([device.reach.isUnreachable, device.output.lightness]).toEqual([false, 0x7fff]);
  // A silent lamp is first asked again after 10 s, so a timer left over from its silence would
  // show up in this half minute.
  await pass(MINUTE / 2);
  expect(simulator.log.messages.filter(({ name }) => name === 'LightLightnessGet')).toEqual([]);
});

test('through a proxy that hands on few groups, the app sees at once what a switch does that was used just before', async () => {
  const switches: DeviceType[] = ['com.orvanta.wallcontroller', ...Array(4).fill('com.orvanta.wallswitch')];
  const home = await openBench({
    devices: [...Array(12).fill(LAMP), ...switches],
    mesh: { ...lifelikeMesh, proxies: 'old' },
  });
  const { hardware, network } = home;
  // The five switches come last in the home, and each gets one of the first five lamps.
  const pairs = hardware.slice(-switches.length).map((button, index) => ({ button, lamp: hardware[index]! }));
  for (const { button, lamp } of pairs) {
    const group = network.groupStore.createGroup();
    group.draft.selection.choose([deviceOf(home, lamp)]);
    await group.draft.create();
    const [module] = deviceOf(home, button).controls!.modules;
    const none = { type: 'none' } as const;
    const target = { tap: { type: 'toggle' }, hold: none, tapTap: none, tapHold: none } as const;
    module!.choose({ type: 'group', groupId: group.id, ...target });
    button.wake();
    module!.onPressStartConfiguration();
    await when(() => !module!.uiIsProcessing);
  }
  network.networkTaskScheduler.resume();
  const late: number[] = [];
  for (const hours of [0, 25])
    for (const { button, lamp } of pairs) {
      // In the second pass the clock jumps by 25 hours before each pair, so its last use lies more
      // than a day back.
      vi.setSystemTime(Date.now() + hours * 60 * MINUTE);
      const press = () => {
        // Read before the press, which toggles the lamp.
        const { isOn } = lamp;
        button.press();
        return timeUntil(() => deviceOf(home, lamp).output.looksOn !== isOn);
      };
      // Isn't measured: the app may notice this first use late, and only the three that follow
      // have to show within 2.5 s.
      await press();
      for (let again = 0; again < 3; again += 1) {
        await pass(3000);
        const time = await press();
        if (time > 2500) late.push(time);
      }
    }
  expect(late).toEqual([]);
});

test('in a home with Bluetooth 4, whoever opens the app sees after half a minute what twelve lamps do', async () => {
  const { restart } = await openBench({
    devices: Array.from({ length: 12 }, () => LAMP),
    mesh: { proxies: 'old', sendingTime: 650 },
  });
  await pass(MINUTE / 2);
  const { network, deviceStore } = await restart();
  network.networkTaskScheduler.resume();
  // Whatever is left of connecting counts, too, as all lamps are unknown until then. The limit
  // leaves a little under 3 s for each of the twelve.
  const time = await timeUntil(
    () => !deviceStore.realDevices.some(network.networkTaskScheduler.states.isUnknown),
  );
  expect(time).toBeLessThan(35_000);
});
