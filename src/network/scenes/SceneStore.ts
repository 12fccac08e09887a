import partition from 'lodash/partition';
import { action, computed, makeObservable, observableShallow } from 'mobx';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { canJoinScenes, isMovingType } from '@/catalogue/deviceTypes';
import { customDarkColors, sceneColors } from '@/core/colors/customColors';
import { Logger } from '@/core/logger/Logger';
import { v4 } from '@/core/stdlib/uuid';
import type { Device } from '@/devices/model/Device';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { defaultPresets } from '@/mesh/lights/lightPresets';
import type { Order } from '@/mesh/messages/Command';
import { releaseControls } from '../groups/controlModules';
import type { Group } from '../groups/Group';
import { PageSubjects } from '../networks/PageSubjects';
import { sceneNumberOf } from '../schedules/scheduleTarget';
import { emptyScene } from './emptyScene';
import { isGivenUp } from './isGivenUp';
import { type PresetScene, Scene } from './Scene';
import type { SceneStoreContext } from './SceneContext';

const logger = new Logger('store:scene');

const isPreset = (scene: Scene): scene is PresetScene => scene.light !== null;

/** The scenes of a network: those of the user, and one for each light preset. */
export class SceneStore {
  basicScenes: Scene[];
  presetScenes: PresetScene[];
  /** Deleted ones that some devices may still hold, since another phone had told them. Nobody sees these. */
  leftScenes: Scene[];
  private readonly pageSubjects = new PageSubjects<Scene>();

  constructor(
    readonly ctx: SceneStoreContext,
    records: readonly KvoSceneJson[],
  ) {
    const { deletedSceneNumbers } = ctx.network.record;
    const [left, scenes] = partition(
      records.map((record) => this.make(record)),
      ({ record }) => isGivenUp(record, deletedSceneNumbers),
    );
    this.leftScenes = left;
    [this.presetScenes, this.basicScenes] = partition(scenes, isPreset);
    makeObservable<this, 'dropScene'>(this, {
      basicScenes: observableShallow,
      presetScenes: observableShallow,
      scenes: computed,
      listData: computed,
      selectableDevices: computed,
      uiSelectionSectionData: computed,
      createDefaultScenes: action,
      addScene: action,
      leaveOut: action,
      dropScene: action,
    });
  }

  get scenes(): Scene[] {
    return [...this.basicScenes, ...this.presetScenes];
  }

  get listData(): Scene[] {
    return [...this.presetScenes, ...this.basicScenes];
  }

  get listPresetData(): PresetScene[] {
    return [...this.presetScenes];
  }

  get listSceneData(): Scene[] {
    return [...this.basicScenes];
  }

  get sceneNameList(): string[] {
    return this.basicScenes.map(({ name }) => name);
  }

  get selectableDevices(): Device[] {
    return this.ctx.deviceStore.actuatorDevices.filter(({ type }) => canJoinScenes(type));
  }

  get uiSelectionSectionData() {
    return this.ctx.deviceStore.groupByRoom(this.selectableDevices);
  }

  /** One for each light preset. */
  createDefaultScenes(): void {
    this.presetScenes = defaultPresets
      .map((lightPreset) =>
        this.make({
          ...emptyScene,
          id: v4(),
          kind: 'preset',
          sceneNumber: this.getNextSceneNumber(),
          icon: lightPreset.icon,
          lightPreset,
        }),
      )
      .filter(isPreset);
  }

  /** It joins the list when the user confirms it. */
  createScene(): Scene {
    const sceneNumber = this.getNextSceneNumber();
    const scene = this.make({ ...emptyScene, id: v4(), sceneNumber });
    const taken = new Set(this.basicScenes.map(({ color }) => color));
    const free = sceneColors.map((token) => customDarkColors[token]).find((color) => !taken.has(color));
    if (free) scene.draft.onChangeColor(free);
    return scene;
  }

  /** A scene that is there already stays as it is. */
  addScene(scene: Scene): void {
    if (this.findSceneById(scene.id)) return;
    this.basicScenes.push(scene);
    this.metrics.trackAddScene({ deviceCount: scene.members.count });
  }

  /** It may join the list again. */
  leaveOut(scene: Scene): void {
    this.basicScenes = this.basicScenes.filter((other) => other !== scene);
  }

  /** Tells no light: they have forgotten the scene before. */
  async deleteScene(scene: Scene): Promise<void> {
    const { network } = this.ctx;
    network.scheduleStore.deleteSchedulesFor((target) => sceneNumberOf(target) === scene.sceneNumber);
    await releaseControls(
      this.ctx.deviceStore.devices,
      (target) => target?.type === 'scene' && target.sceneId === scene.id,
      scene.sceneNumber,
    );
    this.dropScene(scene);
    network.numbers.retireSceneNumber(scene.sceneNumber);
    this.ctx.network.networkTaskScheduler.clearLeftovers();
    this.metrics.trackDeleteScene({ deviceCount: scene.members.count });
  }

  /** All devices that hold the scene change when no group is given. Those outside of it are told one by one. */
  async recallScene(
    sceneNumber: number,
    group?: Group | null,
    outside: readonly Device[] = [],
  ): Promise<void> {
    const { groupStore, link, numbers } = this.ctx.network;
    const target = group ?? groupStore.allGroup;
    if (!target) return logger.error('no group found');
    const addresses = [target.multicastAddress, ...outside.map(({ deviceMeshAddress }) => deviceMeshAddress)];
    await link.command(
      ...addresses.map(
        ({ asNumber }): Order => [
          Messages.SceneRecallUnacknowledged(sceneNumber, numbers.nextTID()),
          asNumber,
        ],
      ),
    );
  }

  /** Without a word to anybody: a light doesn't show that it forgets a scene. */
  async clearLeftScenes(devices: readonly Device[]): Promise<void> {
    // Earlier versions put curtains into the light presets.
    const curtains = devices.filter(({ type }) => isMovingType(type));
    for (const { members } of this.presetScenes) {
      for (const curtain of curtains) if (members.has(curtain)) await members.expel(curtain);
    }
    if (this.leftScenes.length === 0) return;
    for (const { members } of this.leftScenes) {
      for (const device of devices) await members.tellDevice(device);
    }
    this.leftScenes = this.leftScenes.filter(({ members }) => members.devices.length > 0);
    await this.save();
  }

  findSceneByNumber(sceneNumber: number): Scene | undefined {
    return this.listData.find((scene) => scene.sceneNumber === sceneNumber);
  }

  findSceneById(id: string): Scene | undefined {
    return this.listData.find((scene) => scene.id === id);
  }

  /** For its pages. */
  findMadeScene(id: string): Scene | undefined {
    return this.pageSubjects.find(id);
  }

  getNextSceneNumber(): number {
    return this.ctx.network.numbers.getNextSceneNumber();
  }

  willDeleteDevice(device: { id: string }): void {
    for (const scene of [...this.scenes, ...this.leftScenes]) {
      // The presets remember their lamps, but have nothing more to tell one that is gone.
      const isKept = scene.type === 'preset' && scene.deviceSettings[device.id]?.status === 'completed';
      if (!isKept) scene.members.forget(device);
    }
  }

  /** Work on scenes that goes on sends nothing more. */
  dispose(): void {
    for (const scene of this.pageSubjects) scene.dispose();
  }

  save(): Promise<boolean> {
    return this.ctx.network.save();
  }

  private get metrics() {
    return this.ctx.network.ctx.metricsService;
  }

  private make(record: KvoSceneJson): Scene {
    const scene = new Scene({ ...this.ctx, sceneStore: this }, record);
    this.pageSubjects.add(scene);
    return scene;
  }

  private dropScene(scene: Scene): void {
    this.leaveOut(scene);
    scene.isDeleted = true;
    this.pageSubjects.noteDeletion(scene);
  }
}
