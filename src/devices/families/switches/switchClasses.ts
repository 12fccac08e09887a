import {
  isMultiSensorType,
  isPushbuttonType,
  isWallControllerType,
  isWallswitchModernType,
  isWallswitchType,
  isWallswitchUSType,
} from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { Pushbutton, WallController } from './buttonsOnBoxes';
import { MultiSensor, Wallswitch, WallswitchModern, WallswitchUS } from './wallSwitches';

/** The first that fits is taken. */
export const switchClasses: readonly DeviceClass[] = [
  [isWallswitchType, Wallswitch],
  [isWallswitchModernType, WallswitchModern],
  [isMultiSensorType, MultiSensor],
  [isWallswitchUSType, WallswitchUS],
  [isWallControllerType, WallController],
  [isPushbuttonType, Pushbutton],
];
