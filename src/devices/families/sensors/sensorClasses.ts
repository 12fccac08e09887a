import {
  isFurnitureSensorBatteryType,
  isFurnitureSensorMainsType,
  isLightingPadSensorType,
  isOmbrixMotionType,
  isSensorType,
  isSteinelSensorType,
} from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { BatteryPoweredFurnitureSensor, FurnitureSensor } from './FurnitureSensor';
import { OmbrixMotion } from './OmbrixMotion';
import { LightingPadSensor, Sensor } from './Sensor';
import { SteinelSensor } from './SteinelSensor';

/** The first that fits is taken. */
export const sensorClasses: readonly DeviceClass[] = [
  [isFurnitureSensorBatteryType, BatteryPoweredFurnitureSensor],
  [isFurnitureSensorMainsType, FurnitureSensor],
  [isLightingPadSensorType, LightingPadSensor],
  [isSensorType, Sensor],
  [isSteinelSensorType, SteinelSensor],
  [isOmbrixMotionType, OmbrixMotion],
];
