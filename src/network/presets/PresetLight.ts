import { action, actionBound, computed, makeObservable } from 'mobx';
import { untilDone } from '@/core/services/work';
import { Draft } from '@/core/stdlib/Draft';
import type { Device } from '@/devices/model/Device';
import type { KvoPresetSceneJson, LightPreset } from '@/mesh/formats/sceneRecord';
import { presetSceneValueFor } from '@/mesh/lights/lightPresets';
import type { LightChange } from '@/mesh/lights/lightValues';
import type { Group } from '../groups/Group';
import { emptyScene } from '../scenes/emptyScene';
import type { Scene } from '../scenes/Scene';
import { LightTrial } from './LightTrial';

/** A light that all lamps of the network hold, each as well as it can. */
export class PresetLight {
  /** What a slider shows until its finger has gone. */
  readonly draft = new Draft(() => this.lightPreset);
  /** What the preset returns to when it is switched on again. */
  private lastLightness: number;
  readonly trial: LightTrial;
  /** The last change on its way to the lamps. */
  private sending = Promise.resolve();

  constructor(private readonly scene: Scene) {
    this.trial = new LightTrial(scene.ctx.network);
    this.lastLightness = this.lightPreset.lightness;
    makeObservable<this, 'edit'>(this, {
      hasChanges: computed,
      edit: action,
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
    return (this.scene.record as KvoPresetSceneJson).lightPreset;
  }

  get uiPresetLightness(): number {
    return this.draft.values.lightness;
  }

  get uiPresetTemperature(): number {
    return this.draft.values.temperature;
  }

  get uiPresetHue(): number {
    return this.draft.values.hue;
  }

  get uiPresetSaturation(): number {
    return this.draft.values.saturation;
  }

  /** The lamps still hold the former light. */
  get hasChanges(): boolean {
    return this.findOutdated().length > 0;
  }

  get hasCustomColor(): boolean {
    return this.scene.color !== emptyScene.color;
  }

  get hasCustomName(): boolean {
    const { name } = this.scene;
    return name !== '' && name.toLowerCase() !== this.lightPreset.name;
  }

  change(values: Partial<LightPreset>): void {
    this.scene.update({ lightPreset: { ...this.lightPreset, ...values } });
  }

  onSetLightness(lightness: number): void {
    this.tryOut({ lightness });
  }

  onSetLightnessFinish(lightness: number): Promise<void> {
    return this.settleOn({ lightness });
  }

  async onToggleLightness(): Promise<void> {
    const isOn = this.uiPresetLightness > 0;
    await this.onSetLightnessFinish(isOn ? 0 : this.lastLightness || 1);
  }

  onSetTemperature(temperature: number): void {
    this.tryOut({ temperature });
  }

  onSetTemperatureFinish(temperature: number): Promise<void> {
    return this.settleOn({ temperature });
  }

  onSetColor(hue: number, saturation: number): void {
    this.tryOut({ hue, saturation });
  }

  onSetColorFinish(hue: number, saturation: number): Promise<void> {
    return this.settleOn({ hue, saturation });
  }

  /** Once the last change has left the phone. On its way, it would reach lamps that are storing the preset. */
  settle = (): Promise<void> => this.sending;

  /** The lamps store the changed preset: buttons and schedules recall it from there. */
  async onPressSaveToDevices(): Promise<void> {
    const { members } = this.scene;
    for (const [device, value] of this.findOutdated()) members.enlist(device, value);
    await members.tell('updating');
    await this.endTrial();
  }

  /** The lamps do again what they did before the preset was tried out. */
  endTrial(): Promise<void> {
    this.trial.leave();
    const end = async () => {
      await this.sending;
      // They store what they show; afterwards this is called again.
      if (!this.scene.members.process.running) await this.trial.end();
    };
    return untilDone(end());
  }

  private get allGroup(): Group | null {
    return this.scene.ctx.network.groupStore.allGroup;
  }

  /** Everything that shows how the preset looks. */
  private startTrial(): Group | null {
    const group = this.allGroup;
    this.trial.begin(group?.members.actuators ?? []);
    return group;
  }

  /** A finger moves a slider. */
  private tryOut(change: LightChange): void {
    this.draft.choose(change);
    this.startTrial()?.output.light.move(change);
  }

  /** It has let go. */
  private async settleOn(change: LightChange): Promise<void> {
    this.edit(change);
    const show = async () => {
      await this.startTrial()?.output.light.release(change);
      this.trial.settle();
    };
    this.sending = show().catch((error) => this.scene.logger.warn('no lamp shows the preset', error));
    await this.sending;
  }

  private edit(values: Partial<LightPreset>): void {
    this.lastLightness = this.lightPreset.lightness || this.lastLightness;
    this.change(values);
    this.draft.forget();
    void this.scene.save();
  }

  /** The members that don't hold the preset as it is now, with what each is to hold. */
  private findOutdated(): [device: Device, value: number[]][] {
    return this.scene.members.devices.flatMap((device): [Device, number[]][] => {
      const value = presetSceneValueFor(device.type, this.lightPreset);
      const { status, sceneValue } = this.scene.deviceSettings[device.id]!;
      const isHeld = status === 'completed' && value?.every((level, i) => level === sceneValue[i]);
      return value && !isHeld ? [[device, value]] : [];
    });
  }
}
