/*
 * Describes the settings of two kinds of device, a presence sensor and a wall switch, as records
 * of their own. Every field is required, so a record that lacks one is refused as a whole.
 */
import { Schema } from 'effect';
import { integerBetween } from './boundedValues';

/**
 * Only these five steps pass; 30 is refused, not rounded.
 */
const Sensitivity = Schema.Literals([0, 25, 50, 75, 100]);

/**
 * Limits include both ends: a delayTime of 3600 passes, and a switchOnBrightness of 4 fails as its
 * range starts at 5.
 */
export const KvoJungSensorSettingsJsonSchema = Schema.Struct({
  presenceTestEnabled: Schema.Boolean,
  presenceAlarmEnabled: Schema.Boolean,
  presenceControlEnabled: Schema.Boolean,
  /** 0 is guard, 1 is presence. */
  mode: Schema.Literals([0, 1]),
  presenceSimulation: Schema.Boolean,
  sensitivityPIR1: Sensitivity,
  sensitivityPIR2: Sensitivity,
  sensitivityPIR3: Sensitivity,
  hysteresisOffset: integerBetween(0, 100),
  minBrightnessChange: integerBetween(0, 100),
  minHysteresis: integerBetween(0, 255),
  minSwitchOffBrightness: integerBetween(0, 1000),
  switchOnBrightness: integerBetween(5, 1000),
  delayTime: integerBetween(0, 3600),
  alarmFunction: Schema.Boolean,
  impulseMode: Schema.Boolean,
  dynamicDelayTime: Schema.Boolean,
  switchOffWarning: Schema.Boolean,
  daymode: Schema.Boolean,
});
export type KvoJungSensorSettings = typeof KvoJungSensorSettingsJsonSchema.Type;

/**
 * The double layouts cover each pairing of buttons and rocker, and their order counts.
 */
export const KvoJungSwitchSettingsJsonSchema = Schema.Struct({
  layout: Schema.Literals([
    'singleGangRocker',
    'singleGangButtons',
    'doubleGangButtonsButtons',
    'doubleGangButtonsRocker',
    'doubleGangRockerButtons',
    'doubleGangRockerRocker',
  ]),
});
export type KvoJungSwitchSettings = typeof KvoJungSwitchSettingsJsonSchema.Type;
