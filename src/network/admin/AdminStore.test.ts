/*
 * Drives the store with typed digits against a small network list in memory. Fake timers let the
 * pause after the fourth digit pass, and an entry counts as judged once the typed text is empty
 * again. The tests follow the lock through setting, checking and removing a PIN, and through
 * mismatches, failed saving and corrected digits.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AdminPinEntryMode } from './AdminPinEntryMode';
import { AdminStore } from './AdminStore';

// In this mode the fake clock moves on to the next timer by itself, so no test has to advance the
// pause by hand.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

function open(adminPin: string | null = null) {
  const networkList = {
    adminPin,
    // Relies on `this`, so the store has to call it as a method of the list.
    setAdminPin(verifier: string | null) {
      this.adminPin = verifier;
    },
    save: vi.fn(async () => true),
  };
  const admin = new AdminStore({ networkList });
  // A new store expects a PIN to verify; the reset chooses the first entry instead when none is
  // stored.
  admin.reset();
  const type = async (pin: string): Promise<boolean> => {
    const done = vi.fn();
    for (const digit of pin) admin.handlePinEntry(digit, done);
    // The store empties the entry whether it was accepted, refused or has to be repeated, so this
    // wait ends in each case.
    await vi.waitUntil(() => admin.adminPin === '');
    return done.mock.calls.length === 1;
  };
  return { networkList, admin, type };
}

test('a PIN that was typed twice locks, and the same PIN unlocks', async () => {
  const { networkList, admin, type } = open();
  expect(await type('1234')).toBe(false);
  expect(admin.pinEntryMode).toBe(AdminPinEntryMode.repeat);
  expect(await type('1234')).toBe(true);
  // The stored text joins its parts with $, and none of them may be the PIN itself.
  expect(networkList.adminPin!.split('$')).not.toContain('1234');
  expect(networkList.save).toHaveBeenCalledTimes(1);

  expect(await type('1235')).toBe(false);
  expect(admin).toMatchObject({ isErrorShown: true, pinEntryMode: AdminPinEntryMode.verification });
  admin.handleRemovePinEntry();
  expect(admin.isErrorShown).toBe(false);
  expect(await type('1234')).toBe(true);
  expect(networkList.adminPin).toBeNull();
  expect(admin.pinEntryMode).toBe(AdminPinEntryMode.initial);
});

test('a PIN that is only checked stays', async () => {
  // Four bare digits are also understood as a stored PIN, which spares this test the locking.
  const { networkList, admin } = open('2580');
  const passed = vi.fn();
  for (const pin of ['2581', '2580']) {
    for (const digit of pin) admin.handlePinEntry(digit, passed, true);
    await vi.waitUntil(() => admin.adminPin === '');
  }
  expect(passed).toHaveBeenCalledTimes(1);
  expect(networkList.adminPin).toBe('2580');
  expect(admin).toMatchObject({ isAdminUser: false, isErrorShown: false });
});

test('a lock that the phone has no room for is none', async () => {
  const { admin, networkList } = open();
  networkList.save.mockResolvedValue(false);
  const done = vi.fn();
  for (const pin of ['1234', '1234']) {
    for (const digit of pin) admin.handlePinEntry(digit, done);
    await vi.waitUntil(() => admin.adminPin === '');
  }
  // The first entry calls nothing. The second reports false, because the verifier was taken back
  // when saving failed.
  expect(done.mock.calls).toEqual([[false]]);
  expect(admin.isAdminUser).toBe(true);
});

test('two different entries start again with the first', async () => {
  const { networkList, admin, type } = open();
  await type('1234');
  await type('4321');
  expect(admin).toMatchObject({ isErrorShown: true, pinEntryMode: AdminPinEntryMode.initial });
  expect(networkList.adminPin).toBeNull();
});

test('digits that follow the fourth are ignored', async () => {
  const { type } = open('2580');
  expect(await type('258099')).toBe(true);
});

test('a last digit that is taken back at once can be typed anew', async () => {
  const { admin, type } = open('2580');
  // Nothing is awaited before the removal, so the pending judgement of 2581 is cancelled; 258
  // remains and the 0 completes it.
  for (const digit of '2581') admin.handlePinEntry(digit);
  admin.handleRemovePinEntry();
  expect(await type('0')).toBe(true);
});

test('equal PINs leave different traces', async () => {
  const traces = await Promise.all(
    [open(), open()].map(async ({ networkList, type }) => {
      await type('1111');
      await type('1111');
      return networkList.adminPin;
    }),
  );
  // Each verifier gets a random salt, so the same PIN is stored as different text.
  expect(traces[0]).not.toBe(traces[1]);
});
