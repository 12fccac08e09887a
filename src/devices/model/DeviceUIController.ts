import { actionBound, computed, makeObservable } from 'mobx';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { ConfigurationUIController } from '../store/ConfigurationUIController';
import { DeviceBase } from './DeviceBase';
import type { DeviceContext } from './record/DeviceContext';

/** The device as screens read and call it; on this level its ports, its reset and its deletion. */
export abstract class DeviceUIController extends DeviceBase {
  /** Whether people can have the device on their dashboard. */
  get canBeFavorited(): boolean {
    return this.family.canBeFavorited ?? false;
  }

  private portPlan: ConfigurationUIController | undefined;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, {
      isLimitReached: computed,
      factoryReset: actionBound,
      deleteFromNetwork: actionBound,
      forgetAndDeleteAll: actionBound,
      onRebindApplicationKey: actionBound,
      onRebindKeys: actionBound,
      onReloadConfig: actionBound,
      onPressUnprovision: actionBound,
    });
  }

  /** Null unless somebody may plan the ports of the device. */
  get configurationUIController(): ConfigurationUIController | null {
    if (!deviceFormatter.isConfigurable(this.type) && !deviceFormatter.isPreconfiguredDevice(this.type)) {
      return null;
    }
    this.portPlan ??= new ConfigurationUIController({ deviceUIController: this });
    return this.portPlan;
  }

  /** The box can't take EnOcean switches besides what it has. */
  get isLimitReached(): boolean {
    return this.configurationUIController?.isEnoceanConfigurable === false;
  }

  /** Rejects, with nothing lost in the app, while the device may still belong to the network. */
  async factoryReset(): Promise<void> {
    // The reset itself makes it forget both.
    const ignore = (error: unknown) => this.logger.debug('could not be cleared before its reset', error);
    await this.mesh.deleteAllScenes().catch(ignore);
    if (deviceFormatter.isQuendra(this.type)) await this.mesh.clearConfiguration().catch(ignore);
    const [node] = this.nodeDevices;
    const wasConnected = node?.reach.isConnected;
    await this.mesh.nodeReset().catch((error) => {
      // A node that starts anew may drop the link before it gets round to its answer.
      if (!wasConnected || node?.reach.isConnected) throw error;
    });
    this.handleNodeResetSuccess();
  }

  async deleteFromNetwork(): Promise<void> {
    await this.factoryReset();
    await this.node.deleteBackup();
    await this.node.deleteNode();
  }

  /** For a device that can't be reached any more. */
  async forgetAndDeleteAll(): Promise<void> {
    await this.ctx.deviceStore.forgetAndDeleteDevice(this.itself);
  }

  async onRebindApplicationKey(): Promise<void> {
    await this.node.addAppKey(this.network.applicationKey);
    this.note({ isProvisioned: true });
  }

  async onRebindKeys(): Promise<void> {
    for (const device of [...this.getVirtualDevices(), this]) await device.bindModels(true);
  }

  async onReloadConfig(): Promise<void> {}

  /** Forgets the set-up in the app alone. */
  onPressUnprovision(): void {
    this.deleteAllVirtual();
    this.note({ isAppKeyBound: false });
    this.note({ isModelKeyBound: false });
    this.note({ isProvisioned: false });
    this.setBoxConfiguration(null);
  }
}
