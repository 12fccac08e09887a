import { makeObservable, observableShallow } from 'mobx';
import type {
  ColorPresetDatabase,
  KvoPresetsJson,
  TemperaturePresetDatabase,
} from '@/mesh/formats/presetsRecord';
import type { Network } from '../networks/Network';

/** The colours and colour temperatures that the user saved. */
export class PresetStore {
  colorPresets: { asJson: ColorPresetDatabase }[];
  temperaturePresets: { asJson: TemperaturePresetDatabase }[];

  constructor(
    readonly ctx: { network: Network },
    { color_presets, temperature_presets }: KvoPresetsJson,
  ) {
    this.colorPresets = color_presets.map((asJson) => ({ asJson }));
    this.temperaturePresets = temperature_presets.map((asJson) => ({ asJson }));
    makeObservable(this, { colorPresets: observableShallow, temperaturePresets: observableShallow });
  }
}
