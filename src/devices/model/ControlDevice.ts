import { Effect } from 'effect';
import { action, actionBound, computed, makeObservable, observableRef, untracked } from 'mobx';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { vendorUtils } from '@/catalogue/vendorUtils';
import type { AppServices } from '@/core/runtime/linvoRuntime';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget, MotionAction, SwitchBehaviour } from '@/mesh/formats/moduleTarget';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { Group } from '@/network/groups/Group';
import { Device } from './Device';
import { ConfigurationRuns } from './modules/ConfigurationRuns';
import { DeviceModule } from './modules/DeviceModule';
import type { ModuleConfigurationState } from './modules/ModuleConfigurationState';
import type { DeviceContext } from './record/DeviceContext';

/** What a module does to its group: each kind of device has fields of its own. */
export type BehaviourInGroup =
  SwitchBehaviour | { motion: MotionAction } | { priority?: 'temperature' | 'color' };

/** A device that controls others: it has a module for each button, channel or sensor input. */
export abstract class ControlDevice extends Device {
  readonly isControlDevice = true;
  /** Of a run over all modules. */
  deviceModuleConfigurationState: ModuleConfigurationState = { type: 'idle' };
  private moduleRecords: readonly KvoDeviceModuleJson[];
  private readonly configurationRuns = new ConfigurationRuns();

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    this.moduleRecords = this.getCompatSwitchDevices(record);
    makeObservable<ControlDevice, 'moduleRecords'>(this, {
      moduleRecords: observableRef,
      modules: computed({ keepAlive: true }),
      deviceModuleConfigurationState: observableRef,
      uiIsEmpty: computed,
      uiHasChanges: computed,
      setModules: action,
      setDeviceModuleConfigurationState: action,
      onPressStartAllModuleConfiguration: actionBound,
    });
  }

  /** Made when somebody first asks for them. */
  get modules(): readonly DeviceModule[] {
    const records = this.moduleRecords;
    return untracked(() => records.map((record) => this.moduleOf(record)));
  }

  /** Configures the elements of a module so that it acts on a group. Rejects unless the device took all of it. */
  abstract moduleAddToGroup(group: Group, module: DeviceModule): Promise<void>;

  abstract moduleRemoveFromGroup(module: DeviceModule, group: Group): Promise<void>;

  /** How many elements lie from the start of one module to that of the next. */
  get elementsPerModule(): number {
    return vendorUtils.getElementOffset(this.type);
  }

  override get moduleList(): readonly DeviceModule[] {
    return [...this.modules];
  }

  override get asKvoJson(): KvoDeviceJson {
    return { ...super.asKvoJson, modules: this.modules.map((module) => module.asKvoJson) };
  }

  /** No module has anything to act on. */
  get uiIsEmpty(): boolean {
    return !this.modules.some(({ target }) => target);
  }

  get uiHasChanges(): boolean {
    return this.modules.some(({ hasChanges }) => hasChanges);
  }

  /** What a module is to do to a newly chosen group: as before, if it had one. */
  behaviourInGroup(former: ModuleTarget | null, preset: SwitchBehaviour): BehaviourInGroup {
    const { tap, hold, tapTap, tapHold } =
      former?.type === 'group' && 'tap' in former && former.tap ? former : preset;
    return { tap, hold, tapTap, tapHold };
  }

  /** Sets the modules up as they were. What has been deleted since stays without effect. */
  override async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restoreWithBackup(backup);
    for (const [index, module] of this.modules.entries()) {
      const former = backup.modules?.[index];
      if (former?.target) await this.restoreModule(module, former, former.target);
    }
  }

  protected async restoreModule(
    module: DeviceModule,
    former: KvoDeviceModuleJson,
    target: ModuleTarget,
  ): Promise<void> {
    if (target.type !== 'group') return;
    const group = this.place.groupStore.findGroupById(target.groupId);
    if (!group) return;
    const { publishRetransmitCount, publishRetransmitIntervalSteps } = defaultNetworkConfig;
    module.setPublishRetransmitCount(former.publishRetransmitCount ?? publishRetransmitCount);
    module.setPublishRetransmitIntervalSteps(
      former.publishRetransmitIntervalSteps ?? publishRetransmitIntervalSteps,
    );
    module.setSceneIdList(former.sceneIdList);
    module.setTarget(target);
    module.setUiTarget(target);
    await this.restoreInGroup(group, module);
    module.confirmTarget();
  }

  protected restoreInGroup(group: Group, module: DeviceModule): Promise<void> {
    return this.moduleAddToGroup(group, module);
  }

  /** On this very element: the next one may belong to another module. A model that isn't there tells nobody anything. */
  protected async silence(element: number, ...models: readonly ModelId[]): Promise<void> {
    for (const model of models) {
      if (this.hasModelAt(element, model)) await this.mesh.unpublishModelAsync(model, element);
    }
  }

  /** For a device that turns out to have other modules than its record says. */
  setModules(records: readonly KvoDeviceModuleJson[]): void {
    this.moduleRecords = records;
  }

  setDeviceModuleConfigurationState(state: ModuleConfigurationState): void {
    this.deviceModuleConfigurationState = state;
  }

  /** Returns at once: `deviceModuleConfigurationState` tells how it goes. */
  onPressStartAllModuleConfiguration(): void {
    if (this.deviceModuleConfigurationState.type === 'loading') return;
    this.reach.uiSetAttention(false);
    this.setDeviceModuleConfigurationState({ type: 'loading' });
    void this.runConfiguration(this.configureTargetBehaviourForAllModules(1)).then((state) =>
      this.setDeviceModuleConfigurationState(state),
    );
  }

  /** One module after another, each with so many retries. The first that fails ends it. */
  configureTargetBehaviourForAllModules(times = 0): Effect.Effect<void, unknown, AppServices> {
    return Effect.forEach(
      this.moduleList,
      (module) => Effect.retry(module.configureTargetBehaviour(), { times }),
      { discard: true },
    ).pipe(Effect.withSpan('device.control.configure'));
  }

  /** Lets a device with a battery sleep again afterwards. */
  runConfiguration(
    program: Effect.Effect<void, unknown, AppServices>,
    signal?: AbortSignal,
  ): Promise<ModuleConfigurationState> {
    const sleep = async () => {
      if (this.isBatteryDevice) await this.reach.tryAttention(0);
    };
    return this.configurationRuns.start(program, sleep, signal);
  }

  /** The modules of the record, or those that the type has when it is new. */
  protected getCompatSwitchDevices({ modules, type }: KvoDeviceJson): readonly KvoDeviceModuleJson[] {
    return modules?.length ? modules : modulesForDevice(type);
  }

  /** Families correct what earlier versions have stored. */
  protected moduleOf(record: KvoDeviceModuleJson): DeviceModule {
    return new DeviceModule(this, record);
  }
}
