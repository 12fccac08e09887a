/*
 * Plans in memory which device types go on the slots of a box, and weighs the plan against a
 * storage budget. The constructor loads the entries of the device's record; presses and toggles
 * then change actuatorConfig and two flags, from which the free slots, the highlighted slot and
 * the storage use are computed. SelectionEntry reads those values back to tell whether a type can
 * be placed. On saving, asBoxConfiguration turns the plan into entries, leaving out fixed ones and
 * an EnOcean switch that doesn't fit.
 */
import { action, actionBound, computed, makeObservable, observable, observableShallow } from 'mobx';
import {
  getActuatorSlots,
  getCategory,
  getConfigurableActuators,
  getSensorSlots,
  hadOldEnocean,
  isActuator,
  isEnoceanSwitchType,
  isFurnitureSensorMainsType,
} from '@/catalogue/deviceTypes';
import { portTypes } from '@/catalogue/portTypes';
import type { DeviceCategory } from '@/catalogue/VendorEntry';
import { vendorFeatureFlags } from '@/catalogue/vendorFeatureFlags';
import { Logger } from '@/core/logger/Logger';
import { checkFeature } from '@/core/stdlib/version';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { DeviceBoxConfiguration } from '../box/DeviceBoxConfiguration';
import { ConfigEntry } from './ConfigEntry';
import { generateSlots } from './generateSlots';
import { SelectionEntry } from './SelectionEntry';

const log = new Logger('uictrl:config', { level: 'verbose' });

/** What the uses of a box take of the storage for its configuration, in percent. */
const COSTS = {
  enocean: 30,
  sensor: 5,
  other: 10,
  byCategory: new Map<DeviceCategory, number>([
    ['lightCtl', 20],
    ['lightHsl', 20],
    ['lightness', 15],
    ['permanent', 0],
  ]),
};
const BUDGET = 100;

const NEW_SENSOR: BoxConfigurationEntryJson = { type: portTypes.input, ports: [0] };

/** What the editor needs of the box whose ports it plans. */
export interface BoxDevice {
  readonly type: string;
  readonly node: { readonly hardwareVersion: string | null; readonly firmwareVersion: string | null };
  readonly boxConfiguration: DeviceBoxConfiguration;
  setBoxConfiguration(entries: readonly BoxConfigurationEntryJson[] | null): void;
  readonly box: { createAndUpsertDevices(configuration: DeviceBoxConfiguration): Promise<unknown> };
}

/**
 * The plan of a box's ports: what sits where, and whether that fits into the box. It reaches the device's
 * record with `onPressSaveConfiguration`, and the box itself when it is configured anew.
 */
export class PortPlan {
  availableActuatorSlotCount = 6;
  actuatorConfig: ConfigEntry[] = [];
  /**
   * May name a slot that is taken by now; highlightedSlotIndex then passes it over.
   */
  userSelectedSlot: number | null = null;
  /**
   * What the user wants, which can be on while there is no room; asBoxConfiguration has the last
   * word.
   */
  enoceanEnabled = false;
  sensorEnabled = false;
  selectableConfigs: SelectionEntry[];
  /** Whether there is anything to plan. */
  readonly hasConfigurableActuators: boolean;
  /** The inputs that the box came with: a switch must not turn into a dimmer because something else changed. */
  private loadedSensors: BoxConfigurationEntryJson[] = [];

  constructor(private readonly device: BoxDevice) {
    makeObservable(this, {
      availableActuatorSlotCount: observable,
      availableActuatorSlots: computed,
      actuatorConfig: observableShallow,
      userSelectedSlot: observable,
      enoceanEnabled: observable,
      sensorEnabled: observable,
      selectableConfigs: observableShallow,
      freeActuatorSlots: computed,
      freeActuatorSlotGroups: computed,
      highlightedSlotIndex: computed,
      hasConfiguration: computed,
      isActuatorSelected: computed,
      isEnoceanConfigurable: computed,
      storage: computed,
      storageAfterSave: computed,
      loadDeviceConfiguration: action,
      setAvailableActuatorSlotCount: action,
      setSelectedUserSlot: action,
      onPressSlot: actionBound,
      onPressDevice: actionBound,
      placeConfig: action,
      orderConfig: action,
      onSelectConfig: actionBound,
      deselectAll: action,
      onTapOutside: actionBound,
      removeActuatorConfig: action,
      reset: action,
      onPressReset: actionBound,
      onToggleEnocean: actionBound,
      onToggleSensor: actionBound,
      enableEnoceanIfConfigurable: action,
      disableEnoceanIfNotConfigurable: action,
      onPressSaveConfiguration: actionBound,
    });
    // Has to come before hasConfigurableActuators is set, which looks at the loaded entries and
    // the slots they leave free.
    this.loadDeviceConfiguration();
    this.selectableConfigs = getConfigurableActuators(this.device.type).map(
      (type) => new SelectionEntry(this, type, 'actuator'),
    );
    this.hasConfigurableActuators =
      this.actuatorConfig.some(({ configurable }) => configurable) || this.freeActuatorSlots.length > 0;
  }

  get availableActuatorSlots(): number[] {
    return generateSlots(this.availableActuatorSlotCount);
  }

  get selectableActuatorDataList(): SelectionEntry[] {
    return [...this.selectableConfigs];
  }

  get actuatorDataList(): ConfigEntry[] {
    return [...this.actuatorConfig];
  }

  get freeActuatorSlots(): number[] {
    const used = new Set(this.actuatorConfig.flatMap(({ usedSlots }) => usedSlots));
    return this.availableActuatorSlots.filter((slot) => !used.has(slot));
  }

  /** Something may have been moved onto the one that the user has chosen. */
  get highlightedSlotIndex(): number | undefined {
    const { freeActuatorSlots: free, userSelectedSlot } = this;
    // A choice that isn't free, or none, gives the lowest free slot; a full box gives undefined.
    return free.find((slot) => slot === userSelectedSlot) ?? free[0];
  }

  /** The free slots from the highlighted one on, in runs without a gap. */
  get freeActuatorSlotGroups(): number[][] {
    const start = this.highlightedSlotIndex ?? 0;
    const runs: number[][] = [];
    for (const slot of this.freeActuatorSlots) {
      // Slots before the highlighted one are left out: with 0 to 5 free and 4 chosen, the result
      // is [[4, 5]], which is too short for a three-slot type.
      if (slot < start) continue;
      const run = runs.at(-1);
      // Relies on the slots being in ascending order: with 2, 4 and 5 free, 4 isn't next to 2 and
      // opens a second run.
      if (run?.at(-1) === slot - 1) run.push(slot);
      else runs.push([slot]);
    }
    return runs;
  }

  get hasConfiguration(): boolean {
    return this.device.boxConfiguration.config.some(({ type }) => !isEnoceanSwitchType(type));
  }

  get hasSensorSlot(): boolean {
    return getSensorSlots(this.device.type) > 0;
  }

  get isActuatorSelected(): boolean {
    return this.actuatorConfig.some(({ selected }) => selected);
  }

  /** Whether somebody has plugged in what a reset unplugs. */
  get canReset(): boolean {
    return this.actuatorConfig.some(({ configurable }) => configurable);
  }

  get isSensorEnabled(): boolean {
    return this.sensorEnabled;
  }

  get isEnoceanEnabled(): boolean {
    return this.enoceanEnabled;
  }

  /** Whether the box's firmware knows EnOcean switches, however much room there is. */
  get knowsEnocean(): boolean {
    const { type, node } = this.device;
    const has = (feature: 'supportsNewEnoceanConfigOnly' | 'girmaEnoceanFix') =>
      checkFeature(node.firmwareVersion, vendorFeatureFlags[feature]);
    // Of these types only hardware 10 has to show the first feature; any other version goes
    // straight on to the check for mains furniture sensors.
    const hasOldEnocean = hadOldEnocean(type) && node.hardwareVersion === '10';
    if (hasOldEnocean && !has('supportsNewEnoceanConfigOnly')) return false;
    return !isFurnitureSensorMainsType(type) || has('girmaEnoceanFix');
  }

  get isEnoceanConfigurable(): boolean {
    // The storage already holds the cost of EnOcean when it is on, so it is added only when it is
    // off: 70 without it makes 100 and just fits, 75 makes 105 and doesn't.
    return this.knowsEnocean && this.storage + (this.enoceanEnabled ? 0 : COSTS.enocean) <= BUDGET;
  }

  get isEnoceanEnabledAndConfigurable(): boolean {
    return this.isEnoceanConfigurable && this.enoceanEnabled;
  }

  /** Percent of the box's storage that the plan takes. */
  get storage(): number {
    // Fixed entries count as well. The ?? keeps the 0 of 'permanent', which || would turn into 10.
    const entries = this.actuatorConfig.map(
      ({ type }) => COSTS.byCategory.get(getCategory(type)) ?? COSTS.other,
    );
    return (
      (this.enoceanEnabled ? COSTS.enocean : 0) +
      (this.sensorEnabled ? COSTS.sensor : 0) +
      entries.reduce((sum, cost) => sum + cost, 0)
    );
  }

  get storageAfterSave(): number {
    // A plan of 105 with EnOcean is saved as 75, since asBoxConfiguration leaves the switch out.
    const isDropped = this.enoceanEnabled && !this.isEnoceanConfigurable;
    return this.storage - (isDropped ? COSTS.enocean : 0);
  }

  /** Replaces the plan by what the device's record holds. */
  loadDeviceConfiguration(): void {
    this.reset();
    this.setAvailableActuatorSlotCount(getActuatorSlots(this.device.type));
    // The reset above leaves this flag and the inputs alone, so a second load would otherwise pile
    // up on the first.
    this.enoceanEnabled = false;
    this.loadedSensors = [];
    for (const { type, ports, configurable } of this.device.boxConfiguration.config) {
      if (isEnoceanSwitchType(type)) this.enoceanEnabled = true;
      else if (isActuator(type)) {
        // Just the first port is passed on, and an entry without ports starts at 0.
        this.actuatorConfig.push(new ConfigEntry(this, type, ports[0] ?? 0, 'actuator', configurable));
      } else if (configurable) this.loadedSensors.push({ type, ports: [...ports] });
    }
    // Fixed inputs aren't among the loaded ones, so they neither switch this on nor get saved.
    this.sensorEnabled = this.loadedSensors.length > 0;
  }

  setAvailableActuatorSlotCount(count: number): void {
    this.availableActuatorSlotCount = count;
  }

  setSelectedUserSlot(slot: number | null = null): void {
    this.userSelectedSlot = slot;
  }

  /** The next device goes there, whatever was chosen before. */
  onPressSlot(slot: number): void {
    // While an entry is selected, SelectionEntry offers no actuator, so the selection has to go
    // before the next one shows as available.
    this.deselectAll();
    this.setSelectedUserSlot(slot);
  }

  /** Places the type on the first run of free slots that is long enough. */
  onPressDevice(selection: SelectionEntry): void {
    // Looks through all runs from the highlighted slot on, not just the first. If none is long
    // enough, nothing changes and the user's choice stays.
    const run = this.freeActuatorSlotGroups.find(({ length }) => length >= selection.requiredSlots);
    if (!run) return;
    this.placeConfig(selection, run[0]!);
    this.setSelectedUserSlot();
  }

  placeConfig({ type, category }: SelectionEntry, firstSlot: number): void {
    log.verbose(`place ${type} at ${firstSlot}`);
    this.actuatorConfig.push(new ConfigEntry(this, type, firstSlot, category));
    this.orderConfig();
  }

  orderConfig(): void {
    // The order matters beyond display: it is the order of the saved entries, and
    // DeviceBoxConfiguration.compare tells the same entries in another order apart.
    this.actuatorConfig = this.actuatorDataList.sort((a, b) => a.firstSlot - b.firstSlot);
  }

  onSelectConfig({ type, firstSlot }: ConfigEntry): void {
    for (const entry of this.actuatorConfig) {
      entry.setSelected(entry.type === type && entry.firstSlot === firstSlot);
    }
  }

  didSelectConfig(_entry: ConfigEntry): void {
    this.deselectAll();
  }

  deselectAll(): void {
    for (const entry of this.actuatorConfig) entry.setSelected(false);
  }

  onTapOutside(): void {
    this.deselectAll();
  }

  removeActuatorConfig(entry: ConfigEntry): void {
    if (entry.category === 'actuator') this.actuatorConfig = this.actuatorConfig.filter((e) => e !== entry);
  }

  /**
   * Also drops the fixed entries, unlike onPressReset, and keeps the EnOcean and sensor flags.
   */
  reset(): void {
    this.setSelectedUserSlot();
    this.actuatorConfig = [];
  }

  /** What the box itself prescribes stays. */
  onPressReset(): void {
    this.setSelectedUserSlot();
    this.actuatorConfig = this.actuatorConfig.filter(({ configurable }) => !configurable);
  }

  onToggleEnocean(): void {
    this.enoceanEnabled = !this.enoceanEnabled;
  }

  onToggleSensor(): void {
    this.sensorEnabled = !this.sensorEnabled;
  }

  enableEnoceanIfConfigurable(): { changed: boolean } {
    // Works in both directions: the flag ends up equal to isEnoceanConfigurable as it was on
    // entry, so a switch without room is turned off.
    const changed = this.enoceanEnabled !== this.isEnoceanConfigurable;
    if (changed) this.onToggleEnocean();
    return { changed };
  }

  disableEnoceanIfNotConfigurable(): { changed: boolean } {
    const changed = this.enoceanEnabled && !this.isEnoceanConfigurable;
    if (changed) this.onToggleEnocean();
    return { changed };
  }

  /** What the box shall store; its fixed ports are none of it. */
  asBoxConfiguration(): DeviceBoxConfiguration {
    const configuration = new DeviceBoxConfiguration();
    for (const { type, usedSlots, configurable } of this.actuatorConfig) {
      if (configurable) configuration.addConfiguration(type, usedSlots);
    }
    if (this.sensorEnabled) {
      // The loaded inputs survive switching the sensor off and on again; a new one is made only
      // where none was loaded.
      const sensors = this.loadedSensors.length > 0 ? this.loadedSensors : [NEW_SENSOR];
      for (const { type, ports } of sensors) configuration.addConfiguration(type, ports);
    }
    // Without room or firmware support the switch is left out silently, though the flag stays on.
    if (this.isEnoceanEnabledAndConfigurable) {
      configuration.addConfiguration(portTypes.enoceanSwitch, []);
    }
    return configuration;
  }

  async onPressSaveConfiguration(): Promise<void> {
    // An empty plan is stored as an empty list, not as null, and the plan itself isn't loaded
    // again.
    this.device.setBoxConfiguration(this.asBoxConfiguration().asKvoJson);
  }

  async generateSimulatedDevices(): Promise<void> {
    // Makes the devices from the record, so a changed plan has to be saved first to count.
    await this.device.box.createAndUpsertDevices(this.device.boxConfiguration);
  }
}
