/*
 * Answers lightness messages for a light, both on the scale the light itself keeps and on the
 * linear scale. The light stores only the first, so linear values are converted on the way in and
 * again on the way out. Each change of the light's lightness is published as a status on the first
 * scale.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';
import type { Light } from '../outputs/Light';
import { changeOf, transitionOf } from './timing';

const { LIGHT_LIGHTNESS_SERVER, LIGHT_LIGHTNESS_SETUP_SERVER } = ModelId.mesh;
const FULL = 0xffff;

/** What the eye sees is the square root of what the lamp gives. */
const toLinear = (actual: number): number => Math.round(actual ** 2 / FULL);
/**
 * The inverse of the conversion above, up to rounding: a linear 16384 becomes 32768, which turns
 * back into 16384. Very low values are lost in the other direction: 181 squared over 65535 is just
 * below 0.5 and gives a linear 0.
 */
const fromLinear = (linear: number): number => Math.round(Math.sqrt(linear * FULL));

/** Dims a light. */
export class LightnessServer implements Behaviour {
  readonly models = [LIGHT_LIGHTNESS_SERVER, LIGHT_LIGHTNESS_SETUP_SERVER];

  constructor(private readonly light: Light) {}

  readonly answers: Answers = {
    LightLightnessGet: () => this.status(),
    LightLightnessSet: ({ lightness, ...timing }) => {
      this.light.lightness.set(lightness, changeOf(timing));
      return this.status();
    },
    LightLightnessLinearGet: () => this.linearStatus(),
    LightLightnessLinearSet: ({ lightness, ...timing }) => {
      this.light.lightness.set(fromLinear(lightness), changeOf(timing));
      return this.linearStatus();
    },
    LightLightnessLastGet: () => Messages.LightLightnessLastStatus(this.light.latestLightness),
    LightLightnessDefaultGet: () => Messages.LightLightnessDefaultStatus(this.light.defaults.lightness),
    // Only the stored default changes here; the present lightness is left alone.
    LightLightnessDefaultSet: ({ defaultLightness }) => {
      this.light.defaults.lightness = defaultLightness;
      return Messages.LightLightnessDefaultStatus(defaultLightness);
    },
    LightLightnessRangeGet: () => Messages.LightLightnessRangeStatus(0, 1, FULL),
  };

  placed(element: Element): void {
    this.light.lightness.changes.subscribe(() =>
      element.publish(LIGHT_LIGHTNESS_SERVER, () => this.status()),
    );
  }

  private status() {
    // Target and remaining time are sent only while there is a target; otherwise the present value
    // stands alone.
    const { present, target, remaining } = this.light.lightness;
    return target === undefined
      ? Messages.LightLightnessStatus(present)
      : Messages.LightLightnessStatus(present, target, transitionOf(remaining));
  }

  private linearStatus() {
    const { present, target, remaining } = this.light.lightness;
    return target === undefined
      ? Messages.LightLightnessLinearStatus(toLinear(present))
      : Messages.LightLightnessLinearStatus(toLinear(present), toLinear(target), transitionOf(remaining));
  }
}
