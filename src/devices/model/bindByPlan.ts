import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from './Device';

const {
  GENERIC_LEVEL_SERVER,
  GENERIC_ON_OFF_SERVER,
  LIGHT_CTL_TEMPERATURE_SERVER,
  LIGHT_LIGHTNESS_SERVER,
  SCENE_SERVER,
  SCENE_SETUP_SERVER,
} = ModelId.mesh;

/** Models, and the offset of the element from which on they are looked for. */
export type ElementModels = readonly [elementOffset: number, ...models: ModelId[]];

export const sceneServers = [SCENE_SERVER, SCENE_SETUP_SERVER] as const;

/** The main element of a light; `own`: the models of its kind. */
export const lightElement = (...own: ModelId[]): ElementModels => [
  0,
  GENERIC_ON_OFF_SERVER,
  GENERIC_LEVEL_SERVER,
  LIGHT_LIGHTNESS_SERVER,
  ...own,
  ...sceneServers,
];

export const temperatureElement = (elementOffset: number): ElementModels => [
  elementOffset,
  GENERIC_LEVEL_SERVER,
  LIGHT_CTL_TEMPERATURE_SERVER,
];

/**
 * Binds the models of a device in their order, and notes that it is bound once it has confirmed them all.
 * `finish`: what belongs to that.
 */
export async function bindByPlan<Bound extends Device>(
  device: Bound,
  force: boolean,
  plan: readonly ElementModels[],
  {
    from = device.deviceMeshAddress,
    finish,
  }: { from?: Device['deviceMeshAddress']; finish?: () => Promise<void> } = {},
): Promise<Bound> {
  if (!force && device.isModelKeyBound) return device;
  for (const [offset, ...models] of plan) {
    for (const model of models) await device.models.bindElementApplicationKey(model, from.asNumber + offset);
  }
  await finish?.();
  device.note({ isModelKeyBound: true });
  return device;
}
