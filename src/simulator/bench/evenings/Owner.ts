import type { Time } from '@internationalized/date';
import isEqual from 'lodash/isEqual';
import pick from 'lodash/pick';
import { when } from 'mobx';
import { untilDone } from '@/core/services/work';
import { RemoteControls } from '@/devices/families/remotes/RemoteControls';
import type { Device } from '@/devices/model/Device';
import { type ControlDevice, isControlDevice } from '@/devices/parts/controls/DeviceControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { isBatteryDevice } from '@/devices/parts/DeviceBattery';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { ONE_ROUND } from '@/devices/tasks/regroup';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, SceneNumber } from '@/mesh/formats/scheduleRegister';
import type { LegacyNetwork } from '@/mesh/migration/LegacyNetwork';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import type { Group } from '@/network/groups/Group';
import type { Network } from '@/network/networks/Network';
import type { PresetScene, Scene } from '@/network/scenes/Scene';
import { isActive } from '@/network/schedules/planRegisters';
import type { Schedule } from '@/network/schedules/Schedule';
import {
  autoConfigStateDebugDescription,
  type Change,
} from '@/pipelines/configuration/AutoConfigAndBindingTask';
import { autoOtaStateDebugDescription } from '@/pipelines/updates/AutoOtaState';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import { answerQuestions } from '../answerQuestions';
import { installer } from '../installer';
import { openNetworkFile } from '../networkFile';
import type { openBench } from '../openBench';
import type { Chance } from './Chance';
import { type Facts, fact } from './facts';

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
const TIME_TO_CHECK = 60_000;
const TIME_TO_READ = 1000;
/** By then everybody has had enough, whatever the page says. */
const LONGEST_WAIT = 300_000;

/** Such a page keeps the app connected. */
const followOnPage = (isOver: () => boolean) => untilDone(when(isOver, { timeout: LONGEST_WAIT }));

const isEnd = (state: string) => state === 'complete/success' || state.startsWith('error');

export interface Button {
  id: number;
  element: number;
  /** It brings back a scene, whatever else it could do. */
  isForScene: boolean;
  /** Where it may send "off" to end its scene; none if it doesn't do that. */
  ends: readonly number[] | undefined;
  /** It has so many buttons of its own for scenes. */
  sceneCount: number;
}

/** What the app says of a device. */
interface Account {
  facts: Facts;
  /** What the app says that it has yet to settle. */
  open: Set<string>;
  /** Nobody tells a device what has passed without it. */
  past: Set<string>;
  buttons: Button[];
}

/** Somebody at home with the app on a phone: calls what its pages call, and reads what they show. */
export class Owner {
  /** What is being done with a device, and has to be done again if the app ends meanwhile. */
  redo: (() => Promise<void>) | undefined;
  /** Lights that were soon seen not to be as somebody has asked for. */
  readonly complaints: string[] = [];
  private isAppOpen = true;
  /** Chosen for controls that nobody woke, by device and button. */
  private readonly wishes = new Map<string, Pick<DeviceModule, 'target' | 'sceneChoice'>>();

  constructor(public app: App) {
    void this.open(app);
  }

  /** Its first page is the home. */
  async open(app: App): Promise<void> {
    this.app = app;
    this.isAppOpen = true;
    answerQuestions(app);
    app.network?.networkTaskScheduler.resume();
    const { redo } = this;
    this.redo = undefined;
    await redo?.();
  }

  /** It takes the place of what the phone has of the network, or joins it. */
  async openFile(url: string, keepsRest = false): Promise<void> {
    await openNetworkFile(this.app, url, keepsRest);
    await this.enter(this.app.networkStore.networkActive!);
  }

  /** Takes over what the former app has shared. */
  async moveIn(file: LegacyNetwork): Promise<void> {
    await this.enter((await this.app.networkStore.imports.importAndActivateNetwork(file))!);
  }

  /** Controls that do what somebody has chosen for them and never saved. */
  get unwantedChoices(): string[] {
    return this.controls.flatMap(({ id: deviceId, name, controls: { modules } }) =>
      modules.flatMap((module) => {
        const wish = this.wishes.get(`${deviceId} ${module.id}`);
        const isDone =
          wish &&
          !module.hasChanges &&
          isEqual(module.held, wish.target) &&
          (wish.sceneChoice ?? []).every(
            (number, button) => number === null || number === module.sceneIdList?.[button],
          );
        return isDone ? [`${name}, ${fact.button(module.id)} does what nobody has saved`] : [];
      }),
    );
  }

  private async enter(network: Network): Promise<void> {
    // With the other phone somebody may have saved them.
    this.wishes.clear();
    const { deviceStore } = network;
    this.app = { ...this.app, network, deviceStore, nodes: deviceStore.nodes };
    network.networkTaskScheduler.resume();
    network.link.connect();
    await when(() => network.link.isConnected, { timeout: PATIENCE }).catch(() => {});
  }

  /** The app ends under their hands. */
  loseApp(): void {
    this.isAppOpen = false;
  }

  get devices(): Device[] {
    return this.app.deviceStore.devices;
  }

  get lamps(): Device[] {
    return this.app.deviceStore.groupSelectableDevices;
  }

  /** One for each thing that can be bought. */
  get wholeDevices(): Device[] {
    return this.app.deviceStore.realDevices;
  }

  /** What a button can be for. */
  targetsOf(control: ControlDevice): (Group | Scene)[] {
    return control.controls.module?.canRecallScenes
      ? [...this.groupsAndRooms, ...this.scenes]
      : this.groupsAndRooms;
  }

  /** Those with ports that can be planned. */
  get boxes(): Device[] {
    return this.wholeDevices.filter(({ box }) => box.portPlan?.hasConfigurableActuators);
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

  get groupsAndRooms(): Group[] {
    return [...this.groups, ...this.rooms];
  }

  get presets(): PresetScene[] {
    return this.app.network.sceneStore.presetScenes;
  }

  get scenes(): Scene[] {
    return this.app.network.sceneStore.basicScenes;
  }

  get schedules(): Schedule[] {
    return this.app.network.scheduleStore.scheduleList;
  }

  async add(
    device: SimulatedDevice,
    name: string,
    room?: Group,
    redo = () => this.resetLost(device),
  ): Promise<string> {
    this.redo = redo;
    const { app } = this;
    const person = installer(app);
    try {
      await person.choose(device, name);
      if (room) app.provisionStore.onChangeRoom(room.id);
      let end = await person.start();
      if (!end.startsWith('complete') && (await this.canTryAgain(app))) end = await person.retry();
      return end;
    } finally {
      app.provisionStore.onLeaveProvisioning();
    }
  }

  /** Gives the device new firmware, and tries once more if that fails. */
  async update({ node }: Device, wake: () => void): Promise<string> {
    const { app } = this;
    const { otaStore } = app;
    otaStore.updateNode(node);
    try {
      const end = await this.endOfUpdate(wake);
      if (!end.startsWith('error') || !(await this.canTryAgain(app))) return end;
      otaStore.onPressUpdate(otaStore.autoOtaTask!);
      return await this.endOfUpdate(wake);
    } finally {
      otaStore.onLeaveUpdate();
    }
  }

  /** Does the same for all devices of a room at one press. */
  async updateRoom(room: Group, wake: () => void): Promise<string> {
    const { otaStore } = this.app;
    const { autoOtaManager } = otaStore;
    otaStore.loadRoomUpdate(room);
    void otaStore.onPressUpdateAll();
    await when(
      () => {
        if (otaStore.autoOtaTask?.uiNeedsWakeupInstructions) wake();
        return !autoOtaManager.isInSeries;
      },
      { timeout: LONGEST_WAIT * autoOtaManager.tasks.length * 2 },
    );
    otaStore.onLeaveUpdate();
    return autoOtaManager.isAllComplete ? 'done' : 'some are left';
  }

  /** Updates each room that the former app has set up. */
  async bringOver(wake: () => void): Promise<void> {
    for (const room of this.rooms.filter(({ contents }) => contents.isMigrationRequired))
      await this.updateRoom(room, wake);
  }

  private async endOfUpdate(wake: () => void): Promise<string> {
    const task = this.app.otaStore.autoOtaTask!;
    const isOver = () => {
      if (task.uiNeedsWakeupInstructions) wake();
      return !task.isAtWork;
    };
    await followOnPage(isOver);
    return autoOtaStateDebugDescription(task.state);
  }

  /** Without success, they do without it for the time being. */
  async resetByHand(
    { id }: Device,
    hardware: SimulatedDevice,
    name: string,
    room: Group | undefined,
  ): Promise<string> {
    const giveUp = () => this.deleteAgain(id, hardware);
    const { app } = this;
    hardware.peripheral.reset();
    const end = await this.add(hardware, name, room, giveUp).catch(String);
    if (!end.startsWith('complete') && this.isOpen(app)) await giveUp();
    return end;
  }

  async delete(device: Device, hardware?: SimulatedDevice): Promise<string> {
    const { app } = this;
    const { removal } = app.deviceStore;
    this.redo = () => this.deleteAgain(device.id, hardware);
    await removal.resetAndDeleteDeviceAsync(device);
    // It may have left while the phone had no room to note that.
    while (removal.resetFailed && (await this.canTryAgain(app)) && hardware && !hardware.record.node)
      await removal.forgetUnreachableDevice(device);
    if (!removal.resetFailed) return 'done';
    removal.cancelReset();
    return 'it stays';
  }

  /** Somebody who finds the device neither among the new ones nor among their own does what its manual says. */
  private async resetLost(device: SimulatedDevice): Promise<void> {
    const { nodes } = this.app.deviceStore;
    if (!nodes.some(({ meshAddress }) => meshAddress.asNumber === device.address)) device.peripheral.reset();
  }

  /** The app ended before it had deleted the device. If that has left by now, only the app has to forget it. */
  private async deleteAgain(id: string, hardware?: SimulatedDevice): Promise<void> {
    const { deviceStore } = this.app;
    const device = deviceStore.findById(id);
    if (device && (await this.delete(device, hardware)) !== 'done')
      await deviceStore.removal.forgetUnreachableDevice(device);
    if (hardware) await this.resetLost(hardware);
  }

  /** They come back with the file of a phone on which nobody has deleted them. */
  async forgetAbsent(home: Simulator): Promise<void> {
    const addresses = new Set(home.devices.map(({ address }) => address));
    for (const { id, node } of this.wholeDevices)
      if (!addresses.has(node.meshAddress.asNumber)) await this.deleteAgain(id);
  }

  async rename(device: Device, name: string): Promise<void> {
    device.draft.onChangeDeviceName(name);
    await device.draft.onPressSave();
  }

  async switch(device: Device): Promise<void> {
    await device.output.onPressUiToggleDevice();
  }

  async dim(device: Device, lightness: number): Promise<void> {
    await device.output.light.release({ lightness });
  }

  async makeRoom(name: string): Promise<void> {
    const made = this.app.network.groupStore.createGroup('room');
    made.draft.onChangeName(name);
    await made.draft.create();
  }

  async move(device: Device, room: Group): Promise<string> {
    const { deviceRoom } = device.place;
    device.place.onPressMoveDevice();
    const task = deviceRoom!.draft.move!;
    task.setTargetRoom(room);
    await task.onPressConfirmMoving();
    return task.state.type;
  }

  async deleteRoom(room: Group): Promise<string> {
    if (room.members.areFollowing) await room.members.tell(ONE_ROUND);
    await room.onPressDeleteRoom();
    return room.isDeleted ? 'done' : 'it stays';
  }

  async makeGroup(name: string, members: readonly Device[]): Promise<string> {
    const group = this.app.network.groupStore.createGroup();
    group.draft.onChangeName(name);
    group.draft.selection.choose(members);
    return this.follow(group.draft.onPressCreateGroup(), () => group.members.process);
  }

  async changeGroup(group: Group, members: readonly Device[]): Promise<string> {
    group.draft.loadSelection();
    group.draft.selection.choose(members);
    return this.follow(group.draft.onPressSaveSelection(), () => group.members.process);
  }

  async deleteGroup(group: Group): Promise<string> {
    return this.follow(group.onPressDeleteGroup(), () => group.members.process);
  }

  async switchGroup(group: Group): Promise<void> {
    await group.output.onPressToggleGenericOnOff();
  }

  async dimGroup(group: Group, lightness: number): Promise<void> {
    await group.output.light.release({ lightness });
  }

  /** White, then coloured. */
  async colorGroup({ output }: Group, temperature: number, hue: number): Promise<void> {
    await output.light.release({ temperature });
    await output.light.release({ hue, saturation: output.saturation });
  }

  async makeScene(name: string, members: readonly Device[], lightness: number): Promise<string> {
    const scene = this.app.network.sceneStore.createScene();
    scene.draft.selection.choose(members);
    scene.draft.onChangeSceneName(name);
    const create = () => {
      void scene.draft.confirmLight();
      return scene.draft.create();
    };
    return this.saveLight(scene, lightness, create, scene.draft.onPressConfirm);
  }

  async changeScene(scene: Scene, members: readonly Device[], lightness: number): Promise<string> {
    scene.draft.loadSelection();
    scene.draft.selection.choose(members);
    return this.saveLight(scene, lightness, scene.draft.settle, scene.draft.onPressConfirmEdit);
  }

  /** Taps "Save" as soon as the light is picked. */
  private async saveLight(
    scene: Scene,
    lightness: number,
    save: () => Promise<void>,
    tell: () => Promise<void>,
  ): Promise<string> {
    const { draft, members } = scene;
    const isPicked = draft.onEndSetLightness(lightness).then(
      () => true,
      () => false,
    );
    await save();
    const end = tell();
    const lamps = (await isPicked) ? draft.uiSelectedDevices.filter(({ isLightness }) => isLightness) : [];
    for (const lamp of lamps) {
      const [level = 0] = scene.deviceSettings[lamp.id]!.sceneValue;
      if (Math.abs(level / 0xffff - lightness) > 0.01)
        this.complaints.push(`${lamp.name} keeps ${level} for ${scene.name}, not ${lightness}`);
    }
    return this.follow(end, () => members.process);
  }

  async recall(scene: Scene): Promise<void> {
    await scene.onPressRecall();
  }

  async deleteScene(scene: Scene): Promise<string> {
    return this.follow(scene.onPressDelete(), () => scene.members.process);
  }

  async changePreset(preset: PresetScene, lightness: number): Promise<string> {
    void preset.light.onSetLightnessFinish(lightness);
    await preset.light.settle();
    return this.follow(preset.light.onPressSaveToDevices(), () => preset.members.process);
  }

  /** Looks at it in all lamps, and leaves its page. */
  async tryPreset({ light }: PresetScene, lightness: number, hue: number): Promise<void> {
    await light.onSetLightnessFinish(lightness);
    light.onSetColorFinish(hue, 1);
    await light.endTrial();
  }

  async makeSchedule(name: string, target: Group | Scene, start: Time, end: Time): Promise<string> {
    const { scheduleStore } = this.app.network;
    const id = scheduleStore.addSchedule({
      name,
      target:
        'sceneNumber' in target
          ? { sceneNumber: SceneNumber.make(target.sceneNumber) }
          : { groupId: GroupId.make(target.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
      start: NetworkTime(start),
      end: NetworkTime(end),
      transitionTime: { resolution: 0, steps: 0 },
      repeat: [],
      active: true,
    });
    return this.followSchedule(scheduleStore.findScheduleById(id)!);
  }

  async toggleSchedule(schedule: Schedule): Promise<string> {
    schedule.toggle(true);
    return this.followSchedule(schedule);
  }

  async deleteSchedule(schedule: Schedule): Promise<string> {
    schedule.startScheduleDeletion();
    return this.followSchedule(schedule);
  }

  choose(module: DeviceModule, target: Group | Scene | null): void {
    if (!target) module.choose(null);
    else if ('sceneNumber' in target) module.choose({ type: 'scene', sceneId: target.id });
    else module.chooseGroup(target.id, target.type === 'room');
  }

  /** `leavesAfter`: the page that follows the device is left then, unless it asks for patience. */
  async setButton(
    { controls, reach }: ControlDevice,
    button: number,
    choose: (module: DeviceModule) => void,
    leavesAfter: number,
  ): Promise<string> {
    const module = controls.modules[button]!;
    const name = `${controls.device.id} ${module.id}`;
    this.wishes.delete(name);
    choose(module);
    module.onPressStartConfiguration();
    const isOver = () => !module.uiIsProcessing;
    await when(isOver, { timeout: leavesAfter }).catch(() => {});
    if (!isOver() && isBatteryDevice(controls.device) && !reach.uiHasAttention) {
      module.onPressCancel();
      if (module.hasChanges) this.wishes.set(name, pick(module, 'target', 'sceneChoice'));
      return 'nobody woke it';
    }
    await when(isOver, { timeout: LONGEST_WAIT });
    return module.deviceModuleConfigurationState.type;
  }

  /** Plugs something in, or takes something out. */
  async changePorts(box: Device, chance: Chance): Promise<string> {
    const plan = box.box.portPlan!;
    plan.loadDeviceConfiguration();
    const fitting = plan.selectableActuatorDataList.filter(({ available }) => available);
    const plugged = plan.actuatorDataList.filter(({ configurable }) => configurable);
    if (fitting.length > 0 && (plugged.length === 0 || chance.happens(0.6))) {
      plan.onPressDevice(chance.anyOf(fitting));
    } else if (plugged.length > 0) {
      plan.removeActuatorConfig(chance.anyOf(plugged));
    }
    return this.reconfigure(box, { boxConfiguration: plan.asBoxConfiguration() });
  }

  /** Makes another device of it. */
  async reconfigure(device: Device, change: Change): Promise<string> {
    const { app } = this;
    const { provisionStore } = app;
    provisionStore.loadAutoConfigAndBindingTask(device, change);
    provisionStore.startConfiguration();
    const task = provisionStore.autoConfigAndBindingTask!;
    const end = async () => {
      await followOnPage(() => isEnd(autoConfigStateDebugDescription(task.state)));
      return autoConfigStateDebugDescription(task.state);
    };
    try {
      const first = await end();
      if (!first.startsWith('error') || !(await this.canTryAgain(app))) return first;
      task.retry();
      return await end();
    } finally {
      task.cancel();
      provisionStore.onLeaveProvisioning();
    }
  }

  /** Presses every "Try again" that the app offers. */
  async finishEverything(wake: (device: Device) => void): Promise<void> {
    this.wishes.clear();
    const { network, deviceStore } = this.app;
    for (const device of deviceStore.realDevices) {
      const { unfinishedPlan } = device.box;
      if (unfinishedPlan) await this.reconfigure(device, { boxConfiguration: unfinishedPlan });
    }
    for (const node of deviceStore.nodes.filter(({ setupComplete }) => !setupComplete)) {
      const person = installer(this.app);
      if (node.primaryDevice) wake(node.primaryDevice);
      this.app.provisionStore.retryAutoBindAndConfiguration(node);
      const end = await person.end();
      this.app.provisionStore.onLeaveProvisioning();
      if (end === 'updateAvailable') await this.update(node.primaryDevice!, () => wake(node.primaryDevice!));
      await when(() => network.link.isConnected, { timeout: LONGEST_WAIT });
    }
    await this.bringOver(() => deviceStore.realDevices.forEach(wake));
    // Until then no page offers to go on with anything.
    await when(() => network.link.isConnected, { timeout: LONGEST_WAIT }).catch(() => {});
    for (const group of network.groupStore.groups) {
      if (group.members.areOpen) await this.follow(group.onPressRetry(), () => group.members.process);
    }
    for (const scene of network.sceneStore.scenes) {
      if (scene.members.openWork) await this.follow(scene.onPressRetry(), () => scene.members.process);
    }
    for (const device of deviceStore.realDevices) {
      if (!device.place.isDeviceRoomPending || !device.place.deviceRoom) continue;
      device.place.onPressRestoreRoom();
      await when(() => device.place.repair?.state.type !== 'loading', { timeout: LONGEST_WAIT });
    }
    // Who is back in a room is told of its schedules.
    await this.finishSchedules();
    for (const control of this.controls.filter(({ controls }) => controls.uiHasChanges)) {
      wake(control);
      control.controls.onPressStartAllModuleConfiguration();
      await when(() => control.controls.deviceModuleConfigurationState.type !== 'loading', {
        timeout: LONGEST_WAIT,
      });
    }
  }

  /** The app looks up last whether devices still follow them, and asks again where others have planned something. */
  private async finishSchedules(): Promise<void> {
    const { network } = this.app;
    const end = Date.now() + TIME_TO_CHECK;
    while (network.networkOverview?.record.schedulesCheckedAt === undefined && Date.now() < end)
      await new Promise((resolve) => setTimeout(resolve, 1000));
    for (let press = 1; press <= 2; press += 1) {
      for (const { process } of this.schedules) {
        if (process?.outstandingDevices.length) await this.follow(process.retry(), () => process);
      }
    }
  }

  /** What a device has been told, by the app's account. */
  accountOf(device: Device): Account {
    const { groupStore, sceneStore, scheduleStore, networkTaskScheduler } = this.app.network;
    const account: Account = { facts: new Map(), open: new Set(), past: new Set(), buttons: [] };
    const note = (fact: string, value: string, isSettled: boolean) => {
      if (isSettled) account.facts.set(fact, value);
      else account.open.add(fact);
    };
    for (const { address } of networkTaskScheduler.leftovers.strayOn(device.node)) {
      account.open.add(fact.group(address));
    }
    for (const group of groupStore.groups) {
      const isOpen = group.members.changeOf(device) !== null;
      // The former app has listed switches in rooms, which nobody ever tells them.
      const isListed = isOpen || group.members.statusOf(device) === 'completed';
      for (const { groupAddress } of isListed ? device.groupSubscriptions(group) : []) {
        note(fact.group(groupAddress), 'a member', !isOpen);
      }
    }
    for (const { sceneNumber, members } of sceneStore.leftScenes) {
      if (members.has(device)) account.open.add(fact.scene(sceneNumber));
    }
    for (const { sceneNumber, deviceSettings } of sceneStore.scenes) {
      const setting = deviceSettings[device.id];
      if (setting)
        note(fact.scene(sceneNumber), fact.light(setting.sceneValue), setting.status === 'completed');
    }
    for (const { entries, isOver } of scheduleStore.scheduleList) {
      for (const entry of entries) {
        const info = isScheduledDevice(device) ? device.schedules.scheduleInfo(entry) : undefined;
        if (!info) continue;
        if (isOver) account.past.add(fact.register(info.index));
        else if (isActive(entry) || info.state !== 'set')
          note(fact.register(info.index), fact.planned(entry.scheduleRegister), info.state === 'set');
      }
    }
    // What is left of schedules that are gone: the app clears it by itself once it reaches the device.
    for (const { index, meshScheduleId } of device.schedules?.scheduleRegisters ?? []) {
      if (!scheduleStore.registers.entries.has(meshScheduleId)) account.open.add(fact.register(index));
    }
    for (const module of device.controls?.modules ?? []) this.readModule(module, account, note);
    return account;
  }

  /** What it does counts, whatever else somebody wishes. */
  private readModule(
    module: DeviceModule,
    { buttons, open }: Account,
    note: (fact: string, value: string, isSettled: boolean) => void,
  ): void {
    const { id, element, controls, held, unconfirmed, sceneIdList } = module;
    const { groupStore, sceneStore } = this.app.network;
    const isSettled = unconfirmed === null;
    const group = held?.type === 'group' && groupStore.findGroupById(held.groupId);
    const scene = held?.type === 'scene' && sceneStore.findSceneById(held.sceneId);
    const remote = controls instanceof RemoteControls ? controls : null;
    const sceneCount = (group && remote?.getSceneButtonElementAddresses().length) || 0;
    const ends =
      scene && controls.switchesWhatIsLit
        ? scene.members.switchAddresses.map(({ asNumber }) => asNumber)
        : undefined;
    buttons.push({ id, element, isForScene: held?.type === 'scene', ends, sceneCount });
    if (group) note(fact.button(id), fact.switches(group.multicastAddress.asNumber), isSettled);
    else if (scene) note(fact.button(id), fact.recalls(scene.sceneNumber), isSettled);
    // The app has yet to tell it that this is gone.
    else if (held && held.type !== 'self') open.add(fact.button(id));
    if (sceneCount) note(fact.scenesOf(id), String(sceneIdList?.slice(0, sceneCount)), isSettled);
    if (ends) note(fact.endOf(id), fact.itsLamps, isSettled && !controls.isOutdated(module));
  }

  /** Nobody can press a button of an app that has ended before they have read what went wrong. */
  private async canTryAgain(app: App): Promise<boolean> {
    await new Promise((resolve) => setTimeout(resolve, TIME_TO_READ));
    return this.isOpen(app);
  }

  /** Not so if it has ended, even if it was opened anew. */
  isOpen = (app: App): boolean => this.isAppOpen && this.app === app;

  private async followSchedule(schedule: Schedule): Promise<string> {
    const isOver = when(() => schedule.process?.done || schedule.process?.canceled || false);
    return this.follow(isOver, () => schedule.process!);
  }

  private async follow(end: Promise<unknown>, work: () => Work): Promise<string> {
    await Promise.race([end, when(() => work().problem, { timeout: LONGEST_WAIT })]);
    if (work().done) return 'done';
    await Promise.race([end, when(() => work().done, { timeout: PATIENCE }).catch(() => {})]);
    if (work().done) return 'done at last';
    work().cancel();
    return 'put off';
  }
}
