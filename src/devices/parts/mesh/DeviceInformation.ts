import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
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
    this.device.node.handleCompositionDataStatus(answer);
    return answer;
  }

  /** The node leaves the network, with everything that it was set up for. */
  nodeReset() {
    return this.device.node.meshSendConfigMessageAsync(Messages.NodeReset(), Messages.isNodeResetStatus);
  }

  async testHealthFault() {
    const answer = await this.ask(Messages.HealthFaultGet(Vendors.ids.orvanta), Messages.isHealthFaultStatus);
    this.handleMeshHealthFaultStatus(answer);
    return answer;
  }

  handleMeshHealthFaultStatus({ id, faults }: Message<'HealthFaultStatus'>): void {
    this.device.note({
      hasBatteryWarning: id === BATTERY_TEST && faults.includes(HealthFaultValue.BatteryLowWarning),
    });
  }

  /** Keeps a sleeping device awake and lets it show which one it is. 0 seconds end that. */
  async setAttention(seconds = 30) {
    const server = this.device.node.findElementForModel(HEALTH_SERVER)?.getModel(HEALTH_SERVER);
    if (!server) throw new MeshElementNotFoundError();
    await runPromiseSafe(server.bindIfUnbound());
    return this.ask(
      Messages.HealthAttentionSet(seconds),
      Messages.isHealthAttentionStatus,
      undefined,
      ATTENTION_TIMEOUT,
    );
  }

  async nodeReadVersion(): Promise<void> {
    await this.readVersions();
    this.device.family.noteVersions?.(this.device);
  }

  /** Neither version is needed for a device to work, so a missing answer is no failure. */
  async readVersions(): Promise<void> {
    for (const read of [() => this.readVersion(), () => this.readBootloaderVersion()]) {
      await read().catch((error) => this.device.logger.error('could not read version', error));
    }
  }

  getGenericUserProperty(key: GenericUserPropertyKey) {
    return this.ask(
      Messages.GenericUserPropertyGet(key),
      accepting(Messages.isGenericUserPropertyStatus, ({ propertyId }) => propertyId === key),
    );
  }

  async readVersion(): Promise<void> {
    const { readVersion } = this.device.family;
    if (readVersion) return readVersion(this.device);
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setDefaultFirmwareVersion();
      return;
    }
    this.device.networkStore.addProvisioningLogPoint('read firmware version');
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceFirmwareRevision);
    this.handleMeshVersionStatus(answer);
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
    const { readBootloaderVersion } = this.device.family;
    if (readBootloaderVersion) return readBootloaderVersion(this.device);
    this.device.networkStore.addProvisioningLogPoint('reading bootloader version');
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.networkStore.addProvisioningLogPoint('bootloader version not readable');
      this.device.node.setBootloaderVersion(fallbackBootloaderVersion);
      return;
    }
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceSoftwareRevision);
    this.handleMeshBootloaderVersionStatus(answer);
  }

  handleMeshBootloaderVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (isValid(version)) this.device.node.setBootloaderVersion(version);
    else this.device.node.setDefaultBootloaderVersion();
    this.device.networkStore.addProvisioningLogPoint(
      `bootloader version: ${this.device.bootloaderVersion} (${version ?? ''})`,
    );
  }

  async readMacBytes(): Promise<void> {
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setMacBytes('');
      return;
    }
    const answer = await this.getGenericUserProperty(GenericUserPropertyKey.DeviceSerialNumber);
    this.handleMeshMacBytesStatus(answer);
  }

  handleMeshMacBytesStatus(status: UserProperty): void {
    const serialNumber = textOf(status);
    if (serialNumber !== undefined) this.device.node.setMacBytes(serialNumber.slice(-6));
  }
}

export const textOf = ({ propertyAccess, propertyValue }: UserProperty): string | undefined =>
  propertyAccess === undefined ? undefined : propertyValue?.nonScalar();
