import {
  isJungMotionSensorType,
  isJungRelayType,
  isJungSocketType,
  isJungSwitchDoubleType,
  isJungSwitchSingleType,
} from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { JungMotionSensor } from './JungMotionSensor';
import { JungRelay } from './JungRelay';
import { JungSocket } from './JungSocket';
import { JungSwitchDouble, JungSwitchSingle } from './jungSwitches';

/** The first that fits is taken. */
export const jungClasses: readonly DeviceClass[] = [
  [isJungSwitchSingleType, JungSwitchSingle],
  [isJungSwitchDoubleType, JungSwitchDouble],
  [isJungMotionSensorType, JungMotionSensor],
  [isJungRelayType, JungRelay],
  [isJungSocketType, JungSocket],
];
