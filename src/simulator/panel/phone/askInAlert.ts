/*
 * Turns a request for permissions into an alert with two buttons, whose press settles the promise.
 * Until then the caller keeps waiting.
 */
import type { AndroidPermission, PermissionAnswer } from '@/platform/permissions';
import { expo } from '../../../../app.json';
import type { SystemAlerts } from '../../phone/SystemAlerts';

const FILES = 'access photos and media on your device';

/**
 * The type demands a text for each permission, so a new one can't be forgotten here.
 */
const purposes: Readonly<Record<AndroidPermission, string>> = {
  ACCESS_FINE_LOCATION: "access this device's location",
  BLUETOOTH_ADVERTISE: 'show itself to nearby devices',
  BLUETOOTH_CONNECT: 'connect to nearby devices',
  BLUETOOTH_SCAN: 'find, connect to and determine the relative position of nearby devices',
  CAMERA: 'take pictures and record video',
  READ_EXTERNAL_STORAGE: FILES,
  WRITE_EXTERNAL_STORAGE: FILES,
};

/** The system's own question, which covers everything that the app asks for in one go. */
export const askInAlert =
  (alerts: Pick<SystemAlerts, 'show'>) =>
  (permissions: readonly AndroidPermission[]): Promise<PermissionAnswer> =>
    new Promise((resolve) => {
      // Only the first permission gives the question its words, so the list must not be empty; the
      // one answer stands for them all.
      alerts.show({
        title: `Allow ${expo.name} to ${purposes[permissions[0]!]}?`,
        buttons: [
          { text: "Don't allow", onPress: () => resolve('denied') },
          { text: 'Allow', onPress: () => resolve('granted') },
        ],
      });
    });
