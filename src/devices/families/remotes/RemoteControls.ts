import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { Group } from '@/network/groups/Group';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import type { SceneIdList } from '../../parts/controls/ModuleModel';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { priorityOf, WheelControls } from './WheelControls';

const { SCENE_CLIENT } = ModelId.mesh;

export const ELEMENTS_OF_CHANNEL = 4;
const NO_SCENES: SceneIdList = [0, 0, 0, 0];
/** Seconds. */
const ATTENTION = { restoring: 180, restored: 5 };

/** A remote control. Each channel is a module with a wheel for one group, and with buttons that recall scenes. */
export class RemoteControls extends WheelControls {
  /** On a channel: button A is on its first element, and so on. */
  protected readonly sceneButtonCount: number = 3;

  override elementOffsetOf(channel: number): number {
    return channel * ELEMENTS_OF_CHANNEL;
  }

  getSceneButtonElementAddresses(base = this.device.deviceMeshAddress.asNumber): number[] {
    return Array.from({ length: this.sceneButtonCount }, (_, button) => base + button);
  }

  protected override async bindOwnModels(): Promise<void> {
    for (const { elementModuleOffset: offset } of this.modules) {
      const base = this.device.deviceMeshAddress.asNumber + offset;
      for (const element of this.getSceneButtonElementAddresses(base)) {
        await this.device.models.bindElementApplicationKey(SCENE_CLIENT, element);
      }
      await this.bindControlWheel(offset);
      await this.device.models.bindElementApplicationKey(Vendors.orvanta.KVO_PROPERTIES_SERVER, base);
    }
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    const { element, elementModuleOffset, publishOptions, target } = module;
    const writes = new SettingWrites(this.device);
    await this.publishControlWheelToGroup(
      group,
      writes,
      publishOptions,
      elementModuleOffset,
      priorityOf(target),
    );
    await writes.set(KvoProperty.ids.SceneStoreEnabled, [0], element);
    const { allGroup } = this.device.place.groupStore;
    if (allGroup) {
      const presets = this.device.network.sceneStore.presetScenes.map(({ sceneNumber }) => sceneNumber);
      const [a = 0, b = 0, c = 0, d = 0] = module.sceneIdList ?? presets;
      await this.configureSceneButtons(group, allGroup, module, [a, b, c, d], writes);
      module.update({ sceneIdList: [a, b, c, d] });
    } else this.device.logger.error(`all Group does not exist ${group.name}!`);
    writes.confirm();
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
    const { allGroup } = this.device.place.groupStore;
    if (!allGroup) {
      this.device.logger.error('the network has no group of all devices');
      return;
    }
    const writes = new SettingWrites(this.device);
    await this.configureSceneButtons(group ?? allGroup, allGroup, module, NO_SCENES, writes);
    writes.confirm();
    module.update({ sceneIdList: null });
  }

  override async leaveGroup(offset = 0): Promise<void> {
    await this.unpublishControlWheelFromGroup(offset);
  }

  override async restore(former: KvoDeviceJson): Promise<void> {
    await this.device.reach.tryAttention(ATTENTION.restoring);
    try {
      await super.restore(former);
    } finally {
      await this.device.reach.tryAttention(ATTENTION.restored);
    }
  }

  /** A light preset is recalled in the chosen group alone, any other scene wherever it has members. */
  private async configureSceneButtons(
    group: Group,
    allGroup: Group,
    { element: base, publishOptions }: DeviceModule,
    scenes: SceneIdList,
    writes: SettingWrites,
  ): Promise<void> {
    const presets = new Set(
      this.device.network.sceneStore.presetScenes.map(({ sceneNumber }) => sceneNumber),
    );
    const buttons = this.getSceneButtonElementAddresses(base);
    await writes.setScenes(scenes.slice(0, buttons.length), base);
    for (const [button, element] of buttons.entries()) {
      const { multicastAddress } = presets.has(scenes[button]!) ? group : allGroup;
      await this.device.models.publishModelAsync(
        SCENE_CLIENT,
        multicastAddress.asNumber,
        element,
        publishOptions,
      );
    }
  }
}

export class EcoRemoteControls extends RemoteControls {
  protected override readonly sceneButtonCount = 4;
}
