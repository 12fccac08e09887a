/*
 * Sets and clears where a device's models publish and which groups they subscribe to. Publishing,
 * unpublishing, subscribing and unsubscribing each hand their exchange to setUp, which looks the
 * model up, runs the exchange and logs a failure before passing it on. unpublishModels goes
 * through the catalogue's models for the device type one after the other, so a refusal ends the
 * run and leaves the later models as they are.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { portTypes } from '@/catalogue/portTypes';
import { isFurnitureSwitchType, isLightingPadType, isRemoteEcoType } from '@/catalogue/typePredicates';
import { vendorUtils } from '@/catalogue/vendorUtils';
import type { MeshDbModel, PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import { DeviceKeyBindings } from './DeviceKeyBindings';

const { GENERIC_LEVEL_CLIENT } = ModelId.mesh;

/** To whom the models of a device talk, and to whom they listen. A refusal of the device rejects. */
export abstract class DeviceAddressing extends DeviceKeyBindings {
  /**
   * Fulfils the abstract method of DeviceKeyBindings, whose bindTimeModels calls it for the time
   * server.
   */
  override publishModelAsync(
    modelId: ModelId,
    publishAddress: number,
    elementAddress: number,
    options?: PublicationOptions,
  ) {
    return this.setUp('publish', modelId, elementAddress, (model) =>
      model.meshPublishModelAsync(publishAddress, options),
    );
  }

  unpublishModelAsync(modelId: ModelId, elementAddress: number) {
    return this.setUp('unpublish', modelId, elementAddress, (model) => model.meshUnpublishModelAsync());
  }

  /**
   * A model that isn't found counts as not published: nothing is sent and nothing rejects, whereas
   * unpublishModelAsync would throw for it.
   */
  async unpublishModelIfPublishedAsync(modelId: ModelId, elementAddress: number): Promise<void> {
    if (this.findModelFrom(modelId, elementAddress)?.publish)
      await this.unpublishModelAsync(modelId, elementAddress);
  }

  subscribeModelAsync(modelId: ModelId, groupAddress: number, elementAddress: number) {
    return this.setUp('subscribe', modelId, elementAddress, (model) =>
      model.meshSubscribeModelAsync(groupAddress),
    );
  }

  async unsubscribeModelAsync(modelId: ModelId, groupAddress: number, elementAddress: number): Promise<void> {
    await this.setUp('unsubscribe', modelId, elementAddress, (model) =>
      model.meshUnsubscribeModelAsync(groupAddress),
    );
  }

  /** The device, or the module of it at an element offset, stops talking to others. */
  async unpublishModels(elementOffset = 0): Promise<void> {
    const base = this.device.deviceMeshAddress.asNumber + elementOffset;
    const type = isLightingPadType(this.device.type) ? portTypes.padSensor : this.device.type;
    // A type that the catalogue doesn't know talks to nobody, and may leave its groups like any other.
    for (const model of vendorUtils.publishModels(type) ?? [])
      await this.unpublishModelIfPublishedAsync(ModelId.fromNumber(model), base);

    // With a base of 16 the searches start at elements 17, 18 and 19. These types have no second
    // group to clear, hence the return.
    if (isRemoteEcoType(this.device.type) || isFurnitureSwitchType(this.device.type)) {
      for (const offset of [1, 2, 3])
        await this.unpublishModelIfPublishedAsync(GENERIC_LEVEL_CLIENT, base + offset);
      return;
    }
    for (const model of vendorUtils.publishModelsSecondGroup(type))
      await this.unpublishModelIfPublishedAsync(ModelId.fromNumber(model), base + 1);
  }

  private async setUp<Status>(
    step: string,
    modelId: ModelId,
    elementAddress: number,
    exchange: (model: MeshDbModel) => Promise<Status>,
  ): Promise<Status> {
    try {
      // Without the await, a rejected exchange would leave the try unseen and unlogged. The lookup
      // stands inside as well, so that a lacking model is logged with the step that needed it.
      return await exchange(this.modelFrom(modelId, elementAddress));
    } catch (error) {
      this.device.logger.error(`could not ${step} model ${modelId} at element ${elementAddress}`, error);
      throw error;
    }
  }
}
