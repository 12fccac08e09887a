import { actionBound, computed, makeObservable, observable, observableShallow } from 'mobx';
import type { KvoPresetsJson } from '@/mesh/formats/presetsRecord';
import type { Network } from '../networks/Network';
import { ColorPreset } from './ColorPreset';
import { TemperaturePreset } from './TemperaturePreset';

/** The colours and colour temperatures that the user saved. */
export class PresetStore {
  readonly maxPresetCount = 10;
  colorPresets: ColorPreset[];
  temperaturePresets: TemperaturePreset[];
  /** The lists are shown for deleting. */
  isEditMode = false;

  constructor(
    readonly ctx: { network: Network },
    { color_presets, temperature_presets }: KvoPresetsJson,
  ) {
    this.colorPresets = color_presets.map(({ hex }) => new ColorPreset(hex));
    this.temperaturePresets = temperature_presets.map(({ kelvin }) => new TemperaturePreset(kelvin));
    makeObservable(this, {
      colorPresets: observableShallow,
      temperaturePresets: observableShallow,
      isEditMode: observable,
      colorPresetsHexList: computed,
      temperaturePresetKelvinList: computed,
      addColorPreset: actionBound,
      deleteColorPreset: actionBound,
      addTemperaturePreset: actionBound,
      deleteTemperaturePreset: actionBound,
      setEditMode: actionBound,
      onToggleMode: actionBound,
    });
  }

  get colorPresetsHexList(): string[] {
    return this.colorPresets.map(({ hex }) => hex);
  }

  get temperaturePresetKelvinList(): number[] {
    return this.temperaturePresets.map(({ kelvin }) => kelvin);
  }

  addColorPreset(hex: string): void {
    this.add(this.colorPresets, new ColorPreset(hex));
  }

  addTemperaturePreset(kelvin: number): void {
    this.add(this.temperaturePresets, new TemperaturePreset(kelvin));
  }

  deleteColorPreset(preset: ColorPreset): void {
    this.delete(this.colorPresets, preset);
  }

  deleteTemperaturePreset(preset: TemperaturePreset): void {
    this.delete(this.temperaturePresets, preset);
  }

  setEditMode(isEditMode: boolean): void {
    this.isEditMode = isEditMode;
  }

  onToggleMode(isEditMode: boolean): void {
    this.setEditMode(isEditMode);
    if (!isEditMode) this.save();
  }

  save(): void {
    void this.ctx.network.save();
  }

  private add<Preset>(presets: Preset[], preset: Preset): void {
    if (presets.length >= this.maxPresetCount) return;
    presets.push(preset);
    this.save();
  }

  private delete<Preset>(presets: Preset[], preset: Preset): void {
    const index = presets.indexOf(preset);
    if (index < 0) return;
    presets.splice(index, 1);
    if (presets.length === 0) this.setEditMode(false);
    this.save();
  }
}
