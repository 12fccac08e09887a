/*
 * Keeps the observable list of a network's groups and rooms, and makes, finds, lists and removes
 * them. Stored records and new groups both pass through makeGroup, which registers them for their
 * pages; a new one is listed only once appendGroup is called. The computed views filter that one
 * list by type or content. leaveOut merely takes a group off the list, while dropGroup also ends
 * its work. addGroup, upsertGroup and removeGroup save the network; createDefaultRoom,
 * createSelectedRooms, discardRooms and migrate leave that to their caller.
 */
import { action, computed, makeObservable, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { v4 } from '@/core/stdlib/uuid';
import { tk } from '@/i18n/tk';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import { PageSubjects } from '../networks/PageSubjects';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
import { actsOnGroup, releaseControls } from './controlModules';
import { Group } from './Group';
import type { GroupStoreContext } from './GroupContext';

/**
 * Goes into the record only; allGroup finds the group by its type, not by this name.
 */
const ALL_GROUP_NAME = 'KVO_Internal_All';

const logger = new Logger('store:group');

/** The rooms and groups of a network, and the one group that holds all its devices. */
export class GroupStore {
  groups: Group[];
  /**
   * Holds what makeGroup has made, listed or not, so that a page can open a group that is still
   * being put together.
   */
  private readonly pageSubjects = new PageSubjects<Group>();

  constructor(
    readonly ctx: GroupStoreContext,
    records: readonly KvoGroupJson[],
  ) {
    this.groups = records.map((record) => this.makeGroup(record));
    // The list is shallow: adding or replacing entries is tracked, and the groups see to their own
    // observables. dropGroup has to be named in the type argument because it is private.
    makeObservable<GroupStore, 'dropGroup'>(this, {
      groups: observableShallow,
      listData: computed,
      favoriteGroups: computed,
      roomGroups: computed,
      roomsWithControllableDevices: computed,
      roomGroupsWithNodes: computed,
      allGroup: computed,
      defaultRoom: computed,
      groupNames: computed,
      createDefaultAllGroup: action,
      createDefaultRoom: action,
      createSelectedRooms: action,
      appendGroup: action,
      leaveOut: action,
      dropGroup: action,
    });
  }

  /**
   * Normally leaves out the rooms and the group of all devices. With the development flag it has
   * everything, as a copy, so callers can't alter the list itself.
   */
  get listData(): Group[] {
    const { isDev, featureFlags } = this.ctx.env;
    return isDev && featureFlags.showRoomsInGroups ? [...this.groups] : this.ofType('group');
  }

  get favoriteGroups(): Group[] {
    return this.groups.filter(({ isFavorite }) => isFavorite);
  }

  get roomGroups(): Group[] {
    return this.ofType('room');
  }

  get roomsWithControllableDevices(): Group[] {
    return this.roomGroups.filter(({ output }) => output.switchedDevices.length > 0);
  }

  get roomGroupsWithNodes(): Group[] {
    return this.roomGroups.filter(({ contents }) => contents.nodes.length > 0);
  }

  /** The group of all devices. */
  get allGroup(): Group | null {
    return this.ofType('all')[0] ?? null;
  }

  /**
   * Simply the first room in the list: if that one is removed, the next takes its place, and
   * without rooms it is null.
   */
  get defaultRoom(): Group | null {
    return this.roomGroups[0] ?? null;
  }

  get groupNames(): { name: string; id: string }[] {
    return this.groups.map(({ name, id }) => ({ name, id }));
  }

  /** It joins the list later, when its screens or its maker say so. */
  createGroup(
    type: KvoGroupJson['type'] = 'group',
    { name = '', icon = type === 'room' ? DEFAULT_ROOM_ICON : 'ui/grid' } = {},
  ): Group {
    const [multicastAddress, multicastAddress2, multicastAddress3, multicastAddress4] =
      this.ctx.network.numbers.getNextGroupAddresses();
    return this.makeGroup({
      id: v4(),
      type,
      deviceEntries: [],
      icon,
      isFavorite: false,
      name,
      multicastAddress,
      multicastAddress2,
      multicastAddress3,
      multicastAddress4,
    });
  }

  createDefaultAllGroup(): void {
    this.appendGroup(this.createGroup('all', { name: ALL_GROUP_NAME }));
  }

  /**
   * The name is translated once and then belongs to the room, whatever language is chosen later.
   */
  createDefaultRoom(): Group {
    const name = this.ctx.translationService.translations(tk.group_management.preset.kitchen);
    return this.createRoom(name, 'rooms/kitchen');
  }

  getOrCreateDefaultRoom(): Group {
    return this.defaultRoom ?? this.createDefaultRoom();
  }

  /**
   * Two entries with the same name give two rooms, each with an id of its own; the result keeps
   * the order of the input.
   */
  createSelectedRooms(rooms: readonly { name: string; icon: string }[]): Group[] {
    return rooms.map(({ name, icon }) => this.createRoom(name, icon));
  }

  /** For rooms of a network that came to nothing. */
  discardRooms(rooms: readonly Group[]): void {
    for (const room of rooms) this.dropGroup(room);
  }

  /** A group that is there already stays as it is. */
  addGroup(group: Group): void {
    // Makes a second call harmless: no duplicate entry, no saving and nothing counted twice.
    if (this.findGroupById(group.id)) return;
    this.appendGroup(group);
    this.save();
    const { metricsService } = this.ctx.network.ctx;
    if (group.type === 'room') metricsService.trackAddRoom({ name: group.name });
    else metricsService.trackAddGroup({ deviceCount: group.members.actuators.length });
  }

  /** Leaves a group that exists as it is. */
  async upsertGroup(record: KvoGroupJson): Promise<void> {
    // Saves even if the group was there already, and waits for that, unlike addGroup.
    if (!this.findGroupById(record.id)) this.appendGroup(this.makeGroup(record));
    await this.save();
  }

  /**
   * Doesn't look for duplicates, so whoever may hold a listed group has to ask findGroupById
   * first.
   */
  appendGroup(group: Group): void {
    this.groups.push(group);
  }

  /** It may join the list again. */
  leaveOut(group: Group): void {
    // Compares objects, not ids, which works because a shallow list keeps the very objects that
    // were put in.
    this.groups = this.groups.filter((other) => other !== group);
  }

  findGroupById(id: string | null | undefined): Group | null {
    return (id && this.groups.find((group) => group.id === id)) || null;
  }

  /** Which one listens there. */
  findGroupAt(address: number): Group | undefined {
    return this.groups.find(({ addresses }) => addresses.some(({ asNumber }) => asNumber === address));
  }

  /** For its pages. */
  findMadeGroup(id: string): Group | undefined {
    return this.pageSubjects.find(id);
  }

  /** An existing group with exactly the devices that are selected for the given one. */
  checkMatches({ draft: { selection } }: Group): Group | null {
    const { groupSelectableDevices } = this.ctx.network.deviceStore;
    // Selected devices that can't be chosen for groups any more are dropped here. filter calls
    // selection.has without its object, so that function has to stay bound.
    const selected = new Set(groupSelectableDevices.filter(selection.has).map(({ id }) => id));
    const isMatch = ({ members }: Group) => {
      // Equal size and inclusion together mean the same set. If a group has a, b and a dismissed
      // c, its wanted ids are a and b: selecting a and b matches, a alone fails on size, and a
      // with d fails on d.
      const wanted = members.ids.filter((id) => members.isWanted({ id }));
      return wanted.length === selected.size && wanted.every((id) => selected.has(id));
    };
    return this.ofType('group').find(isMatch) ?? null;
  }

  /** Tells no device: its members have left the group before. */
  async removeGroup(group: Group): Promise<void> {
    // Read before anything is taken apart, as they are reported only after the group has been
    // disposed of.
    const { name, type, members } = group;
    const deviceCount = members.actuators.length;
    const { devices } = this.ctx.network.deviceStore;
    const { network } = this.ctx;
    network.scheduleStore.deleteSchedulesFor((target) => 'groupId' in target && target.groupId === group.id);
    await releaseControls(devices, (target) => actsOnGroup(target, group.id));
    this.dropGroup(group);
    await this.save();
    // Has to follow the drop: while findGroupAt still knows the group, Leftovers may take a
    // subscription to its address for wanted.
    this.ctx.network.networkTaskScheduler.clearLeftovers();
    const { metricsService } = this.ctx.network.ctx;
    if (type === 'room') metricsService.trackDeleteRoom({ name });
    else metricsService.trackDeleteGroup({ deviceCount });
  }

  /** Whoever has a new room follows no other one. */
  keepInRoom(device: { id: string }, roomId: string | null | undefined): void {
    // Without a room id the device is forgotten by all rooms. An entry at 'deleting' stays, since
    // that device has yet to be told to leave.
    for (const room of this.roomGroups) {
      if (room.id !== roomId && room.members.statusOf(device) !== 'deleting') room.members.forget(device);
    }
  }

  willDeleteDevice(device: { id: string }): void {
    for (const group of this.groups) group.members.forget(device);
  }

  /** Those whose deletion the end of the app has cut off, and that nobody follows any more. */
  async finishDeletions(): Promise<void> {
    // filter yields a separate array, so the loop isn't disturbed when deletions change the list.
    // contents.nodes is empty for anything but a room, so the second check below holds back only
    // rooms that still have nodes.
    for (const group of this.groups.filter(({ record }) => record.isToBeDeleted)) {
      if (group.members.ids.length === 0 && group.contents.nodes.length === 0) await group.delete();
    }
  }

  /** Answers whether the network lacked its group of all devices. */
  migrate(): boolean {
    // Makes repeated calls harmless: the second one finds the group and answers false.
    if (this.allGroup) return false;
    logger.debug('create the group of all devices');
    this.createDefaultAllGroup();
    return true;
  }

  /** Work on groups that goes on sends nothing more. */
  dispose(): void {
    // Goes through the page subjects instead of the list, to reach groups that were made but never
    // listed.
    for (const group of this.pageSubjects) group.dispose();
  }

  save(): Promise<boolean> {
    return this.ctx.network.save();
  }

  private ofType(type: KvoGroupJson['type']): Group[] {
    return this.groups.filter((group) => group.type === type);
  }

  private dropGroup(group: Group): void {
    this.leaveOut(group);
    group.dispose();
    this.pageSubjects.noteDeletion(group);
  }

  private createRoom(name: string, icon: string): Group {
    const room = this.createGroup('room', { name, icon });
    this.appendGroup(room);
    return room;
  }

  /**
   * The constructor calls this before the list is assigned, so a Group must not read
   * groupStore.groups while it is being built.
   */
  private makeGroup(record: KvoGroupJson): Group {
    const group = new Group({ ...this.ctx, groupStore: this }, record);
    this.pageSubjects.add(group);
    return group;
  }
}
