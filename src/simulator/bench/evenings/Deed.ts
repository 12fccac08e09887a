import type { Fault } from '../../home/Faults';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import type { Chance } from './Chance';
import type { Owner } from './Owner';

/** What somebody finds who is about to do something. */
export interface Surroundings {
  owner: Owner;
  home: Simulator;
  /** The app ends after so many writes, whatever it is doing. */
  endApp(writes: number): void;
  /** For a while, the phone can only store what takes the place of something longer. */
  fillPhone(seconds: number): void;
  /** The owner goes on with another phone, which gets the network as a file. */
  changePhones(): Promise<void>;
  /**
   * Two phones that know the same each do something. The one in hand then joins to its own what the other one knows, or
   * takes only that.
   */
  onBothPhones(
    here: () => Promise<unknown>,
    there: () => Promise<unknown>,
    keepsRest?: boolean,
  ): Promise<void>;
  /** A file of the network as it was when the owner kept it. */
  copy: string | undefined;
  keepCopy(): Promise<void>;
  /** Somebody else gets the network as a file, and has the app open until both have looked at what it shows. */
  invite(): Promise<Owner>;
  /** Happens while the next steps go on. */
  soon(act: () => void): void;
  /** Lasts until the home is mended. */
  fail(device: SimulatedDevice, fault: Fault): void;
}

/**
 * Something that happens in a home: what the diary says of it, and how it is done; nothing if there is nothing to do
 * it with. What that is depends on names alone, and so stays the same when an evening is shortened. `step` is a
 * number that no other deed of the evening has.
 */
export type Deed = (
  surroundings: Surroundings,
  chance: Chance,
  step: number,
) => [text: string, act: () => unknown] | false | undefined;

export const namesOf = (things: readonly { name: string }[]): string =>
  things.map(({ name }) => name).join(', ');
