/*
 * Gives names to the slots of `value`: first on/off, level or lightness, then kelvin or hue, then
 * saturation. Since temperature and hue share the second slot, their setters check the device's
 * models first. Getters clamp lightness and colour to 0 to 65535, while the slots keep what was
 * written. All setters end in `setSlot`.
 */
import { action, computed, makeObservable } from 'mobx';
import { getDeviceColor } from '@/catalogue/format/deviceColor';
import { vendorUtils } from '@/catalogue/vendorUtils';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceContext } from './DeviceContext';
import { DeviceOnNode } from './DeviceOnNode';

const clamp = (value: number) => Math.max(Math.min(value, 65535), 0);

/** The state of a device by name. Its slots mean different things for each kind of light. */
export abstract class DeviceWithValue extends DeviceOnNode {
  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable<this, 'setSlot'>(this, { deviceColor: computed, setSlot: action });
  }

  get lightness(): number {
    return clamp(this.value[0] ?? 0);
  }

  /** In kelvin. */
  get temperature(): number {
    return clamp(this.value[1] ?? this.kelvinMin);
  }

  get hue(): number {
    return clamp(this.value[1] ?? 0);
  }

  get saturation(): number {
    return clamp(this.value[2] ?? 0);
  }

  get kelvinMin(): number {
    return vendorUtils.getKelvinMin(this.type);
  }

  get kelvinMax(): number {
    return vendorUtils.getKelvinMax(this.type);
  }

  get deviceColor(): string {
    return getDeviceColor(this);
  }

  get isDeviceOn(): boolean {
    return (this.value[0] ?? 0) > 0;
  }

  get isLastValueOff(): boolean {
    return this.lastValue[0] === 0;
  }

  get isDefaultValueCurrentlySet(): boolean {
    // Compares only the slots that `value` has, so an empty `value` counts as equal.
    return this.value.every((slot, i) => slot === this.powerManagementDefaultValue?.[i]);
  }

  setOnOff(isOn: boolean): void {
    this.setSlot(0, isOn ? 1 : 0);
  }

  setLevel(level: number): void {
    this.setSlot(0, level);
  }

  setLightness(lightness: number): void {
    if (this.isLightness || this.isCtl || this.isHsl) this.setSlot(0, lightness);
  }

  setTemperature(kelvin: number): void {
    if (this.isCtl) this.setSlot(1, kelvin);
  }

  setHue(hue: number): void {
    if (this.isHsl) this.setSlot(1, hue);
  }

  setSaturation(saturation: number): void {
    if (this.isHsl) this.setSlot(2, saturation);
  }

  private setSlot(slot: number, value: number): void {
    // A copy, because `value` is observed by reference and a change in place would go unnoticed.
    // Gaps are filled with 0: writing 500 to slot 2 of an empty list gives [0, 0, 500].
    const values = [...this.value];
    while (values.length < slot) values.push(0);
    values[slot] = value;
    this.value = values;
  }
}
