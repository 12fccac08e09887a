import omit from 'lodash/omit';
import sortBy from 'lodash/sortBy';
import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { isMovingType } from '@/catalogue/deviceTypes';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import {
  DeviceFullError,
  MeshMissingResponseError,
  MeshRefusedError,
  MeshSendTimeoutError,
} from '@/core/services/meshErrors';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { isSimilarLight } from '@/devices/parts/output/isSimilarLight';
import { Process } from '@/devices/tasks/Process';
import type { KvoSceneDeviceValues } from '@/mesh/formats/sceneRecord';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import { deviceCountLabel } from '../groups/deviceCountLabel';
import { Interference } from './Interference';
import type { Scene } from './Scene';
import { SceneDeleteError, SceneStoreError } from './sceneErrors';

export type SceneWork = 'creating' | 'updating' | 'deleting';

interface SceneProcessContext {
  device: Device;
  type: 'adding' | 'removing';
}

type Setting = KvoSceneDeviceValues[string];

const { SCENE_SERVER } = ModelId.mesh;
/** Somebody else may change the light while it is being stored. */
const MOST_REPETITIONS = 2;

const isRefusal = (error: unknown, status: SceneStatusCode): boolean =>
  error instanceof MeshRefusedError && error.status === status;

/** Who belongs to a scene and what each shows in it. Puts the scene into its devices, and takes it out of them. */
export class SceneMembers {
  /** Tells the devices what is open, since somebody last asked for that. */
  process = new Process<SceneProcessContext>([]);
  /** What the process is for. */
  work: SceneWork = 'creating';

  constructor(private readonly scene: Scene) {
    makeObservable(this, {
      process: observableRef,
      work: observable,
      devices: computed,
      openWork: computed,
      hold: action,
      enlist: action,
      dismiss: action,
      forget: action,
    });
    for (const [id, { status }] of Object.entries(scene.deviceSettings)) {
      if (status === 'completed') scene.ctx.deviceStore.findById(id)?.place.heldScenes.add(scene.sceneNumber);
    }
  }

  get devices(): Device[] {
    return this.scene.ctx.deviceStore.actuatorDevices.filter((device) => this.has(device));
  }

  get ids(): string[] {
    return Object.keys(this.scene.deviceSettings);
  }

  has({ id }: { id: string }): boolean {
    return id in this.scene.deviceSettings;
  }

  /** A device whose removal was interrupted is none of the scene's members any more. */
  isWanted({ id }: { id: string }): boolean {
    const status = this.scene.deviceSettings[id]?.status;
    return status !== undefined && status !== 'deleting';
  }

  get count(): number {
    return this.ids.length;
  }

  private get switchedDevices(): Device[] {
    return this.devices.filter((device) => this.isWanted(device) && !isMovingType(device.type));
  }

  private get litDevices(): Device[] {
    return this.switchedDevices.filter(({ id }) => this.scene.deviceSettings[id]!.sceneValue[0]);
  }

  /** It lights something, and no single message switches that off. */
  get staysOn(): boolean {
    return this.litDevices.length > 0 && this.switchAddresses.length === 0;
  }

  /**
   * Where one message switches all that the scene lights, and nothing else; empty if it takes several. A group is
   * better than the address of a lamp, which gets another one when it joins anew.
   */
  get switchAddresses(): MeshAddress[] {
    const { switchedDevices: switched, litDevices: lit } = this;
    const [first, second] = lit;
    if (!first) return [];
    const groups = this.scene.ctx.network.groupStore.groups.filter(({ output: { switchedDevices } }) => {
      const isAll = lit.every((device) => switchedDevices.includes(device));
      return isAll && switchedDevices.every((device) => switched.includes(device));
    });
    return [
      ...groups.map(({ multicastAddress }) => multicastAddress),
      ...(second ? [] : [first.deviceMeshAddress]),
    ];
  }

  get countLabel(): TranslatedText {
    return deviceCountLabel(this.count, this.scene.ctx.translationService.translations);
  }

  /** The kind of the work that is left. */
  get openWork(): SceneWork | undefined {
    const statuses = new Set(Object.values(this.scene.deviceSettings).map(({ status }) => status));
    const isLeft = statuses.has('pending') || statuses.has('deleting');
    if (this.scene.record.isToBeDeleted) return 'deleting';
    if (!isLeft) return undefined;
    return statuses.size > 1 || statuses.has('deleting') ? 'updating' : 'creating';
  }

  /** The device holds the scene already. */
  hold(device: Device, sceneValue: readonly number[]): void {
    device.place.heldScenes.add(this.scene.sceneNumber);
    this.put(device, sceneValue, 'completed');
  }

  /** The device is to store the scene: what it shows now, unless something else is given. */
  enlist(device: Device, sceneValue: readonly number[] = device.value): void {
    this.put(device, sceneValue, 'pending');
  }

  /** The device is to delete the scene. */
  dismiss(device: Device): void {
    this.put(device, device.value, 'deleting');
  }

  /** Without a word to the device. */
  forget({ id }: { id: string }): void {
    this.scene.update({ deviceSettings: omit(this.scene.deviceSettings, id) });
  }

  /** The device belongs to the scene until it has forgotten it, though nobody has put it there. */
  async expel(device: Device): Promise<void> {
    await this.deleteFrom(device);
    runInAction(() => {
      device.place.heldScenes.delete(this.scene.sceneNumber);
      this.forget(device);
    });
    this.scene.ctx.network.scheduleStore.followMembership(device);
    await this.scene.save();
  }

  /** What is open is stored before any device is told. False: some of it is left. */
  async tell(work: SceneWork): Promise<boolean> {
    const process = this.createProcess().replace(this.process);
    runInAction(() => {
      this.process = process;
      this.work = work;
    });
    await this.scene.save();
    await process.process();
    await this.scene.save();
    return process.done;
  }

  /** Does for one device what its setting says, and tells of each attempt that failed. */
  async tellDevice(device: Device, onFailedAttempt = () => {}): Promise<void> {
    const setting = this.scene.deviceSettings[device.id];
    if (!setting || setting.status === 'completed') return;
    const isAdded = setting.status === 'pending';
    await this.scene.ctx.network.ensureStored();
    try {
      if (isAdded) await this.storeIn(device, setting, onFailedAttempt);
      else await this.deleteFrom(device, onFailedAttempt);
    } catch (cause) {
      this.scene.logger.error(`${device.id} failed`, cause);
      if (isAdded && isRefusal(cause, SceneStatusCode.RegisterFull)) throw new DeviceFullError();
      const failure = { deviceId: device.id, cause, sceneNumber: this.scene.sceneNumber };
      throw isAdded ? new SceneStoreError(failure) : new SceneDeleteError(failure);
    }
    this.confirm(device, setting);
  }

  private put({ id }: { id: string }, sceneValue: readonly number[], status: Setting['status']): void {
    const setting = { sceneValue, lightControllerValue: 0, status };
    this.scene.update({ deviceSettings: { ...this.scene.deviceSettings, [id]: setting } });
  }

  private createProcess(): Process<SceneProcessContext> {
    const { deviceSettings, ctx } = this.scene;
    const steps = Object.entries(deviceSettings).flatMap(([id, setting]) => {
      const device = setting.status === 'completed' ? undefined : ctx.deviceStore.findById(id);
      if (!device) return [];
      const type: SceneProcessContext['type'] = setting.status === 'pending' ? 'adding' : 'removing';
      const onFailedAttempt = () => process.reportFailedAttempt((left) => left.device.node.isSilent);
      const task = attempt(async () => {
        // The device may have left the network, or be wanted otherwise, by now.
        if (this.scene.deviceSettings[id] !== setting) return;
        const telling = device.undo.after(() => this.tellDevice(device, onFailedAttempt));
        await telling.catch((error) => {
          // It doesn't even say what it does.
          if (error instanceof MeshMissingResponseError) onFailedAttempt();
          throw error;
        });
        ctx.network.saveSoon();
      });
      return [{ uiContext: { device, type }, task }];
    });
    // Nobody waits for those that are silent.
    const process = new Process(sortBy(steps, ({ uiContext }) => uiContext.device.node.isSilent));
    return process;
  }

  /** Devices store what they do, and that may have changed since the user chose it. */
  private async storeIn(device: Device, { sceneValue }: Setting, onFailedAttempt: () => void): Promise<void> {
    // Somebody who has put the scene off goes on with their evening.
    const isOverruled = device.commands.watch();
    const ensureWanted = () => {
      if (isOverruled()) throw new Error('Somebody wants another light by now');
    };
    await device.models.bindScene();
    const store = async () => {
      const others = new Interference(device);
      try {
        ensureWanted();
        device.output.setSceneValue(sceneValue);
        const wanted = device.value;
        await device.output.syncValue();
        await this.exchange(device, () => device.mesh.storeScene(this.scene.sceneNumber), onFailedAttempt);
        ensureWanted();
        if (!others.isHeard && !device.network.networkTaskScheduler.states.mayHaveCompany) return true;
        await device.output.queryStatus();
        return isSimilarLight(wanted, device.value) && !others.isCommanding;
      } catch (error) {
        onFailedAttempt();
        throw error;
      } finally {
        others.stop();
      }
    };
    for (let repetitions = 0; repetitions <= MOST_REPETITIONS; repetitions += 1) {
      if (await runPromiseSafe(EffectUtils.retryMessage(attempt(store)))) return;
    }
    onFailedAttempt();
    throw new Error('Somebody else goes on changing the light');
  }

  private async deleteFrom(device: Device, onFailedAttempt = () => {}): Promise<void> {
    try {
      await device.reach.call();
    } catch (error) {
      onFailedAttempt();
      throw error;
    }
    try {
      await this.exchange(device, () => device.mesh.deleteScene(this.scene.sceneNumber), onFailedAttempt);
    } catch (error) {
      if (!isRefusal(error, SceneStatusCode.NotFound)) throw error;
    }
  }

  /** Some devices answer only while their scene server talks to somebody. */
  private async exchange(
    device: Device,
    request: () => Promise<unknown>,
    onFailedAttempt: () => void,
  ): Promise<void> {
    const address = device.deviceMeshAddress.asNumber;
    try {
      await request();
    } catch (error) {
      // Without a link, the light may have changed by the time there is one again.
      if (error instanceof MeshRefusedError || error instanceof MeshSendTimeoutError) throw error;
      onFailedAttempt();
      await device.models.publishModelAsync(SCENE_SERVER, address, address);
      await request();
      await device.models.unpublishModelAsync(SCENE_SERVER, address);
    }
  }

  private confirm(device: Device, setting: Setting): void {
    const { sceneNumber, deviceSettings, ctx } = this.scene;
    runInAction(() => {
      const isStored = setting.status === 'pending';
      if (isStored) device.place.heldScenes.add(sceneNumber);
      else device.place.heldScenes.delete(sceneNumber);
      // What is wanted of the device may have changed meanwhile.
      if (deviceSettings[device.id] !== setting) return;
      if (isStored) this.hold(device, setting.sceneValue);
      else this.forget(device);
    });
    ctx.network.scheduleStore.followMembership(device);
  }
}
