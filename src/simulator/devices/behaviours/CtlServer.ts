/*
 * Answers the CTL messages of the mesh for one light, whose state lives in the Light object and
 * not here. A set hands both values to the light together with the timing, then replies with the
 * status as it stands right after. Once placed on an element, the server also publishes that
 * status when the light reports a change.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Light } from '../outputs/Light';
import { changeOf, transitionOf } from './timing';

const { LIGHT_CTL_SERVER, LIGHT_CTL_SETUP_SERVER } = ModelId.mesh;

/** Dims a light and changes its colour temperature in one message. */
export class CtlServer implements Behaviour {
  readonly models = [LIGHT_CTL_SERVER, LIGHT_CTL_SETUP_SERVER];

  constructor(private readonly light: Light) {}

  readonly answers: Answers = {
    LightCtlGet: () => this.status(),
    LightCtlSet: ({ lightness, temperature, ...timing }) => {
      // The values go by position, lightness before temperature. Whatever else the message carries
      // is taken as its timing.
      this.light.recall([lightness, temperature], changeOf(timing));
      return this.status();
    },
    LightCtlTemperatureRangeGet: () => {
      const { lowest, highest } = this.light.temperature.range;
      return Messages.LightCtlTemperatureRangeStatus(0, lowest, highest);
    },
    LightCtlDefaultGet: () => this.defaultStatus(),
    LightCtlDefaultSet: ({ defaultLightness: lightness, defaultTemperature: temperature }) => {
      Object.assign(this.light.defaults, { lightness, temperature });
      return this.defaultStatus();
    },
  };

  placed(element: Element): void {
    this.light.changes.subscribe(() => element.publish(LIGHT_CTL_SERVER, () => this.status()));
  }

  private status() {
    const { lightness, temperature, remaining } = this.light;
    // At rest the status has only the present values. During a change it adds the targets and the
    // time left, and a value without a target of its own repeats its present one there.
    if (remaining === 0) return Messages.LightCtlStatus(lightness.present, temperature.present);
    return Messages.LightCtlStatus(
      lightness.present,
      temperature.present,
      lightness.target ?? lightness.present,
      temperature.target ?? temperature.present,
      transitionOf(remaining),
    );
  }

  private defaultStatus() {
    const { lightness, temperature } = this.light.defaults;
    return Messages.LightCtlDefaultStatus(lightness, temperature, 0);
  }
}
