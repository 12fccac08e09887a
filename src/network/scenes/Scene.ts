import mapValues from 'lodash/mapValues';
import partition from 'lodash/partition';
import { action, actionBound, computed, makeObservable, observableRef, runInAction } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { changeRecord } from '@/core/stdlib/changeRecord';
import type { Device } from '@/devices/model/Device';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { SceneJson } from '@/mesh/formats/configDb';
import type { KvoPresetSceneJson, KvoSceneDeviceValues, KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { possibleTemperature } from '@/mesh/lights/lightValues';
import type { Group } from '../groups/Group';
import { PresetLight } from '../presets/PresetLight';
import type { SceneContext } from './SceneContext';
import { SceneDraft } from './SceneDraft';
import { SceneMembers } from './SceneMembers';

/** The scene of a light preset. */
export type PresetScene = Scene & { readonly light: PresetLight };

type SceneChanges = Partial<Omit<KvoPresetSceneJson, 'kind'>>;

const baseLogger = new Logger('model:scene', { level: 'trace' });

/**
 * A number under which devices keep a state. One message brings all of them back to it.
 *
 * | Part      | Holds                                                                      |
 * | --------- | -------------------------------------------------------------------------- |
 * | `members` | who belongs to it, what each shows, the process that tells them            |
 * | `draft`   | name, symbol, ticked devices and their light, before they are saved        |
 * | `light`   | what a light preset shows in all lamps, and its trial; null for the others |
 */
export class Scene {
  /** Replaced by `update`, never changed. */
  record: KvoSceneJson;
  isDeleted = false;
  readonly logger: Logger;
  readonly members: SceneMembers;
  readonly light: PresetLight | null;
  readonly draft: SceneDraft;

  constructor(
    readonly ctx: SceneContext,
    record: KvoSceneJson,
  ) {
    this.record = {
      ...record,
      deviceSettings: mapValues(record.deviceSettings, (setting, id) => ({
        ...setting,
        sceneValue: possibleValue(ctx.deviceStore.findById(id), setting.sceneValue),
      })),
    };
    this.logger = baseLogger.child({ prefix: `${this.debugDescription}: ` });
    makeObservable(this, {
      record: observableRef,
      deviceSettings: computed,
      update: action,
      onPressDelete: actionBound,
      onPressRetry: actionBound,
      onPressRecall: actionBound,
    });
    this.members = new SceneMembers(this);
    this.light = record.kind === 'preset' ? new PresetLight(this) : null;
    this.draft = new SceneDraft(this);
  }

  /** Changes fields of the record; `save` stores them. */
  update(changes: SceneChanges): void {
    this.record = { ...this.record, ...changes };
  }

  /** Changes and stores the record, or leaves it as it is and rejects. */
  change(changes: SceneChanges): Promise<void> {
    return changeRecord<SceneChanges>(this, changes, () => this.ctx.network.store());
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
    return this.light?.lightPreset.icon ?? this.record.icon;
  }

  get color(): string {
    return this.record.color;
  }

  get isFavorite(): boolean {
    return this.record.isFavorite;
  }

  /** By device id. The status says what the device has yet to be told. */
  get deviceSettings(): KvoSceneDeviceValues {
    return this.record.deviceSettings;
  }

  get debugDescription(): string {
    return `Scn[${this.sceneNumber}]`;
  }

  /** Where others recall it, with a single message: in its own group if lamps elsewhere know the number of another scene. */
  get group(): Group | null {
    const { sceneStore, network } = this.ctx;
    const isAlone = sceneStore.scenes.every(
      (other) => other === this || other.sceneNumber !== this.sceneNumber,
    );
    const own = isAlone ? null : network.groupStore.findGroupById(this.record.groupId);
    return own ?? network.groupStore.allGroup;
  }

  /** The scene as other mesh tools see it. */
  get asLinvoJson(): SceneJson {
    const members = this.members.ids.flatMap((id) => this.ctx.deviceStore.findById(id) ?? []);
    return {
      name: this.name,
      number: encodeAddress(this.sceneNumber),
      // Nobody may know where a part of a box is.
      addresses: members.flatMap(({ deviceMeshAddress }) =>
        deviceMeshAddress.asNumber > 0 ? deviceMeshAddress.asString : [],
      ),
    };
  }

  setFavorite(isFavorite: boolean): Promise<void> {
    return this.change({ isFavorite });
  }

  save(): Promise<boolean> {
    return this.ctx.sceneStore.save();
  }

  /** Rejects, with nothing changed, if the phone has no room for it: the scene would be back after a restart. */
  async markForDeletion(): Promise<void> {
    if (!this.record.isToBeDeleted) await this.change({ isToBeDeleted: true });
  }

  /** The scene stays as long as a device holds it. */
  async onPressDelete(): Promise<void> {
    await this.markForDeletion();
    for (const device of this.members.devices) this.members.dismiss(device);
    await this.tell('deleting');
  }

  /** Goes on with the work that is left. */
  async onPressRetry(): Promise<void> {
    const work = this.members.openWork;
    if (work === 'deleting') await this.onPressDelete();
    else if (work) await this.tell(work);
  }

  /**
   * Shows at once what the devices are about to do. Without a connection they do nothing. The group is the part of the
   * home that is meant, unless the scene has a group of its own: then other devices can know its number from elsewhere,
   * and members that don't belong to that group are told one by one.
   */
  async onPressRecall(group?: Group | null): Promise<void> {
    const { sceneStore, network } = this.ctx;
    if (!network.link.isConnected) return;
    const own = network.groupStore.findGroupById(this.record.groupId);
    const target = own ?? group ?? network.groupStore.allGroup;
    const [listeners, others] = partition(
      this.members.devices.filter(({ id }) => this.deviceSettings[id]!.status === 'completed'),
      (device) => target?.members.statusOf(device) === 'completed',
    );
    const outside = group && !own ? [] : others;
    runInAction(() => {
      for (const { id, output } of [...listeners, ...outside]) {
        output.setSceneValue(this.deviceSettings[id]!.sceneValue);
      }
    });
    this.light?.trial.keep();
    await sceneStore.recallScene(this.sceneNumber, target, outside);
  }

  dispose(): void {
    this.members.process.cancel();
  }

  private async tell(work: SceneMembers['work']): Promise<void> {
    const isDone = await this.members.tell(work);
    if (work !== 'deleting' || !isDone) return;
    await this.ctx.sceneStore.deleteScene(this);
    await this.save();
  }
}

/** Earlier versions stored fractions, and whites that the light doesn't make. */
function possibleValue(device: Device | undefined, value: readonly number[]): readonly number[] {
  const [level, kelvin, ...rest] = value.map(Math.round);
  return device?.isCtl && kelvin !== undefined
    ? [level!, possibleTemperature(device.type, kelvin), ...rest]
    : value.map(Math.round);
}
