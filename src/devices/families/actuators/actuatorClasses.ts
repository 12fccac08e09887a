import {
  isFlapFittingType,
  isLedvanceSocketType,
  isMotorType,
  isPushlockType,
  isSocketType,
  isTVLiftType,
  isWallControllerActuatorType,
} from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { FlapFitting } from './FlapFitting';
import { LedvanceSocket } from './LedvanceSocket';
import { Motor } from './Motor';
import { Pushlock } from './Pushlock';
import { Socket, WallControllerActuator } from './Socket';
import { TVLift } from './TVLift';

/** The first that fits is taken. */
export const actuatorClasses: readonly DeviceClass[] = [
  [isSocketType, Socket],
  [isWallControllerActuatorType, WallControllerActuator],
  [isLedvanceSocketType, LedvanceSocket],
  [isTVLiftType, TVLift],
  [isMotorType, Motor],
  [isPushlockType, Pushlock],
  [isFlapFittingType, FlapFitting],
];
