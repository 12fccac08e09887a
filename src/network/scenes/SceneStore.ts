import { action, makeObservable, observableRef, observableShallow } from 'mobx';
import { v4 } from '@/core/stdlib/uuid';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import { customDarkColors } from '@/mesh/constants/customColors';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { defaultPresets } from '@/mesh/lights/lightPresets';
import type { Network } from '../networks/Network';
import { Scene } from './Scene';

interface SceneStoreContext {
  deviceStore: DeviceStore;
  network: Network;
}

/** The scenes of a network. */
export class SceneStore {
  scenes: Scene[];
  sceneSelected: Scene | null = null;

  constructor(
    readonly ctx: SceneStoreContext,
    records: readonly KvoSceneJson[],
  ) {
    this.scenes = records.map((record) => new Scene(ctx, record));
    makeObservable(this, {
      scenes: observableShallow,
      sceneSelected: observableRef,
      createDefaultScenes: action,
    });
  }

  /** One for each light preset. */
  createDefaultScenes(): void {
    this.scenes = defaultPresets.map(
      (lightPreset) =>
        new Scene(this.ctx, {
          id: v4(),
          kind: 'preset',
          sceneNumber: this.ctx.network.getNextSceneNumber(),
          name: '',
          icon: lightPreset.icon,
          color: customDarkColors['md.custom.color.gray'],
          isFavorite: false,
          deviceSettings: {},
          groupId: null,
          lightPreset,
        }),
    );
  }

  willDeleteDevice({ id }: { id: string }): void {
    for (const scene of this.scenes) scene.removeDevice(id);
  }
}
