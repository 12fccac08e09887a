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
  PresetsScreen: { load: () => import('./PresetsScreen') },
  PresetScreen: { load: () => import('./PresetScreen') },
  PresetBrightnessScreen: { load: () => import('./PresetBrightnessScreen') },
  PresetTemperatureScreen: { load: () => import('./PresetTemperatureScreen') },
  PresetColorScreen: { load: () => import('./PresetColorScreen') },
  PresetProgressScreen: { load: () => import('./PresetProgressScreen') },
};
