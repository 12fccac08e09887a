/*
 * Runs the app against a simulated home whose phone is slow to connect and slow to learn that the
 * lamp it is linked to has gone. Most tests start from `open`, which lights the room and notes the
 * lamp that holds the link as `proxy`, or from `openInVain`, which also cuts that lamp's power, so
 * that what is told next goes nowhere. They then act, wait for the next link or a fixed time, and
 * compare the simulated hardware with what the app believes. Time is part of the outcome: limits
 * on `Date.now()` tell a repeated command from one that was given up or kept somebody waiting.
 */
import { when } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { enoceanSwitchTypes } from '@/catalogue/portTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { connectSlowly, openBench, slowDown } from '@/simulator/bench/openBench';
import { lifelikeMesh, type MeshManners } from '@/simulator/home/Simulator';
import type { Piece } from '@/simulator/home/seedNode';

const LAMP = 'com.orvanta.led.white';
const MOTOR = 'com.orvanta.motor';
const FOUR_LAMPS: readonly (DeviceType | Piece)[] = [LAMP, LAMP, LAMP, LAMP];
const pass = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** A home whose phone needs seconds to connect, and to learn that a lamp has gone. All lamps are lit. */
async function open(devices = FOUR_LAMPS, mesh?: MeshManners) {
  const bench = await openBench({ devices, mesh });
  slowDown();
  connectSlowly();
  const { network, hardware, deviceStore } = bench;
  network.networkTaskScheduler.resume();
  const room = network.groupStore.defaultRoom!;
  await room.output.onPressToggleGenericOnOff();
  await pass(5000);
  // Found once, after the link has had time to form. `proxy` stays this lamp even when the phone
  // later links to another one.
  const proxy = hardware.find(({ antenna }) => antenna.hasLink)!;
  // Hardware and devices are matched by mesh address, so the tests need not rely on both lists
  // having the same order.
  const deviceOf = ({ address }: { address: number | undefined }) =>
    deviceStore.realDevices.find(({ node }) => node.meshAddress.asNumber === address)!;
  const others = hardware.filter((lamp) => lamp !== proxy);
  // `areLit` reads the hardware anew at each call and leaves out the proxy: a home of four lamps
  // gives three values.
  return { ...bench, room, proxy, others, deviceOf, areLit: () => others.map(({ isOn }) => isOn) };
}

test.each([
  ['has no power any more', ({ proxy }) => proxy.power(false)],
  [
    'is out of reach',
    ({ proxy }) => {
      proxy.reach = 'by nobody';
    },
  ],
] satisfies [string, (home: Awaited<ReturnType<typeof open>>) => void][])(
  'taps reach the home, in their order, though the lamp that the phone is connected to %s',
  async (_, befall) => {
    const home = await open();
    const { room, others, deviceOf, areLit, deviceStore } = home;
    befall(home);
    await pass(500);
    await room.output.onPressToggleGenericOnOff();
    await pass(500);
    await deviceOf(others[0]!).output.onPressUiToggleDevice();
    const known: boolean[] = [];
    // Sampling each second catches a lamp that passes for silent only for a while, which a single
    // look at the end would miss.
    for (let second = 0; second < 15; second += 1) {
      await pass(1000);
      known.push(others.some((lamp) => deviceOf(lamp).node.isSilent));
    }
    // All were lit: the room tap darkens them, and the tap after it lights the first again, hence
    // true, false, false. Both taps have to arrive, and in this order.
    expect(areLit()).toEqual([true, false, false]);
    expect(known).not.toContain(true);
    // This also covers the lamp that has gone: the app is to show it as dark, since the room tap
    // was the last thing it was told.
    expect(deviceStore.realDevices.map(({ output }) => output.looksOn)).toEqual(
      deviceStore.realDevices.map((device) => device === deviceOf(others[0]!)),
    );
  },
);

/** The lamp has gone that the phone is connected to, which the phone has yet to learn. */
async function openInVain(devices = FOUR_LAMPS, isDark = false, mesh?: MeshManners) {
  const home = await open(devices, mesh);
  const { room, simulator, proxy, others, network, deviceOf } = home;
  // `open` leaves the lamps lit, so one more toggle of the room makes them dark.
  if (isDark) await room.output.onPressToggleGenericOnOff();
  // By then, the phone knows how slow its proxy is.
  await pass(20_000);
  // From here until the phone notices, whatever it sends goes to a lamp without power.
  proxy.power(false);
  const seen: boolean[][] = [];
  // Each notification of the simulator adds one snapshot of the other lamps, so a test can also
  // find a lamp that shone briefly and is dark again at the end.
  simulator.subscribe(() => void seen.push(others.map(({ isOn }) => isOn)));
  // The loss has to be awaited first: the phone still believes in its old link, so waiting for a
  // connection alone would end at once. Call this before the loss is noticed, or it waits for the
  // next one.
  const afterLink = async () => {
    await when(() => !network.link.isConnected);
    await when(() => network.link.isConnected);
  };
  return { ...home, seen, afterLink, lamps: others.map(deviceOf) };
}

test('lamps that were told in vain to shine and then to be dark stay dark', async () => {
  const { room, afterLink, areLit, seen } = await openInVain(FOUR_LAMPS, true);
  // Both commands are lost with the proxy. Only the last may take effect over the next link, and
  // the snapshots show whether the first one lit a lamp in passing.
  await room.output.light.release({ lightness: 1 });
  await room.output.onPressToggleGenericOnOff();
  await afterLink();
  await pass(4000);
  expect([areLit(), seen.flat().includes(true)]).toEqual([[false, false, false], false]);
});

test('a new tap waits for nothing that is told again, and what it leaves as it was still happens', async () => {
  const { room, afterLink, areLit, lamps, others, seen } = await openInVain();
  await room.output.onPressToggleGenericOnOff();
  await pass(500);
  await lamps[1]!.output.light.release({ lightness: 0.2 });
  // This lamp misses the first message that darkens it over the new link, so it ends up dark only
  // if it is told once more.
  others[2]!.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times: 1 });
  await afterLink();
  const start = Date.now();
  await lamps[0]!.output.onPressUiToggleDevice();
  // The clock starts once the link is back, while older commands are still being told again. The
  // new tap has to go ahead of them.
  expect(Date.now() - start).toBeLessThan(300);
  await pass(4000);
  expect(areLit()).toEqual([true, true, false]);
  // A lightness of 0.2 is 0.2 × 65535 = 13107 on the mesh. The room tap came before this dimming
  // and must not undo it.
  expect(others[1]!.outputs).toMatchObject([{ lightness: 13107 }]);
  expect(seen.at(-1)).toEqual(areLit());
});

test('no lamp passes for silent that was asked in vain, and waits for its turn over the next link', async () => {
  const { room, lamps } = await openInVain(Array(8).fill(LAMP), false, lifelikeMesh);
  await lamps[3]!.output.onPressUiToggleDevice();
  await pass(1000);
  await room.output.onPressToggleGenericOnOff();
  const silent = new Set<number>();
  // The wait sits in the loop's update, so all lamps are looked at every 100 ms for 20 s. The set
  // keeps each lamp that was silent at any look, even if it recovered.
  for (let end = Date.now() + 20_000; Date.now() < end; await pass(100))
    for (const [index, { node }] of lamps.entries()) if (node.isSilent) silent.add(index);
  expect([...silent]).toEqual([]);
});

const BLUETOOTH_4: MeshManners = { proxies: 'old', sendingTime: 650 };

test.each([
  ['today', lifelikeMesh],
  ['Bluetooth 4', BLUETOOTH_4],
])('in a mesh of %s, lamps that miss twice what is told again follow all the same', async (_, mesh) => {
  const { room, afterLink, areLit, others } = await openInVain(Array(8).fill(LAMP), false, mesh);
  await room.output.onPressToggleGenericOnOff();
  // Of the seven lamps left, the last four each miss two messages, so only a third one can darken
  // them.
  for (const lamp of others.slice(3))
    lamp.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times: 2 });
  await afterLink();
  await pass(4000);
  expect(areLit()).toEqual(Array(7).fill(false));
});

test.each([
  ['today', lifelikeMesh, 1],
  ['Bluetooth 4', BLUETOOTH_4, 2],
])(
  'in a mesh of %s, a lamp that misses what is told again follows, though somebody taps another one then',
  async (_, mesh, times) => {
    const { lamps, afterLink, areLit, others } = await openInVain(Array(8).fill(LAMP), false, mesh);
    await lamps[0]!.output.onPressUiToggleDevice();
    others[0]!.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times });
    await afterLink();
    await pass(150);
    // The tap comes 150 ms after the link, amid the repetition for lamp 0. That lamp still has to
    // hear its command again, so 0 and 3 end up dark and the other five stay lit.
    await lamps[3]!.output.onPressUiToggleDevice();
    await pass(2500);
    expect(areLit()).toEqual([false, true, true, false, true, true, true]);
  },
);

type Home = Awaited<ReturnType<typeof openInVain>>;
/**
 * Indexes of the 19 lamps that remain when one of 20 is the proxy.
 */
const ALL = [...Array(19).keys()];

// The numbers in each row must name the very lamps that its tap darkens, as the expectations are
// built from them.
test.each<[string, number[], (home: Home) => Promise<void>]>([
  ['a lamp that shines again', [1], ({ lamps }) => lamps[1]!.output.onPressUiToggleDevice()],
  ['a lamp that is yet to shine again', [18], ({ lamps }) => lamps[18]!.output.onPressUiToggleDevice()],
  ['the whole room', ALL, ({ room }) => room.output.onPressToggleGenericOnOff()],
])(
  'while 18 lamps are told again to shine, one by one, somebody darkens %s at once and for good',
  async (_, darkened, tap) => {
    const home = await openInVain(Array(20).fill(LAMP), true, lifelikeMesh);
    const { room, lamps, afterLink, areLit, seen, others } = home;
    // The lamps start dark. The room is told to shine and lamp 0 to be dark again, all in vain,
    // which leaves 18 of the 19 to be lit over the next link.
    await room.output.onPressToggleGenericOnOff();
    await lamps[0]!.output.onPressUiToggleDevice();
    await afterLink();
    await pass(700);
    // One that shines misses the tap at first.
    const late = others.find(({ isOn }, lamp) => isOn && darkened.includes(lamp));
    // A lamp that is yet to shine is not found above, so in that case no message gets lost.
    late?.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times: 1 });
    void tap(home);
    await pass(1000);
    // Snapshots up to here are left out, which gives the tap a second to arrive, lost message
    // included. From then on, no darkened lamp may shine in any snapshot, not even briefly.
    const before = seen.length;
    await pass(9000);
    const dark = [0, ...darkened];
    // For the row with lamp 1, `dark` is 0 and 1, so the other 17 have to be lit.
    expect(areLit()).toEqual(ALL.map((lamp) => !dark.includes(lamp)));
    expect(dark.filter((lamp) => seen.slice(before).some((lit) => lit[lamp]))).toEqual([]);
    // Lamp 0 gets no such second: its last command was to be dark, so being told to shine first
    // would already be wrong.
    expect(seen.some(([first]) => first)).toBe(false);
  },
);

test('the first slow proxy in a home of quick ones has no lamp pass for silent', async () => {
  const { simulator, hardware, others, restart } = await open(Array(12).fill(LAMP), lifelikeMesh);
  await pass(20_000);
  // Only one lamp can be reached by the phone. After the restart, the link therefore has to go
  // through it, and the mesh has become slow by then.
  for (const lamp of hardware) lamp.reach = lamp === others[0] ? 'by everybody' : 'by devices';
  simulator.useMesh(BLUETOOTH_4);
  // The restarted app has its own `deviceStore`, and this is the one to be watched.
  const { deviceStore } = await restart(6000, true);
  const silent = new Set<number>();
  for (let end = Date.now() + 60_000; Date.now() < end; await pass(100))
    for (const [index, { node }] of deviceStore.realDevices.entries()) if (node.isSilent) silent.add(index);
  expect([...silent]).toEqual([]);
});

test('a tap or a setting waits for few of the lamps that are told again, however slow they are', async () => {
  const { room, lamps, others, afterLink } = await openInVain(Array(12).fill(LAMP), true, BLUETOOTH_4);
  await room.output.onPressToggleGenericOnOff();
  await lamps[0]!.output.onPressUiToggleDevice();
  await afterLink();
  // Not awaited here, so that the setting competes with the tap below. It is awaited at the end,
  // where a failure would still fail the test.
  const setting = lamps[2]!.mesh.setOnPowerUp('turnOff');
  await pass(3000);
  const start = Date.now();
  void lamps[1]!.output.light.release({ lightness: 0.2 });
  // The time is taken when the lamp has the new level, 0.2 × 65535 = 13107, and not when the app
  // considers the tap done.
  while (others[1]!.outputs[0]!.lightness !== 13107) await pass(10);
  expect(Date.now() - start).toBeLessThan(2000);
  await setting;
});

test('a preset that was tried out in vain lights nothing after its page was left, but a lamp that is tapped then', async () => {
  const { network, simulator, afterLink, lamps, others, seen } = await openInVain(FOUR_LAMPS, true);
  const { light } = network.sceneStore.presetScenes[1]!;
  simulator.radio.confirmations = [1500];
  void light.onSetLightnessFinish(0.9);
  await pass(500);
  void light.endTrial();
  await lamps[1]!.output.onPressUiToggleDevice();
  await afterLink();
  await pass(6000);
  // For each lamp, this asks whether it shone in any snapshot. Lamps 0 and 2 were told only by the
  // trial, which had ended before the link came back.
  expect(others.map((_, lamp) => seen.some((areLit) => areLit[lamp]))).toEqual([false, true, false]);
});

test('a command that never arrived is forgotten once the app has let the connection go', async () => {
  const { room, hardware, phone, areLit, network } = await open();
  // The lamps still hear one another but not the phone, so the toggle below reaches none of them.
  for (const lamp of hardware) lamp.reach = 'by devices';
  await room.output.onPressToggleGenericOnOff();
  phone.appState.set('background');
  await pass(10_000);
  for (const lamp of hardware) lamp.reach = 'by everybody';
  phone.appState.set('active');
  await when(() => network.link.isConnected);
  await pass(5000);
  // Still lit: the toggle to dark was dropped while the app was in the background, and is not told
  // again over the new link.
  expect(areLit()).toEqual([true, true, true]);
});

test('a lamp that never heard what it was to return to is left alone once the phone is back', async () => {
  const { hardware, others, deviceOf, phone, areLit } = await open();
  for (const lamp of hardware) lamp.reach = 'by devices';
  // Level 0 would darken the lamp. It is not awaited, because the app goes to the background
  // before the command can arrive.
  void deviceOf(others[0]!).undo.bringBack([0]);
  phone.appState.set('background');
  await pass(9000);
  for (const lamp of hardware) lamp.reach = 'by everybody';
  phone.appState.set('active');
  await pass(15_000);
  expect(areLit()).toEqual([true, true, true]);
});

test('whoever acts while commands are told again has the last word, and nothing moves twice', async () => {
  const { room, proxy, others, deviceOf, invite, network, simulator } = await open([LAMP, LAMP, LAMP, MOTOR]);
  const ben = await invite('Ben');
  // The motor is last in the list, and so the last of the others as long as the phone is linked to
  // a lamp.
  const motor = others.at(-1)!;
  proxy.power(false);
  // Cleared before the taps, so that whatever the log holds for the motor at the end stems from
  // them.
  simulator.log.clear();
  await deviceOf(motor).output.onPressUiToggleDevice();
  await room.output.onPressToggleGenericOnOff();
  await when(() => !network.link.isConnected);
  await when(() => network.link.isConnected);
  await pass(200);
  const [lamp] = others;
  // Ben's app has device objects of its own, so the lamp is looked up there by its address.
  const known = ben.deviceStore.realDevices.find(({ node }) => node.meshAddress.asNumber === lamp!.address);
  await known!.output.light.release({ lightness: 0.5 });
  await pass(3000);
  // Ann's command to be dark is older than Ben's dimming, so it must not be told again over it.
  // Half of 65535 is rounded to 32768.
  expect(lamp!.outputs).toMatchObject([{ isOn: true, lightness: 32768 }]);
  const told = simulator.log.messages.filter(({ destination }) => destination === motor.address);
  // A motor that did hear the tap would move a second time if told again, so no such message may
  // be addressed to it.
  expect(told.filter(({ name }) => name === 'GenericOnOffSetUnacknowledged')).toHaveLength(0);
});

// The phone takes about five seconds to notice a loss, so the first two begin on the dead link and
// the last one after it.
test.each([100, 3000, 6000])(
  'a lamp can be set up, moved and deleted %i ms after the one has gone that the phone was connected to',
  async (time) => {
    const { network, deviceStore, proxy, others, deviceOf } = await open();
    proxy.power(false);
    await pass(time);
    const [first, second, third] = others.map(deviceOf);
    const hall = network.groupStore.createGroup('room', { name: 'Hall' });
    await hall.draft.create();
    first!.place.onPressMoveDevice();
    const { move } = first!.place.deviceRoom!.draft;
    move!.setTargetRoom(hall);
    // The three run at once, each for a lamp of its own, so none may block or fail another while
    // the phone looks for a new link.
    await Promise.all([
      move!.onPressConfirmMoving(),
      second!.mesh.setOnPowerUp('turnOff'),
      deviceStore.removal.resetAndDeleteDeviceAsync(third!),
    ]);
    // A status of null means that no deletion is pending, and `isMember` is read from the
    // hardware: the lamp itself has left, not just its entry in the app.
    expect([move!.state.type, deviceStore.removal.resetStatus, others[2]!.isMember]).toEqual([
      'success',
      null,
      false,
    ]);
  },
);

test('whoever deletes all lamps in a row waits for none of them', async () => {
  const { deviceStore, hardware } = await open();
  // Deleting takes lamps out of `realDevices`, so the loop runs over a copy in order not to skip
  // any. One of them is the lamp that holds the link.
  for (const lamp of [...deviceStore.realDevices]) {
    const start = Date.now();
    await deviceStore.removal.resetAndDeleteDeviceAsync(lamp);
    expect(Date.now() - start).toBeLessThan(6000);
  }
  await pass(1000);
  expect(hardware.some(({ isMember }) => isMember)).toBe(false);
});

test('a box is deleted with its ports, though Android holds up the search for a connection', async () => {
  const boxConfiguration = buildConfigArrayFromConfig([{ type: LAMP, ports: [0] }]);
  const { network, deviceStore, hardware, deviceOf } = await open([
    LAMP,
    LAMP,
    { type: 'com.orvanta.24v.quendra.v2', boxConfiguration },
  ]);
  // Android holds up an app that starts scanning too often within a short time, and these new
  // links in a row bring that about.
  for (let search = 1; search <= 5; search += 1) {
    network.link.disconnect();
    network.link.connect();
    await when(() => network.link.isConnected);
  }
  const box = hardware[2]!;
  // Looked up anew, since after five new links it need not be the lamp that `open` found.
  hardware.find(({ antenna }) => antenna.hasLink)!.power(false);
  await deviceStore.removal.resetAndDeleteDeviceAsync(deviceOf(box));
  expect([box.isMember, box.record.memory.settings.boxConfiguration]).toEqual([false, [0]]);
});

test('a search that ends while somebody deletes a box out of reach is not taken for one that Android holds up', async () => {
  const boxConfiguration = buildConfigArrayFromConfig([{ type: LAMP, ports: [0] }]);
  const { network, deviceStore, hardware, deviceOf } = await open([
    LAMP,
    { type: 'com.orvanta.24v.quendra.v2', boxConfiguration },
  ]);
  for (const each of hardware) each.reach = 'by nobody';
  await when(() => !network.link.isConnected);
  // With nothing in reach, the phone has been searching for a while when the deletion begins, so a
  // search can end in the middle of it. The clock below covers the deletion alone.
  await pass(26_000);
  const start = Date.now();
  await deviceStore.removal.resetAndDeleteDeviceAsync(deviceOf(hardware[1]!));
  expect(Date.now() - start).toBeLessThan(20_000);
});

test('a deletion that was cancelled while nobody could hear of it never happens', async () => {
  const { deviceStore, proxy, others, deviceOf } = await open();
  proxy.power(false);
  const lamp = deviceOf(others[0]!);
  void deviceStore.removal.resetAndDeleteDeviceAsync(lamp);
  // The cancellation comes before the phone has noticed the loss, so the command is still waiting.
  // The 30 s after it leave time for a new link, over which it must not be sent.
  await pass(2000);
  deviceStore.removal.cancelReset();
  await pass(30_000);
  // Both sides count: the lamp still belongs to the network, and the app still lists it.
  expect([others[0]!.isMember, deviceStore.realDevices.includes(lamp)]).toEqual([true, true]);
});

test('the deletion of a switch on a box, cancelled before there was a connection, never happens', async () => {
  const type = enoceanSwitchTypes.double;
  const boxConfiguration = buildConfigArrayFromConfig([{ type, ports: [] }]);
  const { deviceStore, hardware, enoceanConfigurationStore, room } = await open([
    LAMP,
    { type: 'com.orvanta.24v.quendra.v2', boxConfiguration },
  ]);
  // Type, name and room come first, then the box that is to serve the switch. Only the last call
  // adds the device that is looked up below.
  enoceanConfigurationStore.onSelectType(type, 'Hall', room.id);
  enoceanConfigurationStore.setProxy(deviceStore.realDevices[1]!);
  enoceanConfigurationStore.addEnoceanSwitchToProxy();
  const device = deviceStore.devices.find(isEnoceanSwitch)!;
  for (const each of hardware) each.reach = 'by devices';
  // Long enough for the phone to notice that it has lost its link, so the deletion begins without
  // one.
  await pass(6000);
  void deviceStore.removal.resetAndDeleteDeviceAsync(device);
  await pass(7000);
  deviceStore.removal.cancelReset();
  for (const each of hardware) each.reach = 'by everybody';
  await pass(30_000);
  expect(deviceStore.devices).toContain(device);
});

test('nobody waits longer than usual for a lamp without power', async () => {
  const { deviceStore, others, deviceOf } = await open();
  others[0]!.power(false);
  const lamp = deviceOf(others[0]!);
  const start = Date.now();
  await expect(lamp.mesh.setOnPowerUp('turnOff')).rejects.toThrow();
  // The phone's own link is fine here, so the usual limit applies, with no extra time for a
  // reconnection.
  expect(Date.now() - start).toBe(5000);
  await deviceStore.removal.resetAndDeleteDeviceAsync(lamp);
  // `start` is not reset: 5 s for the setting and 10 s for the failed deletion make 15 s.
  expect([deviceStore.removal.resetFailed, Date.now() - start]).toEqual([true, 15_000]);
});

/** The phone finds lamps, and no link. */
function refuseLinks({ simulator, network }: Awaited<ReturnType<typeof open>>) {
  // A refusal takes 6 s, so trying several lamps one after the other soon exceeds the time anybody
  // should wait.
  const refuse = () => pass(6000).then(() => Promise.reject(new Error('The lamp refuses the phone')));
  const connecting = vi.spyOn(simulator.radio, 'connect').mockImplementation(refuse);
  // The spy sits on a method of the radio, which has to be given back even if the test fails.
  onTestFinished(() => connecting.mockRestore());
  // The link that exists would go on working, so it is cut: only a new attempt runs into the
  // refusal.
  network.link.disconnect();
  network.link.connect();
}

const neverLearn = ({ simulator }: Awaited<ReturnType<typeof open>>) => {
  // Ten minutes, far beyond the 30 s that the tests allow, so the loss goes unnoticed for as long
  // as they run.
  simulator.radio.lossTime = 600_000;
};

test.each([
  ['never learns that its lamp has gone', 'fulfilled', neverLearn],
  [
    'never learns that, and finds no other',
    'rejected',
    (home) => {
      neverLearn(home);
      for (const lamp of home.others) lamp.reach = 'by devices';
    },
  ],
  ['is refused by one lamp after the other', 'rejected', refuseLinks],
] satisfies [string, string, (home: Awaited<ReturnType<typeof open>>) => void][])(
  'nobody waits for ever because the phone %s',
  async (_, outcome, befall) => {
    const home = await open();
    befall(home);
    home.proxy.power(false);
    const start = Date.now();
    // `allSettled` turns a rejection into a status, so one test can expect either outcome and
    // still measure the time.
    const [{ status }] = await Promise.allSettled([
      home.deviceOf(home.others[0]!).mesh.setOnPowerUp('turnOff'),
    ]);
    expect(status).toBe(outcome);
    expect(Date.now() - start).toBeLessThan(30_000);
  },
);

test('without power, the only lamp keeps nobody waiting for another connection', async () => {
  const { proxy, deviceOf } = await open([LAMP]);
  proxy.power(false);
  const start = Date.now();
  await expect(deviceOf(proxy).mesh.setOnPowerUp('turnOff')).rejects.toThrow();
  // No other lamp could take over, so this allows the usual 5 s and half a second more.
  expect(Date.now() - start).toBeLessThan(5500);
});

test('a lamp is not taken for gone because the phone talks to one without power', async () => {
  const { deviceStore, proxy, others, deviceOf } = await open();
  proxy.power(false);
  // The lamp has power and is still a member; only the way to it is broken. An undecided answer
  // would do as well as a plain no.
  expect(await deviceStore.returning.rollCall.hasLeft(deviceOf(others[0]!).node)).not.toBe(true);
});

/** The phone is put away, and somebody else dims the room. */
async function dimWhileAway({ invite, network, phone }: Awaited<ReturnType<typeof open>>) {
  const ben = await invite('Ben');
  phone.appState.set('background');
  // Ben acts only once this phone is offline, so it hears nothing of the dimming. The caller
  // brings it back to the foreground.
  await when(() => !network.link.isConnected);
  ben.phone.appState.set('active');
  await when(() => ben.network.link.isConnected);
  await ben.network.groupStore.defaultRoom!.output.light.release({ lightness: 0.5 });
  await pass(1000);
}

test('who is just back makes a scene of the present light', async () => {
  const home = await open();
  const { deviceStore, network, phone, others } = home;
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(deviceStore.realDevices);
  await dimWhileAway(home);
  // Two of the four lamps lose their power, which leaves the proxy and the first of the others to
  // report the dimmed level of 32768.
  for (const lamp of others.slice(1)) lamp.power(false);

  phone.appState.set('active');
  // Counted from the return of the app, so the 8 s include connecting and the vain wait for the
  // two lamps without power.
  const start = Date.now();
  void scene.draft.confirmLight();
  await scene.draft.create();
  const levels = Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue[0]);
  expect(levels.filter((level) => level === 32768)).toHaveLength(2);
  expect(Date.now() - start).toBeLessThan(8000);
});

test('who is just back saves a changed scene with the present light', async () => {
  const home = await open();
  const { deviceStore, network, phone } = home;
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(deviceStore.realDevices);
  await scene.draft.onPressConfirm();
  scene.draft.beginEdit();
  await pass(3000);
  await dimWhileAway(home);
  phone.appState.set('active');
  await scene.draft.settle();
  await scene.draft.onPressConfirmEdit();
  const levels = Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue[0]);
  // The scene was first saved with the light before the dimming. Values left over from then would
  // differ from 32768.
  expect(levels).toEqual([32768, 32768, 32768, 32768]);
});

test.each([
  [
    'no lamp is near',
    2500,
    async ({ hardware, network }) => {
      for (const lamp of hardware) lamp.reach = 'by devices';
      await when(() => !network.link.isConnected);
    },
  ],
  ['each lamp refuses the phone', 6500, refuseLinks],
] satisfies [string, number, (home: Awaited<ReturnType<typeof open>>) => unknown][])(
  'whoever saves a changed scene where %s waits no longer than %i ms',
  async (_, longest, befall) => {
    const home = await open();
    const scene = home.network.sceneStore.createScene();
    scene.draft.selection.choose(home.deviceStore.realDevices);
    await scene.draft.onPressConfirm();
    scene.draft.beginEdit();
    await pass(3000);
    // One row returns a promise and the other nothing, and `await` takes both. The clock starts
    // afterwards, so noticing the loss does not count.
    await befall(home);
    const start = Date.now();
    await scene.draft.settle();
    // Where lamps refuse, 6500 ms leave room for one refusal of 6 s but not for a second.
    expect(Date.now() - start).toBeLessThan(longest);
  },
);

test('lamps that store a scene for somebody who is just back return to the present light', async () => {
  const home = await open();
  const { deviceStore, hardware, network, phone } = home;
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(deviceStore.realDevices);
  await scene.draft.create();
  await dimWhileAway(home);
  phone.appState.set('active');
  await scene.onPressRetry();
  expect(scene.members.openWork).toBeUndefined();
  // Storing may change the light for a moment. Afterwards, the lamps have to be at the dimmed
  // level and not at the one this phone last knew.
  expect(hardware.map(({ outputs }) => outputs[0])).toMatchObject(hardware.map(() => ({ lightness: 32768 })));
});

test.each([1, 2])(
  'a lamp that stores a scene returns to the present light, though its first questions after a new link got lost: %i',
  async (times) => {
    const home = await open();
    const { deviceStore, hardware, network, others, phone } = home;
    const scene = network.sceneStore.createScene();
    scene.draft.selection.choose(deviceStore.realDevices);
    await scene.draft.create();
    await dimWhileAway(home);
    // With two lost, the third question is the first that the lamp hears. Giving up earlier would
    // leave the app with the level from before the dimming.
    others[2]!.fail({ does: 'lose the message', message: 'LightLightnessGet', times });
    phone.appState.set('active');
    await when(() => network.link.isConnected);
    await pass(100);
    await scene.onPressRetry();
    expect(scene.members.openWork).toBeUndefined();
    expect(hardware.map(({ outputs }) => outputs[0])).toMatchObject(
      hardware.map(() => ({ lightness: 32768 })),
    );
  },
);

test('who is just back makes a group as soon as there is a connection, and sees no problem', async () => {
  const { deviceStore, network, phone } = await open();
  phone.appState.set('background');
  await when(() => !network.link.isConnected);
  phone.appState.set('active');
  const start = Date.now();
  const { draft, members } = network.groupStore.createGroup();
  draft.selection.choose(deviceStore.realDevices);
  void draft.onPressCreateGroup();
  // Waiting for a problem as well ends the test at once with a clear result, instead of letting it
  // run into its time limit.
  await when(() => members.process.done || members.process.problem);
  expect([members.process.problem, Date.now() - start < 5500]).toEqual([false, true]);
});

test('a tap that meets the very moment in which the phone learns of the loss counts, too', async () => {
  const { room, proxy, simulator, areLit } = await open();
  simulator.radio.travelTime = () => 60;
  proxy.power(false);
  // The tap sets out at 4970 ms and needs 60 ms to travel, so it would land at 5030 ms, just after
  // the phone has learned of the loss at about 5 s.
  await pass(4970);
  await room.output.onPressToggleGenericOnOff();
  await pass(8000);
  expect(areLit()).toEqual([false, false, false]);
});

test('what lamps have done is not done again when the link is lost a second later', async () => {
  const { room, proxy, simulator, network } = await open();
  simulator.air.delay = undefined;
  await room.output.onPressToggleGenericOnOff();
  await pass(1000);
  // The room's command had a working proxy and a second to arrive. With the log emptied here, any
  // such message found later would be a repetition.
  simulator.log.clear();
  proxy.power(false);
  await when(() => !network.link.isConnected);
  await when(() => network.link.isConnected);
  await pass(2000);
  expect(simulator.log.messages.map(({ name }) => name)).not.toContain('GenericOnOffSetUnacknowledged');
});
