/*
 * Exercises the invitation of new lamps through the store that the screens use, against a
 * simulated radio and with time moved on by hand. Most cases press a row of the scanner, wait for
 * a state of the current invitation, and then look at the lamp's attention and at the links of the
 * phone. The last ones start from a lamp that was reset, and check that leaving it doesn't hinder
 * the next invitation.
 */
import { when } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';

/** Two new lamps in the list of the scanner. */
async function openScanner() {
  const bench = await openBench({ devices: [LAMP] });
  const { provisionStore, simulator } = bench;
  const person = installer(bench);
  const lamps = [simulator.add(LAMP), simulator.add('de.rozize.zen')] as const;
  const rows = [await person.find(lamps[0]), await person.find(lamps[1])] as const;
  // Reads the task anew each time, so it follows whichever invitation is current, and rejects if
  // the state doesn't come in time.
  const becomes = (type: string) =>
    when(() => provisionStore.invitationTask?.state.type === type, { timeout: 100_000 });
  return {
    ...bench,
    ...person,
    lamps,
    rows,
    becomes,
    // The same call starts an invitation, ends it, or moves on to the other lamp, depending on
    // what is going on.
    press: (lamp: 0 | 1) => provisionStore.onPressStartInvitation(rows[lamp]),
    linked: async () => (await simulator.radio.connectedPeripherals()).map(({ id }) => id),
  };
}

test('a new lamp shows itself for a minute, and the network is back', async () => {
  const { press, becomes, lamps, linked, network } = await openScanner();
  press(0);
  await becomes('identified');
  // 59 seconds are still within the minute; the 2 seconds after them lead to 61, past its end.
  await vi.advanceTimersByTimeAsync(59_000);
  expect(lamps[0].drawsAttention).toBe(true);
  await vi.advanceTimersByTimeAsync(2000);
  expect([lamps[0].drawsAttention, await linked()]).not.toContain(lamps[0].id);
  await when(() => network.link.isConnected, { timeout: 60_000 });
});

test('a new lamp shows itself until somebody presses its button again', async () => {
  const { press, becomes, provisionStore, linked } = await openScanner();
  press(0);
  await becomes('identified');
  press(0);
  await vi.advanceTimersByTimeAsync(100);
  // The invitation is gone altogether, and so soon after the press no link is open, not even one
  // to the network.
  expect([provisionStore.invitationTask?.state.type, await linked()]).toEqual([undefined, []]);
});

// "idle" stands for being connected, because the task falls back to it from "connecting" until the
// link is there.
test.each([
  ['the other lamp, while the first shows itself', 'identified', 1],
  ['the other lamp, while the first is being connected', 'idle', 1],
  ['the same lamp, while it is being connected', 'idle', 0],
] as const)('one lamp at a time: somebody presses %s', async (_, state, next) => {
  const { press, becomes, lamps, provisionStore, linked } = await openScanner();
  press(0);
  // Kept, because the store puts another task in its place. Even for the same lamp, the first ends
  // as canceled while a new one identifies.
  const first = provisionStore.invitationTask!;
  await becomes(state);
  press(next);
  await becomes('identified');
  await vi.advanceTimersByTimeAsync(1000);
  expect(first.state.type).toBe('canceled');
  expect(await linked()).toEqual([lamps[next].id]);
  expect(lamps[next].drawsAttention).toBe(true);
});

test('a lamp that shows itself can be added at once', async () => {
  const { press, becomes, choose, start, lamps } = await openScanner();
  press(0);
  await becomes('identified');
  await choose(lamps[0], 'Reading lamp');
  expect(await start()).toBe('complete/success');
});

test('a lamp that leaves, stays away or refuses to show itself ends the invitation', async () => {
  const { press, becomes, lamps, provisionStore } = await openScanner();
  press(0);
  await becomes('identified');
  // Loses the link of an identified lamp; the next press then tries a lamp without power, and the
  // refusal after that comes from a lamp that can be reached.
  lamps[0].power(false);
  await becomes('error');
  expect(provisionStore.invitationTask?.state).toMatchObject({ reason: 'connectionError' });
  press(0);
  await becomes('error');
  lamps[1].fail({ does: 'refuse', message: 'ProvisioningInvite' });
  press(1);
  await becomes('error');
  expect(provisionStore.invitationTask?.state).toMatchObject({ reason: 'identifyingError' });
});

test.each([
  ['at once', 0],
  ['after a second', 1000],
  ['while the phone looks for the next neighbour', 4600],
])(
  'whoever taps on a lamp that was reset, and goes back %s, can let another one show itself',
  async (_, pause) => {
    const { hardware, simulator, ...bench } = await openBench({ devices: [LAMP, LAMP, LAMP] });
    const { provisionStore } = bench;
    const { choose, find } = installer(bench);
    const lamp = simulator.add(LAMP);
    const row = await find(lamp);
    const connect = simulator.radio.connect.bind(simulator.radio);
    const isFar = (id: string) => hardware.slice(1, 3).some((device) => device.id === id);
    // The second and third lamp never answer: their promises stay pending, so the search for a
    // neighbour hangs on them.
    vi.spyOn(simulator.radio, 'connect').mockImplementation((id, options) =>
      isFar(id) ? new Promise(() => {}) : connect(id, options),
    );
    onTestFinished(() => void vi.restoreAllMocks());
    hardware[0]!.peripheral.reset();
    await choose(hardware[0]!, 'Counter');
    await vi.advanceTimersByTimeAsync(pause);
    provisionStore.onRestartScan();
    provisionStore.onPressStartInvitation(row);
    // Looks after 3 and after 43 seconds, both within the minute of attention, so a late effect of
    // the abandoned attempt would show.
    for (const wait of [3000, 40_000]) {
      await vi.advanceTimersByTimeAsync(wait);
      expect([provisionStore.invitationTask?.state.type, lamp.drawsAttention]).toEqual(['identified', true]);
    }
  },
);
