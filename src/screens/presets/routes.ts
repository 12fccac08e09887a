/*
 * Ties the preset pages to the parameters they open with and to the modules that hold them, each
 * import waiting inside a function so that a module isn't asked for before its load is called.
 */
import type { Pages } from '@/ui/navigation/Pages';

export type PresetRoutes = {
  /**
   * Takes no parameters, unlike the pages below, which need the id of a preset.
   */
  PresetsScreen: undefined;
  PresetScreen: { presetId: string };
  PresetBrightnessScreen: { presetId: string };
  PresetTemperatureScreen: { presetId: string };
  PresetColorScreen: { presetId: string };
  PresetProgressScreen: { presetId: string };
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
