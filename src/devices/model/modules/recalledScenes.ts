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
