import { action, computed, makeObservable, observableRef } from 'mobx';
import { getKelvinMax, getKelvinMin, isMovingType } from '@/catalogue/deviceTypes';
import { getDeviceColor } from '@/catalogue/format/deviceColor';
import type { Device } from '../../model/Device';
import { DevicePart } from '../DevicePart';

const clamp = (value: number) => Math.max(Math.min(value, 65535), 0);

/** The state of a device by name. Its slots mean different things for each kind of light. */
export abstract class ShownValue extends DevicePart {
  /** What the device itself has said last. */
  private said: readonly number[];

  constructor(device: Device) {
    super(device);
    this.said = device.value;
    makeObservable<ShownValue, 'said'>(this, {
      said: observableRef,
      noteSaid: action,
      isDeviceOn: computed,
      deviceColor: computed,
    });
  }

  get lightness(): number {
    return clamp(this.device.value[0] ?? 0);
  }

  /** In kelvin. */
  get temperature(): number {
    return clamp(this.device.value[1] ?? this.kelvinMin);
  }

  get hue(): number {
    return clamp(this.device.value[1] ?? 0);
  }

  get saturation(): number {
    return clamp(this.device.value[2] ?? 0);
  }

  get kelvinMin(): number {
    return getKelvinMin(this.device.type);
  }

  get kelvinMax(): number {
    return getKelvinMax(this.device.type);
  }

  get deviceColor(): string {
    return getDeviceColor(this.device);
  }

  /**
   * What it did last; 0 is off. A device that doesn't answer has missed what it was told, as a rule; but a lock that may
   * be open must not read as locked, whatever it was told.
   */
  get shownLevel(): number {
    const { node, type, value } = this.device;
    const [told = 0] = value;
    if (!node.isSilent) return clamp(told);
    const [said = 0] = this.said;
    return clamp(isMovingType(type) ? told || said : said);
  }

  get isDeviceOn(): boolean {
    return this.shownLevel > 0;
  }

  /**
   * How pages draw it and screen readers tell it; presses go by what it did last. A lamp that can't be reached has no
   * light to show, as a rule. An open lock still has to look open.
   */
  get looksOn(): boolean {
    return this.isDeviceOn && (isMovingType(this.device.type) || !this.device.reach.isUnreachable);
  }

  /** For groups, which leave out members that may have no power. */
  get isSurelyOn(): boolean {
    return this.isDeviceOn && !this.device.node.isSilent;
  }

  get isLastValueOff(): boolean {
    return this.device.lastValue[0] === 0;
  }

  get isDefaultValueCurrentlySet(): boolean {
    return this.device.value.every((slot, i) => slot === this.device.powerManagementDefaultValue?.[i]);
  }

  /** The device has told what it does, and the app shows that. */
  noteSaid(): void {
    this.said = this.device.value;
  }

  /** What a device without brightness tells of itself. */
  takeOnOff(isOn: boolean): void {
    this.setSlot(0, isOn ? 1 : 0);
  }

  setLevel(level: number): void {
    this.setSlot(0, level);
  }

  setLightness(lightness: number): void {
    if (this.device.isLightness || this.device.isCtl || this.device.isHsl) this.setSlot(0, lightness);
  }

  setTemperature(kelvin: number): void {
    if (this.device.isCtl) this.setSlot(1, kelvin);
  }

  setHue(hue: number): void {
    if (this.device.isHsl) this.setSlot(1, hue);
  }

  setSaturation(saturation: number): void {
    if (this.device.isHsl) this.setSlot(2, saturation);
  }

  private setSlot(slot: number, value: number): void {
    if (this.device.value[slot] === value) return;
    const values = [...this.device.value];
    while (values.length < slot) values.push(0);
    values[slot] = value;
    this.device.setValue(values);
  }
}
