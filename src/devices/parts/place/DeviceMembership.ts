import { actionBound, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import {
  deviceTypeSupportsSceneControl,
  getSwitchBehaviour,
  isLightingPadSensorType,
  isNoActuator,
  publishModels,
  publishModelsSecondGroup,
} from '@/catalogue/deviceTypes';
import { MeshPublishError, MeshSubscriptionError } from '@/core/services/meshErrors';
import { encodeAddress } from '@/mesh/formats/addressText';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../../model/Device';
import { DevicePart } from '../DevicePart';

const { GENERIC_ON_OFF_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/**
 * Joins and leaves groups and rooms. A device is a member when the right models of it listen to the group's four
 * addresses; a switch or sensor when its models talk to them. Whatever the device refuses ends the operation.
 * The element offset names a module of a device; 0 is the device itself.
 */
export class DeviceMembership extends DevicePart {
  constructor(device: Device) {
    super(device);
    makeObservable(this, { onToggleGroup: actionBound });
  }

  /** What has been set up before a failure stays. */
  async addToGroup(group: Group, elementOffset = 0, options = ONCE): Promise<void> {
    const { device } = this;
    if (device.controls?.joinGroup) return device.controls.joinGroup(group, elementOffset, options);

    if (isNoActuator(device.type) || device.network.settings.shouldAllPublishStatusToGroups) {
      await this.attempt(MeshPublishError, () =>
        this.publishToGroup(group, elementOffset, group.multicastAddress.asNumber, options),
      );
    }
    for (const { modelId, groupAddress, element } of this.subscriptionsOn(group, elementOffset)) {
      await this.attempt(MeshSubscriptionError, () =>
        device.models.subscribeModelAsync(modelId, groupAddress, element),
      );
    }
    const secondElement = device.deviceMeshAddress.asNumber + elementOffset + 1;
    for (const model of publishModelsSecondGroup(device.type)) {
      const modelId = ModelId.fromNumber(model);
      const target = this.secondGroupAddress(group, modelId);
      await this.attempt(MeshPublishError, () =>
        device.models.publishModelAsync(modelId, target, secondElement, options),
      );
    }
  }

  /** The device tells the group what it does. */
  async publishToGroup(
    group: Group,
    elementOffset = 0,
    address: number | null = group.multicastAddress.asNumber,
    options = ONCE,
  ): Promise<void> {
    const base = this.device.deviceMeshAddress.asNumber + elementOffset;
    for (const model of publishModels(this.device.type)) {
      const tellsTemperature =
        isLightingPadSensorType(this.device.type) && model === LIGHT_CTL_CLIENT.asNumber;
      const target = tellsTemperature ? group.multicastAddress2.asNumber : address;
      if (target !== null) {
        await this.device.models.publishModelAsync(ModelId.fromNumber(model), target, base, options);
      }
    }
  }

  /** Without a group: from one that has been deleted. */
  async removeFromGroup(group: Group | null, elementOffset: number): Promise<void> {
    const { controls } = this.device;
    if (controls?.leaveGroup) return controls.leaveGroup(elementOffset);
    await this.device.models.unpublishModels(elementOffset);
    const base = this.device.deviceMeshAddress.asNumber + elementOffset;
    const recallsScenes = deviceTypeSupportsSceneControl(this.device.type, this.device.firmwareVersion);
    if (recallsScenes && this.device.hasModelAt(base, SCENE_CLIENT)) {
      await this.device.models.unpublishModelAsync(SCENE_CLIENT, base);
    }
    for (const { modelId, groupAddress, element } of group
      ? this.subscriptionsOn(group, elementOffset)
      : []) {
      await this.device.models.unsubscribeModelAsync(modelId, groupAddress, element);
    }
  }

  /** Before a group is given up that the device hasn't left: it may listen to it without having confirmed that. */
  async noteGroup(group: Group): Promise<void> {
    for (const { modelId, groupAddress, element } of this.subscriptionsOn(group, 0)) {
      const model = this.device.findNextElementForModel(modelId, element)?.getModel(modelId);
      await model?.handleSubscriptionAdded(encodeAddress(groupAddress));
    }
  }

  /** Switches on or off that the device tells the group what it does. */
  async onToggleGroup(
    group: Group,
    elementOffset = 0,
    address: number | null = group.multicastAddress.asNumber,
    options = ONCE,
  ): Promise<void> {
    if (group.members.uiIsPublishingToDevice) return;
    group.members.setIsPublishingToDevice(true);
    try {
      if (this.device.place.publish) await this.device.models.unpublishModels(0);
      else await this.publishToGroup(group, elementOffset, address, options);
    } finally {
      group.members.setIsPublishingToDevice(false);
    }
  }

  /** Devices of a type differ: one that lacks a model joins, and leaves, with the others. */
  private subscriptionsOn(group: Group, moduleOffset: number) {
    const base = this.device.deviceMeshAddress.asNumber + moduleOffset;
    return this.device
      .groupSubscriptions(group)
      .map((subscription) => ({ ...subscription, element: base + subscription.elementOffset }))
      .filter(({ modelId, element }) => {
        const isThere = this.device.findNextElementForModel(modelId, element) !== undefined;
        if (!isThere) this.device.logger.error(`has no ${modelId.description()} for its groups`);
        return isThere;
      });
  }

  private secondGroupAddress(group: Group, modelId: ModelId): number {
    const switchesAll =
      getSwitchBehaviour(this.device.type) === 'modern' &&
      modelId.asNumber === GENERIC_ON_OFF_CLIENT.asNumber;
    return (switchesAll ? group.multicastAddress : group.multicastAddress2).asNumber;
  }

  private async attempt(
    Failure: new (args: { cause: unknown }) => Error,
    step: () => Promise<unknown>,
  ): Promise<void> {
    try {
      await step();
    } catch (error) {
      this.device.logger.error('could not join the group', error);
      throw new Failure({ cause: error });
    }
  }
}
