import { tk } from '@/i18n/tk';
import { os } from '@/platform/os';
import { type AndroidPermission, permissions } from '@/platform/permissions';
import { Logger } from '../logger/Logger';
import translationsReady from '../translation/translations';

const logger = new Logger('serv:permissions');

type Reason = typeof tk.permissions.location | typeof tk.permissions.files;

const ANDROID_12 = 31;
const ANDROID_13 = 33;

/** Before Android 12, whoever may find Bluetooth devices may also locate the phone. */
const bluetoothPermissions = (): AndroidPermission[] =>
  os.version >= ANDROID_12 ? ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] : ['ACCESS_FINE_LOCATION'];

/** Android shows the texts to people who refused before. */
async function request(permission: AndroidPermission, reason: Reason): Promise<boolean> {
  const t = await translationsReady;
  const answer = await permissions.request(permission, {
    title: t(reason.title),
    message: t(reason.description),
    buttonPositive: t(reason.button_positive),
  });
  return answer === 'granted';
}

/** iOS asks by itself when a facility is first used. A failure counts as a refusal. */
async function answer(ask: () => Promise<boolean>): Promise<boolean> {
  if (os.name === 'ios') return true;
  try {
    return await ask();
  } catch (error) {
    logger.warn(error instanceof Error ? error.message : String(error));
    return false;
  }
}

const check = (wanted: AndroidPermission[]): Promise<boolean> =>
  answer(async () => (await Promise.all(wanted.map(permissions.check))).every(Boolean));

const requestStorage = (permission: AndroidPermission): Promise<boolean> =>
  answer(async () => os.version >= ANDROID_13 || request(permission, tk.permissions.files));

/** What the phone's owner allows the app. No answer is kept: each call asks the phone. */
export const permissionsService = {
  checkBlePermissions(): Promise<boolean> {
    logger.trace('check ble permissions');
    return check(bluetoothPermissions());
  },

  requestBlePermissions(): Promise<boolean> {
    logger.trace('request ble permissions');
    return answer(async () => {
      if (os.version < ANDROID_12) return request('ACCESS_FINE_LOCATION', tk.permissions.location);
      const answers = await permissions.requestAll(bluetoothPermissions());
      return answers.every((given) => given === 'granted');
    });
  },

  requestAdvertisePermissions(): Promise<boolean> {
    logger.trace('request advertise permissions');
    return answer(async () => {
      const answers = await permissions.requestAll(['BLUETOOTH_ADVERTISE']);
      return answers.every((given) => given === 'granted');
    });
  },

  requestFileWritePermissions(): Promise<boolean> {
    logger.trace('request file writing permissions');
    return requestStorage('WRITE_EXTERNAL_STORAGE');
  },

  requestFileReadPermissions(): Promise<boolean> {
    logger.trace('request file reading permissions');
    return requestStorage('READ_EXTERNAL_STORAGE');
  },

  checkCameraPermissions: (): Promise<boolean> => check(['CAMERA']),

  requestCameraPermissions(): Promise<boolean> {
    logger.trace('request camera permissions');
    return answer(async () => (await permissions.request('CAMERA')) === 'granted');
  },
};

export type PermissionsService = typeof permissionsService;
