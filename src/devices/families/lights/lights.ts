import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../../model/Device';
import { bindByPlan, type ElementModels, lightElement, temperatureElement } from '../bindByPlan';
import type { Family } from '../Family';

const {
  GENERIC_LEVEL_SERVER,
  LIGHT_CTL_SERVER,
  LIGHT_HSL_HUE_SERVER,
  LIGHT_HSL_SATURATION_SERVER,
  LIGHT_HSL_SERVER,
  LIGHT_LC_SERVER,
  LIGHT_LC_SETUP_SERVER,
} = ModelId.mesh;

export const hueElement: ElementModels = [2, GENERIC_LEVEL_SERVER, LIGHT_HSL_HUE_SERVER];
export const saturationElement: ElementModels = [3, GENERIC_LEVEL_SERVER, LIGHT_HSL_SATURATION_SERVER];

/** Some lights dim themselves by daylight and presence; that takes an element. */
const hasController = (device: Device): boolean =>
  device.hasModelAt(device.deviceMeshAddress.asNumber + 1, LIGHT_LC_SERVER);

const controllable = { canBeFavorited: true, hasSchedules: true } as const;

/** A light that can only be dimmed. */
export const light = {
  ...controllable,
  elementCount: (device) => (hasController(device) ? 2 : 1),
  bind: bindByPlan((device) => [
    lightElement(),
    ...(hasController(device) ? [[1, LIGHT_LC_SERVER, LIGHT_LC_SETUP_SERVER] as const] : []),
  ]),
} as const satisfies Family;

/** The last element is that of the colour temperature. */
const tunableElements = (device: Device) => (hasController(device) ? 3 : 2);

/** A tunable-white light: lightness and colour temperature. */
export const tunableLight = {
  ...controllable,
  elementCount: tunableElements,
  bind: bindByPlan((device) => [
    lightElement(LIGHT_CTL_SERVER),
    temperatureElement(tunableElements(device) - 1),
  ]),
  /** A colour temperature comes with a deviation. */
  sceneValue: ([lightness = 0, temperature = 0]) => [lightness, temperature, 0],
} as const satisfies Family;

export const colorLight = {
  ...controllable,
  elementCount: () => 4,
  bind: bindByPlan(() => [lightElement(LIGHT_HSL_SERVER), hueElement, saturationElement]),
} as const satisfies Family;
