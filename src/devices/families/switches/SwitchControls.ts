/*
 * Sets up the buttons of a switch, each of which owns two neighbouring elements. A chosen
 * behaviour is split in two: records describe the gestures to the device, and publications tell
 * each element whom to address with which model. Models that a behaviour doesn't need are
 * silenced, so an earlier choice doesn't linger. Setting writes are collected in one SettingWrites
 * per operation and confirmed at its end, which a failing step prevents.
 */
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { GroupTarget, HoldAction, SwitchBehaviour, TapAction } from '@/mesh/formats/moduleTarget';
import { ONCE, type PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { ButtonControls } from '../../parts/controls/ButtonControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { isSwitching } from '../../parts/controls/isSwitching';
import { recallPreset } from '../../parts/controls/recallPreset';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import {
  getSwitchConfigBufferForBehaviour,
  getSwitchConfigBufferForSceneBehaviour,
  SWITCH_BEHAVIOUR_DEFAULT_OFF,
} from './switchRecord';

const { GENERIC_LEVEL_CLIENT, GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/**
 * Also the distance between buttons: with the device at address 10, button 2 has elements 14 and
 * 15.
 */
export const ELEMENTS_OF_BUTTON = 2;

/**
 * A device with buttons. Each is a module of two elements: the first sends what a press and a hold do, the second
 * one the same after a short press before.
 */
export abstract class SwitchControls extends ButtonControls {
  override async bind(force: boolean): Promise<void> {
    // Without a battery, the health model is bound with true whatever force says. The buttons
    // themselves are bound by bindSwitch.
    if (this.device.battery) await this.device.battery.bind(force);
    else await this.device.models.bindHealthModel(true);
  }

  async bindSwitch(button = 0): Promise<void> {
    const first = this.device.deviceMeshAddress.asNumber + ELEMENTS_OF_BUTTON * button;
    this.device.logger.debug(`bind button ${button}`, first);
    const elements = [first, first + 1];
    for (const element of elements) {
      await this.device.models.bindElementApplicationKey(GENERIC_ON_OFF_CLIENT, element);
      await this.device.models.bindElementApplicationKey(GENERIC_LEVEL_CLIENT, element);
    }
    for (const model of [SCENE_CLIENT, Vendors.orvanta.KVO_PROPERTIES_SERVER]) {
      // The first element answers for both: if it lacks the model, the second isn't tried either.
      if (!this.device.hasModelAt(first, model)) continue;
      for (const element of elements) await this.device.models.bindElementApplicationKey(model, element);
    }
    this.device.logger.debug('did bind switch model!');
  }

  async moduleConfigureSwitchBehaviour(
    group: Group,
    module: DeviceModule,
    behaviour: SwitchBehaviour,
    options = ONCE,
  ): Promise<void> {
    const { tap, hold, tapTap, tapHold } = behaviour;
    const writes = new SettingWrites(this.device);
    // The records go first and the publications follow, all within the same set of writes.
    await this.writeRecords(module, getSwitchConfigBufferForBehaviour(behaviour), writes);
    await this.directElement(module.element, tap, hold, group, options, writes);
    // The second element gets the gestures that begin with a short press, so its tap is tapTap and
    // its hold is tapHold.
    await this.directElement(module.element + 1, tapTap, tapHold, group, options, writes);
    writes.confirm();
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    await this.moduleConfigureSwitchBehaviour(group, module, this.behaviourInGroup(target));
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
  }

  override async moduleTriggerScene(
    { sceneNumber }: Pick<Scene, 'sceneNumber'>,
    group: Group,
    module: DeviceModule,
  ): Promise<void> {
    const { element } = module;
    const writes = new SettingWrites(this.device);
    await this.writeRecords(module, getSwitchConfigBufferForSceneBehaviour(), writes);
    // Only the first element of the button gets the scene and publishes it.
    await writes.setScenes([sceneNumber], element);
    await this.device.models.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
    writes.confirm();
  }

  /** The whole switch controls a group, with whatever its buttons do. */
  override async joinGroup(
    { multicastAddress, multicastAddress2 }: Group,
    elementOffset = 0,
    options = ONCE,
  ): Promise<void> {
    // The offset counts elements, not buttons: the second button starts at 2.
    const first = this.device.deviceMeshAddress.asNumber + elementOffset;
    // Three of the four publications share the main address. Only the level client of the second
    // element uses multicastAddress2, so holding after a short press can control something other
    // than brightness alone does.
    const publications = [
      [GENERIC_ON_OFF_CLIENT, multicastAddress, first],
      [GENERIC_LEVEL_CLIENT, multicastAddress, first],
      [GENERIC_ON_OFF_CLIENT, multicastAddress, first + 1],
      [GENERIC_LEVEL_CLIENT, multicastAddress2, first + 1],
    ] as const;
    for (const [model, address, element] of publications) {
      await this.device.models.publishModelAsync(model, address.asNumber, element, options);
    }
  }

  override async leaveGroup(elementOffset = 0): Promise<void> {
    await this.unpublishAll(elementOffset);
  }

  async unpublishAll(elementOffset = 0): Promise<void> {
    const first = this.device.deviceMeshAddress.asNumber + elementOffset;
    // Covers one button only; others need a call with their own offset.
    for (const element of [first, first + 1]) {
      await this.silence(element, GENERIC_ON_OFF_CLIENT, SCENE_CLIENT, GENERIC_LEVEL_CLIENT);
    }
  }

  /** Chooses what all buttons do to a group. The device learns of it in the next configuration. */
  override quickSetup(groupId: string): void {
    this.device.logger.verbose('set quick setup for modules');
    this.quickSetupModules(this.modules, groupId);
  }

  /**
   * Behaviours are dealt out by position: default, off, bright preset, dimmed preset. The gestures
   * after a short press do nothing for the two presets.
   */
  quickSetupModules(modules: readonly DeviceModule[], groupId: string): void {
    const rest = { tapTap: { type: 'none' }, tapHold: { type: 'none' } } as const;
    const behaviours: SwitchBehaviour[] = [
      this.defaultBehaviour,
      SWITCH_BEHAVIOUR_DEFAULT_OFF,
      {
        tap: recallPreset(this.device.network.sceneStore, 'bright'),
        hold: { type: 'temperatureUp' },
        ...rest,
      },
      {
        tap: recallPreset(this.device.network.sceneStore, 'dimmed'),
        hold: { type: 'temperatureDown' },
        ...rest,
      },
    ];
    for (const [index, behaviour] of behaviours.entries()) {
      // A switch with two buttons gets just the first two behaviours, and modules after the fourth
      // keep what they had.
      modules[index]?.choose({ type: 'group', groupId, ...behaviour });
    }
  }

  protected override restoreInGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    const behaviour = this.behaviourInGroup(target);
    // Restoring uses the publish options of the module, where a fresh assignment falls back to
    // ONCE.
    return this.moduleConfigureSwitchBehaviour(group, module, behaviour, module.publishOptions);
  }

  private async writeRecords(
    { element }: DeviceModule,
    records: readonly (readonly number[])[],
    writes: SettingWrites,
  ): Promise<void> {
    for (const [index, record] of records.entries()) {
      // The position of a record selects its element: record 0 goes to the first element of the
      // button, record 1 to the next.
      await writes.set(KvoProperty.ids.SwitchMode, record, element + index);
    }
  }

  /** Tells an element to whom it sends what its gestures do. */
  private async directElement(
    element: number,
    tap: TapAction,
    hold: HoldAction,
    group: Group,
    options: PublicationOptions,
    writes: SettingWrites,
  ): Promise<void> {
    // Both switching and scenes go to the main address of the group. For each model the element
    // either publishes or is silenced, so changing a tap from a scene to switching also ends the
    // recall.
    const address = group.multicastAddress.asNumber;
    // A hold switches through the same model as a press.
    if (isSwitching(tap) || isSwitching(hold)) {
      await this.device.models.publishModelAsync(GENERIC_ON_OFF_CLIENT, address, element);
    } else await this.silence(element, GENERIC_ON_OFF_CLIENT);

    if (tap.type === 'presetScene') {
      await this.device.models.publishModelAsync(SCENE_CLIENT, address, element);
      await writes.setScenes([tap.sceneNumber], element);
    } else await this.silence(element, SCENE_CLIENT);

    // The hold is handled apart, and it alone receives the publication options.
    await this.directHold(element, hold, group, options);
  }
}
