import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLeggeraType } from '@/catalogue/typePredicates';
import { bindByPlan, lightElement, temperatureElement } from '../../model/bindByPlan';
import { Device } from '../../model/Device';
import { LightCtl } from '../../model/LightCtl';

const {
  GENERIC_LEVEL_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_CTL_SERVER,
  LIGHT_HSL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  SCENE_CLIENT,
} = ModelId.mesh;

/** Offsets of its elements. */
const TEMPERATURE = 1;
const SWITCH = 2;
const SLIDER = 3;

const switchClients = [
  SCENE_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
];

/** A tunable-white lamp with a switch and a slider, which act on its own light without any group. */
export class Leggera extends Device {
  override readonly canBeFavorited = true;

  override get elementCount(): number {
    return 4;
  }

  override bindModels(force = false): Promise<this> {
    const plan = [
      lightElement(LIGHT_CTL_SERVER),
      temperatureElement(TEMPERATURE),
      [SWITCH, ...switchClients] as const,
      [SLIDER, GENERIC_LEVEL_CLIENT] as const,
    ];
    return bindByPlan(this, force, plan, { finish: () => this.connectControls() });
  }

  override getSceneValue(value: readonly number[]): readonly number[] {
    return LightCtl.prototype.getSceneValue(value);
  }

  private async connectControls(): Promise<void> {
    const light = this.deviceMeshAddress.asNumber;
    for (const client of switchClients) await this.models.publishModelAsync(client, light, light + SWITCH);
    await this.models.publishModelAsync(GENERIC_LEVEL_CLIENT, light + TEMPERATURE, light + SLIDER);
  }
}

export const isLeggera = ({ type }: { type: string }): boolean => isLeggeraType(type);
