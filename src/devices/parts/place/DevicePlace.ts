import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isEnoceanSwitchType } from '@/catalogue/deviceTypes';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../../model/Device';
import { RoomMove } from '../../tasks/RoomMove';
import { DevicePart } from '../DevicePart';

/** The groups that a model of a device can listen to. */
export const groupRegisterCount = 16;
/** The scenes that a device can hold. */
export const sceneRegisterCount = 16;

/** Taken by the group of all devices and the device's room. */
const OWN_GROUP_REGISTERS = 2;
/** Taken by the light presets. */
const OWN_SCENE_REGISTERS = 4;

const usage = (count: number, own: number, all: number) => ({
  count: Math.max(0, count - own),
  of: all - own,
});

/** The place of a device: its room, its groups, and how many more of them it can take. */
export class DevicePlace extends DevicePart {
  /** Makes the device follow the room in which it stands. */
  repair: RoomMove | null = null;
  /** The numbers of the scenes that the device holds. Whoever tells the device keeps them up to date. */
  readonly heldScenes = observable.set<number>();

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      repair: observableRef,
      deviceRoom: computed,
      locationLabel: computed,
      roomLabel: computed,
      publish: computed,
      uiRoomStatus: computed,
      isDeviceRoomPending: computed,
      groupRegistersCount: computed,
      userConfigurableGroupRegistersCount: computed,
      isAtGroupLimit: computed,
      sceneRegistersCount: computed,
      userConfigurableSceneRegistersCount: computed,
      isAtSceneLimit: computed,
      endRepair: action,
      onPressRestoreRoom: actionBound,
      onPressMoveDevice: actionBound,
    });
  }

  get groupStore() {
    return this.device.network.groupStore;
  }

  /** Somebody moves a slider of the light, or of a group that it belongs to. */
  get isLightHeld(): boolean {
    return (
      this.device.output.light.isMoving ||
      this.groupStore.groups.some(({ output }) => output.isHeld(this.device))
    );
  }

  get deviceRoom(): Group | undefined {
    return this.groupStore.roomGroups.find(({ id }) => id === this.device.roomId);
  }

  get locationLabel(): TranslatedText {
    const { translations } = this.device.translationService;
    return this.deviceRoom
      ? dynamicText(this.deviceRoom.name)
      : translations(tk.group_management.default.room_name);
  }

  /** Under which lists show the device. */
  get roomLabel(): TranslatedText {
    const { type, enoceanTeachedInList, translationService } = this.device;
    if (isEnoceanSwitchType(type) && enoceanTeachedInList.length === 0)
      return translationService.translations(tk.device_settings.quendra.enocean.port_unconfigured_warning);
    return this.deviceRoom ? dynamicText(this.deviceRoom.uiNameLabel) : this.locationLabel;
  }

  /** The group that hears how the light changes: 0 or null for none. */
  get publish(): number | null {
    const { LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
    const element = this.device.node.getElement(this.device.deviceMeshAddress.asNumber);
    const server = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER].find((model) =>
      element?.hasModel(model),
    );
    const model = server && element?.getModel(server);
    return model?.publish ? Number.parseInt(model.publish.address, 16) : null;
  }

  get publishLabel(): TranslatedText | undefined {
    const { publish } = this;
    if (!publish) return this.device.translationService.settingsPublishNoneLabel;
    const group = this.groupStore.groups.find(
      ({ multicastAddress }) => multicastAddress.asNumber === publish,
    );
    return group && dynamicText(group.uiNameLabel);
  }

  get uiRoomStatus() {
    return this.deviceRoom?.members.statusOf(this.device) ?? null;
  }

  /** The former app told its devices nothing of the group of all devices, nor what came with it. */
  get isOutside(): boolean {
    return this.groupStore.allGroup?.members.statusOf(this.device) === 'pending';
  }

  /** The device, or a part of it, doesn't follow its room yet. */
  get isDeviceRoomPending(): boolean {
    if (!this.deviceRoom) return true;
    const devices = this.device.isRealDevice ? this.device.nodeDevices : [this.device];
    return devices.some(({ isControllable, place }) => isControllable && place.uiRoomStatus !== 'completed');
  }

  /** With those that the device has yet to be told of. */
  get groupRegistersCount(): number {
    const [model] = this.device.deviceDescription?.groupSubscribeBindings ?? [];
    if (model === undefined) return 0;
    const modelId = ModelId.fromNumber(model);
    const element = this.device.findNextElementForModel(modelId, this.device.deviceMeshAddress.asNumber);
    const held = element?.getModel(modelId)?.subscribe ?? new Set<string>();
    const coming = this.groupStore.groups.filter(
      ({ members, multicastAddress }) =>
        members.changeOf(this.device) === 'creation' && !held.has(multicastAddress.asString),
    );
    return held.size + coming.length;
  }

  get userConfigurableGroupRegistersCount() {
    return usage(this.groupRegistersCount, OWN_GROUP_REGISTERS, groupRegisterCount);
  }

  get isAtGroupLimit(): boolean {
    return this.groupRegistersCount >= groupRegisterCount;
  }

  /** With those that the device has yet to be told of. */
  get sceneRegistersCount(): number {
    const wanted = this.device.network.sceneStore.scenes.filter(({ members }) => members.has(this.device));
    return new Set([...this.heldScenes, ...wanted.map(({ sceneNumber }) => sceneNumber)]).size;
  }

  get userConfigurableSceneRegistersCount() {
    return usage(this.sceneRegistersCount, OWN_SCENE_REGISTERS, sceneRegisterCount);
  }

  get isAtSceneLimit(): boolean {
    return this.sceneRegistersCount >= sceneRegisterCount;
  }

  onPressRestoreRoom(): void {
    if (!this.isDeviceRoomPending) return;
    if (!this.device.isRealDevice || !this.deviceRoom) {
      this.device.logger.error('only a whole device that has a room can be put back into it');
      return;
    }
    this.repair ??= new RoomMove(this.deviceRoom, [this.device]);
    this.repair.setTargetRoom(this.deviceRoom);
    void this.repair.onPressConfirmMoving();
  }

  endRepair(): void {
    this.repair = null;
  }

  /** Prepares the move; the screens ask for the room and start it. */
  onPressMoveDevice(): void {
    if (this.deviceRoom) this.deviceRoom.draft.beginMove([this.device]);
    else this.device.logger.error('has no room to move from');
  }
}
