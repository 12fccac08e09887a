/*
 * Answers get and set messages for a colour temperature out of one Quantity and holds no state of
 * its own. A set starts the change and replies with the status read straight after it. Once
 * placed, each change that the quantity reports is also published from the element.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Quantity } from '../outputs/Quantity';
import { changeOf, transitionOf } from './timing';

const { LIGHT_CTL_TEMPERATURE_SERVER } = ModelId.mesh;

/** Changes the colour temperature alone. */
export class TemperatureServer implements Behaviour {
  readonly models = [LIGHT_CTL_TEMPERATURE_SERVER];

  constructor(private readonly temperature: Quantity) {}

  readonly answers: Answers = {
    LightCtlTemperatureGet: () => this.status(),
    LightCtlTemperatureSet: ({ temperature, ...timing }) => {
      this.temperature.set(temperature, changeOf(timing));
      return this.status();
    },
  };

  placed(element: Element): void {
    this.temperature.changes.subscribe(() =>
      element.publish(LIGHT_CTL_TEMPERATURE_SERVER, () => this.status()),
    );
  }

  private status() {
    const { present, target, remaining } = this.temperature;
    // Without a target the status ends after the present values; otherwise the target and the
    // remaining time follow.
    return target === undefined
      ? Messages.LightCtlTemperatureStatus(present, 0)
      : Messages.LightCtlTemperatureStatus(present, 0, target, 0, transitionOf(remaining));
  }
}
