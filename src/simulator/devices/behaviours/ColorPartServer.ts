/*
 * Lets the hue and the saturation of a light be read and set separately. Each server works on one
 * quantity: a set message starts a change in it, and the answer tells how it stands afterwards.
 * Changes of the quantity are published with the same status, whatever caused them.
 */
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Transition } from '@/bluetooth-mesh/values/Transition';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Quantity } from '../outputs/Quantity';
import { changeOf, transitionOf } from './timing';

type Status = (present: number, target?: number, remaining?: Transition) => AccessMessage;

abstract class ColorPartServer implements Behaviour {
  abstract readonly answers: Answers;

  constructor(
    readonly models: readonly [ModelId],
    protected readonly quantity: Quantity,
    private readonly message: Status,
  ) {}

  placed(element: Element): void {
    // The subscription waits until the element is known, as publishing goes through it. The status
    // is built only if the model has somewhere to publish.
    this.quantity.changes.subscribe(() => element.publish(this.models[0], () => this.status()));
  }

  protected status(): AccessMessage {
    const { present, target, remaining } = this.quantity;
    // The target and the remaining time go out only while the quantity has a target.
    return target === undefined
      ? this.message(present)
      : this.message(present, target, transitionOf(remaining));
  }
}

/** Changes the hue alone. */
export class HueServer extends ColorPartServer {
  constructor(hue: Quantity) {
    super([ModelId.mesh.LIGHT_HSL_HUE_SERVER], hue, Messages.LightHslHueStatus);
  }

  readonly answers: Answers = {
    LightHslHueGet: () => this.status(),
    LightHslHueSet: ({ hue, ...timing }) => {
      // The change comes first, so that the status already tells of it.
      this.quantity.set(hue, changeOf(timing));
      return this.status();
    },
  };
}

/** Changes the saturation alone. */
export class SaturationServer extends ColorPartServer {
  constructor(saturation: Quantity) {
    super([ModelId.mesh.LIGHT_HSL_SATURATION_SERVER], saturation, Messages.LightHslSaturationStatus);
  }

  readonly answers: Answers = {
    LightHslSaturationGet: () => this.status(),
    LightHslSaturationSet: ({ saturation, ...timing }) => {
      this.quantity.set(saturation, changeOf(timing));
      return this.status();
    },
  };
}
