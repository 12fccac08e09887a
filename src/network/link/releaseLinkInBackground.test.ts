/*
 * Checks that an app out of sight lets go of its lamp, soon enough for others but not while it
 * still has work to do. The tests move `phone.appState` between background and active and let time
 * pass around the limits of the code under test: eight seconds after the last work, and a minute
 * at most. Ann and Ben are two phones in one home, so with a single lamp only one of them can be
 * connected. A share sheet that stays open serves as work that lasts as long as a test wants.
 */
import { when } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { untilDone } from '@/core/services/work';
import { holdTimers } from '@/simulator/bench/holdTimers';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

type Bench = Awaited<ReturnType<typeof openBench>>;

/**
 * Changes `os` in place, and so puts the name back to android when the test has ended.
 */
function playPhone({ os }: Bench['phone'], name: 'android' | 'ios') {
  Object.assign(os, { name });
  onTestFinished(() => void Object.assign(os, { name: 'android' }));
}

/** Goes on with it whether or not anybody looks. */
function group({ network, deviceStore }: Pick<Bench, 'network' | 'deviceStore'>) {
  const { draft, members } = network.groupStore.createGroup();
  draft.onChangeName('Reading');
  draft.selection.choose(deviceStore.realDevices);
  // Not awaited: the caller gets `members` at once and can leave the app while the lamps are still
  // being told. `members.process.done` shows when that is over.
  void draft.onPressCreateGroup();
  return members;
}

test('a home with one lamp belongs to whoever looks at the app, and to work until it has ended', async () => {
  const ann = await openBench({ devices: [LAMP] });
  const ben = await ann.invite('Ben');
  const connected = () => [ann, ben].map(({ network }) => network.link.isConnected);
  expect(connected()).toEqual([true, false]);

  ann.phone.appState.set('background');
  ben.phone.appState.set('active');
  // Ann's phone lets go after eight seconds, which leaves Ben's about two to connect.
  await pass(10_000);
  expect(connected()).toEqual([false, true]);

  ben.phone.shareSheet.staysOpen = true;
  const sharing = ben.network.onPressShare();
  await pass(1000);
  ben.phone.appState.set('background');
  // Far more than eight seconds, yet Ben keeps the lamp, because the open sheet counts as work.
  // The eight seconds start when it closes, and his return right after that cancels them.
  await pass(20_000);
  expect(connected()).toEqual([false, true]);
  ben.phone.shareSheet.close();
  await sharing;
  ben.phone.appState.set('active');

  const members = group(ben);
  ben.phone.appState.set('background');
  ann.phone.appState.set('active');
  // The group has to be finished, eight more seconds have to pass, and Ann has to connect, all
  // within these twelve. So the work may take less than four.
  await pass(12_000);
  expect(members.process.done).toBe(true);
  expect(connected()).toEqual([true, false]);
});

/** Ben alone has a lamp, and a phone that holds up the timers of an app that was left. */
async function atHomeWithBen(lamps = 1) {
  const ann = await openBench({ devices: Array.from({ length: lamps }, () => LAMP) });
  const ben = await ann.invite('Ben');
  holdTimers('Ben', ben.phone);
  ann.phone.appState.set('background');
  ben.phone.appState.set('active');
  // Until Ann's phone lets go, it would take whichever lamp he leaves for a moment.
  await when(() => ben.network.link.isConnected && !ann.network.link.isConnected, { timeout: 20_000 });
  return { ann, ben };
}

test('a phone that holds up the timers of an app that was left lets go of its lamp all the same', async () => {
  const { ann, ben } = await atHomeWithBen();
  ben.phone.appState.set('background');
  // One second short of the release. If the return did not cancel it, the lamp would be gone
  // during the ten seconds that follow.
  await pass(7000);
  ben.phone.appState.set('active');
  await pass(10_000);
  expect(ben.network.link.isConnected).toBe(true);

  ben.phone.appState.set('background');
  ann.phone.appState.set('active');
  // Ben's own timers stand still meanwhile, so the release has to come about without them: eight
  // seconds, and two for Ann to connect.
  await when(() => ann.network.link.isConnected, { timeout: 10_000 });
  ben.phone.appState.set('active');
  ann.phone.appState.set('background');
  await when(() => ben.network.link.isConnected, { timeout: 40_000 });
});

test('such a phone takes no lamp later on for a question that nobody waits for any more', async () => {
  const { ann, ben } = await atHomeWithBen(2);
  const [lamp, neighbour] = ann.hardware;
  lamp!.peripheral.reset();
  // The query makes this a module instance of its own, the one that Ben's phone uses. As the path
  // is in a variable, TypeScript does not try to resolve it.
  const modules = '../../simulator/simulator?phone=Ben';
  const { radio } = (await import(modules)).simulator;
  // The first attempt to connect never settles, so the question to the lamp stays open while Ben
  // leaves. Later attempts reach the real method again.
  const connect = vi.spyOn(radio, 'connect').mockReturnValueOnce(new Promise(() => {}));
  onTestFinished(() => void connect.mockRestore());
  await installer(ben).choose(lamp!, 'Hall');
  await pass(1000);
  expect(connect).toHaveBeenCalledOnce();
  ben.phone.appState.set('background');
  // Takes Ben's link away while he is gone. Power returns after ten seconds, past the release, and
  // as Ann's app is in the background too, any link seen at the end would be one that nobody asked
  // for.
  neighbour!.power(false);
  await pass(10_000);
  neighbour!.power(true);
  await pass(5000);
  expect(neighbour!.antenna.hasLink).toBe(false);
});

test('who glances at another app while a lamp is called does not take it for gone', async () => {
  const { phone, network, deviceStore, nodes, hardware } = await openBench({ devices: [LAMP, LAMP] });
  const { rollCall } = deviceStore.returning;
  for (const lamp of hardware) lamp.power(false);
  network.link.disposeConnection();
  await pass(15_000);
  // Kept as a promise, since the roll call is to be interrupted before it has an answer.
  const hasLeft = rollCall.hasLeft(nodes[0]!);
  await pass(500);
  phone.appState.set('background');
  for (const lamp of hardware) lamp.power(true);
  await pass(7000);
  phone.appState.set('active');
  // The first call was stopped when the app was left and knows nothing: undefined, not true. The
  // second is made after the return, with the lamps powered again, and finds the lamp present.
  expect([await hasLeft, await rollCall.hasLeft(nodes[0]!)]).toEqual([undefined, false]);
});

// The last number is the moment of release, counted from leaving: the end of the work plus 8000,
// so 3000 gives 11,000. Work without an end is cut off at 60,000.
test.each([
  ['ends as somebody leaves', 0, 8000],
  ['ends soon', 3000, 11_000],
  ['ends when the timers stand still', 20_000, 28_000],
  ['never ends', undefined, 60_000],
])('such a phone keeps the lamp for work that %s', async (_, end, release) => {
  const { phone, network } = (await atHomeWithBen()).ben;
  phone.shareSheet.staysOpen = true;
  void network.onPressShare();
  await pass(1000);
  phone.appState.set('background');
  if (end !== undefined) setTimeout(() => phone.shareSheet.close(), end);
  await pass(release - 1);
  expect(network.link.isConnected).toBe(true);
  await pass(10);
  expect(network.link.isConnected).toBe(false);
  await pass(1000);
  // After the release the phone gets one more second to say goodbye, then the time unseen ends.
  // The limit of a minute releases the lamp as well, but does not end that time while work is
  // still ongoing.
  expect(phone.timeUnseen.isRunning).toBe(end === undefined);
  phone.shareSheet.close();
});

// The numbers are how long other work lasts and when the lamp has to be free. On android eight
// seconds suffice. On ios the work ends at 25,000, so the usual release would come at 33,000, too
// late: the notice that time is running out has to trigger it.
test.each([
  ['android', 0, 10_000],
  // There the app has ended by then, but for an instant in which it is told so.
  ['ios', 25_000, 30_500],
] as const)('on %s, a lamp whose set-up has failed is left to others, too', async (name, work, wait) => {
  const bench = await openBench({ devices: [] });
  const { simulator, phone } = bench;
  playPhone(phone, name);
  const lamp = simulator.add(LAMP);
  const mend = lamp.fail({ does: 'lose the answer', message: 'CompositionDataGet' });
  const person = installer(bench);
  await person.choose(lamp, 'Hall');
  expect(await person.start()).toBe('error/bindingError');
  // The failed set-up leaves its link open, and this is not the link of the home, so it has to be
  // ended separately.
  expect(lamp.antenna.hasLink).toBe(true);
  void untilDone(pass(work));
  phone.appState.set('background');
  await pass(wait);
  expect(lamp.antenna.hasLink).toBe(false);
  mend();
  phone.appState.set('active');
  expect(await person.retry()).toBe('complete/success');
});

test('a network that opens while nobody looks is connected once somebody is back', async () => {
  const { phone, network, networkStore } = await openBench({ devices: [LAMP] });
  // Looks up the active network each time, because the one opened below need not be the object
  // from the bench.
  const isConnected = () => networkStore.networkActive?.link.isConnected;
  phone.appState.set('background');
  await pass(10_000);
  networkStore.disconnect();
  await networkStore.openNetworkById(network.id);
  await pass(10_000);
  // False and not undefined: the network is open, but holds no link.
  expect(isConnected()).toBe(false);
  phone.appState.set('active');
  await when(() => isConnected() === true, { timeout: 10_000 });
});

test('whoever glances at another app again and again never searches for the home', async () => {
  const { phone, network, scanStore } = await openBench({ devices: [LAMP] });
  const searches = vi.mocked(scanStore.scanTaskForTarget).mock.calls;
  // `calls` is the live array that grows with each search, so its length is noted before the
  // glances. Each of them lasts six seconds, below the limit of eight.
  const { length } = searches;
  for (let glance = 0; glance < 6; glance += 1) {
    phone.appState.set('background');
    await pass(6000);
    phone.appState.set('active');
    await pass(1000);
    expect(network.link.isConnected).toBe(true);
  }
  expect(searches).toHaveLength(length);
});

test('a lamp without power keeps nobody from the home, and gets its group once somebody is back', async () => {
  const { phone, network, deviceStore, hardware } = await openBench({ devices: [LAMP, LAMP] });
  hardware[1]!.power(false);
  const members = group({ network, deviceStore });
  phone.appState.set('background');
  // Telling the dark lamp must stop counting as work at some point, or the phone would hold on
  // until the limit of a minute.
  await when(() => !network.link.isConnected, { timeout: 40_000 });
  await pass(60_000);
  expect(phone.timeUnseen.isRunning).toBe(false);

  hardware[1]!.power(true);
  phone.appState.set('active');
  await when(() => members.process.done, { timeout: 20_000 });
});

// A minute is the app's own limit. The 30 seconds on ios are shorter than that, so there the
// release has to follow from the phone's notice of expiry.
test.each([
  ['android', 60_000],
  ['ios', 30_000],
] as const)('on %s, what never ends keeps others from the home for %i ms', async (name, limit) => {
  const { phone, network } = await openBench({ devices: [LAMP] });
  playPhone(phone, name);
  phone.shareSheet.staysOpen = true;
  void network.onPressShare();
  await pass(1000);
  phone.appState.set('background');
  await pass(limit - 1);
  expect(network.link.isConnected).toBe(true);
  await pass(1);
  expect(network.link.isConnected).toBe(false);
  phone.shareSheet.close();
});
