import { action, computed, makeObservable, observable } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { OutputUIController } from './OutputUIController';

const FULL = 0xffff;
/** The lightness of the level 0. */
const LEVEL_ZERO = 0x8000;

/** What the eye sees is the square root of what the lamp gives. */
const toLinear = (actual: number): number => Math.ceil(FULL * (actual / FULL) ** 2);
const toActual = (linear: number): number => Math.ceil(FULL * Math.sqrt(linear / FULL));

/** The lightness of a light, which also says whether it is on, and its level. */
export class LightLightnessServerUIController extends OutputUIController {
  lightnessActual = 0;
  /** What the light takes when it is switched on; at 0 it takes its last lightness. */
  lightnessDefault = 0;
  /** The latest one that wasn't dark. */
  lightnessLast = FULL;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      lightnessActual: observable,
      lightnessDefault: observable,
      lightnessLast: observable,
      lightnessLinear: computed,
      onOffState: computed,
      level: computed,
      updateLightnessActual: action,
      updateLightnessDefault: action,
      updateLightnessLast: action,
    });
  }

  get lightnessLinear(): number {
    return toLinear(this.lightnessActual);
  }

  get onOffState(): boolean {
    return this.lightnessActual > 0;
  }

  get level(): number {
    return this.lightnessActual - LEVEL_ZERO;
  }

  getLightnessActual = () => this.request(Messages.LightLightnessGet(), 'Failed to get lightness actual');

  getLightnessLinear = () =>
    this.request(Messages.LightLightnessLinearGet(), 'Failed to get lightness linear');

  getLightnessDefault = () =>
    this.request(Messages.LightLightnessDefaultGet(), 'Failed to get lightness default');

  getLightnessLast = () => this.request(Messages.LightLightnessLastGet(), 'Failed to get lightness last');

  // A slider sets them while it moves, so they wait for no answer. The light tells all the same what it has made of it.
  setLightnessActualUnacknowledged = async (lightness: number): Promise<void> => {
    await this.tell(
      Messages.LightLightnessSet(lightness, this.nextTransactionId),
      'Failed to sent lightness actual',
    );
    this.updateLightnessActual(lightness);
  };

  setLightnessLinearUnacknowledged = async (linear: number): Promise<void> => {
    await this.tell(
      Messages.LightLightnessLinearSet(linear, this.nextTransactionId),
      'Failed to sent lightness linear',
    );
    this.updateLightnessLinear(linear);
  };

  setLightnessDefaultUnacknowledged = async (lightness: number): Promise<void> => {
    await this.tell(Messages.LightLightnessDefaultSet(lightness), 'Failed to sent lightness default');
    this.updateLightnessDefault(lightness);
  };

  updateLightnessActual(lightness: number): void {
    this.lightnessActual = lightness;
    if (lightness > 0) this.lightnessLast = lightness;
  }

  updateLightnessLinear(linear: number): void {
    this.updateLightnessActual(toActual(linear));
  }

  updateLightnessDefault(lightness: number): void {
    this.lightnessDefault = lightness;
  }

  updateLightnessLast(lightness: number): void {
    this.lightnessLast = lightness;
  }

  updateLevelState(level: number): void {
    this.updateLightnessActual(level + LEVEL_ZERO);
  }

  updateOnOffState(isOn: boolean): void {
    this.updateLightnessActual(isOn ? this.lightnessDefault || this.lightnessLast : 0);
  }

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isLightLightnessStatus(message)) {
      this.updateLightnessActual(message.target ?? message.present);
    } else if (Messages.isLightLightnessLinearStatus(message)) {
      this.updateLightnessLinear(message.target ?? message.present);
    } else if (Messages.isLightLightnessDefaultStatus(message)) {
      this.updateLightnessDefault(message.defaultLightness);
    } else if (Messages.isLightLightnessLastStatus(message)) {
      this.updateLightnessLast(message.lightness);
    } else if (!Messages.isLightLightnessRangeStatus(message)) {
      super.processMeshMessage(message);
    }
  }
}
