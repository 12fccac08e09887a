import {
  isFurnitureSensorType,
  isLightingPadSensorType,
  isSensorType,
  isSteinelSensorType,
} from '@/catalogue/typePredicates';
import type { DeviceClass } from '../DeviceClass';
import { FurnitureSensor } from './FurnitureSensor';
import { LightingPadSensor, Sensor } from './Sensor';
import { SteinelSensor } from './SteinelSensor';

/** The first that fits is taken. */
export const sensorClasses: readonly DeviceClass[] = [
  [isFurnitureSensorType, FurnitureSensor],
  [isLightingPadSensorType, LightingPadSensor],
  [isSensorType, Sensor],
  [isSteinelSensorType, SteinelSensor],
];
