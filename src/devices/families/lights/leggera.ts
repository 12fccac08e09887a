/*
 * Sets up a lamp whose own switch and slider steer it directly. The plan covers the light,
 * temperature, switch and slider elements, and connectControls is its finish step, pointing the
 * clients at addresses within the same device.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../../model/Device';
import { bindByPlan, lightElement, temperatureElement } from '../bindByPlan';
import type { Family } from '../Family';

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

/**
 * The second argument is the address published to, the third the element that publishes. For a
 * light at 16, the switch at 18 publishes to 16 and the slider at 19 to 17, the temperature
 * element.
 */
async function connectControls({ deviceMeshAddress, models }: Device): Promise<void> {
  const light = deviceMeshAddress.asNumber;
  for (const client of switchClients) await models.publishModelAsync(client, light, light + SWITCH);
  await models.publishModelAsync(GENERIC_LEVEL_CLIENT, light + TEMPERATURE, light + SLIDER);
}

/** A tunable-white lamp with a switch and a slider, which act on its own light without any group. */
export const leggera = {
  canBeFavorited: true,
  // Offsets 0 to 3, with the slider last.
  elementCount: () => 4,
  bind: bindByPlan(
    () => [
      lightElement(LIGHT_CTL_SERVER),
      temperatureElement(TEMPERATURE),
      [SWITCH, ...switchClients],
      [SLIDER, GENERIC_LEVEL_CLIENT],
    ],
    { finish: connectControls },
  ),
} as const satisfies Family;
