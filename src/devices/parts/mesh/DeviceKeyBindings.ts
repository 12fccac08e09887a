import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import { type MeshDbModel, ONCE, type PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import { DeviceRequests } from './DeviceRequests';

const {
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
 * Makes models answer to the network's application key. Each binding is done when the device has confirmed it,
 * and rejects when the device refuses, doesn't answer or lacks the model.
 */
export abstract class DeviceKeyBindings extends DeviceRequests {
  /** Binds the model on the first element from the given one on that has it; `force`: also when it is bound. */
  async bindElementApplicationKey(modelId: ModelId, elementAddress: number, force = false): Promise<void> {
    const model = this.modelFrom(modelId, elementAddress);
    await runPromiseSafe(force ? model.meshBindModel() : model.bindIfUnbound());
  }

  protected modelFrom(modelId: ModelId, elementAddress: number): MeshDbModel {
    const model = this.findModelFrom(modelId, elementAddress);
    if (model) return model;
    this.device.logger.error(`could not find model ${modelId} at element ${elementAddress}`);
    throw new MeshElementNotFoundError();
  }

  protected findModelFrom(modelId: ModelId, elementAddress: number): MeshDbModel | undefined {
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

  async bindPresharedVendorModel(): Promise<void> {
    if (deviceFormatter.isConfigurable(this.device.type))
      await this.bindOwn(Vendors.orvanta.PRE_SHARED_KEY_SERVER);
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
      await this.ask(Messages.TimeRoleSet(TIME_RELAY), Messages.isTimeRoleStatus).catch((error) =>
        this.device.logger.warn('did not confirm that it passes the time on', error),
      );
    }
    if (this.device.hasModel(TIME_CLIENT)) await this.bindOwn(TIME_CLIENT);
  }

  abstract publishModelAsync(
    modelId: ModelId,
    publishAddress: number,
    elementAddress: number,
    options?: PublicationOptions,
  ): Promise<unknown>;

  async bindUserPropertyModel(force = false): Promise<void> {
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.logger.debug('has no user properties');
      return;
    }
    this.device.networkStore.addProvisioningLogPoint('bind user property');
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
    if (!deviceFormatter.isPreconfiguredWithOwnModels(this.device.type))
      this.device.note({ isModelKeyBound: true });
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

  private bindOwn(modelId: ModelId, force = false): Promise<void> {
    return this.bindElementApplicationKey(modelId, this.device.deviceMeshAddress.asNumber, force);
  }

  private bindOnNode(modelId: ModelId): Promise<void> {
    return this.bindElementApplicationKey(modelId, this.device.nodeMeshAddress.asNumber);
  }
}
