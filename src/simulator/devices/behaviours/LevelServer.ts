import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Quantity } from '../outputs/Quantity';
import { changeOf, transitionOf } from './timing';

const { GENERIC_LEVEL_SERVER } = ModelId.mesh;
const LOWEST = -0x8000;
const LEVELS = 0xffff;

/** Sets a quantity of any kind, as a dimmer or a wheel does that doesn't know what it is. */
export class LevelServer implements Behaviour {
  readonly models = [GENERIC_LEVEL_SERVER];

  constructor(private readonly quantity: Quantity) {}

  readonly answers: Answers = {
    GenericLevelGet: () => this.status(),
    GenericLevelSet: ({ level, ...timing }) => {
      this.quantity.set(this.valueOf(level), changeOf(timing));
      return this.status();
    },
    GenericDeltaSet: ({ delta, ...timing }) => {
      this.quantity.set(this.valueOf(this.level + delta), changeOf(timing));
      return this.status();
    },
    // The transition is the time in which the level changes by the delta, again and again.
    GenericMoveSet: ({ delta, transition, delay }) => {
      const duration = (transition && Transition.milliseconds(transition)) ?? 0;
      if (delta === 0) this.quantity.stop();
      else if (duration > 0) this.quantity.move((delta / duration) * this.unit, changeOf({ delay }).delay);
      return this.status();
    },
  };

  placed(element: Element): void {
    this.quantity.changes.subscribe(() => element.publish(GENERIC_LEVEL_SERVER, () => this.status()));
  }

  /** What a step of the level is in the quantity. */
  private get unit(): number {
    const { lowest, highest } = this.quantity.range;
    return (highest - lowest) / LEVELS;
  }

  private get level(): number {
    return this.levelOf(this.quantity.present);
  }

  private levelOf = (value: number): number =>
    Math.round((value - this.quantity.range.lowest) / this.unit) + LOWEST;

  private valueOf = (level: number): number => (level - LOWEST) * this.unit + this.quantity.range.lowest;

  private status() {
    const { target, remaining } = this.quantity;
    return target === undefined
      ? Messages.GenericLevelStatus(this.level)
      : Messages.GenericLevelStatus(this.level, this.levelOf(target), transitionOf(remaining));
  }
}
