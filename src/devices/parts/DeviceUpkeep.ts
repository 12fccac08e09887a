import { Effect } from 'effect';
import type { Message } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { isValid } from '@/core/stdlib/version';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { DeviceRemoteBehaviour } from '@/mesh/formats/switchingBehaviour';
import { DevicePart } from './DevicePart';

type UserProperty = Message<'GenericUserPropertyStatus'>;

const { GENERIC_USER_PROPERTY_SERVER } = ModelId.mesh;

/** The time in which a device has written down what it still had to. */
const FLASH_WRITING = 1000;
/** The field holds three bits. */
const MOST_RETRANSMISSIONS = 7;

export type NetworkConfiguration = Partial<
  Record<'networkTransmitCount' | 'networkTransmitInterval' | 'relayCount' | 'relayInterval', number>
>;

/** What a device needs later in its life: new firmware, other network settings, its old name. */
export class DeviceUpkeep extends DevicePart {
  onPressChangeSwichingBehaviour = async (behaviour: DeviceRemoteBehaviour): Promise<void> => {
    this.device.note({ isConfiguring: true });
    try {
      await this.device.models.bindPresharedKey();
      this.device.note({ switchingBehaviour: behaviour });
    } catch (error) {
      this.device.logger.error('could not change the switching behaviour', error);
    } finally {
      this.device.note({ isConfiguring: false });
    }
  };

  /** How often the node sends its own messages and passes on those of others. */
  async setNetworkConfig(config: NetworkConfiguration): Promise<void> {
    const { network } = this.device;
    const transmitCount = config.networkTransmitCount ?? network.settings.defaultNetworkTransmissionCount;
    const transmitInterval =
      config.networkTransmitInterval ?? network.settings.defaultNetworkTransmissionInterval;
    const relayCount = config.relayCount ?? network.settings.defaultRelayCount;
    const relayInterval = config.relayInterval ?? network.settings.defaultRelayInterval;
    await runPromiseSafe(
      this.device.node.mesh.setNetworkTransmit(
        Math.min(transmitCount, MOST_RETRANSMISSIONS),
        transmitInterval,
      ),
    );
    const isRelay = relayCount > 0;
    await runPromiseSafe(
      this.device.node.mesh.setRelay(isRelay ? 1 : 0, isRelay ? relayCount - 1 : 0, relayInterval),
    );
  }

  async updateVersion(): Promise<void> {
    await this.device.models.bindUserPropertyModel(true);
    await this.nodeReadVersion();
  }

  /** Older firmware can't tell them. */
  get knowsMacBytes(): boolean {
    return this.device.node.isOrvantaDevice && this.device.hasFeature('supportsMacBytes');
  }

  async confirmMacBytes(): Promise<this> {
    if (this.knowsMacBytes) {
      // Those that are known already may still be right.
      await this.readMacBytes().catch((error) => this.device.logger.error('could not get macbytes', error));
    }
    return this;
  }

  async updateVersionAndMacBytes(): Promise<void> {
    await this.updateVersion();
    await this.confirmMacBytes();
  }

  /** Before a box gets another configuration. */
  async bindReconfigurationDeviceNordic(): Promise<void> {
    await this.device.models.bindConfiguration();
    await this.device.models.bindUserPropertyModel();
    await this.confirmMacBytes();
  }

  /** The device leaves the mesh and waits for new firmware. */
  async enterBootloader(): Promise<void> {
    await this.device.models.bindBootloader();
    if (this.device.node.isOrvantaDevice && this.device.hasFeature('shouldWaitForFlashStorageDuringOta'))
      await runPromiseSafe(Effect.sleep(FLASH_WRITING));
    await this.device.mesh.enterBootloaderMode();
  }

  /** A device that is still the same has kept its place, with whatever its owner has changed of it meanwhile. */
  async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    const { device } = this;
    const isSame = backup.id === device.id;
    if (!isSame) this.succeed(backup);
    const former = isSame ? device.asKvoJson : backup;
    await device.controls?.restore(former);
    await device.settings.restore(former);
  }

  /** Takes the place of a device that is gone. Its groups and scenes are still to be told. */
  private succeed({ name, icon, isFavorite, scheduleData, backup }: KvoDeviceWithBackupJson): void {
    const { device } = this;
    const { groupStore, sceneStore } = device.network;
    // Another device may have been given it since.
    if (device.ctx.deviceStore.devices.every((other) => other.name !== name)) device.setName(name);
    device.update({ icon, isFavorite });
    device.schedules?.expectSchedules({ scheduleData });
    for (const id of backup.groups) {
      const group = groupStore.findGroupById(id);
      if (group?.type === 'group') group.members.enlist(device);
    }
    for (const { id, value } of backup.scenes) sceneStore.findSceneById(id)?.members.enlist(device, value);
  }

  async nodeReadVersion(): Promise<void> {
    await this.readVersions();
    this.device.family.noteVersions?.(this.device);
  }

  /** Neither version is needed for a device to work, so a missing answer is no failure: it is asked again later. */
  async readVersions(): Promise<void> {
    await this.tryToRead(() => this.readVersion());
    await this.tryToRead(() => this.readBootloaderVersion());
  }

  /** Asks for what the device has never told. */
  async readMissingVersions(): Promise<void> {
    const { node, family } = this.device;
    if (node.firmwareVersion === null) {
      await this.tryToRead(() => this.readVersion());
      family.noteVersions?.(this.device);
    }
    if (node.bootloaderVersion === null) await this.tryToRead(() => this.readBootloaderVersion());
  }

  /**
   * Whoever got firmware and was out of reach afterwards has lost nothing if it answers. Answers whether that was so:
   * its version is to be asked next.
   */
  async endUpdate(): Promise<boolean> {
    const { node, network } = this.device;
    if (node.setupComplete || !node.backups.isForUpdate) return false;
    const isBack = await runPromiseSafe(node.mesh.isAnswering());
    // Otherwise another update may have begun meanwhile.
    if (!isBack || !network.link.isConnected) return false;
    if (node.firmwareVersion === null && !node.needsNewSetup)
      for (const device of node.devices) device.update({ lastMigration: null });
    node.backups.delete();
    return true;
  }

  /** The node was set up while nobody knew its versions: what depends on them is made up for. */
  async catchUpOnVersions(): Promise<void> {
    const { node } = this.device;
    const { firmwareVersion: former, bootloaderVersion } = node;
    if (former !== null && bootloaderVersion !== null) return;
    await this.readMissingVersions();
    if (former === null && node.firmwareVersion !== null) {
      for (const device of node.devices) {
        if (device.lastMigration === null) device.update({ lastMigration: node.firmwareVersion });
        await device.power.configureOnPowerUpToDefault();
      }
    }
    await node.save();
  }

  private tryToRead(read: () => Promise<void>): Promise<void> {
    return read().catch((error) => this.device.logger.error('could not read version', error));
  }

  async readVersion(): Promise<void> {
    const { readVersion } = this.device.family;
    if (readVersion) return readVersion(this.device);
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setDefaultFirmwareVersion();
      return;
    }
    this.device.networkStore.debug.addProvisioningLogPoint('read firmware version');
    const answer = await this.device.mesh.getGenericUserProperty(
      GenericUserPropertyKey.DeviceFirmwareRevision,
    );
    this.handleMeshVersionStatus(answer);
  }

  handleMeshVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (version === undefined) {
      this.device.node.setDefaultFirmwareVersion();
      return;
    }
    this.device.node.setFirmwareVersion(version);
    this.device.networkStore.debug.addProvisioningLogPoint(`firmware version: ${version}`);
  }

  async readBootloaderVersion(): Promise<void> {
    const { readBootloaderVersion } = this.device.family;
    if (readBootloaderVersion) return readBootloaderVersion(this.device);
    this.device.networkStore.debug.addProvisioningLogPoint('reading bootloader version');
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.networkStore.debug.addProvisioningLogPoint('bootloader version not readable');
      this.device.node.setBootloaderVersion(fallbackBootloaderVersion);
      return;
    }
    const answer = await this.device.mesh.getGenericUserProperty(
      GenericUserPropertyKey.DeviceSoftwareRevision,
    );
    this.handleMeshBootloaderVersionStatus(answer);
  }

  handleMeshBootloaderVersionStatus(status: UserProperty): void {
    const version = textOf(status);
    if (isValid(version)) this.device.node.setBootloaderVersion(version);
    else this.device.node.setDefaultBootloaderVersion();
    this.device.networkStore.debug.addProvisioningLogPoint(
      `bootloader version: ${this.device.bootloaderVersion} (${version ?? ''})`,
    );
  }

  async readMacBytes(): Promise<void> {
    if (!this.device.hasModel(GENERIC_USER_PROPERTY_SERVER)) {
      this.device.node.setMacBytes('');
      return;
    }
    const answer = await this.device.mesh.getGenericUserProperty(GenericUserPropertyKey.DeviceSerialNumber);
    this.handleMeshMacBytesStatus(answer);
  }

  handleMeshMacBytesStatus(status: UserProperty): void {
    const serialNumber = textOf(status);
    const { node } = this.device;
    if (serialNumber !== undefined) node.setMacBytes(serialNumber.slice(-6));
    else if (node.macBytes === null) node.setMacBytes('');
  }
}

export const textOf = ({ propertyAccess, propertyValue }: UserProperty): string | undefined =>
  propertyAccess === undefined ? undefined : propertyValue?.nonScalar();
