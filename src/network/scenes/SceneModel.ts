/*
 * Holds the record of one scene and derives from it what others read: its fields, its devices and
 * its exported form. Changes go through `update`, which swaps the whole record, so MobX notices
 * them by the new reference. `setDeviceSetting` and `willDeleteDevice` build on it to change
 * single members. Changing and storing are separate: apart from `setFavorite`, a caller has to
 * call `saveToStorage` itself.
 */
import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import { action, computed, makeObservable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { SceneJson } from '@/mesh/formats/configDb';
import type { KvoSceneDeviceValues, KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { deviceCountLabel } from '../groups/deviceCountLabel';
import type { SceneContext } from './SceneContext';

export type SceneDeviceSetting = KvoSceneDeviceValues[string];

const baseLogger = new Logger('model:scene', { level: 'trace' });

/** A number under which devices keep a state. One message brings all of them back to it. */
export class SceneModel {
  /** Replaced by `update`, never changed. */
  record: KvoSceneJson;
  /**
   * Not observable: setting it makes no view render again.
   */
  isDeleted = false;
  protected readonly logger: Logger;

  constructor(
    readonly ctx: SceneContext,
    record: KvoSceneJson,
  ) {
    // Copies the record, so the caller's object stays untouched. `withWholeNumbers` is a constant
    // at the end of the module, so no scene can be made before the module has loaded.
    this.record = { ...record, deviceSettings: mapValues(record.deviceSettings, withWholeNumbers) };
    // Needs the record, as the prefix contains the scene number: for scene 5 it is `Scn[5]: `.
    this.logger = baseLogger.child({ prefix: `${this.debugDescription}: ` });
    // `record` is observed by reference only. A deep observable would wrap the settings in
    // proxies, and comparing them by identity would fail. Getters that aren't listed still react,
    // but aren't cached.
    makeObservable(this, {
      record: observableRef,
      deviceSettings: computed,
      deviceList: computed,
      update: action,
    });
    // Tells the devices' drafts which scenes they hold. Pending ones are left out, and ids without
    // a device are skipped.
    for (const [id, { status }] of Object.entries(this.deviceSettings)) {
      if (status === 'completed') ctx.deviceStore.findById(id)?.draft.uiAddScene(this.sceneNumber);
    }
  }

  /** Changes fields of the record; `saveToStorage` stores them. */
  update(changes: Partial<Omit<KvoSceneJson, 'kind'>>): void {
    // Merges only the top level: a given `deviceSettings` replaces the whole map, so callers
    // spread the old one into it.
    this.record = { ...this.record, ...changes };
  }

  get id(): string {
    return this.record.id;
  }

  get type() {
    return this.record.kind;
  }

  get sceneNumber(): number {
    return this.record.sceneNumber;
  }

  get name(): string {
    return this.record.name;
  }

  get icon(): string {
    return this.record.icon;
  }

  get color(): string {
    return this.record.color;
  }

  get isFavorite(): boolean {
    return this.record.isFavorite;
  }

  /** Null: all devices are told. */
  get groupId(): string | null {
    return this.record.groupId;
  }

  /** By device id. The status says what the device has yet to be told. */
  get deviceSettings(): KvoSceneDeviceValues {
    return this.record.deviceSettings;
  }

  get debugDescription(): string {
    return `Scn[${this.sceneNumber}]`;
  }

  /**
   * In the order of the device store, and only actuators that are there now. If one of three
   * members is no longer found, this has two entries while `deviceCount` still says 3.
   */
  get deviceList(): Device[] {
    return this.ctx.deviceStore.actuatorDevices.filter(({ id }) => this.hasDevice({ id }));
  }

  get deviceIdList(): string[] {
    return Object.keys(this.deviceSettings);
  }

  /**
   * Also true while the status is 'deleting'.
   */
  hasDevice({ id }: { id: string }): boolean {
    return id in this.deviceSettings;
  }

  get deviceCount(): number {
    return Object.keys(this.deviceSettings).length;
  }

  get deviceCountLabel(): TranslatedText {
    return deviceCountLabel(this.deviceCount, this.ctx.translationService.translations);
  }

  /** The scene as other mesh tools see it. */
  get asLinvoJson(): SceneJson {
    const members = Object.keys(this.deviceSettings).map((id) => this.ctx.deviceStore.findById(id));
    // Members that can't be found or have no address are left out.
    return {
      name: this.name,
      number: encodeAddress(this.sceneNumber),
      addresses: members.flatMap((device) => device?.deviceMeshAddress?.asString ?? []),
    };
  }

  setFavorite(isFavorite: boolean): void {
    this.update({ isFavorite });
    this.saveToStorage();
  }

  setDeviceSetting(
    { id }: { id: string },
    sceneValue: readonly number[],
    status: SceneDeviceSetting['status'],
  ): SceneDeviceSetting {
    // A new object even for equal values, which is how running work notices that it is outdated.
    // The returned object is the very one in the record.
    const setting = { sceneValue, lightControllerValue: 0, status };
    this.update({ deviceSettings: { ...this.deviceSettings, [id]: setting } });
    return setting;
  }

  willDeleteDevice({ id }: { id: string }): void {
    // The settings of other devices keep their identity, so work open for them goes on. An id
    // without an entry changes nothing.
    this.update({ deviceSettings: omit(this.deviceSettings, id) });
  }

  saveToStorage(): Promise<boolean> {
    return this.ctx.sceneStore.save();
  }
}

/** Earlier versions stored fractions, which no device takes. */
const withWholeNumbers = (setting: SceneDeviceSetting): SceneDeviceSetting => ({
  ...setting,
  sceneValue: setting.sceneValue.map(Math.round),
});
