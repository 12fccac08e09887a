/*
 * Turns a device type's model lists into mesh requests that point models at a group's addresses,
 * or take them off again. Joining first collects its requests as Effects, which do nothing until
 * they are run; the promise variant runs them, unless the device brings its own way to join.
 * Leaving and toggling send their requests directly, one awaited after the other. Joining and
 * leaving work out the listening models through the same helper, so both address the same elements
 * as long as type, group and offset are the same.
 */
import { Effect } from 'effect';
import { actionBound, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { isLightingPadSensorType } from '@/catalogue/typePredicates';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshPublishError, MeshSubscriptionError } from '@/core/services/meshErrors';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import type { Device } from '../../model/Device';
import { DevicePart } from '../DevicePart';

const { GENERIC_ON_OFF_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/**
 * Joins and leaves groups and rooms. A device is a member when the right models of it listen to the group's four
 * addresses; a switch or sensor when its models talk to them. Whatever the device refuses ends the operation.
 * The element offset names a module of a device; 0 is the device itself.
 */
export abstract class GroupMember extends DevicePart {
  constructor(device: Device) {
    super(device);
    // Binding lets the method be handed over as a callback without losing its device.
    makeObservable(this, { onToggleGroup: actionBound });
  }

  /** What has been set up before a failure stays. */
  addToGroup(
    group: GroupMembership,
    elementOffset = 0,
    options = ONCE,
  ): Effect.Effect<void, MeshPublishError | MeshSubscriptionError> {
    // Nothing is sent while this list is filled: each entry holds a function that is called only
    // when its turn comes.
    const steps: Effect.Effect<void, MeshPublishError | MeshSubscriptionError>[] = [];
    const publish = (work: () => Promise<unknown>) =>
      steps.push(this.attempt(work, () => new MeshPublishError()));

    if (vendorUtils.isSensor(this.device.type) || this.device.network.shouldAllPublishStatusToGroups) {
      // All models published here form a single step, so a refusal halfway skips the remaining
      // ones and counts as one publish failure.
      publish(() => this.publishToGroup(group, elementOffset, group.multicastAddress.asNumber, options));
    }
    // The list is worked out as soon as the method is called, so a missing model is logged even if
    // the returned Effect is never run.
    for (const { modelId, groupAddress, element } of this.subscriptionsOn(group, elementOffset)) {
      steps.push(
        this.attempt(
          () => this.device.mesh.subscribeModelAsync(modelId, groupAddress, element),
          () => new MeshSubscriptionError(),
        ),
      );
    }
    // A second group of models publishes from the element after the module's first: a device at
    // 100 with offset 0 uses 101, with offset 1 it uses 102.
    const secondElement = this.device.deviceMeshAddress.asNumber + elementOffset + 1;
    for (const model of vendorUtils.publishModelsSecondGroup(this.device.type)) {
      const modelId = ModelId.fromNumber(model);
      const target = this.secondGroupAddress(group, modelId);
      publish(() => this.device.mesh.publishModelAsync(modelId, target, secondElement, options));
    }
    // Effects run one after another here, in the order they were pushed, and the first failure
    // keeps the later ones from starting.
    return Effect.all(steps, { discard: true });
  }

  async addToGroupAsync(group: GroupMembership, elementOffset = 0, options = ONCE): Promise<void> {
    // A device with its own way to join skips the steps above, and with them their two kinds of
    // failure.
    if (this.device.joinGroup) await this.device.joinGroup(group, elementOffset, options);
    else await runPromiseSafe(this.addToGroup(group, elementOffset, options));
  }

  /** The device tells the group what it does. */
  async publishToGroup(
    group: GroupMembership,
    elementOffset = 0,
    address: number | null = group.multicastAddress.asNumber,
    options = ONCE,
  ): Promise<void> {
    const base = this.device.deviceMeshAddress.asNumber + elementOffset;
    for (const model of vendorUtils.publishModels(this.device.type) ?? []) {
      const tellsTemperature =
        isLightingPadSensorType(this.device.type) && model === LIGHT_CTL_CLIENT.asNumber;
      // The address argument doesn't reach the temperature model of a lighting pad sensor. With
      // null, that model still publishes to the second address while the others are left out.
      const target = tellsTemperature ? group.multicastAddress2.asNumber : address;
      if (target !== null) {
        await this.device.mesh.publishModelAsync(ModelId.fromNumber(model), target, base, options);
      }
    }
  }

  async removeFromGroup(group: GroupMembership, elementOffset: number): Promise<void> {
    if (this.device.leaveGroup) return this.device.leaveGroup(group, elementOffset);
    await this.device.mesh.unpublishModels(elementOffset);
    const base = this.device.deviceMeshAddress.asNumber + elementOffset;
    const recallsScenes = deviceFormatter.deviceTypeSupportsSceneControl(
      this.device.type,
      this.device.firmwareVersion,
    );
    if (recallsScenes && this.device.hasModelAt(base, SCENE_CLIENT)) {
      await this.device.mesh.unpublishModelAsync(SCENE_CLIENT, base);
    }
    // These requests aren't wrapped as in joining: the first that rejects ends the loop with its
    // own error, and what was undone before stays undone.
    for (const { modelId, groupAddress, element } of this.subscriptionsOn(group, elementOffset)) {
      await this.device.mesh.unsubscribeModelAsync(modelId, groupAddress, element);
    }
  }

  /** Switches on or off that the device tells the group what it does. */
  async onToggleGroup(
    group: GroupMembership,
    elementOffset = 0,
    address: number | null = group.multicastAddress.asNumber,
    options = ONCE,
  ): Promise<void> {
    // The flag belongs to the group, so a toggle for another of its devices is turned away too. No
    // await stands between test and set, so two quick presses can't both pass.
    if (group.uiIsPublishingToDevice) return;
    group.setIsPublishingToDevice(true);
    try {
      if (this.device.publish) await this.device.mesh.unpublishModels(0);
      else await this.publishToGroup(group, elementOffset, address, options);
    } finally {
      // Resets the flag after a refusal as well; otherwise each later toggle would return at once.
      group.setIsPublishingToDevice(false);
    }
  }

  /** Devices of a type differ: one that lacks a model joins, and leaves, with the others. */
  private subscriptionsOn(group: GroupMembership, moduleOffset: number) {
    const base = this.device.deviceMeshAddress.asNumber + moduleOffset;
    return this.device
      .groupSubscriptions(group)
      .map((subscription) => ({ ...subscription, element: base + subscription.elementOffset }))
      .filter(({ modelId, element }) => {
        // The search only decides whether the entry stays. The element handed on is the computed
        // start: base 100 and offset 2 give 102, even if the model is found further on.
        const isThere = this.device.findNextElementForModel(modelId, element) !== undefined;
        if (!isThere) this.device.logger.error(`has no ${modelId.description()} for its groups`);
        return isThere;
      });
  }

  private secondGroupAddress(group: GroupMembership, modelId: ModelId): number {
    const switchesAll =
      vendorUtils.getSwitchBehaviour(this.device.type) === 'modern' &&
      modelId.asNumber === GENERIC_ON_OFF_CLIENT.asNumber;
    // Only the on/off client of a "modern" switch gets the group's first address; other models of
    // the second element get the second one.
    return (switchesAll ? group.multicastAddress : group.multicastAddress2).asNumber;
  }

  private attempt<Failure>(
    work: () => Promise<unknown>,
    failure: () => Failure,
  ): Effect.Effect<void, Failure> {
    return Effect.asVoid(
      Effect.tryPromise({
        try: work,
        // The original error ends up in the log alone; whoever runs the Effect sees just the kind
        // of failure.
        catch: (error) => {
          this.device.logger.error('could not join the group', error);
          return failure();
        },
      }),
    );
  }
}
