import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { isLightingPadSensorType, isSensorType } from '@/catalogue/typePredicates';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { ControlDeviceWithSceneTrigger } from '../../model/ControlDeviceWithSceneTrigger';
import type { DeviceModule } from '../../model/modules/DeviceModule';
import { SettingWrites } from '../../model/modules/SettingWrites';

const { GENERIC_LEVEL_CLIENT, GENERIC_ON_OFF_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** Other inputs switch and dim. */
const ownClients: { readonly [type in DeviceType]?: ModelId } = {
  'io.mirelo.tandrel.motionsensor': GENERIC_ON_OFF_CLIENT,
  'com.orvanta.switch': GENERIC_ON_OFF_CLIENT,
  'com.orvanta.switch.v0': GENERIC_ON_OFF_CLIENT,
  'com.orvanta.motion': GENERIC_ON_OFF_CLIENT,
  'de.rozize.leggera.slider': GENERIC_LEVEL_CLIENT,
};

/** One input, such as a button or a motion detector that is wired to a box. */
export class Sensor extends ControlDeviceWithSceneTrigger {
  override get elementCount(): number {
    return 1;
  }

  get module() {
    return this.modules[0];
  }

  override async bindModels(force = false): Promise<this> {
    if (!force && this.isModelKeyBound) return this;
    const address = this.deviceMeshAddress.asNumber;
    for (const model of this.clients) await this.mesh.bindElementApplicationKey(model, address);
    for (const model of [SCENE_CLIENT, Vendors.orvanta.KVO_PROPERTIES_SERVER]) {
      if (this.hasModelAt(address, model)) await this.mesh.bindElementApplicationKey(model, address);
    }
    this.note({ isModelKeyBound: true });
    return this;
  }

  protected get clients(): readonly ModelId[] {
    const own = ownClients[this.type as DeviceType];
    return own ? [own] : [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT];
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    // An input that still had a scene to recall would do that instead of switching the group.
    await this.silence(module.element, SCENE_CLIENT);
    await this.place.addToGroup(group, module.elementModuleOffset, module.publishOptions);
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group): Promise<void> {
    await this.place.removeFromGroup(group, module.elementModuleOffset);
  }

  override async moduleTriggerScene(
    { sceneNumber }: Scene,
    group: Group,
    { element }: DeviceModule,
  ): Promise<void> {
    this.logger.debug(`trigger scene: ${sceneNumber}`);
    await this.place.addToGroup(group);
    const writes = new SettingWrites(this);
    await writes.setScenes([sceneNumber], element);
    await this.mesh.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
    writes.confirm();
  }

  /** The input also switched and dimmed whom it recalled the scene for. */
  override async moduleUnpublishSceneTrigger(module: DeviceModule): Promise<void> {
    await super.moduleUnpublishSceneTrigger(module);
    await this.mesh.unpublishModels(module.elementModuleOffset);
  }
}

/** The sensor of a lighting pad. It acts on the pad's own lamp until something else is chosen. */
export class LightingPadSensor extends Sensor {
  protected override get clients(): readonly ModelId[] {
    return [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_CTL_CLIENT];
  }
}

export const isSensor = (device: { type: string }): device is Sensor => isSensorType(device.type);
export const isLightingPadSensor = (device: { type: string }): device is LightingPadSensor =>
  isLightingPadSensorType(device.type);
