import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { FurnitureSensorSettings } from '@/mesh/formats/deviceSettings';
import type { ModuleTarget, MotionAction } from '@/mesh/formats/moduleTarget';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import type { Scene } from '@/network/scenes/Scene';
import type { Device } from '../../model/Device';
import { type BehaviourInGroup, DeviceControls } from '../../parts/controls/DeviceControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import {
  defaultFurnitureSensorSettings,
  mapSensorValuesToUiValues,
  mapUiValuesToSensorSettings,
  sensorRecord,
} from './furnitureSensorSettings';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const { FurnitureSwitchSensorMode, FurnitureSwitchSensorStateConfiguration } = KvoProperty.ids;

/** Of the mode, in the byte of the device. */
const modes = { TurnOnGroup: 0, RecallScene: 1 } as const;
/** Screens show fewer decimals than a conversion leaves behind. */
const SAME = 0.005;

const motionOf = (target: ModuleTarget | null): MotionAction =>
  (target?.type === 'group' && 'motion' in target && target.motion) || { type: 'on' };

/** Lights up furniture when somebody comes near. Its four settings are here twice: stored, and as a screen has them. */
export class FurnitureSensorControls extends DeviceControls {
  /** Percent; 100 is no limit. */
  maxBrightness = 0;
  /** Minutes. */
  switchOnDelay = 0;
  /** Minutes. */
  followUpTime = 0;
  /** Seconds. */
  offDimming = 0;
  /** Settings are being written. */
  isSyncing = false;

  constructor(device: Device) {
    super(device);
    this.updateViewValues();
    makeObservable<FurnitureSensorControls, 'takeSettings' | 'setSyncing'>(this, {
      maxBrightness: observable,
      switchOnDelay: observable,
      followUpTime: observable,
      offDimming: observable,
      isSyncing: observable,
      isDirty: computed,
      updateViewValues: action,
      setMaxBrightness: actionBound,
      setSwitchOnDelay: actionBound,
      setFollowUpTime: actionBound,
      setOffDimming: actionBound,
      writeSettings: actionBound,
      takeSettings: action,
      setSyncing: action,
    });
  }

  get furnitureSensorSettings(): FurnitureSensorSettings {
    return this.device.furnitureSensorSettings ?? defaultFurnitureSensorSettings;
  }

  /** A screen shows other settings than the device has. */
  get isDirty(): boolean {
    const stored = mapSensorValuesToUiValues(this.furnitureSensorSettings);
    const differences = [
      stored.maxBrightnessPercent - this.maxBrightness,
      stored.switchOnDelayMinutes - this.switchOnDelay,
      stored.followUpTimeMinutes - this.followUpTime,
      stored.offDimmingSeconds - this.offDimming,
    ];
    return differences.some((difference) => Math.abs(difference) > SAME);
  }

  updateViewValues(): void {
    const stored = mapSensorValuesToUiValues(this.furnitureSensorSettings);
    this.maxBrightness = stored.maxBrightnessPercent;
    this.switchOnDelay = stored.switchOnDelayMinutes;
    this.followUpTime = stored.followUpTimeMinutes;
    this.offDimming = stored.offDimmingSeconds;
  }

  setMaxBrightness(percent: number): void {
    this.maxBrightness = percent;
  }

  setSwitchOnDelay(minutes: number): void {
    this.switchOnDelay = minutes;
  }

  setFollowUpTime(minutes: number): void {
    this.followUpTime = minutes;
  }

  setOffDimming(seconds: number): void {
    this.offDimming = seconds;
  }

  /** Rejects when the device doesn't take them; the screen then goes on showing changes. */
  async writeSettings(): Promise<void> {
    await this.writeSensorValues(mapUiValuesToSensorSettings(this));
    await this.device.saveToStorage();
  }

  async writeSensorValues(settings = defaultFurnitureSensorSettings): Promise<void> {
    this.device.logger.debug('write sensor values to device');
    this.setSyncing(true);
    try {
      await this.device.mesh.kvoPropertySet(
        FurnitureSwitchSensorStateConfiguration,
        sensorRecord(settings),
        this.device.deviceMeshAddress.asNumber,
      );
      this.takeSettings(settings);
    } finally {
      this.setSyncing(false);
    }
  }

  /** What motion does stays when the group changes. */
  override behaviourInGroup(former: ModuleTarget | null): BehaviourInGroup {
    return { motion: motionOf(former) };
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    const { target } = module;
    const motion = motionOf(target);
    const isRoom = target?.type === 'group' && target.isRoom;
    module.setTarget({ type: 'group', groupId: group.id, ...(isRoom && { isRoom }), motion });
    await this.device.place.addToGroup(group);
    const writes = new SettingWrites(this.device);
    if (motion.type === 'presetScene') await this.recall(motion.sceneNumber, group, writes);
    else await this.writeSensorMode('TurnOnGroup', writes);
    writes.confirm();
  }

  override async joinGroup({ multicastAddress }: GroupMembership): Promise<void> {
    const element = this.device.deviceMeshAddress.asNumber;
    await this.device.mesh.publishModelAsync(GENERIC_ON_OFF_CLIENT, multicastAddress.asNumber, element, ONCE);
  }

  override async moduleRemoveFromGroup(_module: DeviceModule, group: Group): Promise<void> {
    await this.device.place.removeFromGroup(group, 0);
  }

  /** Motion may have recalled a scene of the group. */
  override async leaveGroup({ name }: Pick<GroupMembership, 'name'>): Promise<void> {
    this.device.logger.debug(`remove from group ${name}`);
    await this.silence(this.device.deviceMeshAddress.asNumber, GENERIC_ON_OFF_CLIENT, SCENE_CLIENT);
  }

  override async moduleTriggerScene({ sceneNumber }: Scene, group: Group): Promise<void> {
    this.device.logger.debug(`trigger scene: ${sceneNumber}`);
    await this.device.place.addToGroup(group);
    const writes = new SettingWrites(this.device);
    await this.recall(sceneNumber, group, writes);
    writes.confirm();
  }

  /** The sensor also switches whom it recalled the scene for. */
  override async moduleUnpublishSceneTrigger(module: DeviceModule): Promise<void> {
    await super.moduleUnpublishSceneTrigger(module);
    await this.silence(module.element, GENERIC_ON_OFF_CLIENT);
  }

  override async bind(force: boolean): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    await this.device.battery?.tryToBind(force);
    const address = this.device.deviceMeshAddress.asNumber;
    for (const model of [GENERIC_ON_OFF_CLIENT, SCENE_CLIENT, Vendors.orvanta.PRE_SHARED_KEY_SERVER]) {
      await this.device.mesh.bindElementApplicationKey(model, address);
    }
    this.device.note({ isModelKeyBound: true });
  }

  override async restore(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restore(backup);
    if (!backup.furnitureSensorSettings) return;
    await this.writeSensorValues(backup.furnitureSensorSettings);
    this.updateViewValues();
  }

  /** Records of earlier versions don't say what motion does. */
  protected override moduleOf(record: KvoDeviceModuleJson): DeviceModule {
    const complete = (target: ModuleTarget | null): ModuleTarget | null => {
      if (target?.type !== 'group' || ('motion' in target && target.motion)) return target;
      const { type, groupId, isRoom } = target;
      return { type, groupId, ...(isRoom && { isRoom }), motion: { type: 'on' } };
    };
    return super.moduleOf({ ...record, current: complete(record.current), target: complete(record.target) });
  }

  private async recall(sceneNumber: number, group: Group, writes: SettingWrites): Promise<void> {
    const element = this.device.deviceMeshAddress.asNumber;
    await writes.setScenes([sceneNumber], element);
    await this.device.mesh.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
    await this.writeSensorMode('RecallScene', writes);
  }

  private async writeSensorMode(mode: keyof typeof modes, writes: SettingWrites): Promise<void> {
    this.device.logger.trace(`write sensor mode ${mode}`);
    await writes.set(FurnitureSwitchSensorMode, [modes[mode]], this.device.deviceMeshAddress.asNumber);
  }

  private takeSettings(settings: FurnitureSensorSettings): void {
    this.device.update({ furnitureSensorSettings: settings });
  }

  private setSyncing(isSyncing: boolean): void {
    this.isSyncing = isSyncing;
  }
}
