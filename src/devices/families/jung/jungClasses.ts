import { isJungRelayType, isJungSocketType } from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { JungRelay } from './JungRelay';
import { JungSocket } from './JungSocket';

/** The first that fits is taken. */
export const jungClasses: readonly DeviceClass[] = [
  [isJungRelayType, JungRelay],
  [isJungSocketType, JungSocket],
];
