/*
 * Stands in for the phone around the app: radio, permissions, files, sharing, links, metrics and
 * key-value storage. Questions about permission are answered with yes, calls that would act
 * resolve without doing anything, and reads come back empty. The radio and the key-value store
 * come from factories, so each caller gets its own; the others are shared constants.
 */
import { Effect } from 'effect';
import { of } from 'rxjs';
import type { GattRadio } from '@/bluetooth-mesh/bearer/GattRadio';
import { PROXY_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import type { MetricsService } from '@/core/metrics/metricsService';
import type { FileService } from '@/core/services/FilesService';
import type { linkingService } from '@/core/services/LinkingService';
import type { PermissionsService } from '@/core/services/permissionsService';
import type { ShareFileService } from '@/core/services/ShareService';
import type { KeyValueStore } from '@/platform/keyValueStore';

/**
 * Takes no parameters and still fits members that are called with some, since TypeScript lets a
 * function ignore arguments.
 */
const nothing = async () => {};
const yes = async () => true;

/** Nothing of it outlives the objects that hold it. */
export function keyValueStoreMock(): KeyValueStore {
  // Made per call, so two stores don't see each other's values. A key that was never set reads as
  // undefined.
  const values = new Map<string, string>();
  return {
    getString: (key) => values.get(key),
    set: (key, value) => void values.set(key, value),
    delete: (key) => void values.delete(key),
    clearAll: () => values.clear(),
  };
}

/**
 * Used by both scan and connect, so the device that was found and the one that is connected have
 * the same id and name.
 */
const proxy = { id: 'DEMO.test', name: 'Orvanta LED W10FFFFF8' };

/** There is one device around. It lets the phone connect, and never says a word. */
export const radioMock = (): GattRadio => ({
  isBluetoothOn: yes,
  isLocationOn: yes,
  requestLocation: nothing,
  // No setting changes here, so the listener is ignored and there is nothing to undo.
  onSettingChange: () => () => {},
  scan: ({ begun, found }) => {
    begun?.();
    // Found is called in a later task and never inside scan, so the caller already holds the
    // function that stops it.
    const timer = setTimeout(() =>
      found({ ...proxy, localName: null, rssi: -50, serviceUuids: [PROXY_SERVICE.uuid], serviceData: {} }),
    );
    // Stopping before that task has run means nothing is found; afterwards it has no effect.
    return () => clearTimeout(timer);
  },
  connect: async () => ({
    ...proxy,
    services: [PROXY_SERVICE.uuid],
    longestWrite: 20,
    write: nothing,
    listen: nothing,
  }),
  disconnect: nothing,
  connectedPeripherals: async () => [],
});

/**
 * Emits 'active' once and completes, so a subscriber sees an app that stays in the foreground.
 */
export const appServiceMock = { os: 'android', rxAppState: of('active') } as const;

export const permissionsServiceMock: PermissionsService = {
  checkBlePermissions: yes,
  requestBlePermissions: yes,
  requestAdvertisePermissions: yes,
  requestFileReadPermissions: yes,
  requestFileWritePermissions: yes,
  checkCameraPermissions: yes,
  requestCameraPermissions: yes,
};

export const fileServiceMock: FileService = {
  paths: {
    CachesDirectoryPath: '',
    DocumentDirectoryPath: '',
    ExternalStorageDirectoryPath: '',
    MainBundlePath: '',
  },
  // Gives the whole path back, folders included.
  basename: (path) => path,
  exists: async () => false,
  readDir: async () => [],
  readFile: async () => '',
  // Returns an Effect and not a promise, so the async helpers above don't fit.
  readFileUri: () => Effect.succeed(''),
  emptyFolder: nothing,
  deleteLeftCopies: nothing,
  mkdir: nothing,
  copyFile: nothing,
  writeFile: nothing,
  appendFile: nothing,
  unlink: nothing,
};

export const shareServiceMock: ShareFileService = { share: async () => ({ success: true, message: '' }) };

export const linkingServiceMock: typeof linkingService = {
  canOpenURL: yes,
  openURL: nothing,
  // Null means that no link opened the app.
  getInitialURL: async () => null,
  addEventListener: () => ({ remove: () => {} }),
};

/** Stories don't count as use of the app. */
export const metricsServiceMock: MetricsService = {
  enableAnalytics: nothing,
  trackAppStart: nothing,
  trackAddDevice: nothing,
  trackDeleteDevice: nothing,
  trackForgetDevice: nothing,
  trackAddGroup: nothing,
  trackDeleteGroup: nothing,
  trackAddRoom: nothing,
  trackDeleteRoom: nothing,
  trackAddScene: nothing,
  trackDeleteScene: nothing,
  trackAddSchedule: nothing,
  trackDeleteSchedule: nothing,
};
