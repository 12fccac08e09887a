import { merge, type Observable } from 'rxjs';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import type { Appliance } from '../Appliance';
import { type Output, PowerUp } from './Output';
import { AT_ONCE, type Change, type Motion, Quantity } from './Quantity';

const FULL = 0xffff;
const WHOLE_RANGE = { lowest: 0, highest: FULL };

type Name = 'lightness' | 'temperature' | 'hue' | 'saturation';

/** What the light can do besides being dimmed. */
export type LightKind = 'white' | 'tunable white' | 'color';

const COLORS: Record<LightKind, readonly Name[]> = {
  white: [],
  'tunable white': ['temperature'],
  color: ['hue', 'saturation'],
};

/** A lamp. All models that switch, dim or colour it share this one state. */
export class Light implements Output {
  readonly changes: Observable<void>;
  readonly lightness: Quantity;
  readonly temperature: Quantity;
  readonly hue: Quantity;
  readonly saturation: Quantity;
  /** The values that the light takes when it has power again and forgets the others. */
  readonly defaults: Record<Name, number>;
  private readonly memory: Record<Name | 'latest', number>;
  /** What scenes keep, in their order. */
  private readonly names: readonly Name[];
  /**
   * With which the scenes of tunable-white lights end: their distance from the curve of natural white. A lamp with a
   * switch of its own doesn't keep it.
   */
  private readonly end: readonly number[];

  constructor(
    device: Appliance,
    kind: LightKind,
    {
      kind: deviceKind,
      kelvinMin,
      kelvinMax,
      defaultOnValue = [],
      defaultOffValue = [],
      isLitWhenNew,
    }: VendorEntry,
  ) {
    this.names = ['lightness', ...COLORS[kind]];
    this.end = kind === 'tunable white' && deviceKind !== 'leggera' ? [0] : [];
    const start = { lightness: 0, temperature: kelvinMin, hue: 0, saturation: 0 };
    const factoryValues = isLitWhenNew ? defaultOnValue : defaultOffValue;
    for (const [index, name] of this.names.entries()) start[name] = factoryValues[index] ?? start[name];
    this.memory = device.remember('light', { ...start, latest: FULL });
    this.defaults = device.remember('light defaults', { ...start, lightness: 0 });
    const fades: Partial<Record<Name, Motion>> = device.remember('fades', {});
    const quantity = (name: Name, range: Quantity['range']) =>
      new Quantity(device.clock, this.memory, fades, name, range);
    this.lightness = quantity('lightness', WHOLE_RANGE);
    this.temperature = quantity('temperature', { lowest: kelvinMin, highest: kelvinMax });
    this.hue = quantity('hue', { ...WHOLE_RANGE, isCircle: true });
    this.saturation = quantity('saturation', WHOLE_RANGE);
    this.changes = merge(...this.names.map((name) => this[name].changes));
    this.lightness.changes.subscribe(() => {
      const lightness = this.lightness.target ?? this.lightness.present;
      if (lightness > 0) this.memory.latest = lightness;
    });
  }

  /** The lightness of the last time that it was on. */
  get latestLightness(): number {
    return this.memory.latest;
  }

  get isOn(): boolean {
    return this.lightness.present > 0 || (this.lightness.target ?? 0) > 0;
  }

  get target(): boolean | undefined {
    const { target } = this.lightness;
    return target === undefined ? undefined : target > 0;
  }

  get remaining(): number {
    return Math.max(...this.names.map((name) => this[name].remaining));
  }

  switch(isOn: boolean, change?: Change): void {
    this.lightness.set(isOn ? this.defaults.lightness || this.memory.latest : 0, change);
  }

  get values(): number[] {
    return [...this.names.map((name) => this[name].target ?? this[name].present), ...this.end];
  }

  recall(values: readonly number[], change: Change = AT_ONCE): void {
    for (const [index, name] of this.names.entries()) {
      const value = values[index];
      if (value !== undefined) this[name].set(value, change);
    }
  }

  powerUp(setting: PowerUp): void {
    // Whatever was fading when the power went has arrived.
    this.recall(this.values);
    if (setting === PowerUp.Off) this.switch(false);
    if (setting !== PowerUp.Default) return;
    this.recall(this.names.map((name) => this.defaults[name]));
    this.switch(true);
  }

  get appearance() {
    return { isOn: this.isOn, ...this.each(({ present }) => present) };
  }

  get outlook() {
    const values = this.each(({ target, present }) => target ?? present);
    return { isOn: values.lightness! > 0, ...values };
  }

  private each(read: (quantity: Quantity) => number): Record<string, number> {
    return Object.fromEntries(this.names.map((name) => [name, read(this[name])]));
  }
}
