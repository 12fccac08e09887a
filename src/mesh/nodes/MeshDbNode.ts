import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { Device } from '@/devices/model/Device';
import { findMatchingDeviceInBackup } from '../backups/findMatchingDeviceInBackup';
import type { NodeJson } from '../formats/configNode';
import { failingFields } from '../formats/failingFields';
import type { KvoNodeWithBackupJson, NodeBackup } from '../formats/nodeBackup';
import { encodeNodeDatabaseJson, type KvoNodeJson } from '../formats/nodeRecord';
import { dbNameForNode } from '../formats/storageKeys';
import { firstNetworkKey } from './emptyNode';
import { isBeforeMigration, needsBootloaderUpgrade, needsFirmwareUpgrade } from './firmwareNeeds';
import { initializeNode } from './initializeNode';
import { NodeConfiguration } from './NodeConfiguration';
import type { NodeContext } from './NodeContext';

/** A node of the network: its record, and the devices that people see in it. */
export class MeshDbNode extends NodeConfiguration {
  /** The first is the node itself, the others are on its ports. */
  devices: readonly Device[];
  isProvisioned = false;
  /** False while there is a backup from which the devices are still to be restored. */
  setupComplete: boolean;
  /** It was asked for its state and didn't answer, nor has it been heard since. */
  isSilent = false;
  private isDeleted = false;

  constructor(ctx: NodeContext, record: KvoNodeJson) {
    super(ctx, record);
    this.setupComplete = !ctx.backupStore.hasBackup(this.id, this.network.id);
    // A device looks at the node's elements when it is made.
    this.devices = record.kvo_devices.map((device) => ctx.deviceStore.instanciateDevice(this, device));
    makeObservable<MeshDbNode, 'replaceDevices'>(this, {
      devices: observableShallow,
      setupComplete: observable,
      isSilent: observable,
      primaryDevice: computed,
      roomId: computed,
      needsFirmwareUpgrade: computed,
      needsFirmwareUpdateWithMigration: computed,
      needsFirmwareUpdateOrMigrationStep: computed,
      hasUpdateToCome: computed,
      setSetupComplete: action,
      setSilent: action,
      setRoomId: action,
      replaceDevices: action,
    });
  }

  get primaryDevice(): Device | undefined {
    return this.devices[0];
  }

  get roomId(): string | null | undefined {
    return this.primaryDevice?.roomId;
  }

  /** The node as any mesh application knows it. */
  get asLinvoJson(): NodeJson {
    const { UUID, deviceKey, name, cid, vid, pid, crpl } = this;
    return {
      UUID,
      elements: this.elements.map((element) => element.asKvoJson),
      configComplete: true,
      appKeys: [...this.appKeys],
      netKeys: [firstNetworkKey],
      unicastAddress: this.meshAddress.asString,
      excluded: false,
      security: 'secure',
      ...(deviceKey !== undefined && { deviceKey }),
      ...(name !== undefined && { name }),
      ...(cid !== undefined && { cid }),
      ...(vid !== undefined && { vid }),
      ...(pid !== undefined && { pid }),
      ...(crpl !== undefined && { crpl }),
    };
  }

  override handleMeshMessage(source: number, message: AccessMessage): void {
    super.handleMeshMessage(source, message);
    if (this.isSilent) {
      this.setSilent(false);
      this.network.networkTaskScheduler.welcomeBack(this.devices);
    }
    // A box has the address of the first light on it.
    this.devices
      .find(
        ({ type, deviceMeshAddress }) =>
          vendorUtils.isActuator(type) && deviceMeshAddress.asNumber === source,
      )
      ?.mesh.takeReportedState(message);
  }

  /** The node as it is stored. */
  get asKvoJson(): KvoNodeJson {
    return {
      ...this.asLinvoJson,
      kvo_node: { ...this.kvo_node },
      kvo_devices: this.devices.map((device) => device.asKvoJson),
    };
  }

  /** The same with what each device belongs to, so that it can join again after a reset. */
  get asKvoBackupJson(): KvoNodeWithBackupJson {
    const { groupStore, sceneStore } = this.network;
    const membershipsOf = (deviceId: string) => ({
      groups: groupStore.groups
        .filter(({ deviceEntries }) => deviceEntries.some((entry) => entry.deviceId === deviceId))
        .map(({ id }) => id),
      scenes: sceneStore.scenes.flatMap(({ id, deviceSettings }) => {
        const setting = deviceSettings[deviceId];
        return setting ? [{ id, value: [...setting.sceneValue] }] : [];
      }),
      schedules: [],
    });
    const record = this.asKvoJson;
    return {
      ...record,
      kvo_devices: record.kvo_devices.map((device) => ({ ...device, backup: membershipsOf(device.id) })),
    };
  }

  get needsFirmwareUpgrade(): boolean {
    return needsFirmwareUpgrade(this.type, this.firmwareVersion);
  }

  get needsFirmwareUpdateWithMigration(): boolean {
    return this.needsFirmwareUpgrade && this.isOrvantaDevice && isBeforeMigration(this.firmwareVersion);
  }

  /** Also when the firmware is new but a device hasn't taken all steps towards it. */
  get needsFirmwareUpdateOrMigrationStep(): boolean {
    const isBehind = ({ lastMigration }: Device) =>
      lastMigration !== null && lastMigration !== this.firmwareVersion;
    return this.needsFirmwareUpgrade || this.devices.some(isBehind);
  }

  /** Without the end of its MAC address it couldn't be found again in update mode. */
  get hasUpdateToCome(): boolean {
    const isUnfinished = this.needsFirmwareUpdateOrMigrationStep || !this.setupComplete || this.needsNewSetup;
    return isUnfinished && Boolean(this.macBytes);
  }

  /** The former app told its devices neither of their room nor of what newer firmware can do. */
  get needsNewSetup(): boolean {
    const isOld = ({ lastMigration }: Device) =>
      needsFirmwareUpgrade(this.type, lastMigration) && isBeforeMigration(lastMigration);
    const isOutside = ({ isControllable, place }: Device) =>
      isControllable && place.uiRoomStatus === 'pending';
    // Those count their versions from 1.
    return (!this.isEspDevice && this.devices.some(isOld)) || this.devices.some(isOutside);
  }

  get needsBootloaderUpgrade(): boolean {
    return needsBootloaderUpgrade(this.type, this.bootloaderVersion);
  }

  /** Rejects when the store fails. A node that can't be stored yet, without an address for one, is only logged. */
  async save(): Promise<void> {
    this.logger.trace('save node');
    await runPromiseSafe(this.saveToStorage());
  }

  saveToStorage(): Effect.Effect<void> {
    return Effect.suspend(() => encodeNodeDatabaseJson(this.asKvoJson)).pipe(
      Effect.matchEffect({
        onFailure: (error) =>
          Effect.sync(() => this.logger.error('node does not fit its format', failingFields(error))),
        onSuccess: (text) =>
          Effect.sync(() => {
            // The answer to a last message may come after the node has gone.
            if (this.isDeleted) return;
            this.ctx.mmkvService.mmkv.set(this.storageKey, text);
          }),
      }),
    );
  }

  /** The device store calls it when it lets go of its nodes: their records stay. */
  deleteFromStorage(): void {}

  /** The record goes last: until then the stored network still names it. */
  async deleteNode(): Promise<void> {
    this.logger.trace('delete node');
    const { deviceStore, mmkvService } = this.ctx;
    for (const device of this.devices) deviceStore.willDeleteDevice(device);
    await deviceStore.deleteNode(this);
    this.isDeleted = true;
    mmkvService.mmkv.delete(this.storageKey);
    for (const device of this.devices) device.dispose();
  }

  addDevice(device: Device): void {
    this.replaceDevices([...this.devices, device]);
    this.network.ctx.metricsService.trackAddDevice({ type: device.type });
  }

  /** Saving is left to the caller. */
  removeDevice(id: string): void {
    this.replaceDevices(this.devices.filter((device) => device.id !== id));
  }

  async deleteAllVirtualDevices(): Promise<void> {
    this.logger.trace('delete all virtual devices');
    for (const device of this.devices.slice(1)) {
      this.ctx.deviceStore.willDeleteDevice(device);
      this.network.ctx.metricsService.trackDeleteDevice({ type: device.type });
    }
    this.replaceDevices(this.devices.slice(0, 1));
    await this.save();
  }

  setRoomId(roomId: string): void {
    this.logger.debug('set room id', roomId);
    for (const device of this.devices) device.update({ roomId });
  }

  setIsProvisioned(isProvisioned: boolean): void {
    this.isProvisioned = isProvisioned;
  }

  override setMeshAddress(address: number): void {
    super.setMeshAddress(address);
    this.primaryDevice?.setDeviceMeshAddress(address);
  }

  setDefaultFirmwareVersion(): void {
    this.setFirmwareVersion('0.0.0');
  }

  setDefaultBootloaderVersion(): void {
    this.setBootloaderVersion(fallbackBootloaderVersion);
  }

  setSetupComplete(isComplete: boolean): void {
    this.logger.trace(`set setup complete: ${isComplete}`);
    this.setupComplete = isComplete;
  }

  setSilent(isSilent: boolean): void {
    this.isSilent = isSilent;
  }

  /** Takes over where the node is now, after it has joined again. */
  async updateWithNode(other: MeshDbNode): Promise<void> {
    this.meshAddress = other.meshAddress;
    if (other.deviceKey) this.setDeviceKey(other.deviceKey);
    await this.save();
  }

  /** Also files it under another id, for a device that comes back with one. Throws when it can't be stored. */
  createBackup(id = this.id, name?: string, roomId?: string): NodeBackup {
    this.logger.trace('create backup', name, roomId);
    const backup = this.ctx.backupStore.addBackup(id, this.asKvoBackupJson, this.network.id, name, roomId);
    this.setSetupComplete(false);
    return backup;
  }

  deleteBackup(): void {
    this.logger.trace('delete backup');
    this.ctx.backupStore.deleteBackup(this.id, this.network.id);
    this.setSetupComplete(true);
  }

  getBackup() {
    return this.ctx.backupStore.getBackup(this.id, this.network.id);
  }

  async restoreWithBackup(backup: KvoNodeWithBackupJson): Promise<void> {
    this.logger.trace('restore with backup');
    for (const device of this.devices) {
      const former = findMatchingDeviceInBackup(device, backup);
      if (former) await device.upkeep.restoreWithBackup(former);
      else this.logger.warn('no matching backup found', device.id);
      device.update({ lastMigration: this.firmwareVersion });
    }
  }

  /** The first set-up of a node that has just joined. */
  initializeNode() {
    return initializeNode(this, (device) => {
      // Its parts are made anew. Those of an earlier set-up must not stay in groups and scenes.
      for (const part of this.devices.slice(1)) this.ctx.deviceStore.willDeleteDevice(part);
      this.replaceDevices([device]);
    });
  }

  bindDeviceCoreNordic() {
    return Effect.flatMap(Effect.fromNullishOr(this.primaryDevice), (device) =>
      device.setup.bindDeviceCoreNordic(),
    );
  }

  async bindDeviceNordic(backup?: KvoNodeWithBackupJson): Promise<void> {
    await this.primaryDevice?.setup.bindDeviceNordic(backup);
  }

  private get storageKey(): string {
    return dbNameForNode(this.network.id, this.id);
  }

  /** Those that are gone stop what they still had to do. */
  private replaceDevices(devices: readonly Device[]): void {
    for (const former of this.devices) if (!devices.includes(former)) former.dispose();
    this.devices = devices;
  }
}
