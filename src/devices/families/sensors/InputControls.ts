import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { DeviceControls } from '../../parts/controls/DeviceControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';

const { GENERIC_LEVEL_CLIENT, GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** One input, such as a button or a motion detector that is wired to a box. */
export class InputControls extends DeviceControls {
  override readonly switchesWhatIsLit = true;

  override async bind(force: boolean): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    const address = this.device.deviceMeshAddress.asNumber;
    const { clients } = this.device.vendorInfo;
    const models = clients?.map((id) => ModelId.fromNumber(id)) ?? [
      GENERIC_ON_OFF_CLIENT,
      GENERIC_LEVEL_CLIENT,
    ];
    for (const model of models) await this.device.models.bindElementApplicationKey(model, address);
    for (const model of [SCENE_CLIENT, Vendors.orvanta.KVO_PROPERTIES_SERVER]) {
      if (this.device.hasModelAt(address, model))
        await this.device.models.bindElementApplicationKey(model, address);
    }
    this.device.note({ isModelKeyBound: true });
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    // An input that still had a scene to recall would do that instead of switching the group.
    await this.moduleUnpublishSceneTrigger(module);
    await this.device.membership.addToGroup(group, module.elementModuleOffset, module.publishOptions);
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
  }

  /** One that otherwise dims alone would go on switching the lamps of its scene. */
  override async moduleUnpublishSceneTrigger({ element }: DeviceModule): Promise<void> {
    await this.silence(element, SCENE_CLIENT, GENERIC_ON_OFF_CLIENT);
  }

  override async moduleTriggerScene(scene: Scene, group: Group, { element }: DeviceModule): Promise<void> {
    const { sceneNumber } = scene;
    this.device.logger.debug(`trigger scene: ${sceneNumber}`);
    await this.switchWhatIsLit(scene, element);
    // Who holds a button that recalls a scene would dim its former group.
    await this.silence(element, GENERIC_LEVEL_CLIENT);
    const writes = new SettingWrites(this.device);
    await writes.setScenes([sceneNumber], element);
    await this.device.models.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
    writes.confirm();
  }
}
