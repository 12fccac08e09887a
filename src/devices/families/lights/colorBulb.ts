import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { bindByPlan, lightElement, temperatureElement } from '../bindByPlan';
import type { Family } from '../Family';
import { hueElement, saturationElement } from './lights';

const {
  LIGHT_CTL_TEMPERATURE_SERVER,
  LIGHT_HSL_HUE_SERVER,
  LIGHT_HSL_SATURATION_SERVER,
  LIGHT_HSL_SERVER,
  LIGHT_LIGHTNESS_SERVER,
  SCENE_SERVER,
} = ModelId.mesh;

/** A bulb that is white or coloured, which only its models tell. It is the one device of its node. */
export const colorBulb = {
  canBeFavorited: true,
  hasSchedules: true,
  elementCount: ({ node }) => node.elements.length,
  bind: bindByPlan(({ isHsl }) => [
    lightElement(),
    ...(isHsl ? [[0, LIGHT_HSL_SERVER] as const, temperatureElement(1), hueElement, saturationElement] : []),
  ]),
  /** Colour bulbs have their hue beside the temperature, unlike other colour lights. */
  subscriptions: ({ isHsl }, group) => {
    const listen = (modelId: ModelId, elementOffset: number, address = group.multicastAddress) => ({
      modelId,
      elementOffset,
      groupAddress: address.asNumber,
    });
    if (!isHsl) return [listen(LIGHT_LIGHTNESS_SERVER, 0), listen(SCENE_SERVER, 0)];
    return [
      listen(LIGHT_HSL_SERVER, 0),
      listen(SCENE_SERVER, 0),
      listen(LIGHT_CTL_TEMPERATURE_SERVER, 1, group.multicastAddress2),
      listen(LIGHT_HSL_HUE_SERVER, 2, group.multicastAddress2),
      listen(LIGHT_HSL_SATURATION_SERVER, 3, group.multicastAddress3),
    ];
  },
} as const satisfies Family;
