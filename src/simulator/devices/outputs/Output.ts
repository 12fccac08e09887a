import type { Observable } from 'rxjs';
import type { Change } from './Quantity';

/** What an output does when its power comes back. */
export enum PowerUp {
  Off = 0,
  Default = 1,
  Restore = 2,
}

export type Appearance = Readonly<Record<string, number | boolean>>;

/** Something that a device switches: a light, a relay, a motor. */
export interface Output {
  readonly changes: Observable<void>;
  readonly isOn: boolean;
  /** What a gradual change will lead to. */
  readonly target: boolean | undefined;
  /** Milliseconds until then. */
  readonly remaining: number;
  switch(isOn: boolean, change?: Change): void;
  /** What a scene keeps of it. */
  readonly values: number[];
  recall(values: readonly number[], change?: Change): void;
  powerUp(setting: PowerUp): void;
  /** For people who look at it. */
  readonly appearance: Appearance;
  /** How it will look at the end of a gradual change. */
  readonly outlook: Appearance;
}
