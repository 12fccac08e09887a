import { Effect } from 'effect';
import { isEnoceanSwitchType } from '@/catalogue/typePredicates';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { KvoNodeWithBackupJson } from '@/mesh/formats/nodeBackup';
import { DeviceWithParts } from './DeviceWithParts';

/** Sets up a node that has just joined: first what all nodes need, then each of its devices. */
export abstract class DeviceSetup extends DeviceWithParts {
  /** Binds the models of the device; those that are bound already only with `force`. */
  abstract bindModels(force?: boolean): Promise<unknown>;

  onPressRepairConfiguration = async (): Promise<void> => {
    try {
      await this.configureDevice();
    } catch {
      // Logged, and the device goes on offering its repair.
    }
  };

  /** Repeats the whole set-up of the node. */
  async configureDevice(): Promise<void> {
    this.note({ isConfiguring: true });
    try {
      this.networkStore.addProvisioningLogPoint('start configuration');
      this.networkStore.addProvisioningLogPoint(this.type);
      await runPromiseSafe(this.bindDeviceCoreNordic());
      await this.bindDeviceNordic();
    } catch (error) {
      this.logger.error('error while configuring', error);
      throw error;
    } finally {
      this.note({ isConfiguring: false });
    }
  }

  /** The maker's properties, the versions, and every model at once where the firmware can do that. */
  bindDeviceCoreNordic() {
    return Effect.gen({ self: this }, function* () {
      const { kvoProperties } = this;
      if (kvoProperties) {
        yield* kvoProperties.meshBindModel().pipe(Effect.withSpan('provisioning.bindCore.bindKvoProperties'));
        yield* kvoProperties
          .bindAll(this.network.applicationKey.index)
          .pipe(Effect.withSpan('provisioning.bindCore.bindAll'));
      }
      yield* Effect.promise(() => this.mesh.bindUserPropertyModel()).pipe(
        Effect.withSpan('provisioning.bindCore.bindUserProperty'),
      );
      yield* Effect.promise(() => this.mesh.nodeReadVersion()).pipe(
        Effect.withSpan('provisioning.readVersion'),
      );
      yield* Effect.promise(() => this.saveToStorage()).pipe(Effect.withSpan('provisioning.save'));
    });
  }

  /** The devices of the node, one after the other; `backup`: what the node was before it was reset. */
  async bindDeviceNordic(backup?: KvoNodeWithBackupJson): Promise<void> {
    try {
      await this.mesh.nodeGetBoxConfig();
      await this.mesh.bindTimeModels();
      await this.nodeProcessCompositionData(backup);
    } catch (error) {
      this.logger.error('error while provisioning', error);
      this.saveInBackground();
      throw error;
    }
    await this.saveToStorage();
  }

  async nodeProcessCompositionData(backup?: KvoNodeWithBackupJson): Promise<void> {
    this.leaveOutEnoceanSwitches(backup);
    for (const device of await this.createAndUpsertDevices(this.boxConfiguration)) {
      this.networkStore.addProvisioningLogPoint(`binding models for: ${device.name}`);
      await device.bindModels(true);
      device.note({ isModelKeyBound: true });
      this.networkStore.addProvisioningLogPoint(`setting power up for: ${device.name}`);
      await device.power.configureOnPowerUpToDefault();
    }
  }

  /** An EnOcean switch becomes a device when it is taught in, or when the node had one before. */
  private leaveOutEnoceanSwitches(backup?: KvoNodeWithBackupJson): void {
    const entries = this.boxConfiguration.asKvoJson;
    if (!entries) return;
    const hadSwitch = backup?.kvo_devices.some(({ type }) => isEnoceanSwitchType(type)) ?? false;
    this.setBoxConfiguration(
      entries.map((entry) =>
        isEnoceanSwitchType(entry.type) ? { ...entry, skipCreation: !hadSwitch } : entry,
      ),
    );
  }
}
