/*
 * Answers the HSL messages of the mesh for one light and publishes the status when the light
 * reports a change. The light holds all the state: a set passes it the three values with their
 * timing, and new defaults are written straight into its own. The status tells present values and
 * the time left, while targets are asked for with a message of their own.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Light } from '../outputs/Light';
import { changeOf, transitionOf } from './timing';

const { LIGHT_HSL_SERVER, LIGHT_HSL_SETUP_SERVER } = ModelId.mesh;
const FULL = 0xffff;

/** Dims and colours a light in one message. */
export class HslServer implements Behaviour {
  readonly models = [LIGHT_HSL_SERVER, LIGHT_HSL_SETUP_SERVER];

  constructor(private readonly light: Light) {}

  readonly answers: Answers = {
    LightHslGet: () => this.status(),
    LightHslSet: ({ lightness, hue, saturation, ...timing }) => {
      this.light.recall([lightness, hue, saturation], changeOf(timing));
      return this.status();
    },
    LightHslTargetGet: () => {
      // Read by position, in the same order in which a set passes them to recall. A value that is
      // absent counts as 0.
      const [lightness = 0, hue = 0, saturation = 0] = this.light.values;
      return Messages.LightHslTargetStatus(lightness, hue, saturation);
    },
    LightHslDefaultGet: () => this.defaultStatus(),
    LightHslDefaultSet: ({ defaultLightness: lightness, defaultHue: hue, defaultSaturation: saturation }) => {
      // Changes the light's own object in place, so defaults other than these three stay as they
      // are.
      Object.assign(this.light.defaults, { lightness, hue, saturation });
      return this.defaultStatus();
    },
    LightHslRangeGet: () => Messages.LightHslRangeStatus(0, 0, FULL, 0, FULL),
  };

  placed(element: Element): void {
    this.light.changes.subscribe(() => element.publish(LIGHT_HSL_SERVER, () => this.status()));
  }

  private status() {
    const { lightness, hue, saturation, remaining } = this.light;
    const present = [lightness.present, hue.present, saturation.present] as const;
    // The time left is added only while a change is running.
    return remaining === 0
      ? Messages.LightHslStatus(...present)
      : Messages.LightHslStatus(...present, transitionOf(remaining));
  }

  private defaultStatus() {
    const { lightness, hue, saturation } = this.light.defaults;
    return Messages.LightHslDefaultStatus(lightness, hue, saturation);
  }
}
