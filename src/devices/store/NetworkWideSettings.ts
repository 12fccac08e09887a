import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { vendorUtils } from '@/catalogue/vendorUtils';
import type { Device } from '../model/Device';
import { DeviceAdvancedConfigurationStore } from './DeviceAdvancedConfigurationStore';
import { DeviceRemoval } from './DeviceRemoval';

/** Brings the network's own settings to its devices. */
export abstract class NetworkWideSettings extends DeviceRemoval {
  readonly deviceAdvancedConfigurationStore = new DeviceAdvancedConfigurationStore();

  /**
   * How devices send, pass on messages and ask for the time. Those that sleep are left out: they keep what saves
   * their battery, and the run would wait for each of them until somebody presses its buttons.
   */
  configureAllConnectionParameters = (): Promise<void> => {
    const { network } = this;
    const isAlwaysAwake = ({ type }: Device) => !vendorUtils.getNeedsAttention(type);
    return this.deviceAdvancedConfigurationStore.configureDevices(
      this.realDevices.filter(isAlwaysAwake),
      {
        networkTransmitCount: network.settings.defaultNetworkTransmissionCount,
        networkTransmitInterval: network.settings.defaultNetworkTransmissionInterval,
        relayCount: network.settings.defaultRelayCount,
        relayInterval: network.settings.defaultRelayInterval,
      },
      this.devices.filter(
        (device) =>
          isAlwaysAwake(device) &&
          device.hasModelAt(device.deviceMeshAddress.asNumber, ModelId.mesh.TIME_CLIENT),
      ),
      network.settings.defaultTimeClientTTL,
    );
  };

  configureAllPowerSettings = (): Promise<void> =>
    this.deviceAdvancedConfigurationStore.configurePowerSettings(
      this.devicesWithPowerSettings,
      this.network.settings.powerManagementDefault,
    );

  /** The same, prepared for later. */
  updateAllPowerSettings = (): void => {
    this.deviceAdvancedConfigurationStore.updatePowerSettingsProcess(
      this.devicesWithPowerSettings,
      this.network.settings.powerManagementDefault,
    );
  };

  override disposeNodes(): void {
    this.deviceAdvancedConfigurationStore.dispose();
    super.disposeNodes();
  }

  private get devicesWithPowerSettings() {
    return this.devices.filter(({ isPowerManagementSupported }) => isPowerManagementSupported);
  }
}
