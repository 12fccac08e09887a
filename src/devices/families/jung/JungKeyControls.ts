import { Effect } from 'effect';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoJungSwitchSettings } from '@/mesh/formats/jungSettings';
import type { GroupTarget, HoldAction, SwitchBehaviour, TapAction } from '@/mesh/formats/moduleTarget';
import type { LightPresetName } from '@/mesh/formats/sceneRecord';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import { ReconfigurationError } from '../../box/kvoConfiguration';
import { ButtonControls } from '../../parts/controls/ButtonControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { recallPreset } from '../../parts/controls/recallPreset';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { JungProperties, type JungPropertyStatus } from './JungProperties';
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

type KeyUse = 'brightness' | 'temperature' | LightPresetName;

/** The keys of each layout, by what they do after quick set-up. */
const KEY_USES: Readonly<Record<JungLayout, readonly KeyUse[]>> = {
  singleGangRocker: ['brightness'],
  singleGangButtons: ['brightness', 'brightness'],
  doubleGangRockerRocker: ['brightness', 'temperature'],
  doubleGangRockerButtons: ['brightness', 'bright', 'dimmed'],
  doubleGangButtonsRocker: ['bright', 'dimmed', 'brightness'],
  doubleGangButtonsButtons: ['brightness', 'brightness', 'bright', 'dimmed'],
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
const TOGGLE_AND_DIM: SwitchBehaviour = {
  tap: { type: 'toggle' },
  hold: { type: 'brightnessUpDown' },
  tapTap: { type: 'none' },
  tapHold: { type: 'none' },
};

/**
 * A wall switch. Its layout says which of its halves are rockers and which have two buttons; each rocker and each
 * button is a key with an element of its own. What the switch sits on comes before its keys.
 */
export class JungKeyControls extends ButtonControls {
  private readonly properties = new JungProperties(this.device);

  override get defaultBehaviour(): SwitchBehaviour {
    return TOGGLE_AND_DIM;
  }

  get layout(): JungLayout {
    return this.device.record.jungSwitchSettings?.layout ?? this.firstLayout;
  }

  /** Of a switch that hasn't told its own yet. */
  private get firstLayout(): JungLayout {
    return this.device.kind === 'jungDoubleSwitch' ? 'doubleGangRockerRocker' : 'singleGangRocker';
  }

  /** Of the first key. */
  get switchMeshAddress(): number {
    const element = this.device.node.findElementForModel(GENERIC_ON_OFF_CLIENT);
    return (element?.elementMeshAddress ?? this.device.deviceMeshAddress).asNumber;
  }

  override elementOffsetOf(key: number): number {
    return this.switchMeshAddress - this.device.deviceMeshAddress.asNumber + key;
  }

  /** The keys follow what the switch says of itself. New ones have nothing to act on. */
  async readLayout(): Promise<void> {
    await this.device.models.bindElementApplicationKey(
      JUNG_VENDOR_MODEL.adminPropertyServer,
      this.device.deviceMeshAddress.asNumber,
    );
    this.setLayout(layoutFor(await this.getDeviceButtonLayout()));
  }

  override async bind(): Promise<void> {
    this.device.logger.debug('bind jung wall switch models...');
    for (let key = 0; key < KEY_USES[this.layout].length; key++) {
      await this.bindSensorKey(this.switchMeshAddress + key);
    }
    this.device.note({ isModelKeyBound: true });
  }

  async bindSensorKey(element: number): Promise<void> {
    this.device.logger.debug(`bind element sensor key at ${element}`);
    for (const model of KEY_MODELS) await this.device.models.bindElementApplicationKey(model, element);
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    // Written again with all that the key does, and confirmed there.
    await new SettingWrites(this.device).attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.light, module.element));
    await this.device.membership.addToGroup(group, module.elementModuleOffset, module.publishOptions);
    await this.moduleConfigureSwitchBehaviour(group, module, this.behaviourInGroup(target));
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
  }

  /** Keys know no double press. A press always toggles, unless it recalls a scene. */
  async moduleConfigureSwitchBehaviour(
    group: Group,
    { element }: DeviceModule,
    { tap, hold }: SwitchBehaviour,
    options = ONCE,
  ): Promise<void> {
    const writes = new SettingWrites(this.device);
    if (tap.type === 'presetScene') {
      await this.recallOnPress(tap.sceneNumber, group, element, writes);
    } else {
      await writes.attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.light, element));
      await this.silence(element, GENERIC_ON_OFF_CLIENT);
      if (tap.type !== 'none') {
        const address = group.multicastAddress.asNumber;
        await this.device.models.publishModelAsync(GENERIC_ON_OFF_CLIENT, address, element);
      }
    }
    await this.directHold(element, hold, group, options);
    this.confirmKey(element, writes);
  }

  override async moduleTriggerScene(
    { sceneNumber }: { sceneNumber: number },
    group: Group,
    { element }: DeviceModule,
  ): Promise<void> {
    const writes = new SettingWrites(this.device);
    await this.recallOnPress(sceneNumber, group, element, writes);
    // Who holds the key would go on dimming its former group.
    await this.silence(element, GENERIC_LEVEL_CLIENT);
    this.confirmKey(element, writes);
  }

  override async moduleUnpublishSceneTrigger({ element }: DeviceModule): Promise<void> {
    await this.silence(element, SCENE_CLIENT);
  }

  setKeyMode(mode: number, element: number): Promise<JungPropertyStatus> {
    return this.properties.meshSetAdminProperty(
      JUNG_ADMIN_PROPERTY.sensorKeyMode,
      readWrite,
      [mode],
      element,
    );
  }

  setKeyModeSceneConfig(sceneNumber: number, element: number): Promise<JungPropertyStatus> {
    const value = [...uint16(sceneNumber), 0, 0, 0, 0];
    return this.properties.meshSetAdminProperty(
      JUNG_ADMIN_PROPERTY.sensorKeyModeSceneConfig,
      readWrite,
      value,
      element,
    );
  }

  /** All keys get a use in one go, from the left and the top. */
  override quickSetup(groupId: string): void {
    for (const [index, use] of KEY_USES[this.layout].entries()) {
      const module = this.modules[index];
      module?.choose({ type: 'group', groupId, ...this.behaviourFor(use) });
    }
  }

  /** With another layout the switch is another device: it leaves the network without an answer. */
  setDeviceButtonLayout(code: number, address?: number): Promise<void> {
    return this.properties.meshSetAdminPropertyUnacknowledged(
      JUNG_ADMIN_PROPERTY.deviceButtonLayout,
      read,
      uint16(code),
      address,
    );
  }

  async getDeviceButtonLayout(address?: number): Promise<number> {
    const { value } = await this.properties.meshGetAdminProperty(
      JUNG_ADMIN_PROPERTY.deviceButtonLayout,
      address,
    );
    return readUint16(value);
  }

  setTransmissionSettings(count: number, setting: number, address?: number): Promise<JungPropertyStatus> {
    const transmissions = Math.min(Math.max(count, 1), MOST_TRANSMISSIONS);
    if (transmissions !== count) this.device.logger.warn(`transmission count ${count} out of range`);
    const value = [transmissions, setting];
    return this.properties.meshSetAdminProperty(
      JUNG_ADMIN_PROPERTY.transmissionSettings,
      readWrite,
      value,
      address,
    );
  }

  /** With other keys than before, nobody knows which of them should do what the former ones did. */
  override async restore(former: KvoDeviceJson): Promise<void> {
    const hasSameKeys = (former.jungSwitchSettings?.layout ?? this.firstLayout) === this.layout;
    await super.restore(hasSameKeys ? former : { ...former, modules: null });
  }

  private behaviourFor(use: KeyUse): SwitchBehaviour {
    const key = (tap: TapAction, hold: HoldAction['type']): SwitchBehaviour => ({
      ...this.defaultBehaviour,
      tap,
      hold: { type: hold },
    });
    if (use === 'brightness') return this.defaultBehaviour;
    if (use === 'temperature') return key({ type: 'toggle' }, 'temperatureUpDown');
    return key(recallPreset(this.device.network.sceneStore, use), 'none');
  }

  private async recallOnPress(
    sceneNumber: number,
    group: Group,
    element: number,
    writes: SettingWrites,
  ): Promise<void> {
    await writes.attempt(this.setKeyMode(JUNG_SENSOR_KEY_MODE.scene, element));
    await writes.attempt(this.setKeyModeSceneConfig(sceneNumber, element));
    await this.device.models.publishModelAsync(SCENE_CLIENT, group.multicastAddress.asNumber, element);
  }

  /** What a key refuses doesn't keep it from all the rest, but in the end it isn't what was wanted. */
  private confirmKey(element: number, writes: SettingWrites): void {
    if (this.device.hasModelAt(element, JUNG_VENDOR_MODEL.adminPropertyServer)) writes.confirm();
  }

  private setLayout(layout: JungLayout): void {
    const count = KEY_USES[layout].length;
    const hasSameKeys = layout === this.layout && count === this.modules.length;
    this.device.update({ jungSwitchSettings: { layout } });
    this.device.logger.info(`${count} modules for layout ${layout}`);
    if (!hasSameKeys) this.setModules(Array.from({ length: count }, (_, id) => newKey(id)));
    this.onPressModuleId(0);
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
export const jungSwitchReconfigurationEffect = (controls: JungKeyControls, layoutCode: number) =>
  Effect.tryPromise({
    try: () => controls.setDeviceButtonLayout(layoutCode),
    catch: (error) => new ReconfigurationError({ error }),
  });
