import { Effect } from 'effect';
import { action, actionBound, computed, makeObservable, observableRef, untracked } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { getElementOffset } from '@/catalogue/deviceTypes';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { attempt } from '@/core/runtime/attempt';
import type { AppServices } from '@/core/runtime/linvoRuntime';
import { decodeAddress } from '@/mesh/formats/addressText';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { GroupTarget, ModuleTarget, MotionAction, SwitchBehaviour } from '@/mesh/formats/moduleTarget';
import type { PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import type { Device } from '../../model/Device';
import { DevicePart } from '../DevicePart';
import { ConfigurationRun } from './ConfigurationRun';
import { ConfigurationRuns } from './ConfigurationRuns';
import { DeviceModule } from './DeviceModule';
import { lastToldTarget } from './heldTarget';
import type { ModuleConfigurationState } from './ModuleConfigurationState';
import type { ModuleModel } from './ModuleModel';
import { SettingWrites } from './SettingWrites';

const { GENERIC_ON_OFF_CLIENT } = ModelId.mesh;

/** What a module does to its group: each protocol has fields of its own. */
export type BehaviourInGroup =
  SwitchBehaviour | { motion: MotionAction } | { priority?: 'temperature' | 'color' };

/**
 * The modules by which a device controls others: one for each button, channel or sensor input. A protocol says how
 * their elements are told what to do.
 */
export abstract class DeviceControls extends DevicePart {
  /** Over all modules. */
  private readonly run = new ConfigurationRun(this);
  private moduleRecords: readonly KvoDeviceModuleJson[];
  private readonly configurationRuns = new ConfigurationRuns();

  constructor(device: Device) {
    super(device);
    const { modules, type } = device.record;
    this.moduleRecords = modules?.length ? modules : modulesForDevice(type);
    makeObservable<DeviceControls, 'moduleRecords'>(this, {
      moduleRecords: observableRef,
      modules: computed({ keepAlive: true }),
      uiIsEmpty: computed,
      uiHasChanges: computed,
      setModules: action,
      onPressStartAllModuleConfiguration: actionBound,
      onPressCancel: actionBound,
    });
  }

  /** Has the models of the device take the application key; those that have it already only with `force`. */
  abstract bind(force: boolean): Promise<void>;

  /**
   * Configures the elements of a module so that it acts on a group, as its target there says. Rejects unless the device
   * took all of it.
   */
  abstract moduleAddToGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void>;

  /** Without a group: from one that has been deleted. */
  abstract moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void>;

  /** Absent where modules can't recall scenes; `group`: who is told to recall it. */
  moduleTriggerScene?(scene: Scene, group: Group, module: DeviceModule): Promise<void>;

  /** Modules that recall a scene also send "off" to its lamps. */
  readonly switchesWhatIsLit: boolean = false;

  /** Absent where modules have no buttons of their own: tells those that have a new scene. */
  moduleChangeButtons?(group: Group, module: DeviceModule): Promise<void>;

  async moduleUnpublishSceneTrigger({ element }: DeviceModule): Promise<void> {
    // A number that stays has no effect without the publication.
    await new SettingWrites(this.device).setScenes([0], element);
    await this.silence(element, ModelId.mesh.SCENE_CLIENT);
  }

  /** The whole device joins a group, instead of what the catalogue says of its type. */
  joinGroup?(group: Group, elementOffset: number, options: PublicationOptions): Promise<void>;
  leaveGroup?(elementOffset: number): Promise<void>;

  resetQuickSetup(): void {}

  /** Made when somebody first asks for them. */
  get modules(): readonly DeviceModule[] {
    const records = this.moduleRecords;
    return untracked(() => records.map((record) => this.moduleOf(record)));
  }

  /** Of a device that has but one. */
  get module(): DeviceModule | undefined {
    return this.modules[0];
  }

  get moduleJson(): KvoDeviceModuleJson[] {
    return this.modules.map(({ record }) => record);
  }

  /** From the device's first element to the first one of a module. */
  elementOffsetOf(moduleId: number): number {
    return moduleId * getElementOffset(this.device.type);
  }

  /** No module has anything to act on. */
  get uiIsEmpty(): boolean {
    return !this.modules.some(({ target }) => target);
  }

  get uiHasChanges(): boolean {
    return this.modules.some(({ hasChanges }) => hasChanges);
  }

  /** A module does to a group what it did to the former one. */
  targetIn(groupId: string, isRoom = false, former: ModuleTarget | null = null): ModuleTarget {
    return { type: 'group', groupId, ...this.behaviourInGroup(former), ...(isRoom && { isRoom }) };
  }

  /** What a module does to its group, after what it did to the former one. */
  protected behaviourInGroup(_former: ModuleTarget | null): BehaviourInGroup {
    return {};
  }

  /** Sets the modules up as they were. What has been deleted since stays without effect. */
  async restore({ modules }: KvoDeviceJson): Promise<void> {
    for (const [index, module] of this.modules.entries()) {
      const former = modules?.[index];
      if (former) await this.restoreModule(module, former);
    }
  }

  /** It does again what it did. What was wished beyond that stays a wish, unless it has been deleted since. */
  private async restoreModule(module: DeviceModule, former: KvoDeviceModuleJson): Promise<void> {
    const { id, icon, current, unconfirmed, target: wish, ...chosen } = former;
    const told = this.ifThere(lastToldTarget(former));
    module.update({ ...chosen, target: wish && (this.ifThere(wish) ?? told) });
    if (!told) return;
    // Whatever ends this, the device may hold parts of it.
    module.update({ unconfirmed: told });
    const { groupStore, sceneStore } = this.device.network;
    if (told.type === 'group') {
      await this.restoreInGroup(groupStore.findGroupById(told.groupId)!, module, told);
    } else if (told.type === 'scene') {
      const scene = sceneStore.findSceneById(told.sceneId)!;
      if (scene.group) await this.moduleTriggerScene?.(scene, scene.group, module);
    }
    module.confirm(told);
  }

  private ifThere(target: ModuleTarget | null): ModuleTarget | null {
    const { groupStore, sceneStore } = this.device.network;
    if (target?.type === 'group') return groupStore.findGroupById(target.groupId) ? target : null;
    if (target?.type === 'scene') return sceneStore.findSceneById(target.sceneId) ? target : null;
    return target;
  }

  protected restoreInGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    return this.moduleAddToGroup(group, module, target);
  }

  /** On this very element: the next one may belong to another module. A model that isn't there tells nobody anything. */
  protected async silence(element: number, ...models: readonly ModelId[]): Promise<void> {
    for (const model of models) {
      if (this.device.hasModelAt(element, model))
        await this.device.models.unpublishModelAsync(model, element);
    }
  }

  /** Who recalls a scene when somebody comes, and switches off later, does that to the scene's lamps, not to the home. */
  protected async switchWhatIsLit({ members }: Scene, element: number): Promise<void> {
    const [address] = members.switchAddresses;
    if (!address) await this.silence(element, GENERIC_ON_OFF_CLIENT);
    else if (this.device.hasModelAt(element, GENERIC_ON_OFF_CLIENT))
      await this.device.models.publishModelAsync(GENERIC_ON_OFF_CLIENT, address.asNumber, element);
  }

  /** The module switches other lamps than those of its scene: that has changed since, or the group that they formed. */
  isOutdated({ held, element }: ModuleModel): boolean {
    const scene = this.switchesWhatIsLit && this.findScene(held);
    const model = scene && this.device.node.getElement(element)?.getModel(GENERIC_ON_OFF_CLIENT);
    if (!scene || !model) return false;
    const told = model.publish && decodeAddress(model.publish.address);
    const { switchAddresses } = scene.members;
    return told ? !switchAddresses.some(({ asNumber }) => asNumber === told) : switchAddresses.length > 0;
  }

  /** No single message reaches all lamps of the scene that the module recalls. */
  leavesSceneOn({ held }: ModuleModel): boolean {
    return this.switchesWhatIsLit && (this.findScene(held)?.members.staysOn ?? false);
  }

  /** Leaves what is wished for the module as it is. */
  async renew({ held, element }: DeviceModule): Promise<void> {
    const scene = this.findScene(held);
    if (scene) await this.switchWhatIsLit(scene, element);
  }

  private findScene(target: ModuleTarget | null): Scene | undefined {
    return target?.type === 'scene'
      ? this.device.network.sceneStore.findSceneById(target.sceneId)
      : undefined;
  }

  /** For a device that turns out to have other modules than its record says. */
  setModules(records: readonly KvoDeviceModuleJson[]): void {
    this.moduleRecords = records;
  }

  get deviceModuleConfigurationState(): ModuleConfigurationState {
    return this.run.state;
  }

  /** Returns at once: `deviceModuleConfigurationState` tells how it goes. */
  onPressStartAllModuleConfiguration(): void {
    this.run.start(this.configureTargetBehaviourForAllModules(1));
  }

  onPressCancel(): void {
    this.run.cancel();
  }

  /** One module after another, each with so many retries. The first that fails ends it. */
  configureTargetBehaviourForAllModules(times = 0): Effect.Effect<void, unknown, AppServices> {
    return Effect.forEach(
      [...this.modules],
      (module) => Effect.retry(module.configureTargetBehaviour(), { times }),
      { discard: true },
    ).pipe(Effect.withSpan('device.control.configure'));
  }

  /** A device with a battery also gets the settings whose answers were lost, and may sleep again afterwards. */
  runConfiguration(
    program: Effect.Effect<void, unknown, AppServices>,
    signal?: AbortSignal,
  ): Promise<ModuleConfigurationState> {
    const { isBatteryDevice, settings, reach } = this.device;
    if (!isBatteryDevice) return this.configurationRuns.start(program, async () => {}, signal);
    const tellSettings = attempt(() => settings.tellOpen());
    return this.configurationRuns.start(
      Effect.andThen(program, tellSettings),
      () => reach.tryAttention(0),
      signal,
    );
  }

  /** Records of earlier versions don't always say what a module does to its group. */
  private moduleOf(record: KvoDeviceModuleJson): DeviceModule {
    const complete = (target: ModuleTarget | null) =>
      target?.type === 'group' ? this.targetIn(target.groupId, target.isRoom, target) : target;
    return new DeviceModule(this, {
      ...record,
      target: complete(record.target),
      current: complete(record.current),
    });
  }
}

export type ControlDevice = Device & { readonly controls: DeviceControls };

/** The device has buttons, channels or inputs of its own that act on others. */
export const isControlDevice = (device: Device): device is ControlDevice => device.controls !== null;
