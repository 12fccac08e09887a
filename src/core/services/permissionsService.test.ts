import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AndroidPermission, PermissionAnswer } from '@/platform/permissions';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { permissionsService } from './permissionsService';

const { os, permissions } = simulatedPhone;
const installed = { ...os };
const ALL: AndroidPermission[] = [
  'ACCESS_FINE_LOCATION',
  'BLUETOOTH_SCAN',
  'BLUETOOTH_CONNECT',
  'CAMERA',
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
];
const PHONES = {
  iOS: { name: 'ios', version: 17 },
  'Android 10': { name: 'android', version: 29 },
  'Android 12': { name: 'android', version: 31 },
  'Android 13': { name: 'android', version: 33 },
} as const;

beforeEach(() => {
  for (const permission of ALL) permissions.set(permission, false);
  permissions.asked.length = 0;
});
afterEach(() => {
  Object.assign(os, installed);
  for (const permission of ALL) delete permissions.answers[permission];
  vi.restoreAllMocks();
});

type Operation = keyof typeof permissionsService;
type Row = [Operation, keyof typeof PHONES, AndroidPermission[]];

test.each<Row>([
  ['requestBlePermissions', 'iOS', []],
  ['requestBlePermissions', 'Android 10', ['ACCESS_FINE_LOCATION']],
  ['requestBlePermissions', 'Android 12', ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT']],
  ['requestBlePermissions', 'Android 13', ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT']],
  ['requestFileWritePermissions', 'iOS', []],
  ['requestFileWritePermissions', 'Android 12', ['WRITE_EXTERNAL_STORAGE']],
  ['requestFileWritePermissions', 'Android 13', []],
  ['requestFileReadPermissions', 'Android 10', ['READ_EXTERNAL_STORAGE']],
  ['requestFileReadPermissions', 'Android 13', []],
  ['requestCameraPermissions', 'iOS', []],
  ['requestCameraPermissions', 'Android 13', ['CAMERA']],
])('%s on %s asks for %j, and every one of them has to be granted', async (operation, phone, asked) => {
  Object.assign(os, PHONES[phone]);
  expect(await permissionsService[operation]()).toBe(true);
  expect(permissions.asked).toEqual(asked);

  const last = asked.at(-1);
  if (!last) return;
  for (const refusal of ['denied', 'never_ask_again'] satisfies PermissionAnswer[]) {
    permissions.answers[last] = refusal;
    expect(await permissionsService[operation]()).toBe(false);
  }
});

test.each<Row>([
  ['checkBlePermissions', 'Android 10', ['ACCESS_FINE_LOCATION']],
  ['checkBlePermissions', 'Android 12', ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT']],
  ['checkCameraPermissions', 'Android 13', ['CAMERA']],
])('%s on %s looks at %j alone', async (operation, phone, needed) => {
  Object.assign(os, PHONES[phone]);
  for (const permission of ALL) permissions.set(permission, needed.includes(permission));
  expect(await permissionsService[operation]()).toBe(true);
  permissions.set(needed[0]!, false);
  expect(await permissionsService[operation]()).toBe(false);
});

test('a phone that fails to answer has granted nothing', async () => {
  vi.spyOn(permissions, 'check').mockRejectedValue(new Error('no activity'));
  expect(await permissionsService.checkCameraPermissions()).toBe(false);
});
