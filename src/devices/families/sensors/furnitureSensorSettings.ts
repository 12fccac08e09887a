import { interpolate } from '@/core/stdlib/number';
import type { FurnitureSensorSettings } from '@/mesh/formats/deviceSettings';

/** Of which a person chooses: the sensor's settings in the units of a screen. */
export const SensorRanges = {
  /** Minutes. */
  followUpRange: [0.2, 0.5, 1, 3, 5, 10, 30, 60, 120, 180],
  /** Minutes. */
  switchOnDelayRange: [0, 0.5, 1, 3, 5, 10, 15, 20, 25, 30],
  /** Seconds. */
  offDimmingDelay: [0, 0.5, 1, 2, 3, 4, 5, 10, 20, 30, 40, 50, 60],
  /** Percent, and what each of them is for the sensor. */
  brightnessRangeInput: [0, 1, 10, 20, 50, 75, 90, 91, 92, 93, 94, 95, 100],
  brightnessRangeOutput: [0, 1, 20, 50, 100, 250, 500, 600, 700, 800, 900, 1000, 2000],
};

const NO_LIMIT = 0xffff;
const HIGHEST_LIMIT = 2000;
const { brightnessRangeInput: percents, brightnessRangeOutput: limits } = SensorRanges;

export const defaultFurnitureSensorSettings: FurnitureSensorSettings = {
  maxBrightness: NO_LIMIT,
  switchOnDelay: 0,
  followUpTime: 18,
  offDimming: 5,
};

export const mapSensorValuesToUiValues = ({
  maxBrightness,
  switchOnDelay,
  followUpTime,
  offDimming,
}: FurnitureSensorSettings) => ({
  maxBrightnessPercent: interpolate(Math.min(maxBrightness, HIGHEST_LIMIT), limits, percents),
  switchOnDelayMinutes: switchOnDelay / 60,
  followUpTimeMinutes: followUpTime / 60,
  offDimmingSeconds: offDimming / 10,
});

/** Takes percent, minutes, minutes and seconds. */
export const mapUiValuesToSensorSettings = ({
  maxBrightness,
  switchOnDelay,
  followUpTime,
  offDimming,
}: FurnitureSensorSettings): FurnitureSensorSettings => ({
  maxBrightness: maxBrightness === 100 ? NO_LIMIT : interpolate(maxBrightness, percents, limits),
  switchOnDelay: Math.round(switchOnDelay * 60),
  followUpTime: Math.round(followUpTime * 60),
  offDimming: offDimming * 10,
});

/** As the sensor reads them: whole numbers of two bytes. */
export const sensorRecord = ({
  maxBrightness,
  switchOnDelay,
  followUpTime,
  offDimming,
}: FurnitureSensorSettings): number[] =>
  [maxBrightness, switchOnDelay, followUpTime, offDimming].flatMap((value) => [
    value & 0xff,
    (value >> 8) & 0xff,
  ]);
