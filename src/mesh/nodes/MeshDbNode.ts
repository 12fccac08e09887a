import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { OpcodeToModelMap } from '@/bluetooth-mesh/messages/opcodes';
import { ALL_NODES, isUnicast } from '@/bluetooth-mesh/stack/addresses';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isActuator, isEnoceanSwitchType, isPermanentPowerType } from '@/catalogue/deviceTypes';
import { fallbackBootloaderVersion, firmwareEspFileName, ownFirmware } from '@/catalogue/firmware';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import { vendorMap } from '@/catalogue/vendorMap';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { NotStoredError } from '@/core/services/NotStoredError';
import type { Device } from '@/devices/model/Device';
import type { NodeKeyJson } from '../formats/configKeys';
import type { ElementJson, NodeJson } from '../formats/configNode';
import { failingFields } from '../formats/failingFields';
import type { KvoNodeWithBackupJson } from '../formats/nodeBackup';
import { encodeNodeDatabaseJson, type KvoNodeJson, type KvoNodeProperties } from '../formats/nodeRecord';
import { dbNameForNode } from '../formats/storageKeys';
import { isCommand } from '../messages/Command';
import { firstNetworkKey } from './emptyNode';
import {
  hasFirmware,
  hasOldFirmware,
  isBeforeMigration,
  needsBootloaderUpgrade,
  needsFirmwareUpgrade,
} from './firmwareNeeds';
import { initializeNode } from './initializeNode';
import { MeshDbElement } from './MeshDbElement';
import { NodeBackups } from './NodeBackups';
import type { NodeContext, NodeNetwork } from './NodeContext';
import { NodeMesh } from './NodeMesh';
import { isSameStoredNode } from './nodeContent';

const moduleLogger = new Logger('model:node', { level: 'trace' });

type Mutable<Value> = { -readonly [Key in keyof Value]: Value[Key] };

/** A node of the network: its record, what it consists of, and the devices that people see in it. */
export class MeshDbNode {
  /** What the device calls itself while it is in no network. An update may change it. */
  UUID: string;
  meshAddress: MeshAddress;
  /** Hexadecimal; nothing until the node has joined. */
  deviceKey: string | undefined;
  name: string | undefined;
  cid: string | undefined;
  vid: string | undefined;
  pid: string | undefined;
  crpl: string | undefined;
  elements: readonly MeshDbElement[];
  appKeys: readonly NodeKeyJson[];
  readonly kvo_node: Mutable<KvoNodeProperties>;
  /** The first is the node itself, the others are on its ports. */
  devices: readonly Device[] = [];
  /** False while there is a backup from which the devices are still to be restored. */
  setupComplete: boolean;
  /** It was asked for its state and didn't answer, nor has it been heard since. */
  isSilent = false;
  /** When it was heard again, after it had been silent or without power. */
  returnedAt = 0;
  /** The id by which this phone has reached it as a member. What is stored may be from another phone. */
  reachedAs: string | undefined;
  logger: Logger;
  /** What is asked of the node and told it. */
  readonly mesh: NodeMesh;
  /** What it was, until its devices have that back. */
  readonly backups: NodeBackups;
  private isDeleted = false;
  private hasBeenStored = false;

  constructor(
    readonly ctx: NodeContext,
    record: KvoNodeJson,
  ) {
    this.UUID = record.UUID;
    this.meshAddress = MeshAddress.fromString(record.unicastAddress);
    this.deviceKey = record.deviceKey;
    this.name = record.name;
    this.cid = record.cid;
    this.vid = record.vid;
    this.pid = record.pid;
    this.crpl = record.crpl;
    this.kvo_node = { ...record.kvo_node };
    this.elements = this.createElements(record.elements);
    this.appKeys = record.appKeys;
    this.logger = this.createLogger();
    this.mesh = new NodeMesh(this);
    this.backups = new NodeBackups(this);
    this.setupComplete = !ctx.backupStore.hasBackup(this.id, this.network.id);
    makeObservable<MeshDbNode, 'setUUID'>(this, {
      UUID: observable,
      kvo_node: observable,
      name: observable,
      elements: observableRef,
      appKeys: observableRef,
      devices: observableShallow,
      setupComplete: observable,
      isSilent: observable,
      firmwareVersion: computed,
      bootloaderVersion: computed,
      primaryDevice: computed,
      roomId: computed,
      needsFirmwareUpgrade: computed,
      needsFirmwareUpdateWithMigration: computed,
      needsFirmwareUpdateOrMigrationStep: computed,
      isOutdated: computed,
      hasUpdateToCome: computed,
      setElements: action,
      setDeviceKey: action,
      setProxyBleAddress: action,
      setFirmwareVersion: action,
      setBootloaderVersion: action,
      setMacBytes: action,
      setSetupComplete: action,
      setSilent: action,
      setRoomId: action,
      replaceDevices: action,
      setUUID: action,
    });
    // A device looks at the node and its elements when it is made.
    this.devices = record.kvo_devices.map((device) => ctx.deviceStore.instanciateDevice(this, device));
    this.logger.debug('creating node', { UUID: record.UUID, type: this.type });
  }

  get id(): string {
    return this.UUID;
  }

  get type(): string {
    return this.kvo_node.type;
  }

  get firmwareVersion(): string | null {
    return this.kvo_node.firmwareVersion;
  }

  get bootloaderVersion(): string | null {
    return this.kvo_node.bootloaderVersion;
  }

  get hardwareVersion(): string | null {
    return this.kvo_node.hardwareVersion;
  }

  get macBytes(): string | null {
    return this.kvo_node.macBytes;
  }

  get vendorInfo(): VendorEntry {
    return vendorMap.get(this.type) ?? vendorMap.get(GENERIC_TYPE);
  }

  get network(): NodeNetwork {
    return this.ctx.deviceStore.ctx.network;
  }

  get isEspDevice(): boolean {
    return this.vendorInfo.firmware === firmwareEspFileName;
  }

  /** Runs firmware of the maker itself. */
  get isOrvantaDevice(): boolean {
    return ownFirmware.has(this.vendorInfo.firmware);
  }

  get debugDescription(): string {
    return `Node[${this.meshAddress}]`;
  }

  getElement(address: number): MeshDbElement | undefined {
    const wanted = address - this.meshAddress.asNumber;
    return this.elements.find(({ index }) => index === wanted);
  }

  hasElementWithMeshAddress(address: number): boolean {
    const first = this.meshAddress.asNumber;
    return address >= first && address < first + this.elements.length;
  }

  hasModel(id: ModelId): boolean {
    return this.findElementForModel(id) !== undefined;
  }

  findElementForModel(id: ModelId): MeshDbElement | undefined {
    return this.elements.find((element) => element.hasModel(id));
  }

  /** The first element from this address on that has the model. */
  findNextElementForModel(id: ModelId, lowestAddress: number): MeshDbElement | undefined {
    const lowest = lowestAddress - this.meshAddress.asNumber;
    return this.elements
      .filter((element) => element.index >= lowest && element.hasModel(id))
      .reduce<MeshDbElement | undefined>(
        (first, element) => (first && first.index <= element.index ? first : element),
        undefined,
      );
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

  /** The node as it is stored. */
  get asKvoJson(): KvoNodeJson {
    return {
      ...this.asLinvoJson,
      kvo_node: { ...this.kvo_node },
      kvo_devices: this.devices.map((device) => device.asKvoJson),
    };
  }

  get needsFirmwareUpgrade(): boolean {
    return needsFirmwareUpgrade(this.type, this.firmwareVersion);
  }

  /** Also where the app lacks the firmware. */
  get needsFirmwareUpdateWithMigration(): boolean {
    const { type, firmwareVersion } = this;
    return (
      hasOldFirmware(type, firmwareVersion) && this.isOrvantaDevice && isBeforeMigration(firmwareVersion)
    );
  }

  /** Also when the firmware is new but a device hasn't taken all steps towards it, which only an update does. */
  get needsFirmwareUpdateOrMigrationStep(): boolean {
    const isBehind = ({ lastMigration }: Device) =>
      lastMigration !== null && lastMigration !== this.firmwareVersion;
    return this.needsFirmwareUpgrade || (hasFirmware() && this.devices.some(isBehind));
  }

  /** One that is known to have no digits couldn't be found again in update mode. */
  get isOutdated(): boolean {
    const isBehind = this.needsFirmwareUpdateOrMigrationStep || this.needsNewSetup;
    return isBehind && this.macBytes !== '';
  }

  /** The same for the pages of updates, which also finish a set-up that was cut off. */
  get hasUpdateToCome(): boolean {
    return this.isOutdated || (!this.setupComplete && this.macBytes !== '');
  }

  /** The former app told its devices neither of their room nor of what newer firmware can do. */
  get needsNewSetup(): boolean {
    const isOld = ({ lastMigration }: Device) =>
      needsFirmwareUpgrade(this.type, lastMigration) && isBeforeMigration(lastMigration);
    const isOutside = ({ isControllable, place }: Device) => isControllable && place.isOutside;
    // Those count their versions from 1.
    return (!this.isEspDevice && this.devices.some(isOld)) || this.devices.some(isOutside);
  }

  get needsBootloaderUpgrade(): boolean {
    return needsBootloaderUpgrade(this.type, this.bootloaderVersion);
  }

  /** A stored network may name it: its record is there. */
  get isStored(): boolean {
    const key = dbNameForNode(this.network.id, this.UUID);
    this.hasBeenStored ||= this.ctx.mmkvService.mmkv.getString(key) !== undefined;
    return this.hasBeenStored;
  }

  /** Rejects when the store fails. A node that can't be stored yet, without an address for one, is only logged. */
  async save(): Promise<void> {
    this.logger.trace('save node');
    await this.saveAs(this.UUID);
  }

  private async saveAs(UUID: string): Promise<void> {
    await runPromiseSafe(
      encodeNodeDatabaseJson({ ...this.asKvoJson, UUID }).pipe(
        Effect.match({
          onFailure: (error) => this.logger.error('node does not fit its format', failingFields(error)),
          onSuccess: (text) => {
            // The answer to a last message may come after the node has gone.
            if (this.isDeleted) return;
            const { mmkv } = this.ctx.mmkvService;
            const key = dbNameForNode(this.network.id, UUID);
            const former = mmkv.getString(key);
            // Before it is written: if the app ended in between, nobody would ever back it up.
            if (former !== undefined && !isSameStoredNode(former, text)) this.network.noteChange();
            try {
              mmkv.set(key, text);
            } catch (cause) {
              throw new NotStoredError(cause);
            }
          },
        }),
      ),
    );
  }

  /** The record goes last: until then the stored network still names it. */
  async deleteNode(): Promise<void> {
    this.logger.trace('delete node');
    const { deviceStore, mmkvService } = this.ctx;
    await deviceStore.removal.deleteNode(this);
    this.isDeleted = true;
    mmkvService.mmkv.delete(dbNameForNode(this.network.id, this.id));
    this.backups.delete();
    for (const device of this.devices) device.dispose();
  }

  /** In the place of the one with its id, if there is one. */
  addDevice(device: Device): void {
    const others = this.devices.filter(({ id }) => id !== device.id);
    if (others.length === this.devices.length)
      this.network.ctx.metricsService.trackAddDevice({ type: device.type });
    this.replaceDevices([...others, device]);
  }

  /** Saving is left to the caller. */
  removeDevice(id: string): void {
    this.replaceDevices(this.devices.filter((device) => device.id !== id));
  }

  async deleteAllVirtualDevices(): Promise<void> {
    this.logger.trace('delete all virtual devices');
    this.keepParts([]);
    await this.save();
  }

  /** The others leave their groups, scenes and schedules. Saving is left to the caller. */
  keepParts(kept: readonly Device[]): void {
    const others = this.devices.slice(1).filter((part) => !kept.includes(part));
    this.replaceDevices([...this.devices.slice(0, 1), ...kept]);
    for (const part of others) {
      this.ctx.deviceStore.willDeleteDevice(part);
      this.network.ctx.metricsService.trackDeleteDevice({ type: part.type });
    }
  }

  /** Takes every message that one of the node's elements sends. */
  handleMeshMessage(source: number, message: AccessMessage): void {
    const isConfirmation = this.mesh.takeAnswer(message);
    this.tellModel(source, message);
    if (isCommand(message)) void this.primaryDevice?.battery?.takeChance();
    // One that tells all that it doesn't know the time has had no power, whether or not anybody noticed.
    const hadNoPower =
      Messages.isTimeStatus(message) && !message.taiSeconds && !isUnicast(message.destination ?? ALL_NODES);
    const wasSilent = this.isSilent;
    const isBack = wasSilent || hadNoPower;
    if (isBack) {
      this.setSilent(false);
      this.returnedAt = Date.now();
    }
    const device = this.speakerAt(source);
    const isAllKnown = device?.mesh.takeReportedState(message);
    if (isBack)
      this.network.networkTaskScheduler.welcomeBack(this.devices, wasSilent, isAllKnown ? device : undefined);
    if (isConfirmation && isAllKnown) this.network.networkTaskScheduler.states.settle(device!, message);
  }

  /** Of whose state an element tells. A box, and a port that always has power, have the address of the light after them. */
  speakerAt(address: number): Device | undefined {
    return this.devices.find(
      ({ type, deviceMeshAddress }) =>
        isActuator(type) && !isPermanentPowerType(type) && deviceMeshAddress.asNumber === address,
    );
  }

  /** Whose element it is. A port that always has power has the address of the light after it. */
  devicesAt(address: number): Device[] {
    if (!this.hasElementWithMeshAddress(address)) return [];
    const starts = this.devices.map(({ deviceMeshAddress }) => deviceMeshAddress.asNumber);
    const start = Math.max(...starts.filter((first) => first <= address));
    return this.devices.filter((_, index) => starts[index] === start);
  }

  /** Its devices keep their distances. One that had another address has left the network, and joins it anew. */
  setMeshAddress(address: number): void {
    this.logger.debug(`set mesh address: ${address}`);
    const { primaryDevice } = this;
    const hasLeft = this.deviceKey !== undefined && address !== this.meshAddress.asNumber;
    if (hasLeft && primaryDevice) this.network.numbers.retireDevice(primaryDevice);
    const distance = address - this.meshAddress.asNumber;
    this.meshAddress = MeshAddress.fromNumber(address);
    this.logger = this.createLogger();
    for (const part of this.devices.slice(1))
      part.setDeviceMeshAddress(part.deviceMeshAddress.asNumber + distance);
    primaryDevice?.setDeviceMeshAddress(address);
  }

  setElements(records: readonly ElementJson[]): void {
    this.elements = this.createElements(records);
  }

  /** A device that gets a new one joins anew, and has forgotten what it was told. */
  setDeviceKey(key: string, joinedAt = Date.now()): void {
    this.logger.debug('set device key');
    const joinsAnew = key !== this.deviceKey;
    if (joinsAnew) {
      for (const { models } of this.elements) for (const model of models) model.forget();
      for (const { own } of this.devices) own?.forget?.();
    }
    this.deviceKey = key;
    // Somebody may have forgotten it while it was joining. Nobody else has its key.
    this.isDeleted = false;
    // The latest key counts on all phones, also if the clock of this one is behind.
    this.kvo_node.joinedAt = Math.max(joinedAt, (this.kvo_node.joinedAt ?? 0) + Number(joinsAnew));
  }

  setProxyBleAddress(id: string): void {
    this.logger.debug(`set proxy ble address: ${id}`);
    this.kvo_node.proxyBleAddress = id;
    this.reachedAs = id;
  }

  /** Null while nobody knows what it has. */
  setFirmwareVersion(version: string | null): void {
    this.logger.debug(`set firmware version: ${version}`);
    this.kvo_node.firmwareVersion = version;
  }

  /** Until everything that belongs to new firmware is done, the records tell that the devices are behind it. */
  noteFormerFirmware(): void {
    const { devices, firmwareVersion } = this;
    for (const device of devices) {
      if (device.lastMigration === null) device.update({ lastMigration: firmwareVersion });
    }
  }

  setBootloaderVersion(version: string | null): void {
    this.logger.debug(`set bootloader version: ${version}`);
    this.kvo_node.bootloaderVersion = version;
  }

  setMacBytes(macBytes: string): void {
    this.kvo_node.macBytes = macBytes;
  }

  /** With all that it carries. A switch that it hears stays where it hangs. */
  setRoomId(roomId: string): void {
    this.logger.debug('set room id', roomId);
    for (const device of this.devices)
      if (!device.roomId || !isEnoceanSwitchType(device.type)) device.update({ roomId });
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

  /**
   * The device calls itself otherwise now, and its records go by that. Answers how to delete those under its former
   * UUID, which is for when the stored network names the new one.
   */
  async takeUUID(UUID: string): Promise<() => void> {
    const formerKey = dbNameForNode(this.network.id, this.id);
    const deleteFormerBackup = this.backups.copyTo(UUID);
    await this.saveAs(UUID);
    this.setUUID(UUID);
    return () => {
      deleteFormerBackup();
      this.ctx.mmkvService.mmkv.delete(formerKey);
    };
  }

  /** The first set-up of a node that has just joined. */
  initializeNode() {
    return initializeNode(this, (device) => this.replaceDevices([device, ...this.devices.slice(1)]));
  }

  bindDeviceCoreNordic() {
    return Effect.flatMap(Effect.fromNullishOr(this.primaryDevice), (device) =>
      device.setup.bindDeviceCoreNordic(),
    );
  }

  async bindDeviceNordic(backup?: KvoNodeWithBackupJson): Promise<void> {
    await this.primaryDevice?.setup.bindDeviceNordic(backup);
  }

  private setUUID(UUID: string): void {
    this.UUID = UUID;
  }

  /** Those that are gone stop what they still had to do. */
  replaceDevices(devices: readonly Device[]): void {
    for (const former of this.devices) if (!devices.includes(former)) former.dispose();
    this.devices = devices;
  }

  private tellModel(source: number, message: AccessMessage): void {
    const element = this.getElement(source);
    if (!element) {
      this.logger.error('element not found', source);
      return;
    }
    const modelNumber = OpcodeToModelMap.get(message.opcode.value);
    const model = modelNumber === undefined ? undefined : element.getModel(ModelId.fromNumber(modelNumber));
    if (model) model.uiController.handleMeshMessage(message);
    else
      this.logger.error('Unhandled mesh message', {
        meshMessage: { opcode: message.opcode.debugDescription },
      });
  }

  private createElements(records: readonly ElementJson[]): readonly MeshDbElement[] {
    const context = { node: this, meshLib: this.ctx.meshLib };
    return records.map((record) => new MeshDbElement(context, record));
  }

  private createLogger(): Logger {
    return moduleLogger.child({
      context: { unicast: this.meshAddress.asString },
      prefix: `${this.debugDescription}: `,
    });
  }
}
