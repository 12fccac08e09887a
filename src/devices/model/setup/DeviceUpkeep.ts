import { Effect } from 'effect';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { DeviceRemoteBehaviour } from '@/mesh/constants/switchingBehaviour';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import { DeviceSetup } from './DeviceSetup';

/** The time in which a device has written down what it still had to. */
const FLASH_WRITING = 1000;
/** The field holds three bits. */
const MOST_RETRANSMISSIONS = 7;

export type NetworkConfiguration = Partial<
  Record<'networkTransmitCount' | 'networkTransmitInterval' | 'relayCount' | 'relayInterval', number>
>;

/** What a device needs later in its life: new firmware, other network settings, its old name. */
export abstract class DeviceUpkeep extends DeviceSetup {
  onPressChangeSwichingBehaviour = async (behaviour: DeviceRemoteBehaviour): Promise<void> => {
    this.note({ isConfiguring: true });
    try {
      await this.mesh.bindPresharedKey();
      this.note({ switchingBehaviour: behaviour });
    } catch (error) {
      this.logger.error('could not change the switching behaviour', error);
    } finally {
      this.note({ isConfiguring: false });
    }
  };

  /** How often the node sends its own messages and passes on those of others. */
  async setNetworkConfig(config: NetworkConfiguration): Promise<void> {
    const { network } = this;
    const transmitCount = config.networkTransmitCount ?? network.defaultNetworkTransmissionCount;
    const transmitInterval = config.networkTransmitInterval ?? network.defaultNetworkTransmissionInterval;
    const relayCount = config.relayCount ?? network.defaultRelayCount;
    const relayInterval = config.relayInterval ?? network.defaultRelayInterval;
    await runPromiseSafe(
      this.node.meshNetworkTransmitSet(Math.min(transmitCount, MOST_RETRANSMISSIONS), transmitInterval),
    );
    const isRelay = relayCount > 0;
    await runPromiseSafe(
      this.node.meshRelaySet(isRelay ? 1 : 0, isRelay ? relayCount - 1 : 0, relayInterval),
    );
  }

  async updateVersion(): Promise<void> {
    await this.mesh.bindUserPropertyModel(true);
    await this.mesh.readVersions();
  }

  async confirmMacBytes(): Promise<this> {
    if (this.node.isOrvantaDevice && this.hasFeature('supportsMacBytes')) {
      // Those that are known already may still be right.
      await this.mesh.readMacBytes().catch((error) => this.logger.error('could not get macbytes', error));
    }
    return this;
  }

  async updateVersionAndMacBytes(): Promise<void> {
    await this.updateVersion();
    await this.confirmMacBytes();
  }

  /** Before a box gets another configuration. */
  async bindReconfigurationDeviceNordic(): Promise<void> {
    await this.mesh.bindConfiguration();
    await this.mesh.bindUserPropertyModel();
    await this.confirmMacBytes();
  }

  /** The device leaves the mesh and waits for new firmware. */
  async enterBootloader(): Promise<void> {
    await this.mesh.bindBootloader();
    if (this.node.isOrvantaDevice && this.hasFeature('shouldWaitForFlashStorageDuringOta'))
      await runPromiseSafe(Effect.sleep(FLASH_WRITING));
    await this.mesh.enterBootloaderMode();
  }

  /** Notes what the devices of the node are like, for those that take their places. */
  async backupGroups(): Promise<void> {
    this.storeOldDeviceConfigurations(this.network.groupStore.groups);
  }

  async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    this.setName(backup.name);
    await this.schedules?.restore(backup);
    await this.own?.restore?.(backup);
    await this.controls?.restore(backup);
  }
}
