import { action, compareShallow, computed, makeObservable, observable, observableShallow } from 'mobx';
import {
  followsGroups,
  getFilterCategory,
  isEnoceanSwitchType,
  isFurnitureSensorType,
  isGatewayType,
  isLightingPadSensorType,
  isLightingPadType,
  isLightType,
  isMultiSensorType,
  isPermanentPowerType,
  isRemoteType,
  isSensor,
  isSocketType,
  isWallswitchType,
  mayBeActuator,
  type TypePredicate,
} from '@/catalogue/deviceTypes';
import type { FilterCategory } from '@/catalogue/VendorEntry';
import { Logger } from '@/core/logger/Logger';
import type { TranslationService } from '@/core/translation/TranslationService';
import type { BackupStore } from '@/mesh/backups/BackupStore';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoNodeJson } from '@/mesh/formats/nodeRecord';
import { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { NodeContext } from '@/mesh/nodes/NodeContext';
import { isOfKind } from '../families/DeviceOfKind';
import { Device } from '../model/Device';
import { DeviceAdmission } from './DeviceAdmission';
import type { DeviceNetwork } from './DeviceNetwork';
import { DeviceRemoval } from './DeviceRemoval';
import { groupByRoom, homeSections, roomSections, titledRoomSections } from './deviceSections';
import { NetworkWideSettings } from './NetworkWideSettings';
import { ReturningDevices } from './ReturningDevices';
import { SetupUIController } from './SetupUIController';

export interface DeviceStoreContext {
  mmkvService: NodeContext['mmkvService'];
  backupStore: BackupStore;
  network: DeviceNetwork;
  translationService: TranslationService;
}

/** The nodes of a network, their devices, and the choices of them that screens show. */
export class DeviceStore {
  nodes: MeshDbNode[];
  /** The categories that the devices tab shows; all of them while none is chosen. */
  filteredCategories: FilterCategory[] = [];
  /** A run over the whole network sets devices up: none of them asks for it by itself. */
  isConfiguringNetwork = false;

  readonly logger = new Logger('store:device');
  /** Lets new devices in. */
  readonly admission: DeviceAdmission;
  /** Tells which device of the network offers itself to join one again. */
  readonly returning: ReturningDevices;
  /** Takes devices out. */
  readonly removal: DeviceRemoval;
  /** Brings the network's own settings to all of them. */
  readonly networkWide: NetworkWideSettings;
  readonly setupUIController: SetupUIController;

  constructor(
    readonly ctx: DeviceStoreContext,
    records: readonly KvoNodeJson[],
  ) {
    this.nodes = records.map((record) => this.createNode(record));
    this.admission = new DeviceAdmission(this);
    this.returning = new ReturningDevices(this);
    this.removal = new DeviceRemoval(this);
    this.networkWide = new NetworkWideSettings(this);
    this.setupUIController = new SetupUIController({ deviceStore: this });
    makeObservable<this, 'devicesById'>(this, {
      nodes: observableShallow,
      filteredCategories: observableShallow,
      isConfiguringNetwork: observable,
      // Groups and scenes look their members up one by one, also where nothing observes the list.
      devices: computed({ keepAlive: true, equals: compareShallow }),
      devicesById: computed({ keepAlive: true }),
      realDevices: computed,
      filterCategories: computed,
      byRoom: computed,
      sortedDevices: computed,
      sectionData: computed,
      roomSectionData: computed,
      byRoomSectionData: computed,
      actuatorDevices: computed,
      groupSelectableDevices: computed,
      followingDevices: computed,
      needsOptimization: computed,
      onSelectFilter: action,
      setNodes: action,
    });
  }

  get network() {
    return this.ctx.network;
  }

  /** Deletes what is left of nodes that are gone. */
  async initStore(): Promise<void> {
    await this.ctx.backupStore.cleanBackups(
      this.network.id,
      this.nodes.map(({ id }) => id),
    );
  }

  /** It is on no list yet. */
  instanciateDevice(node: MeshDbNode, record: KvoDeviceJson): Device {
    return new Device({ deviceStore: this, node }, record);
  }

  createNode(record: KvoNodeJson): MeshDbNode {
    const { mmkvService, backupStore, network } = this.ctx;
    return new MeshDbNode(
      {
        deviceStore: this,
        mmkvService,
        backupStore,
        meshLib: network.bleMeshLibrary,
      },
      record,
    );
  }

  setNodes(nodes: MeshDbNode[]): void {
    this.nodes = nodes;
  }

  get devices(): Device[] {
    return this.nodes.flatMap((node) => {
      const devices = node.devices;
      const [primary] = devices;
      const showsSensors =
        primary !== undefined && isLightingPadType(primary.type) && primary.settings.get('lightingPadSensor');
      return showsSensors ? devices : devices.filter(({ type }) => !isLightingPadSensorType(type));
    });
  }

  /** One for each node. */
  get realDevices(): Device[] {
    return this.nodes.flatMap(({ primaryDevice }) => (primaryDevice ? [primaryDevice] : []));
  }

  private get devicesById(): ReadonlyMap<string, Device> {
    return new Map(this.devices.map((device) => [device.id, device]));
  }

  findById(id: string): Device | undefined {
    return this.devicesById.get(id);
  }

  /** The device's name, or the first free one of the form "Lamp 2" for a device that isn't here yet. */
  getUniqueName(deviceId: string, baseName: string): string {
    const known = this.findById(deviceId);
    if (known) return known.name;
    const names = new Set(this.devices.map(({ name }) => name));
    let number = 1;
    while (names.has(`${baseName} ${number}`)) number += 1;
    return `${baseName} ${number}`;
  }

  get filterCategories(): FilterCategory[] {
    return [...new Set(this.devices.map(({ type }) => getFilterCategory(type)))];
  }

  get filterCategoryList(): FilterCategory[] {
    return [...this.filteredCategories];
  }

  onSelectFilter = (category: FilterCategory): void => {
    this.filteredCategories = this.filteredCategories.includes(category)
      ? this.filteredCategories.filter((chosen) => chosen !== category)
      : [...this.filteredCategories, category];
  };

  get byRoom() {
    // One whose last device has gone can't be taken back: it has no chip any more.
    const chosen = this.filteredCategories.filter((category) => this.filterCategories.includes(category));
    if (chosen.length === 0) return groupByRoom(this.devices);
    return groupByRoom(this.devices.filter(({ type }) => chosen.includes(getFilterCategory(type))));
  }

  groupByRoom = groupByRoom;

  get sortedDevices(): Device[] {
    return [...this.devices].sort((a, b) => (a.name ?? '').localeCompare(b.name ?? ''));
  }

  get sectionData() {
    return homeSections(this.sortedDevices, this.ctx.translationService.translations);
  }

  get roomSectionData() {
    return roomSections(this.realDevices);
  }

  get byRoomSectionData() {
    const { groupStore } = this.network;
    const { roomDefaultNameLabel } = this.ctx.translationService;
    return titledRoomSections(
      this.devices,
      (roomId) => groupStore.groups.find(({ id }) => id === roomId)?.name ?? roomDefaultNameLabel,
    );
  }

  get actuatorDevices(): Device[] {
    return this.devices.filter((device) => mayBeActuator(device.type));
  }

  get groupSelectableDevices(): Device[] {
    return this.actuatorDevices.filter(({ type }) => !isPermanentPowerType(type));
  }

  /** Those that a button or a sensor can switch. */
  get followingDevices(): Device[] {
    return this.groupSelectableDevices.filter(({ type }) => followsGroups(type));
  }

  get favoriteDevices(): Device[] {
    return this.devices.filter(({ isFavorite }) => isFavorite);
  }

  get sensorDevices(): Device[] {
    return this.devices.filter((device) => isSensor(device.type));
  }

  /**
   * The catalogue has sockets among the sensors, but they have no buttons that could be configured, and leaves out
   * furniture sensors with mains power.
   */
  get unconfiguredSensorDevices(): Device[] {
    return this.devices.filter(
      ({ type, controls }) =>
        (isSensor(type) || isFurnitureSensorType(type)) &&
        !isSocketType(type) &&
        !controls?.modules.some(({ current }) => current),
    );
  }

  /** Their set-up was cut off, or they were given other ports and haven't come back. */
  get unfinishedDevices(): Device[] {
    return this.realDevices.filter(({ node }) => !node.setupComplete);
  }

  get lowBatteryDevices(): Device[] {
    return this.devices.filter(({ hasBatteryWarning }) => hasBatteryWarning);
  }

  /** They have never told how their battery is. */
  get unaskedBatteryDevices(): Device[] {
    return this.devices.filter(
      ({ isBatteryDevice, record }) => isBatteryDevice && record.hasBatteryWarning === undefined,
    );
  }

  get updateAvailableNodes(): MeshDbNode[] {
    return this.nodes.filter((node) => node.isOutdated);
  }

  /**
   * What the former app has left is brought over before anything is changed. Where this one lacks the firmware, that is
   * done as soon as all have their new set-up.
   */
  get migrationRequiredNodes(): MeshDbNode[] {
    const isWaiting = this.updateAvailableNodes.some(
      ({ needsFirmwareUpgrade, setupComplete }) => needsFirmwareUpgrade || setupComplete,
    );
    return isWaiting
      ? this.nodes.filter((node) => node.needsFirmwareUpdateWithMigration && node.macBytes !== '')
      : [];
  }

  get zentrioDevices(): Device[] {
    return this.devices.filter(({ isQuendra }) => isQuendra);
  }

  get lightDevices(): Device[] {
    return this.ofType(isLightType);
  }

  get remoteControlDevices(): Device[] {
    return this.ofType(isRemoteType);
  }

  get wallSwitchDevices(): Device[] {
    return this.ofType(isWallswitchType);
  }

  get multisensorDevices(): Device[] {
    return this.ofType(isMultiSensorType);
  }

  get furnitureSensorDevices(): Device[] {
    return this.ofType(isFurnitureSensorType);
  }

  get hasSwitchDevices(): boolean {
    return this.wallSwitchDevices.length > 0 || this.multisensorDevices.length > 0;
  }

  get hasFurnitureSensorDevices(): boolean {
    return this.furnitureSensorDevices.length > 0;
  }

  get unconfiguredGateways(): Device[] {
    return this.ofType(isGatewayType).filter((gateway) => !isConfigured(gateway));
  }

  get configuredGateways(): Device[] {
    return this.ofType(isGatewayType).filter(isConfigured);
  }

  get hasGateway(): boolean {
    return this.ofType(isGatewayType).length > 0;
  }

  private ofType(fits: TypePredicate): Device[] {
    return this.devices.filter(({ type }) => fits(type));
  }

  /** Boxes with EnOcean switches that can take no more of them. */
  get reachedLimitDevices(): Device[] {
    return this.realDevices.filter(
      (device) =>
        device.box.isLimitReached && device.getVirtualDevices().some(({ type }) => isEnoceanSwitchType(type)),
    );
  }

  /** Boxes that can be taught an EnOcean switch. */
  get enoceanProxies(): Device[] {
    return this.devices.filter(({ box }) => box.portPlan?.isEnoceanConfigurable);
  }

  /** Some group would be quicker if fewer of its devices talked. */
  get needsOptimization(): boolean {
    return this.network.groupStore.groups.some(({ members }) => members.needOptimization);
  }

  /** Groups, scenes and schedules forget the device. */
  willDeleteDevice(device: Device): void {
    this.network.willDeleteDevice(device);
  }

  /** Nothing waits for the statistics, and nothing fails with them. */
  track(event: (usage: { type: string }) => Promise<void>, { type }: { type: string }): void {
    event({ type }).catch((error) => this.logger.debug('not counted', error));
  }

  /** The network is closed. Its records stay. */
  disposeNodes(): void {
    this.networkWide.dispose();
    for (const { devices } of this.nodes) for (const device of devices) device.dispose();
  }
}

const isConfigured = (device: Device): boolean => isOfKind(device, 'gateway') && device.own.isInCloud;
