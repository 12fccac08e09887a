import { computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isWallControllerType } from '@/catalogue/typePredicates';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { gtSafe } from '@/core/stdlib/version';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceContext } from './record/DeviceContext';
import { DeviceOnNode } from './record/DeviceOnNode';

/** A device as the rest of the app reads it: its place in the home, and what it is called. */
export abstract class DeviceModel extends DeviceOnNode {
  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, { roomLabel: computed, publish: computed });
  }

  get network() {
    return this.ctx.deviceStore.network;
  }

  get networkStore() {
    return this.network.ctx.networkStore;
  }

  get bleMeshLayer() {
    return this.network.bleMeshLibrary;
  }

  get translationService() {
    return this.ctx.deviceStore.ctx.translationService;
  }

  get isIconTouchEnabled(): boolean {
    return this.network.isNetworkConnected;
  }

  /** The user should have the set-up of the device repaired. */
  get needsConfiguration(): boolean {
    return (
      this.network.isNetworkConnected &&
      this.isProvisioned &&
      !this.isModelKeyBound &&
      !this.ctx.deviceStore.isConfiguringNetwork
    );
  }

  get nameLabel(): TranslatedText {
    return this.name ? dynamicText(this.name) : this.translationService.deviceDefaultNameLabel;
  }

  get roomLabel(): TranslatedText {
    const { translations } = this.translationService;
    if (vendorUtils.isEnocean(this.type) && this.enoceanTeachedInList.length === 0)
      return translations(tk.device_settings.quendra.enocean.port_unconfigured_warning);
    const room = this.network.groupStore.roomGroups.find(({ id }) => id === this.roomId);
    return room ? dynamicText(room.uiNameLabel) : translations(tk.group_management.default.room_name);
  }

  /** The group that hears how the light changes: 0 or null for none. */
  get publish(): number | null {
    const { LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
    const server = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER].find((model) =>
      this.hasModelAt(this.deviceMeshAddress.asNumber, model),
    );
    const model = server && this.node.getElement(this.deviceMeshAddress.asNumber)?.getModel(server);
    return model?.publish ? Number.parseInt(model.publish.address, 16) : null;
  }

  get publishLabel(): TranslatedText | undefined {
    const { publish } = this;
    if (!publish) return this.translationService.settingsPublishNoneLabel;
    const group = this.network.groupStore.groups.find(
      ({ multicastAddress }) => multicastAddress.asNumber === publish,
    );
    return group && dynamicText(group.uiNameLabel);
  }

  /** Changes that the stored data of the device still needs: the firmware version that brought each, and its name. */
  get migrationSteps() {
    const migrations = this.deviceDescription?.migrations ?? [];
    const last = this.lastMigration;
    return last === null ? migrations : migrations.filter(([version]) => gtSafe(version, last));
  }

  override setName(name: string): void {
    super.setName(name);
    if (this.kind !== 'wallControllerActuator') return;
    for (const device of this.getVirtualDevices()) {
      if (isWallControllerType(device.type)) device.setName(name);
    }
  }

  /** The devices of the node that get their settings back after a new set-up. */
  filterRestorableChildren() {
    return this.vendorInfo.isRestoredWithParts ? [...this.nodeDevices] : this.getVirtualDevices();
  }

  /** The devices of the node that do something themselves. */
  filterActuatorChildren() {
    const devices =
      this.kind === 'wallControllerActuator'
        ? this.nodeDevices.filter(({ id }) => id === this.id)
        : this.getVirtualDevices();
    return devices.filter(({ type }) => vendorUtils.isActuator(type));
  }
}
