/*
 * Adds scenes to what a module can act on: subclasses say how a scene is triggered, while
 * restoring from a backup and ending the publication are done here.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { ControlDevice } from './ControlDevice';
import type { DeviceModule } from './modules/DeviceModule';
import { SettingWrites } from './modules/SettingWrites';

/** Its modules can recall scenes. */
export abstract class ControlDeviceWithSceneTrigger extends ControlDevice {
  /** `group`: who is told to recall it. */
  abstract moduleTriggerScene(scene: Scene, group: Group, module: DeviceModule): Promise<void>;

  /**
   * Targets other than scenes go to the base class. If the scene or the group of all devices can't
   * be found, the module is left untouched.
   */
  protected override async restoreModule(
    module: DeviceModule,
    former: KvoDeviceModuleJson,
    target: ModuleTarget,
  ): Promise<void> {
    if (target.type !== 'scene') return super.restoreModule(module, former, target);
    const scene = this.network.sceneStore.findSceneById(target.sceneId);
    const { allGroup } = this.place.groupStore;
    if (!scene || !allGroup) return;
    module.setTarget(target);
    module.setUiTarget(target);
    await this.moduleTriggerScene(scene, allGroup, module);
    // Reached only once the device has been configured; if `moduleTriggerScene` rejects, the
    // target stays unconfirmed.
    module.confirmTarget();
  }

  /**
   * Acts on the module's first element alone, and unpublishes only if that element has a scene
   * client.
   */
  async moduleUnpublishSceneTrigger({ element }: DeviceModule): Promise<void> {
    // A number that stays has no effect without the publication.
    await new SettingWrites(this).setScenes([0], element);
    await this.silence(element, ModelId.mesh.SCENE_CLIENT);
  }
}
