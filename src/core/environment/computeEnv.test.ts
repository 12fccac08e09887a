/*
 * Checks how computeEnv combines defaults, phone and overrides. The tests write into the simulated
 * phone's information object, which computeEnv reads afresh at each call.
 */
import { beforeEach, expect, test } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { computeEnv } from './computeEnv';
import { defaultEnv } from './Env';

const { information } = simulatedPhone;
/**
 * A copy, since the tests change the shared object in place; assigning it back undoes one test's
 * version and bundle id before the next.
 */
const installed = { ...information };

beforeEach(() => {
  Object.assign(information, installed);
});

// The prerelease name must match whole, so "betatest" doesn't count, while the ".dev" bundle id
// suffices without one.
test.each([
  ['2.4.0-beta.3', 'de.orvanta.app', true],
  ['2.4.0-alpha', 'de.orvanta.app', true],
  ['2.4.0-betatest', 'de.orvanta.app', false],
  ['2.4.0-rc.1', 'de.orvanta.app', false],
  ['2.4.0', 'de.orvanta.app.dev', true],
  ['2.4.0', 'de.orvanta.app', false],
])('version %s of %s: prerelease %s', (appVersion, bundleId, isPrerelease) => {
  Object.assign(information, { appVersion, bundleId });
  const env = computeEnv(defaultEnv, {});
  expect(env).toMatchObject({ version: appVersion, isPrerelease });
  expect(env.featureFlags).toMatchObject({ debugOptions: isPrerelease, isDemoModusAvailable: isPrerelease });
});

test('an override changes its own field or flag and wins over what the phone says', () => {
  Object.assign(information, { appVersion: '2.4.0-beta.3' });
  const plain = computeEnv(defaultEnv, {});
  const featureFlags = { debugOptions: false, isMireloTheme: false };
  const changed = computeEnv(defaultEnv, { variant: 'linvodev', featureFlags });
  // Spreading the plain result shows that fields and flags not named in the override stay as
  // computed.
  expect(changed).toEqual({
    ...plain,
    variant: 'linvodev',
    featureFlags: { ...plain.featureFlags, ...featureFlags },
  });
});

test('no placeholder of the defaults reaches a reader, and a browser is no emulator', () => {
  const env = computeEnv(defaultEnv, {});
  expect(JSON.stringify(env)).not.toContain('OVERRIDE');
  expect(env).toMatchObject({ platform: 'android', platformVersion: 34, isSimulator: false });
});
