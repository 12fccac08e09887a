import { PermissionsAndroid } from 'react-native';

export type AndroidPermission =
  | 'ACCESS_FINE_LOCATION'
  | 'BLUETOOTH_ADVERTISE'
  | 'BLUETOOTH_CONNECT'
  | 'BLUETOOTH_SCAN'
  | 'CAMERA'
  | 'READ_EXTERNAL_STORAGE'
  | 'WRITE_EXTERNAL_STORAGE';

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

/** Why the app asks. Android shows it to people who refused before. */
export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
}

/** Android's runtime permissions. iOS asks by itself, at the first use of a facility. */
export interface Permissions {
  check(permission: AndroidPermission): Promise<boolean>;
  request(permission: AndroidPermission, rationale?: PermissionRationale): Promise<PermissionAnswer>;
  /** Asks for several in one go; the answers stand in the same order. */
  requestAll(permissions: readonly AndroidPermission[]): Promise<PermissionAnswer[]>;
}

const { PERMISSIONS } = PermissionsAndroid;

export const permissions: Permissions = {
  check: (permission) => PermissionsAndroid.check(PERMISSIONS[permission]),
  request: (permission, rationale) => PermissionsAndroid.request(PERMISSIONS[permission], rationale),
  async requestAll(wanted) {
    const answers = await PermissionsAndroid.requestMultiple(wanted.map((name) => PERMISSIONS[name]));
    return wanted.map((name) => answers[PERMISSIONS[name]]);
  },
};
