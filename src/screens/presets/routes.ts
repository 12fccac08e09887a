import type { Pages } from '@/ui/navigation/Pages';

export type PresetRoutes = {
  PresetsScreen: undefined;
  PresetScreen: undefined;
  PresetBrightnessScreen: undefined;
  PresetTemperatureScreen: undefined;
  PresetColorScreen: undefined;
  PresetProgressScreen: undefined;
};

/** Pages of the settings. */
export const presetPages: Pages<PresetRoutes> = {
  PresetsScreen: {},
  PresetScreen: {},
  PresetBrightnessScreen: {},
  PresetTemperatureScreen: {},
  PresetColorScreen: {},
  PresetProgressScreen: {},
};
