/*
 * Builds the rows for the light control settings: a slider for each entry of `properties`, then a
 * button that reads them all. Sliders show what the controller holds for the property, or 0 while
 * it holds nothing. Dragging goes to `setLightLCUIProperty`, and only the final value to
 * `commitLightLCProperty`.
 */
import { LightLCPropertyKey as Key } from '@/bluetooth-mesh/values/properties';
import type { LightLCSetupServerUIController } from '@/mesh/controllers/LightLCSetupServerUIController';
import type { ModelRow, SliderRange } from './ModelRow';

const brightness = { from: 0, to: 0xffff, step: 1 };
/**
 * Step 0 marks a range with fractions; `onFinish` relies on it to leave the value unrounded.
 */
const coefficient = { from: 0, to: 1000, step: 0 };
/** In milliseconds. */
const time = { from: 0, to: 0xffffff, step: 1 };

/**
 * The order here is the order on the page, and the key also gives the title:
 * `LightControlRegulatorKiu` reads "Regulator Kiu".
 */
const properties: readonly (readonly [Key, SliderRange])[] = [
  [Key.LightControlLightnessOn, brightness],
  [Key.LightControlLightnessProlong, brightness],
  [Key.LightControlLightnessStandby, brightness],
  [Key.LightControlAmbientLuxLevelOn, brightness],
  [Key.LightControlAmbientLuxLevelProlong, brightness],
  [Key.LightControlAmbientLuxLevelStandby, brightness],
  [Key.LightControlRegulatorKiu, coefficient],
  [Key.LightControlRegulatorKid, coefficient],
  [Key.LightControlRegulatorKpu, coefficient],
  [Key.LightControlRegulatorKpd, coefficient],
  [Key.LightControlTimeFadeOn, time],
  [Key.LightControlTimeRunOn, time],
  [Key.LightControlTimeFade, time],
  [Key.LightControlTimeFadeStandbyAuto, time],
  [Key.LightControlTimeFadeStandbyManual, time],
  [Key.LightControlTimeOccupancyDelay, time],
  [Key.LightControlTimeProlong, time],
  [Key.LightControlRegulatorAccuracy, { from: 0, to: 100, step: 1 }],
];

/** "LightControlTimeRunOn" reads "Time Run On". */
const titleOf = (key: Key): string =>
  Key[key].replace('LightControl', '').replace(/(?<=[a-z])(?=[A-Z])/g, ' ');

/** A light is told a setting when the finger is lifted, and shows what it has made of it. */
export const lightControlRows = (light: LightLCSetupServerUIController): ModelRow[] => [
  ...properties.map(
    ([key, range]): ModelRow => ({
      kind: 'slider',
      title: titleOf(key),
      value: light.lightLCUIProperties.get(key) ?? 0,
      range,
      onChange: (value) => light.setLightLCUIProperty(key, value),
      // With step 1 a final 2.6 is committed as 3; with step 0 it stays 2.6.
      onFinish: (value) => light.commitLightLCProperty(key, range.step ? Math.round(value) : value),
    }),
  ),
  { kind: 'button', title: 'Get All', press: light.getAll, isPlain: true },
];
