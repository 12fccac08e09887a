import type { TapAction } from '@/mesh/formats/moduleTarget';
import type { LightPresetName } from '@/mesh/formats/sceneRecord';
import type { DeviceNetwork } from '../../store/DeviceNetwork';

/** What a button does that recalls a light preset; nothing without that preset. */
export function recallPreset(
  { presetScenes }: DeviceNetwork['sceneStore'],
  name: LightPresetName,
): TapAction {
  const preset = presetScenes.find(({ light }) => light.lightPreset.name === name);
  return preset ? { type: 'presetScene', sceneNumber: preset.sceneNumber } : { type: 'none' };
}
