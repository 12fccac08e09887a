import { isFurnitureSwitchType, isRemoteEcoType, isRemoteType } from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { FurnitureSwitch } from './FurnitureSwitch';
import { Remote, RemoteEco } from './Remote';

/** The first that fits is taken. */
export const remoteClasses: readonly DeviceClass[] = [
  [isRemoteType, Remote],
  [isRemoteEcoType, RemoteEco],
  [isFurnitureSwitchType, FurnitureSwitch],
];
