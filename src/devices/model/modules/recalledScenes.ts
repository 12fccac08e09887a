import type { TapAction } from '@/mesh/formats/moduleTarget';
import type { LightPresetName } from '@/mesh/formats/sceneRecord';
import type { SceneStore } from '@/network/scenes/SceneStore';

/** What a button has to know of the scene that it recalls. */
export interface SceneReference {
  readonly id: string;
  readonly sceneNumber: number;
}

/** A scene of the user, or a light preset. */
export const findScene = ({ scenes }: SceneStore, id: string): SceneReference | undefined =>
  scenes.map(({ asKvoJson }) => asKvoJson).find((scene) => scene.id === id);

/** The light presets, which every group has. */
export const presetScenes = ({ scenes }: SceneStore) =>
  scenes.map(({ asKvoJson }) => asKvoJson).filter((scene) => scene.kind === 'preset');

/** What a button does that recalls a light preset; nothing without that preset. */
export function recallPreset(sceneStore: SceneStore, name: LightPresetName): TapAction {
  const preset = presetScenes(sceneStore).find(({ lightPreset }) => lightPreset.name === name);
  return preset ? { type: 'presetScene', sceneNumber: preset.sceneNumber } : { type: 'none' };
}
