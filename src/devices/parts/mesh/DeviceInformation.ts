import { Effect, Option, Result } from 'effect';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { isValid } from '@/core/stdlib/version';
import { accepting } from '@/mesh/messages/accepting';
import { DeviceAddressing } from './DeviceAddressing';

type UserProperty = Message<'GenericUserPropertyStatus'>;

const { GENERIC_USER_PROPERTY_SERVER, HEALTH_SERVER } = ModelId.mesh;

const BATTERY_TEST = 0;
const ATTENTION_TIMEOUT = 2000;

/** What a device tells about itself: its make-up, its health and its versions. */
export abstract class DeviceInformation extends DeviceAddressing {
  /** The node then knows its elements and their models. */
  async getCompositionData() {
    this.device.networkStore.addProvisioningLogPoint('request composition data');
    this.device.note({ debugMessage: 'get composition data' });
    const answer = await this.device.node.meshSendConfigMessageAsync(
      Messages.CompositionDataGet(0),
      Messages.isCompositionDataStatus,
    );
    if (Result.isSuccess(answer)) this.device.node.handleCompositionDataStatus(answer.success);
    return answer;
  }

  /** The node leaves the network, with everything that it was set up for. */
  nodeReset() {
    return this.device.node.meshSendConfigMessageAsync(Messages.NodeReset(), Messages.isNodeResetStatus);
  }

  async testHealthFault() {
    const answer = await this.ask(Messages.HealthFaultGet(Vendors.ids.orvanta), Messages.isHealthFaultStatus);
    if (Result.isSuccess(answer)) this.handleMeshHealthFaultStatus(answer.success);
    return answer;
  }

  handleMeshHealthFaultStatus({ id, faults }: Message<'HealthFaultStatus'>): void {
    this.device.note({
      hasBatteryWarning: id === BATTERY_TEST && faults.includes(HealthFaultValue.BatteryLowWarning),
    });
  }

  /** Keeps a sleeping device awake and lets it show which one it is. 0 seconds end that. */
  setAttention(seconds = 30) {
    const model = this.device.node.findElementForModel(HEALTH_SERVER)?.getModel(HEALTH_SERVER);
    return Effect.gen({ self: this }, function* () {
      const server = yield* Effect.fromOption(Option.fromUndefinedOr(model));
      yield* server.bindIfUnbound();
      return yield* this.sendAppMessage(
        Messages.HealthAttentionSet(seconds),
        Messages.isHealthAttentionStatus,
        ATTENTION_TIMEOUT,
      );
    });
  }

  setAttentionAsync(seconds = 30) {
    return runPromiseSafe(Effect.result(this.setAttention(seconds)));
  }

  /** Neither version is needed for a device to work, so a missing answer is no failure. */
  async nodeReadVersion(): Promise<void> {
    for (const read of [() => this.readVersion(), () => this.readBootloaderVersion()]) {
      await read().catch((error) => this.device.logger.error('could not read version', error));
    }
    this.device.noteVersions();
  }

  getGenericUserProperty(key: GenericUserPropertyKey) {
    return this.ask(
      Messages.GenericUserPropertyGet(key),
      accepting(Messages.isGenericUserPropertyStatus, ({ propertyId }) => propertyId === key),
    );
  }

  async readVersion() {
    if (this.device.readOwnVersion) return this.device.readOwnVersion();
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setDefaultFirmwareVersion();
      return;
    }
    this.device.networkStore.addProvisioningLogPoint('read firmware version');
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceFirmwareRevision);
    if (Result.isSuccess(answer)) this.handleMeshVersionStatus(answer.success);
    return answer;
  }

  handleMeshVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (version === undefined) {
      this.device.node.setDefaultFirmwareVersion();
      return;
    }
    this.device.node.setFirmwareVersion(version);
    this.device.networkStore.addProvisioningLogPoint(`firmware version: ${version}`);
  }

  async readBootloaderVersion(): Promise<void> {
    if (this.device.readOwnBootloaderVersion) return this.device.readOwnBootloaderVersion();
    this.device.networkStore.addProvisioningLogPoint('reading bootloader version');
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.networkStore.addProvisioningLogPoint('bootloader version not readable');
      this.device.node.setBootloaderVersion(fallbackBootloaderVersion);
      return;
    }
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceSoftwareRevision);
    if (Result.isSuccess(answer)) this.handleMeshBootloaderVersionStatus(answer.success);
  }

  handleMeshBootloaderVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (isValid(version)) this.device.node.setBootloaderVersion(version);
    else this.device.node.setDefaultBootloaderVersion();
    this.device.networkStore.addProvisioningLogPoint(
      `bootloader version: ${this.device.bootloaderVersion} (${version ?? ''})`,
    );
  }

  async readMacBytes() {
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setMacBytes('');
      return;
    }
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceSerialNumber);
    if (Result.isSuccess(answer)) this.handleMeshMacBytesStatus(answer.success);
    else this.device.logger.error('could not get macbytes', answer.failure);
    return answer;
  }

  handleMeshMacBytesStatus(status: UserProperty): void {
    const serialNumber = textOf(status);
    if (serialNumber !== undefined) this.device.node.setMacBytes(serialNumber.slice(-6));
  }
}

export const textOf = ({ propertyAccess, propertyValue }: UserProperty): string | undefined =>
  propertyAccess === undefined ? undefined : propertyValue?.nonScalar();
