/*
 * Drives the app as a person would: it calls the methods behind the pages and waits on their
 * observable state until the work is done, fails or takes too long. Most longer jobs end in one
 * shared wait, which answers with a short text for a diary. Everything is read through the current
 * app, which is replaced after a restart, so devices, groups and scenes taken from an earlier app
 * shouldn't be kept. Besides acting, it can finish work that was left open, and sum up what the
 * app believes of a device so that it can be compared with the device itself.
 */
import { Time } from '@internationalized/date';
import { when } from 'mobx';
import type { ControlDevice } from '@/devices/model/ControlDevice';
import type { Device } from '@/devices/model/Device';
import { isControlDevice } from '@/devices/model/modules/controlDeviceGuards';
import { isScheduledDevice } from '@/devices/model/ScheduledDevice';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import type { Schedule } from '@/network/schedules/Schedule';
import { installer } from '../bench/installer';
import type { openBench } from '../bench/openBench';
import type { SimulatedDevice } from '../home/SimulatedDevice';

type Bench = Awaited<ReturnType<typeof openBench>>;
export type App = Awaited<ReturnType<Bench['restart']>>;

/** Work that a page follows. It can be left once there is a problem. */
interface Work {
  done: boolean;
  problem: boolean;
  cancel(): void;
}

/** How long somebody looks at a page that says that a device doesn't answer. */
const PATIENCE = 20_000;
/** By then everybody has had enough, whatever the page says. */
const LONGEST_WAIT = 300_000;

/** What a device should hold, by the app's account. */
export interface Claim {
  name: string;
  address: number;
  isOn: boolean;
  /** By the address of the group: whether the device listens to it, unless that is yet to be settled. */
  groups: Map<number, boolean>;
  /** What it shows in each scene that it knows, by number. */
  scenes: Map<number, readonly number[]>;
  /** The actions of its schedule registers. */
  schedules: Map<number, number>;
  /** Of each button, the group that it talks to. */
  buttons: { name: string; address: number; target: number | undefined }[];
}

/** Somebody at home with the app on a phone: calls what its pages call, and reads what they show. */
export class Owner {
  constructor(public app: App) {
    this.open(app);
  }

  /** Its first page is the home. */
  open(app: App): void {
    // The constructor comes through here too, so the task scheduler of the first app is resumed
    // just like that of an app after a restart.
    this.app = app;
    app.network.networkTaskScheduler.resume();
  }

  get devices(): Device[] {
    return this.app.deviceStore.devices;
  }

  get lamps(): Device[] {
    return this.app.deviceStore.groupSelectableDevices;
  }

  get controls(): ControlDevice[] {
    return this.devices.filter(isControlDevice);
  }

  get groups(): Group[] {
    return this.app.network.groupStore.listData;
  }

  get rooms(): Group[] {
    return this.app.network.groupStore.roomGroups;
  }

  get scenes(): Scene[] {
    return this.app.network.sceneStore.basicScenes;
  }

  get schedules(): Schedule[] {
    return this.app.network.scheduleStore.scheduleList;
  }

  async add(device: SimulatedDevice, name: string): Promise<string> {
    const person = installer(this.app);
    try {
      await person.choose(device, name);
      let end = await person.start();
      // There is one more try at most; whatever that ends with is the answer. The page is left in
      // any case, even if a step throws.
      if (!end.startsWith('complete')) end = await person.retry();
      return end;
    } finally {
      this.app.provisionStore.onLeaveProvisioning();
    }
  }

  async delete(device: Device): Promise<string> {
    const { deviceStore } = this.app;
    await deviceStore.resetAndDeleteDeviceAsync(device);
    // A failed reset leaves the device in the app, and the reset has to be cancelled to close the
    // matter.
    if (!deviceStore.resetFailed) return 'done';
    deviceStore.cancelReset();
    return 'it stays';
  }

  /** One that was reset while the app ended, or by hand: it doesn't answer any more. */
  async forget(device: Device): Promise<void> {
    await this.app.deviceStore.forgetUnreachableDevice(device);
  }

  async rename(device: Device, name: string): Promise<void> {
    device.draft.onChangeDeviceName(name);
    await device.draft.onPressSave();
  }

  async switch(device: Device): Promise<void> {
    await device.output.onPressUiToggleDevice();
  }

  async dim(device: Device, lightness: number): Promise<void> {
    await device.output.onEndSetLightness(lightness);
  }

  async makeRoom(name: string): Promise<void> {
    const made = this.app.network.groupStore.createGroup('room');
    made.onChangeGroupName(name);
    await made.onPressSaveRoom();
  }

  async move(device: Device, room: Group): Promise<string> {
    const { deviceRoom } = device.place;
    device.place.onPressMoveDevice();
    // The task is read after the press that begins the move. The device must be in a room already,
    // or there is no task to take.
    const task = deviceRoom!.movingTask!;
    task.setTargetRoom(room);
    await task.onPressConfirmMoving();
    // Read before the move is completed, so that the answer is how the move itself ended and not
    // what completing it leaves behind.
    const { type } = task.state;
    task.onPressCompleteMoving();
    return type;
  }

  async makeGroup(name: string, members: readonly Device[]): Promise<string> {
    const group = this.app.network.groupStore.createGroup();
    group.onChangeGroupName(name);
    group.selection.choose(members);
    return this.follow(group.onPressCreateGroup(), () => group.process);
  }

  async changeGroup(group: Group, members: readonly Device[]): Promise<string> {
    group.loadDeviceSelection();
    group.selection.choose(members);
    return this.follow(group.onPressConfirmEditDeviceList(), () => group.process);
  }

  async deleteGroup(group: Group): Promise<string> {
    return this.follow(group.onPressDeleteGroup(), () => group.process);
  }

  async switchGroup(group: Group): Promise<void> {
    await group.onPressToggleGenericOnOff();
  }

  async dimGroup(group: Group, lightness: number): Promise<void> {
    await group.onChangeEndLightness(lightness);
  }

  async makeScene(name: string, members: readonly Device[], lightness: number): Promise<string> {
    const scene = this.app.network.sceneStore.createScene();
    scene.selection.choose(members);
    await scene.onEndSetLightness(lightness);
    scene.onChangeSceneName(name);
    return this.follow(scene.onPressConfirm(), () => scene.process);
  }

  async changeScene(scene: Scene, members: readonly Device[], lightness: number): Promise<string> {
    scene.loadDeviceSelection();
    scene.selection.choose(members);
    await scene.onEndSetLightness(lightness);
    return this.follow(scene.onPressConfirmEdit(), () => scene.process);
  }

  async recall(scene: Scene): Promise<void> {
    await scene.onPressRecall();
  }

  async deleteScene(scene: Scene): Promise<string> {
    return this.follow(scene.onPressDelete(), () => scene.process);
  }

  async makeSchedule(name: string, group: Group, hour: number): Promise<string> {
    const { scheduleStore } = this.app.network;
    // The end is one hour after the start and wraps at midnight: a start at 23 gives (23 + 1) % 24
    // = 0.
    const id = scheduleStore.addSchedule({
      name,
      target: { groupId: GroupId.make(group.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
      start: NetworkTime(new Time(hour)),
      end: NetworkTime(new Time((hour + 1) % 24)),
      transitionTime: { resolution: 0, steps: 0 },
      repeat: [],
      active: true,
    });
    return this.followSchedule(scheduleStore.findScheduleById(id)!);
  }

  async toggleSchedule(schedule: Schedule): Promise<string> {
    // Nothing is awaited here, so the end has to be seen from the schedule's process.
    schedule.toggle(true);
    return this.followSchedule(schedule);
  }

  async deleteSchedule(schedule: Schedule): Promise<string> {
    schedule.startScheduleDeletion();
    return this.followSchedule(schedule);
  }

  /** The device is awake, or somebody wakes it. */
  async setButton(control: ControlDevice, button: number, group: Group): Promise<string> {
    // The button is an index into the modules, counted from 0, and must exist.
    const module = control.modules[button]!;
    module.setUiGroup(group.id);
    if (group.type === 'room') module.onPressConfirmRoom();
    else module.onPressConfirmGroup();
    module.onPressStartConfiguration();
    // Running out of time rejects here, instead of giving an answer such as "put off". Otherwise
    // the answer is the type of the state that the module ends in, good or bad.
    await when(() => !module.uiIsProcessing, { timeout: LONGEST_WAIT });
    return module.deviceModuleConfigurationState.type;
  }

  /** Presses every "Try again" that the app offers. */
  async finishEverything(wake: (device: Device) => void): Promise<void> {
    // Goes through unfinished devices, groups, scenes, schedules, rooms and buttons in this order,
    // and waits for one job before it starts the next. Each gets a single new try; what fails
    // again stays open and shows in the claims as unsettled or missing.
    const { network, deviceStore } = this.app;
    for (const node of deviceStore.nodes.filter(({ setupComplete }) => !setupComplete)) {
      const person = installer(this.app);
      this.app.provisionStore.retryAutoBindAndConfiguration(node);
      await person.end();
      this.app.provisionStore.onLeaveProvisioning();
      // The next job starts once the app is connected to the network again after leaving the page.
      await when(() => network.isNetworkConnected, { timeout: LONGEST_WAIT });
    }
    for (const group of network.groupStore.groups) {
      if (group.uiIsRetryAvailable) await this.follow(group.onPressRetry(), () => group.process);
    }
    for (const scene of network.sceneStore.scenes) {
      if (scene.uiPendingProcess) await this.follow(scene.onPressRetry(), () => scene.process);
    }
    for (const schedule of this.schedules) {
      // A schedule without a process, or whose process has no devices outstanding, is passed over.
      if (schedule.process?.outstandingDevices.length)
        await this.follow(schedule.process.retry(), () => schedule.process!);
    }
    for (const device of deviceStore.realDevices) {
      if (!device.place.isDeviceRoomPending || !device.place.deviceRoom) continue;
      device.place.onPressRestoreRoom();
      // Without a task the type is undefined, which also counts as not loading, so the wait ends
      // at once.
      await when(() => device.place.restoreRoomTask?.state.type !== 'loading', { timeout: LONGEST_WAIT });
    }
    for (const control of this.controls.filter(({ uiHasChanges }) => uiHasChanges)) {
      // Waking comes before the configuration starts, since a control may be asleep and wouldn't
      // answer.
      wake(control);
      control.onPressStartAllModuleConfiguration();
      await when(() => control.deviceModuleConfigurationState.type !== 'loading', { timeout: LONGEST_WAIT });
    }
  }

  /** What the app believes of a device. */
  claimOf(device: Device): Claim {
    const { groupStore, sceneStore, scheduleStore } = this.app.network;
    // Three cases: a completed entry gives true, a pending or deleting one is left out, and
    // anything else, including no entry at all, gives false. So a group that the device was never
    // in is claimed as one that it must not listen to.
    const groups = groupStore.groups.flatMap((group): [number, boolean][] => {
      const status = group.deviceEntries.find(({ deviceId }) => deviceId === device.id)?.status;
      const isOpen = status === 'pending' || status === 'deleting';
      return isOpen ? [] : [[group.multicastAddress.asNumber, status === 'completed']];
    });
    // Only completed settings are listed. Unlike with groups, a missing scene can mean either that
    // the device has no part in it or that this isn't settled yet.
    const scenes = sceneStore.scenes.flatMap((scene): [number, readonly number[]][] => {
      const setting = scene.deviceSettings[device.id];
      return setting?.status === 'completed' ? [[scene.sceneNumber, setting.sceneValue]] : [];
    });
    // A schedule with an end has two entries, one for the start and one for the end, and each can
    // take a register of its own in the device.
    const entries = scheduleStore.scheduleList.flatMap(({ start, end }) => (end ? [start, end] : [start]));
    const schedules = entries.flatMap((entry): [number, number][] => {
      const info = isScheduledDevice(device) ? device.scheduleInfo(entry) : undefined;
      return info?.state === 'set' ? [[info.index, entry.scheduleRegister.action]] : [];
    });
    // Ids count from 0 and names from 1, so id 0 becomes "button 1". The target is undefined if
    // the button is set to something other than a group, or to a group that the app no longer
    // finds.
    const buttons = isControlDevice(device)
      ? device.modules.map(({ id, element, current }) => ({
          name: `button ${id + 1}`,
          address: element,
          target:
            current?.type === 'group'
              ? groupStore.findGroupById(current.groupId)?.multicastAddress.asNumber
              : undefined,
        }))
      : [];
    return {
      name: device.name,
      address: device.deviceMeshAddress.asNumber,
      isOn: device.output.isDeviceOn,
      groups: new Map(groups),
      scenes: new Map(scenes),
      schedules: new Map(schedules),
      buttons,
    };
  }

  private async followSchedule(schedule: Schedule): Promise<string> {
    // Stays false while there is no process yet. A cancelled process also ends the wait; follow
    // then finds it not done and answers "put off".
    const isOver = when(() => schedule.process?.done || schedule.process?.canceled || false);
    return this.follow(isOver, () => schedule.process!);
  }

  /**
   * Takes the work as a function because the process can appear or be replaced while this waits,
   * and each check must see the current one.
   */
  private async follow(end: Promise<unknown>, work: () => Work): Promise<string> {
    // Ends with the work, at the first problem, or by rejecting after LONGEST_WAIT, which the
    // caller sees as an error.
    await Promise.race([end, when(() => work().problem, { timeout: LONGEST_WAIT })]);
    if (work().done) return 'done';
    // After a problem the work gets PATIENCE to succeed after all; here running out of time is no
    // error but leads to the cancelling below. If end has already settled, this race is over at
    // once, so work that finished without being done is put off without a wait.
    await Promise.race([end, when(() => work().done, { timeout: PATIENCE }).catch(() => {})]);
    if (work().done) return 'done at last';
    work().cancel();
    return 'put off';
  }
}
