/*
 * Derives two views from the device store: a summary of devices by category, limited to the chosen
 * room, and a checklist for the whole network. The selected room is the only state kept here; the
 * rest is worked out when read. The room's devices are grouped into category entries, and both the
 * counts and the sections are mapped from these, so they line up by index. The checklist asks
 * whether lists of open matters are empty, and the set-up is complete when they all are.
 */
import groupBy from 'lodash/groupBy';
import sortBy from 'lodash/sortBy';
import { actionBound, computed, makeObservable, observableRef } from 'mobx';
import { getCategory, getFilterCategory } from '@/catalogue/deviceTypes';
import type { FilterCategory } from '@/catalogue/VendorEntry';
import { Logger } from '@/core/logger/Logger';
import type { Translate, TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import type { DeviceStore } from './DeviceStore';
import type { DeviceSection } from './deviceSections';

const log = new Logger('store: setup');

/**
 * The position in this list is the sort key of the summary. A category missing here would get
 * index -1 and come first.
 */
const CATEGORIES: readonly FilterCategory[] = ['zentrio', 'light', 'sensor', 'controller', 'other'];

/** For the categories that there are, in their order. */
export const categoryColors = [
  'md.custom.color.red',
  'md.custom.color.yellow',
  'md.custom.color.emerald',
  'md.custom.color.lime',
  'md.custom.color.blue',
] as const;

interface CategorySection {
  title: TranslatedText;
  data: DeviceSection[];
}

/**
 * Looks at the finer category of a type, because the filter category 'controller' also takes in
 * devices that are neither remotes nor switches.
 */
const isRemoteOrSwitch = ({ type }: Device): boolean => ['remote', 'switch'].includes(getCategory(type));

/** How far the set-up of a network has got, and what it consists of. */
export class SetupUIController {
  /** The summary shows this room alone. */
  selectedRoom: Group | null = null;

  constructor(private readonly ctx: { deviceStore: DeviceStore }) {
    makeObservable(this, {
      selectedRoom: observableRef,
      roomDevices: computed,
      categoryEntries: computed,
      sectionDataList: computed,
      isSetupCompleted: computed,
      setSelectedRoom: actionBound,
    });
  }

  get deviceStore() {
    return this.ctx.deviceStore;
  }

  get groupStore() {
    return this.deviceStore.network.groupStore;
  }

  get translations(): Translate {
    return this.deviceStore.ctx.translationService.translations;
  }

  setSelectedRoom(room: Group | null): void {
    log.debug(`selected room: ${room?.uiNameLabel ?? 'null'}`);
    this.selectedRoom = room;
  }

  get roomDevices(): Device[] {
    const { selectedRoom: room } = this;
    // Without a chosen room every device passes. With one, devices that have no room drop out,
    // since their id can't match.
    return this.deviceStore.devices.filter(({ roomId }) => !room || roomId === room.id);
  }

  get deviceCount(): number {
    return this.roomDevices.length;
  }

  get categoryEntries(): [category: FilterCategory, devices: Device[]][] {
    // A key arises only for a category that some device has, so no entry is empty, and no devices
    // give no entries.
    const byCategory = groupBy(this.roomDevices, ({ type }) => getFilterCategory(type));
    const entries = Object.entries(byCategory) as [FilterCategory, Device[]][];
    return sortBy(entries, ([category]) => CATEGORIES.indexOf(category));
  }

  get categoryCounts(): number[] {
    // Same order as the entries: three lights and one controller give [3, 1].
    return this.categoryEntries.map(([, devices]) => devices.length);
  }

  get sectionDataList(): CategorySection[] {
    return this.categoryEntries.map(([category, devices]) => ({
      title: this.translations(tk.devices_category[category]),
      data: this.getCategoryData(category, devices).filter(({ data }) => data.length > 0),
    }));
  }

  /**
   * May return sections without devices; sectionDataList drops those. That matters for
   * controllers, whose devices are split in two: with switches alone, the second section is empty.
   */
  getCategoryData(category: FilterCategory, devices: Device[]): DeviceSection[] {
    const { quendra, sensors, switches_and_remotes } = tk.home.section_title;
    const t = this.translations;
    switch (category) {
      case 'zentrio':
        return [{ title: t(quendra), data: devices }];
      case 'sensor':
        return [{ title: t(sensors), data: devices }];
      case 'controller':
        return [
          { title: t(switches_and_remotes), data: devices.filter(isRemoteOrSwitch) },
          {
            title: t(tk.devices_category.other),
            data: devices.filter((device) => !isRemoteOrSwitch(device)),
          },
        ];
      // Lights and others form a single section, titled like the category itself.
      default:
        return [{ title: t(tk.devices_category[category]), data: devices }];
    }
  }

  // The checklist looks at the whole network.

  get isSensorConfigurationCompleted(): boolean {
    return this.deviceStore.unconfiguredSensorDevices.length === 0;
  }

  get isEveryDeviceSetUp(): boolean {
    return this.deviceStore.unfinishedDevices.length === 0;
  }

  get isNoneLowBatteryDevices(): boolean {
    return this.deviceStore.lowBatteryDevices.length === 0;
  }

  get emptyRoomCount(): number {
    // With three rooms, two of which have nodes, this gives 1. The chosen room plays no part.
    return this.groupStore.roomGroups.length - this.groupStore.roomGroupsWithNodes.length;
  }

  get isNoneEmptyRooms(): boolean {
    return this.emptyRoomCount === 0;
  }

  get isNoneOutdatedDevices(): boolean {
    return this.deviceStore.updateAvailableNodes.length === 0;
  }

  get isSetupCompleted(): boolean {
    // Each condition holds when nothing is open, so a network without sensors isn't held up by the
    // sensor check.
    return (
      this.isEveryDeviceSetUp &&
      this.isSensorConfigurationCompleted &&
      this.isNoneLowBatteryDevices &&
      this.isNoneEmptyRooms &&
      this.isNoneOutdatedDevices
    );
  }
}
