/*
 * Plays through a simulated home what the app shows of its lamps, and which messages it sends to
 * find that out. The tests change things from outside, through a schedule, another phone, a power
 * cut or lost messages, then let mocked time pass and compare what the device store says with what
 * they expect. Many start from open(), whose helpers share one bench; others build a home of their
 * own. The message log is cleared just before the part that counts, so that questions from the
 * start don't get into the numbers.
 */
import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { TaiSeconds } from '@/bluetooth-mesh/values/meshTime';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh } from '@/simulator/home/Simulator';
import { TestPhone } from '@/simulator/home/TestPhone';

const LAMP = 'com.orvanta.led.white';
/**
 * Milliseconds of mocked time in which a question and its repetition come to an end. Where devices
 * lose their power without a tap, some tests wait twice as long.
 */
const PATIENCE = 3000;

/** A port that always has power has the address of the lamp after it. */
const BOX = {
  type: 'com.orvanta.24v.quendra.v2',
  boxConfiguration: buildConfigArrayFromConfig([
    { type: 'com.orvanta.power.permanent', ports: [0] },
    { type: LAMP, ports: [1] },
  ]),
} as const;

/**
 * The order of the devices matters: hardware[0] is the box, [1] the lamp, [2] the socket and [3]
 * the wall switch, and the tests reach for them by these numbers.
 */
async function open() {
  const app = await openBench({
    devices: [BOX, 'de.rozize.zen', 'com.orvanta.socket.actuator', 'com.orvanta.wallswitch'],
  });
  const { deviceStore, network, document } = app;
  // Somebody looks at the app from here on. A link that finds nothing goes on searching only while
  // that is wanted, so the tests of lost connections depend on it.
  network.networkTaskScheduler.resume();
  // The three entries of what shown() returns, in the order of hardware[0] to hardware[2]. The
  // wall switch has no state to show and stays out.
  const things = deviceStore.groupSelectableDevices.slice(0, 3);
  return {
    ...app,
    room: network.groupStore.defaultRoom!,
    /** What the app shows, once somebody has looked at it for a moment. */
    async shown() {
      await vi.advanceTimersByTimeAsync(PATIENCE);
      // Silence is looked at first, because isDeviceOn keeps the last known state: a device
      // without power can be silent and still count as on.
      return things.map(({ node, output: { isDeviceOn } }) => (node.isSilent ? 'silent' : isDeviceOn));
    },
    /** By a schedule. */
    async turn(action: 'TURN_ON' | 'TURN_OFF', time: Time) {
      const id = network.scheduleStore.addSchedule({
        name: 'Night',
        target: {
          groupId: GroupId.make(network.groupStore.defaultRoom!.id),
          action: { type: SCHEDULE_ACTION[action] },
        },
        start: NetworkTime(time),
        transitionTime: { resolution: 0, steps: 0 },
        repeat: [],
        active: true,
      });
      // Moving the clock on before this could reach the schedule's minute while the schedule is
      // still being set up.
      await when(() => network.scheduleStore.findScheduleById(id)!.state === 'active');
    },
    /** Of somebody else in the home. */
    async otherPhone() {
      const phone = new TestPhone(app.simulator);
      // The same home, but with a provisioner address of its own, so that what this phone sends
      // has another source than the app's messages.
      await phone.start({
        ...document!,
        kvo_network: { ...document!.kvo_network, provisionerMeshAddress: '7FF0' },
      });
      return phone;
    },
  };
}

test('the app shows what a wall switch, another phone and a schedule have done', async () => {
  const { room, shown, otherPhone, turn, deviceStore, hardware } = await open();
  const [module] = deviceStore.devices.find(isControlDevice)!.controls.modules;
  module!.chooseGroup(room.id, true);
  // The wall switch sleeps, and has to be awake to receive its configuration. The press has to
  // wait until the configuration is through, or it would not yet reach the room.
  hardware[3]!.wake();
  module!.onPressStartConfiguration();
  await when(() => !module!.uiIsProcessing);
  hardware[3]!.press();
  expect(await shown()).toEqual([true, true, true]);

  const phone = await otherPhone();
  await phone.connect(hardware[1]!);
  await phone.send(hardware[2]!.address!, Messages.GenericOnOffSetUnacknowledged(false, 1));
  expect(await shown()).toEqual([true, true, false]);
  // The app hears nothing of what its own proxy is told, only what that answers.
  await phone.send(hardware[0]!.address!, Messages.GenericOnOffSetUnacknowledged(false, 2));
  await phone.send(hardware[0]!.address!, Messages.LightLightnessGet());
  expect(await shown()).toEqual([false, true, false]);

  const minute = new Date().getMinutes() + 2;
  await turn('TURN_OFF', new Time(new Date().getHours(), minute));
  // Goes exactly to the start of the scheduled minute. At 12:00:20 the schedule is set for 12:02,
  // and 120,000 - 20,000 = 100,000 ms lead to 12:02:00.
  await vi.advanceTimersByTimeAsync(2 * 60_000 - (Date.now() % 60_000));
  expect(await shown()).toEqual([false, false, false]);
});

test('the app shows what another phone has its proxy do right after this one has given that back its light', async () => {
  const { shown, otherPhone, deviceStore, hardware } = await open();
  await shown();
  const phone = await otherPhone();
  await phone.connect(hardware[1]!);
  await shown();
  // Makes sure of the situation that the test is about: the device that is told something below
  // holds a link itself, beside the one that the other phone uses.
  expect(hardware[2]!.antenna.hasLink).toBe(true);
  await deviceStore.groupSelectableDevices[2]!.undo.bringBack([1]);
  await phone.send(hardware[2]!.address!, Messages.GenericOnOffSet(false, 1));
  expect(await shown()).toEqual([false, false, false]);
});

test('the app shows what a lamp does, though the Bluetooth of the phone has refused to ask it', async () => {
  const { shown, otherPhone, network, hardware } = await open();
  await shown();
  // Without a link the app can't overhear that the other phone turns the lamp on, so it has to
  // find out by asking after it has connected again.
  network.link.disconnect();
  const phone = await otherPhone();
  await phone.connect(hardware[1]!);
  await phone.send(hardware[1]!.address!, Messages.GenericOnOffSetUnacknowledged(true, 1));
  // For the first 6 seconds of the new connection, sending is rejected and callProxy does nothing,
  // so the first questions come to nothing. Once both work again, the app has to ask anew without
  // a tap, or the lamp would still be shown as off.
  const refused = vi.spyOn(appBridge, 'send').mockRejectedValue(new Error('The phone refuses to write'));
  const calls = vi.spyOn(network.bleMeshLibrary, 'callProxy').mockImplementation(() => {});
  network.link.connect();
  await vi.advanceTimersByTimeAsync(6000);
  refused.mockRestore();
  calls.mockRestore();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await shown()).toEqual([false, true, false]);
});

test('the app shows what a schedule does just after a new connection', async () => {
  const { shown, turn, network } = await open();
  await turn('TURN_ON', new Time(new Date().getHours(), new Date().getMinutes() + 2));
  await vi.advanceTimersByTimeAsync(2 * 60_000 - (Date.now() % 60_000));
  // The link is renewed right at the start of the scheduled minute, so that the first questions
  // can be answered before the lamps turn on. An app that took these answers as final would go on
  // showing them as off.
  network.link.disconnect();
  network.link.connect();
  await when(() => network.link.isConnected);
  // Turning on waits a second for what turns off.
  expect(new Date().getSeconds()).toBe(0);
  expect(await shown()).toEqual([true, true, true]);
});

test('the app shows what lamps do by a schedule of which they have yet to hear that it is off', async () => {
  const { shown, turn, network, simulator } = await open();
  await turn('TURN_ON', new Time(new Date().getHours(), new Date().getMinutes() + 2));
  // Loses the messages that would switch the schedule off in the lamps. The app's side says off,
  // while the lamps still hold the schedule and follow it.
  simulator.accident = (message) =>
    message.startsWith('SchedulerActionSet') ? 'lose the message' : undefined;
  const [schedule] = network.scheduleStore.scheduleList;
  schedule!.toggle();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  // Ends the attempt to tell the lamps, which otherwise might go on beyond the scheduled minute.
  schedule!.process!.cancel();
  await vi.advanceTimersByTimeAsync(2 * 60_000 - (Date.now() % 60_000));
  expect(await shown()).toEqual([true, true, true]);
});

test('a lamp without power is said to be silent as soon as somebody taps on it, until it has power again', async () => {
  const { shown, deviceStore, hardware } = await open();
  // Toggles, so the second tap also shows what the first has left behind: it turns the lamp on.
  // Had the tap without power counted as turning on, the second would have turned it off.
  const tap = () => deviceStore.realDevices[1]!.output.onPressUiToggleDevice();
  hardware[1]!.power(false);
  await tap();
  expect(await shown()).toEqual([false, 'silent', false]);
  hardware[1]!.power(true);
  await tap();
  expect(await shown()).toEqual([false, true, false]);
});

test.each([true, false])(
  'a lamp that has power again is not said to be silent for a question from before (it was known to be silent: %s)',
  async (isKnown) => {
    const { shown, deviceStore, hardware, network } = await open();
    await shown();
    const [, lamp] = deviceStore.realDevices;
    hardware[1]!.power(false);
    const ask = () => network.networkTaskScheduler.states.ask([lamp!]);
    // In one case the lamp is already silent when the question below is asked, in the other it
    // still counts as heard. The power comes back in the middle of that question in both.
    if (isKnown) {
      ask();
      await when(() => lamp!.node.isSilent);
    }
    ask();
    // By then it has been asked twice, and the answer is awaited for another second.
    await vi.advanceTimersByTimeAsync(1500);
    hardware[1]!.power(true);
    // False means heard and off. If the old question still had its say once its time is over, this
    // would be 'silent'.
    expect((await shown())[1]).toBe(false);
  },
);

test('a lamp that has power for a moment only is silent', async () => {
  const { shown, hardware, deviceStore, network } = await open();
  await shown();
  hardware[1]!.power(false);
  network.networkTaskScheduler.states.ask(deviceStore.devices);
  expect(await shown()).toEqual([false, 'silent', false]);
  // It has told that it is back, and nothing more.
  hardware[1]!.fail({ does: 'lose the message' });
  hardware[1]!.power(true);
  // A sign of life doesn't say what the lamp does. Until it answers a question its state is
  // unknown, so it stays silent.
  expect(await shown()).toEqual([false, 'silent', false]);
});

test('lamps, sockets and ports look dark without power, and lit again once they are heard', async () => {
  const { deviceStore, hardware, network } = await openBench({
    devices: [LAMP, BOX, 'de.rozize.zen', 'com.orvanta.socket.actuator'],
  });
  network.networkTaskScheduler.resume();
  // The first lamp is left out here and keeps its power below, so that the home can still be
  // reached while the others are dark.
  const [, box, ...others] = deviceStore.realDevices;
  // Four things: the two ports of the box, the lamp and the socket.
  const things = [...box!.getVirtualDevices(), ...others.slice(0, 2)];
  const looks = () => things.map(({ output }) => [output.looksOn, output.uiLightness > 0]);
  // Only what is off is pressed, as a press toggles: a port that is on already would go dark.
  for (const { output } of things) if (!output.isDeviceOn) await output.onPressUiToggleDevice();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  const lit = looks();
  // Just looksOn is fixed here. The lightness beside it is kept in lit, and has to be the same
  // again after the power cut.
  expect(lit.map(([looksOn]) => looksOn)).toEqual([true, true, true, true]);

  for (const device of hardware.slice(1)) device.power(false);
  network.networkTaskScheduler.states.ask(things);
  await vi.advanceTimersByTimeAsync(2 * PATIENCE);
  expect(looks().flat()).not.toContain(true);
  // A press goes by what they did.
  expect(things.every(({ output }) => output.isDeviceOn)).toBe(true);

  for (const device of hardware.slice(1)) device.power(true);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(looks()).toEqual(lit);
});

test('a lamp without power holds up no other that is tapped on while it is asked', async () => {
  const { shown, deviceStore, hardware } = await open();
  for (const index of [1, 2]) {
    hardware[index]!.power(false);
    await deviceStore.realDevices[index]!.output.onPressUiToggleDevice();
    // Shorter than the time in which a lamp is given up, so the second tap comes while the first
    // lamp is still being asked. Both have to be silent in the end, without one question waiting
    // for the other.
    await vi.advanceTimersByTimeAsync(700);
  }
  expect(await shown()).toEqual([false, 'silent', 'silent']);
});

test('an open lock whose answers are lost stays open on every page, and one press locks it', async () => {
  const { deviceStore, hardware, network, outputs } = await openBench({
    devices: [LAMP, 'com.orvanta.pushlock'],
  });
  network.networkTaskScheduler.resume();
  const [, lock] = deviceStore.realDevices;
  await lock!.output.onPressUiToggleDevice();
  // Takes the answer to the question and to its repetition. The lock has opened and hears
  // everything, but the app must take it for silent.
  hardware[1]!.fail({ does: 'lose the answer', message: 'GenericOnOffGet', times: 2 });
  await vi.advanceTimersByTimeAsync(PATIENCE);
  expect([lock!.node.isSilent, lock!.output.isDeviceOn, lock!.output.looksOn]).toEqual([true, true, true]);
  // A press turns round what the app believes. Had the silence set the lock to closed, this press
  // would open it again instead of locking it.
  await lock!.output.onPressUiToggleDevice();
  expect((await outputs())[1]).toEqual({ isOn: false });
});

test('an open lock without power stays open on every page, however often somebody presses it', async () => {
  const { deviceStore, hardware, network } = await openBench({ devices: [LAMP, 'com.orvanta.pushlock'] });
  network.networkTaskScheduler.resume();
  const [, lock] = deviceStore.realDevices;
  const press = async () => {
    await lock!.output.onPressUiToggleDevice();
    await vi.advanceTimersByTimeAsync(PATIENCE);
    return [lock!.node.isSilent, lock!.output.isDeviceOn];
  };
  expect(await press()).toEqual([false, true]);
  hardware[1]!.power(false);
  // Each press is checked by itself: if a press without power turned the state round, two of them
  // would cancel out, and the end alone would look right.
  expect(await press()).toEqual([true, true]);
  expect(await press()).toEqual([true, true]);
  hardware[1]!.power(true);
  expect(await press()).toEqual([false, false]);
});

test('a lock that has locked itself reads as locked, also once it has no power', async () => {
  const { deviceStore, hardware, network } = await openBench({ devices: [LAMP, 'com.orvanta.pushlock.5s'] });
  network.networkTaskScheduler.resume();
  const [, lock] = deviceStore.realDevices;
  await lock!.output.onPressUiToggleDevice();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  expect(lock!.output.isDeviceOn).toBe(true);
  // The lock is still open 3 seconds after the press and has locked itself by 6 seconds. The app
  // must have noticed before the power goes, since a silent device keeps the state that was last
  // known.
  await vi.advanceTimersByTimeAsync(PATIENCE);
  hardware[1]!.power(false);
  network.networkTaskScheduler.states.ask([lock!]);
  await vi.advanceTimersByTimeAsync(2 * PATIENCE);
  expect([lock!.node.isSilent, lock!.output.isDeviceOn]).toEqual([true, false]);
});

test('a lamp that is off after a power cut, which nobody noticed, is shown to be off', async () => {
  const { shown, hardware, deviceStore } = await open();
  const [, lamp] = deviceStore.realDevices;
  // Makes the power cut visible: the lamp comes back dark, though it was on before.
  await lamp!.mesh.setOnPowerUp('turnOff');
  await lamp!.output.onPressUiToggleDevice();
  expect((await shown())[1]).toBe(true);
  // No time passes between off and on, so no question can fail in between and the lamp never
  // counts as silent. Its return is all that can make the app ask again.
  hardware[1]!.power(false);
  hardware[1]!.power(true);
  expect((await shown())[1]).toBe(false);
});

test('a lamp that comes back dark while a scene asks what it does is shown to be off', async () => {
  const { shown, hardware, deviceStore, network } = await open();
  const [, lamp] = deviceStore.realDevices;
  await lamp!.mesh.setOnPowerUp('turnOff');
  await lamp!.output.onPressUiToggleDevice();
  expect((await shown())[1]).toBe(true);
  hardware[1]!.power(false);
  // Not awaited, as the lamp has no power to answer. It gets that back after 1.4 seconds, while
  // the question is still open, and comes back off. The answer has to replace the on from before
  // the cut.
  void network.networkTaskScheduler.states.inquire(lamp!);
  await vi.advanceTimersByTimeAsync(1400);
  hardware[1]!.power(true);
  expect((await shown())[1]).toBe(false);
});

test('a home that was without power for a moment is asked and tidied up once', async () => {
  const { hardware, network, simulator } = await openBench({ devices: [LAMP, LAMP, LAMP, LAMP] });
  network.networkTaskScheduler.resume();
  // Lets the questions and the tidying of the first connection end, so that neither is counted
  // below.
  await vi.advanceTimersByTimeAsync(60_000);
  simulator.log.clear();
  const tidying = vi.spyOn(network.networkTaskScheduler.leftovers, 'clear');
  // The lamp that holds the link keeps its power. Otherwise the connection would be lost as well,
  // and a new one brings questions of its own.
  const lamps = hardware.filter(({ antenna }) => !antenna.hasLink);
  // All three go off before the first comes back, as in a power cut. They return together, and
  // have to lead to one question for each and one tidying for all.
  for (const isOn of [false, true]) for (const lamp of lamps) lamp.power(isOn);
  await vi.advanceTimersByTimeAsync(30_000);
  const questions = simulator.log.messages.filter(({ name }) => name === 'LightLightnessGet');
  expect([questions.length, tidying.mock.calls.length]).toEqual([3, 1]);
});

test('after each connection the devices know the time, and the app what they do', async () => {
  const { shown, turn, hardware, network, room } = await open();
  await turn('TURN_OFF', new Time(3));
  await room.output.onPressToggleGenericOnOff();
  expect(await shown()).toEqual([true, true, true]);
  for (const device of hardware) device.power(false);
  await vi.advanceTimersByTimeAsync(1000);
  for (const device of hardware) device.power(true);
  hardware[1]!.fail({ does: 'lose the message', message: 'TimeSet', times: 2 });
  // Waits for the loss first. The old link still counts as connected right after the power cut,
  // and waiting for a connection alone would end at once.
  await when(() => !network.link.isConnected).then(() => when(() => network.link.isConnected));
  await vi.advanceTimersByTimeAsync(10_000);
  // The wall switch sleeps, and follows no schedule.
  expect(hardware.slice(0, 3).map(({ time }) => time !== undefined)).toEqual([true, true, true]);
});

test('the time is right though many messages wait, and told once though the link before has ended early', async () => {
  const { network, simulator, deviceStore, hardware } = await openBench({
    devices: Array.from({ length: 16 }, () => LAMP),
    mesh: lifelikeMesh,
  });
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(20_000);
  simulator.log.clear();
  // The first link is ended a second after it began, in the middle of telling the time, and the
  // second has 30 seconds to finish. A lamp that was told during the first must not be told again.
  for (const pause of [1000, 30_000]) {
    simulator.disconnectPhones();
    await when(() => !network.link.isConnected).then(() => when(() => network.link.isConnected));
    await vi.advanceTimersByTimeAsync(pause);
  }
  const told = () =>
    simulator.log.messages.filter(({ name }) => name === 'TimeSet').map(({ destination }) => destination);
  expect(told().length).toBeGreaterThan(1);
  // Equal sizes mean that no address occurs twice.
  expect(new Set(told()).size).toBe(told().length);
  simulator.log.clear();

  // Sixteen questions that nobody awaits fill the queue before the clocks are set. A time that was
  // fixed when its message was queued would be late by the whole wait.
  for (const device of deviceStore.realDevices) void device.mesh.getLightnessDefault();
  await vi.advanceTimersByTimeAsync(10);
  await runPromiseSafe(network.networkTaskScheduler.clocks.setAll(deviceStore.nodes));
  await vi.advanceTimersByTimeAsync(1000);
  const errors = hardware.map(({ record }) => {
    const { tai, heardAt } = record.memory.states['time 1'] as { tai: number; heardAt: number };
    // Seconds between the time that a lamp was told and the actual time at which it heard that.
    return Math.abs(Number(TaiSeconds.fromDate(new Date(heardAt))) - tai);
  });
  expect(Math.max(...errors)).toBeLessThan(2);
  expect(new Set(told()).size).toBe(told().length);
});

// The last column says whether the app is to read the schedules again, and the one before it whom
// the other phone addresses: 1 is a single device, 0xffff all nodes.
test.each([
  ['tells a lamp the time', Messages.TimeSet(800_000_000, 0, 0, false, 37, 4), 1, false],
  ['tells all the time', Messages.TimeStatus(0), 0xffff, false],
  ['reads what a lamp is to do', Messages.SchedulerGet(), 1, true],
])(
  'whether an app reads its schedules again after another phone %s',
  async (_, message, address, expected) => {
    const { turn, shown, otherPhone, network, simulator, hardware } = await open();
    await turn('TURN_OFF', new Time(3));
    const phone = await otherPhone();
    await phone.connect(hardware[1]!);
    await shown();
    simulator.log.clear();
    await phone.send(address, message);
    // The app has to overhear the message before its link is cut, or the three cases would not
    // differ.
    await vi.advanceTimersByTimeAsync(100);
    network.link.disconnect();
    network.link.connect();
    // Long enough for late questions too, which matters where none are expected.
    await vi.advanceTimersByTimeAsync(60_000);
    const questions = simulator.log.messages.filter(({ name }) => name === 'SchedulerActionGet');
    expect(questions.length > 0).toBe(expected);
  },
);

test('each clock is set by itself, and again only if its answer was missed', async () => {
  const { turn, hardware, network, simulator } = await open();
  await turn('TURN_OFF', new Time(3));
  const [, lamp] = hardware;
  // The lamp gets the time, but the app can't know that. It is told once more before the socket
  // gets its turn, so the addresses are those of the box, the lamp, the lamp again and the socket.
  lamp!.fail({ does: 'lose the answer', message: 'TimeSet', times: 1 });
  simulator.log.clear();
  simulator.disconnectPhones();
  await when(() => !network.link.isConnected).then(() => when(() => network.link.isConnected));
  await vi.advanceTimersByTimeAsync(20_000);
  const told = simulator.log.messages.filter(({ name }) => name === 'TimeSet');
  expect(told.map(({ destination }) => destination)).toEqual([
    ...hardware.slice(0, 2).map(({ address }) => address),
    lamp!.address,
    hardware[2]!.address,
  ]);
});

test.each(['lightness', 'temperature'] as const)(
  'while a finger drags (%s), no lamp is asked; afterwards each is, once',
  async (change) => {
    const { room, shown, simulator } = await open();
    await shown();
    simulator.log.clear();
    const questions = () => simulator.log.messages.filter(({ name }) => name?.endsWith('Get')).length;
    // Twenty steps of 150 ms make a drag of 3 seconds, in which questions would have had time to
    // go out if the steps didn't hold them back.
    for (let step = 1; step <= 20; step++) {
      room.output.light.move({ [change]: step / 20 });
      await vi.advanceTimersByTimeAsync(150);
    }
    expect(questions()).toBe(0);
    await room.output.light.release({ lightness: 1 });
    await shown();
    expect(questions()).toBe(3);
  },
);

test('a lamp whose answers were lost is soon shown again as it is, without anybody doing anything', async () => {
  const { shown, deviceStore, hardware } = await open();
  await shown();
  hardware[1]!.fail({ does: 'lose the answer', message: 'LightCtlGet', times: 4 });
  await deviceStore.realDevices[1]!.output.onPressUiToggleDevice();
  expect((await shown())[1]).toBe('silent');
  // The lamp is looked at about 3, 16 and 39 seconds after the tap. It is still silent at the
  // second look, and has to be found again by the third without another tap.
  await vi.advanceTimersByTimeAsync(10_000);
  expect((await shown())[1]).toBe('silent');
  await vi.advanceTimersByTimeAsync(20_000);
  expect((await shown())[1]).toBe(true);
});

test.each([
  ['that says all that the app shows is not asked', 'brightness', 0],
  ['that says only that it is on is asked for its brightness', 'on', 1],
  ['that fades is asked at the end', 'fade', 1],
] as const)('a lamp with an answer %s', async (_, told, expected) => {
  const { shown, deviceStore, network, simulator } = await open();
  await shown();
  simulator.log.clear();
  const { mesh, output } = deviceStore.realDevices[2]!;
  const lamp = deviceStore.devices.find(({ type }) => type === LAMP)!;
  const number = network.numbers.nextTID();
  if (told === 'brightness') {
    lamp.setValue([30_000]);
    await lamp.output.syncValue();
    await output.syncValue();
  } else if (told === 'on') {
    await lamp.mesh.ask(Messages.GenericOnOffSet(true, number));
  } else {
    // Two steps of one second: the fade lasts 2 seconds.
    const fade = Transition.fromSteps(2, TransitionResolution.Seconds);
    const set = Messages.LightLightnessSet(30_000, number, fade, 0);
    await lamp.mesh.ask(set);
  }
  expect(mesh).toBeDefined();
  const questions = () => simulator.log.messages.filter(({ name }) => name?.endsWith('Get')).length;
  await vi.advanceTimersByTimeAsync(1500);
  // The fading lamp is still on its way after 1.5 seconds, and an answer now would give a
  // brightness that doesn't last. The lamp that has only said that it is on is asked by then.
  expect(questions()).toBe(told === 'on' ? 1 : 0);
  await shown();
  expect(questions()).toBe(expected);
});

test('a connection that is lost with the first question ends the others, until there is a new one', async () => {
  const { shown, deviceStore, network } = await open();
  await shown();
  const { link } = network;
  const question = vi.spyOn(deviceStore.groupSelectableDevices[0]!.output, 'queryStatus');
  // Cuts the link within the first question, and just once: later calls ask as usual. The other
  // questions of that round have no link any more, and must not make their devices silent.
  question.mockImplementationOnce(async () => link.disconnect());
  network.networkTaskScheduler.resume();
  expect(link.isConnected).toBe(false);
  link.connect();
  await when(() => link.isConnected);
  expect(await shown()).toEqual([false, false, false]);
});

test('after a scene, those that hold it are asked first', async () => {
  const { deviceStore, hardware, network, simulator } = await openBench({ devices: Array(12).fill(LAMP) });
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  const scene = network.sceneStore.createScene();
  // The last three of twelve lamps, so that an order by position would ask them last.
  scene.draft.selection.choose(deviceStore.realDevices.slice(9));
  await scene.draft.onPressConfirm();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  simulator.log.clear();
  await scene.onPressRecall();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  const asked = simulator.log.messages
    .filter(({ name }) => name === 'LightLightnessGet')
    .map(({ destination }) => hardware.findIndex(({ address }) => address === destination));
  // Sorting without a comparison goes by text, which puts 10 and 11 before 9. Which of the three
  // is asked first is left open.
  expect(asked.slice(0, 3).sort()).toEqual([10, 11, 9]);
  // The scene is recalled in the whole home, so the nine lamps outside it are asked as well, after
  // its members.
  expect(new Set(asked).size).toBe(12);
});

test('lamps that get their power back are connected again while somebody looks at the home', async () => {
  const { network, hardware } = await open();
  for (const device of hardware) device.power(false);
  await vi.advanceTimersByTimeAsync(10 * 60_000);
  network.networkTaskScheduler.pause();
  // Time for a search that was already planned to come due. With nobody looking it is not started,
  // and plans no other, so the lamps that get their power back stay unconnected.
  await vi.advanceTimersByTimeAsync(60_000);
  for (const device of hardware) device.power(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(network.link.isConnected).toBe(false);
  network.networkTaskScheduler.resume();
  // Starts a search at once, where the scheduler alone would leave the ended one as it is.
  network.link.resume();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(network.link.isConnected).toBe(true);
  for (const device of hardware) device.power(false);
  await vi.advanceTimersByTimeAsync(10 * 60_000);
  for (const device of hardware) device.power(true);
  // Covers the pause of 20 seconds between two searches and leaves 5 for the search itself. Nobody
  // calls resume this time, as somebody has been looking all along.
  await vi.advanceTimersByTimeAsync(25_000);
  expect(network.link.isConnected).toBe(true);
});

test('a tap on one lamp of a box leaves the others of it within reach, though one of them was just being asked', async () => {
  const { deviceStore, network, hardware } = await openBench({
    devices: ['com.orvanta.zentrio.eco.monochrome.4c'],
  });
  const { states } = network.networkTaskScheduler;
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(PATIENCE);
  const [lamp, other] = deviceStore.nodes[0]!.devices.filter(({ type }) => type === LAMP);
  // Both lamps belong to one node, and silence is a matter of the node. One lost answer of the
  // other lamp would thus put the tapped one out of reach too.
  hardware[0]!.fail({ does: 'lose the answer', message: 'LightLightnessGet', times: 1 });
  // Left open while the lamp beside it is tapped, and awaited only afterwards, so that the two
  // overlap.
  const question = states.inquire(other!);
  await lamp!.output.toggleOnOffGeneric();
  await question;
  expect([other!.node.isSilent, hardware[0]!.isOn]).toEqual([false, true]);
});
