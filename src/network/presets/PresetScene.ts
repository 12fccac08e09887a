/*
 * Extends a scene with one light preset, from which the value that each member is to hold is
 * worked out. Slider methods change the observable `uiPreset` fields and show the light on the
 * group of all lamps; the methods ending in `Finish` also write it to the record and to storage.
 * The lamps' own copy stays behind until `onPressSaveToDevices` has run, and `hasChanges` tells of
 * that gap. The first change shown on the lamps notes what they did, and `endTrial` puts that
 * back.
 */
import isEqual from 'lodash/isEqual';
import { action, actionBound, computed, makeObservable, observable, override } from 'mobx';
import type { Device } from '@/devices/model/Device';
import type { KvoPresetSceneJson, LightPreset } from '@/mesh/formats/sceneRecord';
import { presetSceneValueFor } from '@/mesh/lights/lightPresets';
import type { Group } from '../groups/Group';
import { emptyScene } from '../scenes/emptyScene';
import { Scene } from '../scenes/Scene';
import type { SceneContext } from '../scenes/SceneContext';
import type { SceneDeviceSetting } from '../scenes/SceneModel';

type PresetColor = { color: string } | { colorToken: string };

/**
 * `in` also finds inherited accessors, so the getter `lightPreset` on the prototype is enough to
 * tell a preset from other scenes.
 */
export const isPresetScene = (scene: object): scene is PresetScene => 'lightPreset' in scene;
export const isColorToken = (color: PresetColor): color is { colorToken: string } => 'colorToken' in color;

/** A light that all lamps of the network hold, each as well as it can. */
export class PresetScene extends Scene {
  /**
   * `declare` narrows the type without creating a field. A real field could reset the record that
   * the base constructor has set, and the constructor below relies on it.
   */
  declare record: KvoPresetSceneJson;
  uiPresetLightness: number;
  uiPresetTemperature: number;
  uiPresetHue: number;
  uiPresetSaturation: number;
  /** What the preset returns to when it is switched on again. */
  uiPresetLastLightness: number;
  /** The lamps still hold the former light. */
  hasChanges: boolean;
  /** What the lamps did before the preset was tried out on them. */
  private valuesBeforeTrial: ReadonlyMap<Device, readonly number[]> | null = null;

  constructor(ctx: SceneContext, record: KvoPresetSceneJson) {
    super(ctx, record);
    const { lightPreset } = record;
    this.uiPresetLightness = lightPreset.lightness;
    this.uiPresetTemperature = lightPreset.temperature;
    this.uiPresetHue = lightPreset.hue;
    this.uiPresetSaturation = lightPreset.saturation;
    this.uiPresetLastLightness = lightPreset.lightness;
    // Worked out anew at each start, from the record and the settings of the members, so a change
    // that was not yet sent to the lamps is still offered for saving. It needs what `super` has
    // set up.
    this.hasChanges = this.findOutdated().length > 0;
    makeObservable<this, 'change' | 'setLightPreset'>(this, {
      setLightPreset: action,
      uiPresetLightness: observable,
      uiPresetTemperature: observable,
      uiPresetHue: observable,
      uiPresetSaturation: observable,
      hasChanges: observable,
      allGroup: computed,
      onPressSave: override,
      onPressRetry: override,
      setUiPresetLightness: action,
      setUiPresetTemperature: action,
      setUiPresetHue: action,
      setUiPresetSaturation: action,
      setHasChanges: action,
      change: action,
      onSetLightness: actionBound,
      onSetLightnessFinish: actionBound,
      onToggleLightness: actionBound,
      onSetTemperature: actionBound,
      onSetTemperatureFinish: actionBound,
      onSetColor: actionBound,
      onSetColorFinish: actionBound,
      onPressSaveToDevices: actionBound,
      endTrial: actionBound,
    });
  }

  get lightPreset(): LightPreset {
    return this.record.lightPreset;
  }

  override get icon(): string {
    return this.lightPreset.icon;
  }

  get hasCustomColor(): boolean {
    return this.color !== emptyScene.color;
  }

  get colorOrDefault(): PresetColor {
    return this.hasCustomColor ? { color: this.color } : { colorToken: this.lightPreset.colorToken };
  }

  get hasCustomName(): boolean {
    const { name } = this.lightPreset;
    // For a preset called "dimmed" the standard name is "Dimmed", and a scene that bears it has no
    // custom name. The comparison heeds upper and lower case, and the preset's name must have at
    // least one letter.
    return this.name !== '' && this.name !== name[0]!.toUpperCase() + name.slice(1);
  }

  get allGroup(): Group | null {
    return this.ctx.network.groupStore.groupAll;
  }

  /** For a lamp that gets the preset with its set-up. */
  addNewDevice(device: Device): SceneDeviceSetting | undefined {
    const value = presetSceneValueFor(device.type, this.lightPreset);
    if (!value) return undefined;
    // Counts as completed from the start, since the lamp got the value with its set-up;
    // `findOutdated` then passes it over as long as the preset stays the same. Devices for which
    // the preset has no value get no setting.
    const setting = this.setDeviceSetting(device, value, 'completed');
    this.saveToStorage();
    return setting;
  }

  onSetLightness(lightness: number): void {
    this.setUiPresetLightness(lightness);
    this.startTrial()?.output.onChangeLightness(lightness);
  }

  onSetLightnessFinish(lightness: number): void {
    this.setUiPresetLightness(lightness);
    this.change({ lightness });
    void this.startTrial()?.output.onChangeEndLightness(lightness);
  }

  onToggleLightness(): void {
    const isOn = this.uiPresetLightness > 0;
    // Noted before the lightness becomes 0, or there would be nothing to return to. From 0.6 the
    // preset goes to 0 and then back to 0.6. One that was loaded with lightness 0 has 0 noted as
    // well, so it goes to 1.
    if (isOn) this.uiPresetLastLightness = this.uiPresetLightness;
    const lightness = isOn ? 0 : this.uiPresetLastLightness || 1;
    this.onSetLightnessFinish(lightness);
    // No lamp confirms it, and one that missed it would stand out.
    void this.allGroup?.output.onChangeEndLightness(lightness);
  }

  onSetTemperature(temperature: number): void {
    this.setUiPresetTemperature(temperature);
    this.startTrial()?.output.setTemperature(temperature);
  }

  onSetTemperatureFinish(temperature: number): void {
    // The record comes first, then the same steps as for a moving slider: the lamps get the final
    // value the way they got those before it.
    this.change({ temperature });
    this.onSetTemperature(temperature);
  }

  onSetColor(hue: number, saturation: number): void {
    this.setUiPresetHue(hue);
    this.setUiPresetSaturation(saturation);
    this.startTrial()?.output.setHue(hue);
    // `startTrial` in the line above has already noted the former values, so the group is enough
    // here.
    this.allGroup?.output.setSaturation(saturation);
  }

  onSetColorFinish(hue: number, saturation: number): void {
    this.change({ hue, saturation });
    this.onSetColor(hue, saturation);
  }

  override async onPressSave(): Promise<void> {
    // Goes into the record before the base class saves. It bypasses `change`, so a new icon alone
    // doesn't set `hasChanges`.
    this.setLightPreset({ icon: this.uiIcon });
    await super.onPressSave();
  }

  /** The lamps store the changed preset: buttons and schedules recall it from there. */
  async onPressSaveToDevices(): Promise<void> {
    this.setUiProcessType('updating');
    // Only members that hold something else are marked as pending; those that are up to date keep
    // their setting.
    for (const [device, value] of this.findOutdated()) this.setDeviceSetting(device, value, 'pending');
    await this.runProcess();
    // Compared again instead of set to false: a member whose setting isn't completed after the
    // process still counts as outdated.
    this.setHasChanges(this.findOutdated().length > 0);
    await this.endTrial();
  }

  /** The lamps do again what they did before the preset was tried out, but for those that somebody changes meanwhile. */
  async endTrial(): Promise<void> {
    const former = this.valuesBeforeTrial ?? new Map<Device, readonly number[]>();
    // Cleared before the first wait, so a second call meanwhile finds nothing to put back, and the
    // next trial notes its own values.
    this.valuesBeforeTrial = null;
    const tried = new Map([...former.keys()].map((device) => [device, device.value]));
    for (const [device, value] of former) {
      // `tried` holds the values from the start of this method. The lamps are put back one after
      // the other, so a later one may have changed by the time its turn comes; then it is left
      // alone.
      const isChanged = !isEqual(device.value, tried.get(device));
      if (isChanged || isEqual(device.value, value) || device.node.isSilent) continue;
      device.setValue(value);
      // A failure is logged and caught here, so the remaining lamps still get their turn.
      await device.output.syncValue().catch((error) => this.logger.error('could not put back a lamp', error));
    }
  }

  override async onPressRetry(): Promise<void> {
    await super.onPressRetry();
    this.setHasChanges(this.findOutdated().length > 0);
  }

  setUiPresetLightness(lightness: number): void {
    this.uiPresetLightness = lightness;
  }

  setUiPresetTemperature(temperature: number): void {
    this.uiPresetTemperature = temperature;
  }

  setUiPresetHue(hue: number): void {
    this.uiPresetHue = hue;
  }

  setUiPresetSaturation(saturation: number): void {
    this.uiPresetSaturation = saturation;
  }

  setHasChanges(hasChanges: boolean): void {
    this.hasChanges = hasChanges;
  }

  /** Everything that shows how the preset looks. */
  private startTrial(): Group | null {
    const group = this.allGroup;
    // Only the first change of a trial notes the values. With a lamp at 0.5 and a slider that
    // moves over 0.6 to 0.9, a fresh note at each step would make 0.6 the value to return to.
    // Without a group the map is empty.
    this.valuesBeforeTrial ??= new Map(group?.members.actuators.map((device) => [device, device.value]));
    return group;
  }

  private setLightPreset(changes: Partial<LightPreset>): void {
    this.record = { ...this.record, lightPreset: { ...this.lightPreset, ...changes } };
  }

  private change(values: Partial<LightPreset>): void {
    this.setLightPreset(values);
    // Set without comparing, so that it shows at once; the exact answer comes from `findOutdated`
    // after sending or retrying.
    this.setHasChanges(true);
    this.saveToStorage();
  }

  /** The members that don't hold the preset as it is now, with what each is to hold. */
  private findOutdated(): [device: Device, value: number[]][] {
    return this.deviceList.flatMap((device): [Device, number[]][] => {
      const value = presetSceneValueFor(device.type, this.lightPreset);
      // Each member needs an entry in `deviceSettings`, or reading it throws.
      const { status, sceneValue } = this.deviceSettings[device.id]!;
      // Both the status and the levels must fit. If [39321] is wanted, a completed [19661] is
      // outdated, and so is a pending [39321]. Devices without a value for this preset drop out in
      // the next line.
      const isHeld = status === 'completed' && value?.every((level, i) => level === sceneValue[i]);
      return value && !isHeld ? [[device, value]] : [];
    });
  }
}
