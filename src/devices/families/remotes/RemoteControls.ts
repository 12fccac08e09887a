/*
 * Sets up remotes channel by channel: the wheel publishes to a group, and each scene button
 * publishes a recall from its own element. Adding, restoring and changing buttons first settle a
 * list of four scene numbers, then write it, and store it on the module only after the writes are
 * confirmed. That stored list is the starting point for the next change, so it has to follow what
 * the remote holds.
 */
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { GroupTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { NO_SCENES, type SceneIdList } from '../../parts/controls/sceneChoice';
import { priorityOf, WheelControls } from './WheelControls';

const { SCENE_CLIENT } = ModelId.mesh;

export const ELEMENTS_OF_CHANNEL = 4;
/** Seconds. */
const ATTENTION = { restoring: 180, restored: 5 };

/** A remote control. Each channel is a module with a wheel for one group, and with buttons that recall scenes. */
export class RemoteControls extends WheelControls {
  /** On a channel: button A is on its first element, and so on. */
  protected readonly sceneButtonCount: number = 3;

  /**
   * Channel 2, for example, starts at offset 2 * 4 = 8.
   */
  override elementOffsetOf(channel: number): number {
    return channel * ELEMENTS_OF_CHANNEL;
  }

  /**
   * One address per button, counted from the base: with three buttons, base 32 gives 32, 33 and
   * 34.
   */
  getSceneButtonElementAddresses(base = this.device.deviceMeshAddress.asNumber): number[] {
    return Array.from({ length: this.sceneButtonCount }, (_, button) => base + button);
  }

  protected override async bindOwnModels(): Promise<void> {
    // Scene clients are bound on every button element, the property server only on the first
    // element of the channel.
    for (const { elementModuleOffset: offset } of this.modules) {
      const base = this.device.deviceMeshAddress.asNumber + offset;
      for (const element of this.getSceneButtonElementAddresses(base)) {
        await this.device.models.bindElementApplicationKey(SCENE_CLIENT, element);
      }
      await this.bindControlWheel(offset);
      await this.device.models.bindElementApplicationKey(Vendors.orvanta.KVO_PROPERTIES_SERVER, base);
    }
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    // Must come before wantedScenes, which builds on the list that this refreshes. A module
    // without a list skips the reading and starts from the presets.
    if (module.sceneIdList) await this.readButtons(module);
    await this.connect(group, module, target, this.wantedScenes(module));
  }

  /** Whatever the remote recalls by now, it is to recall what it did before. */
  protected override async restoreInGroup(
    group: Group,
    module: DeviceModule,
    target: GroupTarget,
  ): Promise<void> {
    await this.connect(group, module, target, module.sceneIdList ?? this.presetsOnButtons);
  }

  private async connect(
    group: Group,
    module: DeviceModule,
    target: GroupTarget,
    scenes: SceneIdList,
  ): Promise<void> {
    const { element, elementModuleOffset, publishOptions } = module;
    const writes = new SettingWrites(this.device);
    await this.publishControlWheelToGroup(
      group,
      writes,
      publishOptions,
      elementModuleOffset,
      priorityOf(target),
    );
    await writes.set(KvoProperty.ids.SceneStoreEnabled, [0], element);
    await this.configureSceneButtons(group, module, scenes, writes);
    writes.confirm();
    // A write that throws ends the method earlier, so the module then keeps its former list.
    module.update({ sceneIdList: scenes });
  }

  override async moduleChangeButtons(group: Group, module: DeviceModule): Promise<void> {
    await this.readButtons(module);
    const { sceneChoice } = module;
    const scenes = this.wantedScenes(module);
    const writes = new SettingWrites(this.device);
    // Buttons without a number in the choice keep their publication, though the scene list is
    // written for all of them.
    const isNew = (button: number) => typeof sceneChoice?.[button] === 'number';
    await this.configureSceneButtons(group, module, scenes, writes, isNew);
    writes.confirm();
    module.update({ sceneIdList: scenes });
  }

  /** Another phone may have given them other scenes. */
  private async readButtons(module: DeviceModule): Promise<void> {
    const known = module.sceneIdList ?? NO_SCENES;
    try {
      const told = await this.device.mesh.getSceneIds(module.element);
      // Positions that the remote does not report keep their known number: with 5, 6, 7, 8 known
      // and 1, 2, 3 told, the result is 1, 2, 3, 8.
      const [a, b, c, d] = known.map((number, button) => told[button] ?? number);
      module.update({ sceneIdList: [a!, b!, c!, d!] });
    } catch (error) {
      // A remote that does not answer is no obstacle: the list known so far is used.
      this.device.logger.warn('the remote keeps its scenes to itself', error);
    }
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    // The wheel leaves the group first; afterwards the buttons lose their scenes.
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
    const writes = new SettingWrites(this.device);
    await this.configureSceneButtons(group, module, NO_SCENES, writes);
    writes.confirm();
    // With null here, the next adding starts from the presets again.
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
      // Runs after a failure too, and replaces the long attention of 180 seconds by a short one.
      await this.device.reach.tryAttention(ATTENTION.restored);
    }
  }

  /**
   * Merges button by button, a choice winning over what is there: a list of 1, 2, 3, 4 with a
   * choice of 9 for the second button alone gives 1, 9, 3, 4. Since only null and undefined fall
   * through, a chosen 0 counts.
   */
  private wantedScenes({ sceneIdList, sceneChoice = [] }: DeviceModule): SceneIdList {
    const [a, b, c, d] = sceneIdList ?? this.presetsOnButtons;
    return [sceneChoice[0] ?? a, sceneChoice[1] ?? b, sceneChoice[2] ?? c, sceneChoice[3] ?? d];
  }

  /** As long as nobody has chosen anything else. */
  private get presetsOnButtons(): SceneIdList {
    // Fewer than four presets are filled up with 0, and any beyond the fourth are left out.
    const [a = 0, b = 0, c = 0, d = 0] = this.presetNumbers;
    return [a, b, c, d];
  }

  private get presetNumbers(): number[] {
    return this.device.network.sceneStore.presetScenes.map(({ sceneNumber }) => sceneNumber);
  }

  /** A light preset is recalled in the chosen group alone, any other scene wherever it has members. */
  private async configureSceneButtons(
    group: Group | null,
    { element: base, publishOptions }: DeviceModule,
    scenes: SceneIdList,
    writes: SettingWrites,
    isNew: (button: number) => boolean = () => true,
  ): Promise<void> {
    const { allGroup } = this.device.place.groupStore;
    if (!allGroup) {
      this.device.logger.error('the network has no group of all devices');
      return;
    }
    const buttons = this.getSceneButtonElementAddresses(base);
    // The list holds four numbers, but a remote with three buttons gets only the first three.
    await writes.setScenes(scenes.slice(0, buttons.length), base);
    for (const [button, element] of buttons.entries()) {
      if (!isNew(button)) continue;
      // With presets 1 to 4 and a group at hand, scene 2 goes to that group and scene 9 to the
      // group of all devices. Without a group, presets go to all devices as well.
      const { multicastAddress } = (this.presetNumbers.includes(scenes[button]!) && group) || allGroup;
      await this.device.models.publishModelAsync(
        SCENE_CLIENT,
        multicastAddress.asNumber,
        element,
        publishOptions,
      );
    }
  }
}

/**
 * Fills all four elements of a channel with buttons. The field is set after the base constructor
 * has run, so code in that constructor would not yet see the 4.
 */
export class EcoRemoteControls extends RemoteControls {
  protected override readonly sceneButtonCount = 4;
}
