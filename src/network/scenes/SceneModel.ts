import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { SceneJson } from '@/mesh/formats/configDb';
import type { KvoSceneDeviceValues, KvoSceneJson, KvoSimpleSceneJson } from '@/mesh/formats/sceneRecord';
import { deviceCountLabel } from '../groups/deviceCountLabel';
import type { SceneContext } from './SceneContext';

export type SceneDeviceSetting = KvoSceneDeviceValues[string];

const baseLogger = new Logger('model:scene', { level: 'trace' });

/** A number under which devices keep a state. One message brings all of them back to it. */
export class SceneModel {
  id: string;
  readonly sceneNumber: number;
  name: string;
  icon: string;
  color: string;
  isFavorite: boolean;
  /** Null: all devices are told. */
  groupId: string | null;
  /** By device id. The status says what the device has yet to be told. */
  readonly deviceSettingsObservable: Map<string, SceneDeviceSetting>;
  isDeleted = false;
  protected readonly logger: Logger;

  constructor(
    readonly ctx: SceneContext,
    /** As it was read. Fields that nobody changes here are stored again. */
    private readonly record: KvoSceneJson,
  ) {
    this.id = record.id;
    this.sceneNumber = record.sceneNumber;
    this.name = record.name;
    this.icon = record.icon;
    this.color = record.color;
    this.isFavorite = record.isFavorite;
    this.groupId = record.groupId;
    this.deviceSettingsObservable = new Map(
      Object.entries(record.deviceSettings).map(([id, setting]) => [
        id,
        { ...setting, sceneValue: setting.sceneValue.map(Math.round) },
      ]),
    );
    this.logger = baseLogger.child({ prefix: `${this.debugDescription}: ` });
    makeObservable(this, {
      id: observable,
      name: observable,
      icon: observable,
      color: observable,
      isFavorite: observable,
      groupId: observable,
      deviceSettingsObservable: observableShallow,
      deviceSettings: computed,
      deviceList: computed,
      setName: action,
      setIcon: action,
      setColor: action,
      setFavorite: action,
      setDeviceSetting: action,
      willDeleteDevice: action,
    });
    for (const [id, { status }] of this.deviceSettingsObservable) {
      if (status === 'completed') ctx.deviceStore.findById(id)?.draft.uiAddScene(this.sceneNumber);
    }
  }

  get debugDescription(): string {
    return `Scn[${this.sceneNumber}]`;
  }

  get deviceSettings(): KvoSceneDeviceValues {
    return Object.fromEntries(this.deviceSettingsObservable);
  }

  get deviceIdList(): string[] {
    return [...this.deviceSettingsObservable.keys()];
  }

  get deviceList(): Device[] {
    return this.ctx.deviceStore.actuatorDevices.filter(({ id }) => this.deviceSettingsObservable.has(id));
  }

  get deviceCount(): number {
    return this.deviceSettingsObservable.size;
  }

  get deviceCountLabel(): TranslatedText {
    return deviceCountLabel(this.deviceCount, this.ctx.translationService.translations);
  }

  get asKvoJson(): KvoSceneJson {
    return this.simpleRecord;
  }

  /** The scene as other mesh tools see it. */
  get asLinvoJson(): SceneJson {
    const members = [...this.deviceSettingsObservable.keys()].map((id) => this.ctx.deviceStore.findById(id));
    return {
      name: this.name,
      number: encodeAddress(this.sceneNumber),
      addresses: members.flatMap((device) => device?.deviceMeshAddress?.asString ?? []),
    };
  }

  setName(name: string): void {
    this.logger.debug('set name', name);
    this.name = name;
  }

  setIcon(icon: string): void {
    this.logger.debug('set icon', icon);
    this.icon = icon;
  }

  setColor(color: string): void {
    this.logger.debug('set color', color);
    this.color = color;
  }

  setFavorite(isFavorite: boolean): void {
    this.isFavorite = isFavorite;
    this.saveToStorage();
  }

  setDeviceSetting(
    { id }: { id: string },
    sceneValue: readonly number[],
    status: SceneDeviceSetting['status'],
  ): SceneDeviceSetting {
    const setting = { sceneValue: [...sceneValue], lightControllerValue: 0, status };
    this.deviceSettingsObservable.set(id, setting);
    return setting;
  }

  willDeleteDevice({ id }: { id: string }): void {
    this.deviceSettingsObservable.delete(id);
  }

  saveToStorage(): Promise<boolean> {
    return this.ctx.sceneStore.save();
  }

  protected get simpleRecord(): KvoSimpleSceneJson {
    const { id, sceneNumber, name, icon, color, isFavorite, deviceSettings, groupId } = this;
    return {
      ...this.record,
      id,
      kind: 'scene',
      sceneNumber,
      name,
      icon,
      color,
      isFavorite,
      deviceSettings,
      groupId,
    };
  }
}
