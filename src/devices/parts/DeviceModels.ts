import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import {
  isFurnitureSwitchType,
  isLightingPadType,
  isPreconfiguredWithOwnModels,
  isRemoteEcoType,
  publishModels,
  publishModelsSecondGroup,
} from '@/catalogue/deviceTypes';
import { portTypes } from '@/catalogue/portTypes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import { type MeshDbModel, ONCE, type PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import { DevicePart } from './DevicePart';

const {
  GENERIC_LEVEL_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  SCENE_CLIENT,
  GENERIC_USER_PROPERTY_SERVER,
  HEALTH_SERVER,
  LIGHT_CTL_SETUP_SERVER,
  LIGHT_HSL_SETUP_SERVER,
  LIGHT_LIGHTNESS_SETUP_SERVER,
  SCENE_SERVER,
  SCENE_SETUP_SERVER,
  TIME_CLIENT,
  TIME_SERVER,
  TIME_SETUP_SERVER,
} = ModelId.mesh;

const ALL_NODES = 0xffff;
/** Keeps the clock and hands the time on to its neighbours. */
const TIME_RELAY = 2;

/**
 * The models of a device: they answer to the network's application key, talk to addresses, and listen to others. Each
 * step is done when the device has confirmed it, and rejects when the device refuses, doesn't answer or lacks the model.
 */
export class DeviceModels extends DevicePart {
  /** Binds the model on the first element from the given one on that has it; `force`: also when it is bound. */
  async bindElementApplicationKey(modelId: ModelId, elementAddress: number, force = false): Promise<void> {
    const model = this.modelFrom(modelId, elementAddress);
    await runPromiseSafe(force ? model.meshBindModel() : model.bindIfUnbound());
  }

  private modelFrom(modelId: ModelId, elementAddress: number): MeshDbModel {
    const model = this.findModelFrom(modelId, elementAddress);
    if (model) return model;
    this.device.logger.error(`could not find model ${modelId} at element ${elementAddress}`);
    throw new MeshElementNotFoundError();
  }

  private findModelFrom(modelId: ModelId, elementAddress: number): MeshDbModel | undefined {
    return this.device.findNextElementForModel(modelId, elementAddress)?.getModel(modelId);
  }

  async bindSetupServer(): Promise<void> {
    const server = this.device.isHsl
      ? LIGHT_HSL_SETUP_SERVER
      : this.device.isCtl
        ? LIGHT_CTL_SETUP_SERVER
        : this.device.isLightness && LIGHT_LIGHTNESS_SETUP_SERVER;
    if (server) await this.bindOwn(server);
  }

  bindPresharedKey(): Promise<void> {
    return this.bindOnNode(Vendors.orvanta.PRE_SHARED_KEY_SERVER);
  }

  bindBootloader(): Promise<void> {
    return this.bindOnNode(Vendors.orvanta.BOOTLOADER_SERVER);
  }

  /** The device keeps the time, for its schedules and for its neighbours. */
  async bindTimeModels(): Promise<void> {
    if (this.device.hasModel(TIME_SERVER)) {
      await this.bindOwn(TIME_SERVER);
      await this.publishModelAsync(TIME_SERVER, ALL_NODES, this.device.deviceMeshAddress.asNumber, ONCE);
    }
    if (this.device.hasModel(TIME_SETUP_SERVER)) {
      await this.bindOwn(TIME_SETUP_SERVER);
      // A device that keeps its role still follows its schedules.
      await this.device.mesh
        .ask(Messages.TimeRoleSet(TIME_RELAY))
        .catch((error) => this.device.logger.warn('did not confirm that it passes the time on', error));
    }
    if (this.device.hasModel(TIME_CLIENT)) await this.bindOwn(TIME_CLIENT);
  }

  async bindUserPropertyModel(force = false): Promise<void> {
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.logger.debug('has no user properties');
      return;
    }
    this.device.networkStore.debug.addProvisioningLogPoint('bind user property');
    await this.bindOwn(GENERIC_USER_PROPERTY_SERVER, force);
  }

  /** The model that takes the configuration of a box. */
  async bindConfiguration(): Promise<void> {
    const element = this.device.findConfigElement();
    if (!element) {
      this.device.logger.debug('takes no box configuration');
      return;
    }
    await this.bindElementApplicationKey(
      Vendors.orvanta.BOX_CONFIG_SERVER,
      element.elementMeshAddress.asNumber,
    );
    // The other models of these still wait for their keys.
    if (!isPreconfiguredWithOwnModels(this.device.type)) this.device.note({ isModelKeyBound: true });
  }

  async bindScene(): Promise<void> {
    await this.bindOwn(SCENE_SERVER);
    await this.bindOwn(SCENE_SETUP_SERVER);
  }

  async bindHealthModel(force = false, elementOffset = 0): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    const address = this.device.deviceMeshAddress.asNumber + elementOffset;
    if (this.device.hasModelAt(address, HEALTH_SERVER))
      await this.bindElementApplicationKey(HEALTH_SERVER, address, force);
  }

  /** The models that the catalogue names for up to three elements. */
  async bindVendor(force = false): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    const { sigModels, sigModels2, sigModels3 } = this.device.deviceDescription ?? {};
    for (const [offset, models] of [sigModels, sigModels2, sigModels3].entries()) {
      for (const model of models ?? []) await this.bindAt(offset, ModelId.fromNumber(model), force);
    }
    this.device.note({ isModelKeyBound: true });
  }

  /** The models by which a button controls others. */
  async bindSwitch(force = false): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    const hasSceneClient = this.device.hasModelAt(this.device.deviceMeshAddress.asNumber, SCENE_CLIENT);
    const models = [
      ...(hasSceneClient ? [SCENE_CLIENT] : []),
      GENERIC_ON_OFF_CLIENT,
      GENERIC_LEVEL_CLIENT,
      LIGHT_LIGHTNESS_CLIENT,
      LIGHT_CTL_CLIENT,
      LIGHT_HSL_CLIENT,
    ];
    for (const model of models) await this.bindOwn(model, force);
  }

  private bindAt(elementOffset: number, model: ModelId, force: boolean): Promise<void> {
    const element = this.device.deviceMeshAddress.asNumber + elementOffset;
    return this.bindElementApplicationKey(model, element, force);
  }

  private bindOwn(modelId: ModelId, force = false): Promise<void> {
    return this.bindElementApplicationKey(modelId, this.device.deviceMeshAddress.asNumber, force);
  }

  private bindOnNode(modelId: ModelId): Promise<void> {
    return this.bindElementApplicationKey(modelId, this.device.nodeMeshAddress.asNumber);
  }

  publishModelAsync(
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
    for (const model of publishModels(type))
      await this.unpublishModelIfPublishedAsync(ModelId.fromNumber(model), base);

    if (isRemoteEcoType(this.device.type) || isFurnitureSwitchType(this.device.type)) {
      for (const offset of [1, 2, 3])
        await this.unpublishModelIfPublishedAsync(GENERIC_LEVEL_CLIENT, base + offset);
      return;
    }
    for (const model of publishModelsSecondGroup(type))
      await this.unpublishModelIfPublishedAsync(ModelId.fromNumber(model), base + 1);
  }

  private async setUp<Status>(
    step: string,
    modelId: ModelId,
    elementAddress: number,
    exchange: (model: MeshDbModel) => Promise<Status>,
  ): Promise<Status> {
    try {
      return await exchange(this.modelFrom(modelId, elementAddress));
    } catch (error) {
      this.device.logger.error(`could not ${step} model ${modelId} at element ${elementAddress}`, error);
      throw error;
    }
  }
}
