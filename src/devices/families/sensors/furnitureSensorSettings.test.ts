/*
 * Checks the conversion from screen units to the bytes of the sensor and back again.
 */
import { expect, test } from 'vitest';
import {
  defaultFurnitureSensorSettings,
  mapSensorValuesToUiValues,
  mapUiValuesToSensorSettings,
  sensorRecord,
} from './furnitureSensorSettings';

const times = { switchOnDelay: 0.5, followUpTime: 3, offDimming: 2 };

test.each([
  [100, 65535],
  [99, 1800],
  [80, 333],
  [60, 160],
  [10, 20],
  [0, 0],
])('%d percent of brightness is %d for the sensor', (maxBrightness, limit) => {
  const settings = mapUiValuesToSensorSettings({ maxBrightness, ...times });
  const word = (value: number) => [value & 0xff, value >> 8];
  // 80 percent lies a third of the way from 75 to 90, which gives 333.33. The bitwise operators
  // cut that to 333 in the record, while the settings keep the fraction and so lead back to 80.
  expect(sensorRecord(settings)).toEqual([limit, 30, 180, 20].flatMap(word));
  const shown = mapSensorValuesToUiValues(settings);
  expect(shown.maxBrightnessPercent).toBeCloseTo(maxBrightness);
  expect(shown).toMatchObject({ switchOnDelayMinutes: 0.5, followUpTimeMinutes: 3, offDimmingSeconds: 2 });
});

test('a sensor without settings of its own has no limit and lights up for 18 seconds', () => {
  // Each pair has its low byte first.
  expect(sensorRecord(defaultFurnitureSensorSettings)).toEqual([255, 255, 0, 0, 18, 0, 5, 0]);
});
