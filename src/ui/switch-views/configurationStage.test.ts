/*
 * Runs `configurationStage` over a table of states and attention flags. Several rows pin the order
 * of its checks: success wins over a sleeping device, and a full phone is reported before a device
 * that did not wake.
 */
import { expect, test } from 'vitest';
import { NotStoredError } from '@/core/services/NotStoredError';
import { InlineGroupCreationException } from '@/devices/parts/controls/DeviceModule';
import { configurationStage } from './configurationStage';

/**
 * A plain error has no tag of its own, so the flags decide: `did not wake` for a sleeping device,
 * `failed` for a mains one.
 */
const error = { type: 'error', cause: new Error('no answer') } as const;
const groupError = { type: 'error', cause: new InlineGroupCreationException({ err: 'no answer' }) } as const;
const fullError = { type: 'error', cause: new NotStoredError() } as const;
const [loading, success] = [{ type: 'loading' }, { type: 'success' }] as const;

// The columns are the test's name, the state, `needsAttention`, `hasAttention` and the expected
// stage.
test.each([
  ['a mains device is written at once', loading, false, false, 'writing'],
  ['a sleeping device has to be woken first', loading, true, false, 'asking to wake it'],
  ['once awake it is written', loading, true, true, 'writing'],
  ['it may sleep again after a success', success, true, false, 'done'],
  ['nobody woke the device', error, true, false, 'did not wake'],
  ['members of the new group did not answer', groupError, true, true, 'group failed'],
  ['the phone had no room to note what the device is told', fullError, true, false, 'phone full'],
  ['the device did not answer', error, false, false, 'failed'],
] as const)('%s', (_, state, needsAttention, hasAttention, stage) => {
  expect(configurationStage({ state, needsAttention, hasAttention })).toBe(stage);
});
