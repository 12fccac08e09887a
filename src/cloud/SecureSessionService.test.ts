/*
 * Runs the shared session service against the secure storage, the settings and the legacy values.
 * Tests seed a storage directly, call the service, then check its answer and sometimes what is
 * left behind. Since they share one service and its stores, a reset comes before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { legacyValues } from '@/platform/legacyStorage.node';
import { secureStorage } from '@/platform/secureStorage';
import { sessionService } from './SecureSessionService';

const settings = openKeyValueStore('kvo-app-db');
const stored = { session_token: 'token', session: { identity: 1 } };

beforeEach(async () => {
  // Comes before clearSession: a secure storage still mocked to refuse deletes would keep the old
  // session, and the service would swallow the error.
  vi.restoreAllMocks();
  settings.clearAll();
  legacyValues.clear();
  await sessionService.clearSession();
});

test('a session outlives the app until it is cleared', async () => {
  expect(await sessionService.getSession()).toBeUndefined();
  await sessionService.setSession(stored);
  expect(await sessionService.getSession()).toEqual(stored);
  expect(await sessionService.getToken()).toBe('token');
  await sessionService.clearSession();
  expect(await sessionService.getSession()).toBeUndefined();
  expect(await sessionService.getToken()).toBeUndefined();
});

test('a session of a former version moves to the secure storage', async () => {
  settings.set('session_token', 'token');
  settings.set('session', '{"identity":1}');
  expect(await sessionService.getSession()).toEqual(stored);
  // Stays undefined only if both keys are gone, as each is deleted once copied.
  expect(settings.getString('session_token') ?? settings.getString('session')).toBeUndefined();
  // getToken reads the secure storage alone, so this proves the copy.
  expect(await sessionService.getToken()).toBe('token');
});

test('the oldest storage is asked only when the settings cannot be read', async () => {
  legacyValues.set('session_token', 'token').set('session', '{"identity":1}');
  // Empty settings are an answer, not a failure, so the legacy values stay unread.
  expect(await sessionService.getSession()).toBeUndefined();
  vi.spyOn(settings, 'getString').mockImplementation(() => {
    throw new Error('damaged');
  });
  expect(await sessionService.getSession()).toEqual(stored);
  expect(legacyValues.size).toBe(0);
});

test('half a session, or a damaged one, is none', async () => {
  await secureStorage.set('session_token', 'token');
  expect(await sessionService.getSession()).toBeUndefined();
  // JSON.parse throws on this, and the service turns the rejection into undefined.
  await secureStorage.set('session', '{');
  expect(await sessionService.getSession()).toBeUndefined();
  expect(await sessionService.getToken()).toBe('token');
});

test('a session ends with the installation, but not with an update', async () => {
  const networks = openKeyValueStore('kvo-mesh-db');
  // With no mark in the settings, a list of networks makes the installation "known".
  networks.set(NETWORK_LIST_KEY, '{}');
  await sessionService.setSession(stored);
  await sessionService.setVerificationFlow('ada@home.example', 'flow');
  await sessionService.forgetFormerInstallation();
  expect(await sessionService.getSession()).toEqual(stored);
  expect(await sessionService.getVerificationFlow('ada@home.example')).toBe('flow');

  // The app is deleted.
  settings.clearAll();
  networks.clearAll();
  // The failed delete ends the clearing before "known" is written, so the mark stays "new".
  const refused = vi.spyOn(secureStorage, 'delete').mockRejectedValue(new Error('locked'));
  await sessionService.forgetFormerInstallation();
  refused.mockRestore();
  // The list alone would now mean "known", but the stored "new" wins and the clearing is tried
  // again.
  networks.set(NETWORK_LIST_KEY, '{}');
  await sessionService.forgetFormerInstallation();
  expect(await sessionService.getSession()).toBeUndefined();
  expect(await sessionService.getVerificationFlow('ada@home.example')).toBeUndefined();

  // The mark is "known" by now, so a fresh login survives the next start.
  await sessionService.setSession(stored);
  await sessionService.forgetFormerInstallation();
  expect(await sessionService.getSession()).toEqual(stored);
});
