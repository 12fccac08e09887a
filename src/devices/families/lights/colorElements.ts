/*
 * Holds the plan entries for hue and saturation, each an element offset followed by the models
 * bound there.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { ElementModels } from '../../model/bindByPlan';

const { GENERIC_LEVEL_SERVER, LIGHT_HSL_HUE_SERVER, LIGHT_HSL_SATURATION_SERVER } = ModelId.mesh;

export const hueElement: ElementModels = [2, GENERIC_LEVEL_SERVER, LIGHT_HSL_HUE_SERVER];
export const saturationElement: ElementModels = [3, GENERIC_LEVEL_SERVER, LIGHT_HSL_SATURATION_SERVER];
