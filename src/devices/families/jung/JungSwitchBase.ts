import { Effect } from 'effect';
import { action, makeObservable, observable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoJungSwitchSettings } from '@/mesh/formats/jungSettings';
import { isControlGroupSwitchBehaviour, type SwitchBehaviour } from '@/mesh/formats/moduleTarget';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import { ReconfigurationError } from '../../box/kvoConfiguration';
import { ButtonDevice } from '../../model/ButtonDevice';
import type { Device } from '../../model/Device';
import type { DeviceModule } from '../../model/modules/DeviceModule';
import { heldQuantity } from '../../model/modules/heldQuantity';
import { SettingWrites } from '../../model/modules/SettingWrites';
import type { DeviceContext } from '../../model/record/DeviceContext';
import { JungDeviceMixin, type JungPropertyStatus } from './JungDeviceMixin';
import {
  JUNG_ADMIN_PROPERTY,
  JUNG_BUTTON_LAYOUT,
  JUNG_PROPERTY_USER_ACCESS,
  JUNG_SENSOR_KEY_MODE,
  JUNG_VENDOR_MODEL,
  readUint16,
  uint16,
} from './jungProtocol';

export type JungLayout = KvoJungSwitchSettings['layout'];

const KEY_COUNTS: Record<JungLayout, number> = {
  singleGangRocker: 1,
  singleGangButtons: 2,
  doubleGangRockerRocker: 2,
  doubleGangRockerButtons: 3,
  doubleGangButtonsRocker: 3,
  doubleGangButtonsButtons: 4,
};

const { GENERIC_LEVEL_CLIENT, GENERIC_ON_OFF_CLIENT, LIGHT_LIGHTNESS_CLIENT, SCENE_CLIENT } = ModelId.mesh;
const KEY_MODELS = [
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  SCENE_CLIENT,
  JUNG_VENDOR_MODEL.adminPropertyServer,
];

const { read, readWrite } = JUNG_PROPERTY_USER_ACCESS;
const MOST_TRANSMISSIONS = 7;
/**
 * A wall switch. Its layout says which of its halves are rockers and which have two buttons; each rocker and each
 * button is a key with an element of its own. What the switch sits on comes before its keys.
 */
export abstract class JungSwitchBase extends JungDeviceMixin(ButtonDevice) {
  layout: JungLayout;
  readonly defaultBehaviour: SwitchBehaviour = {
    tap: { type: 'toggle' },
    hold: { type: 'brightnessUpDown' },
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
  };

  constructor(ctx: DeviceContext, record: KvoDeviceJson, defaultLayout: JungLayout) {
    super(ctx, record);
    this.layout = record.jungSwitchSettings?.layout ?? defaultLayout;
    makeObservable<JungSwitchBase, 'setLayout'>(this, { layout: observable, setLayout: action });
  }

  /** Of the first key. */
  get switchMeshAddress(): number {
    const element = this.node.findElementForModel(GENERIC_ON_OFF_CLIENT);
    return (element?.elementMeshAddress ?? this.deviceMeshAddress).asNumber;
  }

  override get elementCount(): number {
    return this.node.elements.length;
  }

  override get asKvoJson(): KvoDeviceJson {
    return { ...super.asKvoJson, jungSwitchSettings: { layout: this.layout } };
  }

  /** The keys follow what the switch says of itself, each without anything to act on. */
  override async createAndUpsertDevices(): Promise<Device[]> {
    const devices = await super.createAndUpsertDevices();
    await this.mesh.bindElementApplicationKey(
      JUNG_VENDOR_MODEL.adminPropertyServer,
      this.deviceMeshAddress.asNumber,
    );
    this.setLayout(layoutFor(await this.getDeviceButtonLayout()));
    return devices;
  }

  override async bindModels(): Promise<this> {
    this.logger.debug('bind jung wall switch models...');
    for (let key = 0; key < KEY_COUNTS[this.layout]; key++) {
      await this.bindSensorKey(this.switchMeshAddress + key);
    }
    this.note({ isModelKeyBound: true });
    return this;
  }

  async bindSensorKey(element: number): Promise<void> {
    this.logger.debug(`bind element sensor key at ${element}`);
    for (const model of KEY_MODELS) await this.mesh.bindElementApplicationKey(model, element);
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    const element = this.elementOf(module);
    // Written again with all that the key does, and confirmed there.
    await new SettingWrites(this).attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.light, element));
    await this.place.addToGroup(group, element - this.deviceMeshAddress.asNumber, module.publishOptions);
    const { target } = module;
    await this.moduleConfigureSwitchBehaviour(
      group,
      module,
      isControlGroupSwitchBehaviour(target) ? target : this.defaultBehaviour,
    );
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group): Promise<void> {
    await this.place.removeFromGroup(group, this.elementOf(module) - this.deviceMeshAddress.asNumber);
  }

  /** Keys know no double press. A press always toggles, unless it recalls a scene. */
  override async moduleConfigureSwitchBehaviour(
    group: Group,
    module: DeviceModule,
    { tap, hold, tapTap, tapHold, isRoom }: SwitchBehaviour & { isRoom?: boolean | undefined },
    options = ONCE,
  ): Promise<void> {
    module.setTarget({
      type: 'group',
      groupId: group.id,
      ...(isRoom && { isRoom }),
      tap,
      hold,
      tapTap,
      tapHold,
    });
    const element = this.elementOf(module);
    const writes = new SettingWrites(this);
    if (tap.type === 'presetScene') {
      await this.recallOnPress(tap.sceneNumber, group, element, writes);
    } else {
      await writes.attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.light, element));
      await this.silence(element, GENERIC_ON_OFF_CLIENT);
      if (tap.type !== 'none') {
        const address = group.multicastAddress.asNumber;
        await this.mesh.publishModelAsync(GENERIC_ON_OFF_CLIENT, address, element);
      }
    }
    const quantity = heldQuantity[hold.type];
    if (quantity) {
      await this.mesh.publishModelAsync(GENERIC_LEVEL_CLIENT, group[quantity].asNumber, element, options);
    } else if (hold.type === 'none') await this.silence(element, GENERIC_LEVEL_CLIENT);
    this.confirmKey(element, writes);
    module.confirmTarget();
  }

  override async moduleTriggerScene(
    { sceneNumber }: { sceneNumber: number },
    group: Group,
    module: DeviceModule,
  ): Promise<void> {
    const element = this.elementOf(module);
    const writes = new SettingWrites(this);
    await this.recallOnPress(sceneNumber, group, element, writes);
    this.confirmKey(element, writes);
  }

  override async moduleUnpublishSceneTrigger(module: DeviceModule): Promise<void> {
    await this.silence(this.elementOf(module), SCENE_CLIENT);
  }

  setKeyMode(mode: number, element: number): Promise<JungPropertyStatus> {
    return this.meshSetAdminProperty(JUNG_ADMIN_PROPERTY.sensorKeyMode, readWrite, [mode], element);
  }

  setKeyModeSceneConfig(sceneNumber: number, element: number): Promise<JungPropertyStatus> {
    const value = [...uint16(sceneNumber), 0, 0, 0, 0];
    return this.meshSetAdminProperty(JUNG_ADMIN_PROPERTY.sensorKeyModeSceneConfig, readWrite, value, element);
  }

  /** With another layout the switch is another device: it leaves the network without an answer. */
  setDeviceButtonLayout(code: number, address?: number): Promise<void> {
    return this.meshSetAdminPropertyUnacknowledged(
      JUNG_ADMIN_PROPERTY.deviceButtonLayout,
      read,
      uint16(code),
      address,
    );
  }

  async getDeviceButtonLayout(address?: number): Promise<number> {
    const { value } = await this.meshGetAdminProperty(JUNG_ADMIN_PROPERTY.deviceButtonLayout, address);
    return readUint16(value);
  }

  setTransmissionSettings(count: number, setting: number, address?: number): Promise<JungPropertyStatus> {
    const transmissions = Math.min(Math.max(count, 1), MOST_TRANSMISSIONS);
    if (transmissions !== count) this.logger.warn(`transmission count ${count} out of range`);
    const value = [transmissions, setting];
    return this.meshSetAdminProperty(JUNG_ADMIN_PROPERTY.transmissionSettings, readWrite, value, address);
  }

  /** With other keys than before, nobody knows which of them should do what the former ones did. */
  override async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    const hasSameKeys = backup.jungSwitchSettings?.layout === this.layout;
    await super.restoreWithBackup(hasSameKeys ? backup : { ...backup, modules: null });
  }

  private elementOf({ elementModuleOffset }: DeviceModule): number {
    return this.switchMeshAddress + elementModuleOffset;
  }

  private async recallOnPress(
    sceneNumber: number,
    group: Group,
    element: number,
    writes: SettingWrites,
  ): Promise<void> {
    await writes.attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.scene, element));
    await writes.attempt(this.setKeyModeSceneConfig(sceneNumber, element));
    await this.mesh.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
  }

  /** What a key refuses doesn't keep it from all the rest, but in the end it isn't what was wanted. */
  private confirmKey(element: number, writes: SettingWrites): void {
    if (this.hasModelAt(element, JUNG_VENDOR_MODEL.adminPropertyServer)) writes.confirm();
  }

  private setLayout(layout: JungLayout): void {
    this.layout = layout;
    const count = KEY_COUNTS[layout];
    this.logger.info(`creating ${count} modules for layout ${layout}`);
    this.setModules(Array.from({ length: count }, (_, id) => newKey(id)));
    this.setUiSelectedModuleId(0);
    this.resetQuickSetup();
  }
}

const newKey = (id: number) => ({
  id,
  icon: 'modules/button',
  target: null,
  current: null,
  sceneIdList: null,
  publishRetransmitCount: null,
  publishRetransmitIntervalSteps: null,
});

const layoutFor = (code: number): JungLayout =>
  (Object.keys(JUNG_BUTTON_LAYOUT) as JungLayout[]).find((layout) => JUNG_BUTTON_LAYOUT[layout] === code) ??
  'doubleGangButtonsButtons';

/** Gives a switch other keys. It has to join the network anew with them. */
export const jungSwitchReconfigurationEffect = (device: JungSwitchBase, layoutCode: number) =>
  Effect.tryPromise({
    try: () => device.setDeviceButtonLayout(layoutCode),
    catch: (error) => new ReconfigurationError({ error }),
  });
