import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../model/Device';
import type { Family } from './Family';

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

interface PlanOptions {
  /** The address from which the elements are counted, if it isn't the device's own. */
  from?: (device: Device) => Device['deviceMeshAddress'];
  /** What belongs to the set-up besides. */
  finish?: (device: Device) => Promise<void>;
}

/** Binds models in their order, and notes that the device is bound once it has confirmed them all. */
export const bindByPlan =
  (
    planOf: (device: Device) => readonly ElementModels[],
    { from = ({ deviceMeshAddress }) => deviceMeshAddress, finish }: PlanOptions = {},
  ): NonNullable<Family['bind']> =>
  async (device, force) => {
    if (!force && device.isModelKeyBound) return;
    const start = from(device).asNumber;
    for (const [offset, ...models] of planOf(device)) {
      for (const model of models) await device.models.bindElementApplicationKey(model, start + offset);
    }
    await finish?.(device);
    device.note({ isModelKeyBound: true });
  };
