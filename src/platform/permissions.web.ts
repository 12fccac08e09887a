/*
 * In a browser, the simulated phone answers the permission questions instead of Android.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Permissions } from './permissions';

export type { AndroidPermission, PermissionAnswer, PermissionRationale, Permissions } from './permissions';

export const permissions: Permissions = simulatedPhone.permissions;
