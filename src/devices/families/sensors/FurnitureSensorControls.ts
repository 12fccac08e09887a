/*
 * Keeps the four settings of a motion sensor for furniture and decides what motion does to a
 * group. The getters read a draft laid over the stored values, the setters change only that draft,
 * and saving sends all four settings together before the draft is dropped. Joining a group or
 * choosing a scene takes another path: publications tell the element whom to address, and a mode
 * byte tells the sensor whether to switch or to recall. The writes of that path share one
 * SettingWrites, which is confirmed last, once each step before it has succeeded.
 */
import { actionBound, computed, makeObservable } from 'mobx';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { Draft } from '@/core/stdlib/Draft';
import type { GroupTarget, ModuleTarget, MotionAction } from '@/mesh/formats/moduleTarget';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import type { Device } from '../../model/Device';
import { type BehaviourInGroup, DeviceControls } from '../../parts/controls/DeviceControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { mapSensorValuesToUiValues, mapUiValuesToSensorSettings } from './furnitureSensorSettings';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const { FurnitureSwitchSensorMode } = KvoProperty.ids;

/** Of the mode, in the byte of the device. */
const modes = { TurnOnGroup: 0, RecallScene: 1 } as const;
/** Screens show fewer decimals than a conversion leaves behind. */
const SAME = 0.005;

/**
 * A target that is null, isn't a group or has no motion gives { type: 'on' }, so callers needn't
 * handle a missing choice.
 */
const motionOf = (target: ModuleTarget | null): MotionAction =>
  (target?.type === 'group' && 'motion' in target && target.motion) || { type: 'on' };

type ViewValues = Record<'maxBrightness' | 'switchOnDelay' | 'followUpTime' | 'offDimming', number>;

/** Lights up furniture when somebody comes near. Its four settings are those of the device, or what a page has chosen. */
export class FurnitureSensorControls extends DeviceControls {
  override readonly switchesWhatIsLit = true;
  /**
   * Takes a function instead of the values, so the stored settings can be read afresh after the
   * device has changed them.
   */
  private readonly draft = new Draft(() => this.storedValues);

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      isDirty: computed,
      updateViewValues: actionBound,
      setMaxBrightness: actionBound,
      setSwitchOnDelay: actionBound,
      setFollowUpTime: actionBound,
      setOffDimming: actionBound,
      writeSettings: actionBound,
    });
  }

  /**
   * Converts from the units of the device: a stored delay of 30 becomes 0.5 minutes, a follow-up
   * time of 180 becomes 3 minutes, and a dimming time of 20 becomes 2 seconds.
   */
  private get storedValues(): ViewValues {
    const stored = mapSensorValuesToUiValues(this.device.settings.get('furnitureSensorSettings'));
    return {
      maxBrightness: stored.maxBrightnessPercent,
      switchOnDelay: stored.switchOnDelayMinutes,
      followUpTime: stored.followUpTimeMinutes,
      offDimming: stored.offDimmingSeconds,
    };
  }

  /** Percent; 100 is no limit. */
  get maxBrightness(): number {
    return this.draft.values.maxBrightness;
  }

  /** Minutes. */
  get switchOnDelay(): number {
    return this.draft.values.switchOnDelay;
  }

  /** Minutes. */
  get followUpTime(): number {
    return this.draft.values.followUpTime;
  }

  /** Seconds. */
  get offDimming(): number {
    return this.draft.values.offDimming;
  }

  /** A screen shows other settings than the device has, or may have. */
  get isDirty(): boolean {
    // An open setting counts as dirty even when all four numbers agree with the stored ones.
    if (this.device.settings.isOpen('furnitureSensorSettings')) return true;
    const { storedValues } = this;
    const shown = Object.entries(this.draft.values) as [keyof ViewValues, number][];
    // Whole seconds are stored, so 0.333 minutes is saved as 20 seconds and returns as 0.3333.
    // Without the tolerance that tiny difference would keep the screen dirty after saving.
    return shown.some(([name, value]) => Math.abs(value - storedValues[name]) > SAME);
  }

  /** Shows what the device has. */
  updateViewValues(): void {
    this.draft.forget();
  }

  /**
   * Like the other three setters, this changes only what is shown; nothing is sent until
   * writeSettings runs.
   */
  setMaxBrightness(maxBrightness: number): void {
    this.draft.choose({ maxBrightness });
  }

  setSwitchOnDelay(switchOnDelay: number): void {
    this.draft.choose({ switchOnDelay });
  }

  setFollowUpTime(followUpTime: number): void {
    this.draft.choose({ followUpTime });
  }

  setOffDimming(offDimming: number): void {
    this.draft.choose({ offDimming });
  }

  /** Rejects when the device doesn't take them; the screen then goes on showing changes. */
  async writeSettings(): Promise<void> {
    // The four values are one setting for the device, so changing one of them sends the others
    // along.
    await this.device.settings.save(
      'furnitureSensorSettings',
      mapUiValuesToSensorSettings(this.draft.values),
    );
    // Code after an await no longer runs inside the MobX action that started it, so the draft is
    // cleared through a method that is an action itself.
    this.updateViewValues();
  }

  /** What motion does stays when the group changes. */
  protected override behaviourInGroup(former: ModuleTarget | null): BehaviourInGroup {
    return { motion: motionOf(former) };
  }

  override async moduleAddToGroup(group: Group, _module: DeviceModule, target: GroupTarget): Promise<void> {
    const motion = motionOf(target);
    await this.device.membership.addToGroup(group);
    const writes = new SettingWrites(this.device);
    // Any motion other than a preset scene ends in the mode that switches the group.
    if (motion.type === 'presetScene') await this.recall(motion.sceneNumber, group, writes);
    else await this.writeSensorMode('TurnOnGroup', writes);
    writes.confirm();
  }

  override async joinGroup({ multicastAddress }: Group): Promise<void> {
    const element = this.device.deviceMeshAddress.asNumber;
    await this.device.models.publishModelAsync(
      GENERIC_ON_OFF_CLIENT,
      multicastAddress.asNumber,
      element,
      ONCE,
    );
  }

  override async moduleRemoveFromGroup(_module: DeviceModule, group: Group | null): Promise<void> {
    // The sensor acts from its first element alone, hence offset 0 whatever the module is.
    await this.device.membership.removeFromGroup(group, 0);
  }

  /** Motion may have recalled a scene of the group. */
  override async leaveGroup(): Promise<void> {
    await this.silence(this.device.deviceMeshAddress.asNumber, GENERIC_ON_OFF_CLIENT, SCENE_CLIENT);
  }

  override async moduleTriggerScene(scene: Scene, group: Group): Promise<void> {
    const { sceneNumber } = scene;
    this.device.logger.debug(`trigger scene: ${sceneNumber}`);
    await this.switchWhatIsLit(scene, this.device.deviceMeshAddress.asNumber);
    const writes = new SettingWrites(this.device);
    await this.recall(sceneNumber, group, writes);
    writes.confirm();
  }

  override async bind(force: boolean): Promise<void> {
    // Once bound, a call without force does nothing. The flag is set only after the last model, so
    // a first attempt that fails halfway is repeated in full by the next call.
    if (!force && this.device.isModelKeyBound) return;
    await this.device.battery?.bind(force);
    const address = this.device.deviceMeshAddress.asNumber;
    for (const model of [GENERIC_ON_OFF_CLIENT, SCENE_CLIENT, Vendors.orvanta.PRE_SHARED_KEY_SERVER]) {
      await this.device.models.bindElementApplicationKey(model, address);
    }
    this.device.note({ isModelKeyBound: true });
  }

  private async recall(sceneNumber: number, group: Group, writes: SettingWrites): Promise<void> {
    const element = this.device.deviceMeshAddress.asNumber;
    // The scene and the address come before the mode, so that the sensor doesn't start recalling
    // before it knows which scene and for whom.
    await writes.setScenes([sceneNumber], element);
    await this.device.models.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
    await this.writeSensorMode('RecallScene', writes);
  }

  private async writeSensorMode(mode: keyof typeof modes, writes: SettingWrites): Promise<void> {
    this.device.logger.trace(`write sensor mode ${mode}`);
    // The mode travels as a single byte: 0 for TurnOnGroup, 1 for RecallScene.
    await writes.set(FurnitureSwitchSensorMode, [modes[mode]], this.device.deviceMeshAddress.asNumber);
  }
}
