/*
 * Keeps two lists of saved presets in one record, together with the flag that shows them for
 * deleting. Adding and deleting build a new list and hand it to `change`, which passes it to
 * `changeRecord` along with the way to store the network. The computed lists of plain hex and
 * kelvin values follow from the record.
 */
import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { changeRecord } from '@/core/stdlib/changeRecord';
import type {
  ColorPresetDatabase as ColorPreset,
  KvoPresetsJson,
  TemperaturePresetDatabase as TemperaturePreset,
} from '@/mesh/formats/presetsRecord';
import type { Network } from '../networks/Network';

/** The colours and colour temperatures that the user saved. */
export class PresetStore {
  /**
   * Holds for each of the two lists by itself, not for their sum.
   */
  readonly maxPresetCount = 10;
  /** The lists are shown for deleting. */
  isEditMode = false;

  constructor(
    readonly ctx: { network: Network },
    /** Replaced by `update`, never changed. */
    public record: KvoPresetsJson,
  ) {
    // The record is observed by reference: a list that is changed in place would go unnoticed by
    // the computed lists, so changes have to come as a new record.
    makeObservable(this, {
      record: observableRef,
      isEditMode: observable,
      colorPresetsHexList: computed,
      temperaturePresetKelvinList: computed,
      update: action,
      addColorPreset: actionBound,
      deleteColorPreset: actionBound,
      addTemperaturePreset: actionBound,
      deleteTemperaturePreset: actionBound,
      setEditMode: actionBound,
      onToggleMode: actionBound,
      endEditMode: actionBound,
    });
  }

  get colorPresets(): readonly ColorPreset[] {
    return this.record.color_presets;
  }

  get temperaturePresets(): readonly TemperaturePreset[] {
    return this.record.temperature_presets;
  }

  get colorPresetsHexList(): string[] {
    return this.colorPresets.map(({ hex }) => hex);
  }

  get temperaturePresetKelvinList(): number[] {
    return this.temperaturePresets.map(({ kelvin }) => kelvin);
  }

  addColorPreset(hex: string): Promise<void> {
    return this.change({ color_presets: this.with(this.colorPresets, { hex }) });
  }

  addTemperaturePreset(kelvin: number): Promise<void> {
    return this.change({ temperature_presets: this.with(this.temperaturePresets, { kelvin }) });
  }

  deleteColorPreset(preset: ColorPreset): Promise<void> {
    return this.change({ color_presets: this.without(this.colorPresets, preset) });
  }

  deleteTemperaturePreset(preset: TemperaturePreset): Promise<void> {
    return this.change({ temperature_presets: this.without(this.temperaturePresets, preset) });
  }

  setEditMode(isEditMode: boolean): void {
    this.isEditMode = isEditMode;
  }

  onToggleMode(isEditMode: boolean): void {
    this.setEditMode(isEditMode);
  }

  endEditMode(): void {
    this.setEditMode(false);
  }

  update(changes: Partial<KvoPresetsJson>): void {
    this.record = { ...this.record, ...changes };
  }

  private change(changes: Partial<KvoPresetsJson>): Promise<void> {
    return changeRecord(this, changes, () => this.ctx.network.store());
  }

  private with<Preset>(presets: readonly Preset[], added: Preset): readonly Preset[] {
    // A full list is returned as it is, so an eleventh preset is dropped without an error.
    // Duplicates aren't looked for: the same colour can be saved twice and takes two places.
    return presets.length < this.maxPresetCount ? [...presets, added] : presets;
  }

  private without<Preset>(presets: readonly Preset[], deleted: Preset): readonly Preset[] {
    // Compares by identity: the preset has to be the very object from the list, as a copy with the
    // same hex or kelvin would delete nothing.
    const others = presets.filter((preset) => preset !== deleted);
    // One flag serves both lists, so emptying either of them ends the edit mode, even if the other
    // still has entries.
    if (others.length === 0) this.setEditMode(false);
    return others;
  }
}
