import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { bindByPlan, type ElementModels, sceneServers } from '../bindByPlan';
import type { Family } from '../Family';
import { FlapFitting } from './FlapFitting';
import { ClosingLockOutput, LockOutput } from './LockOutput';
import { Motor } from './Motor';
import { TVLift } from './TVLift';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

const withScenes: ElementModels = [0, GENERIC_ON_OFF_SERVER, ...sceneServers];

/** A device that knows on and off, and no schedules. */
export const switched = {
  canBeFavorited: true,
  elementCount: () => 1,
  bind: bindByPlan(() => [[0, GENERIC_ON_OFF_SERVER]]),
} as const satisfies Family;

export const motor = { ...switched, stopsByItself: true, Own: Motor } as const satisfies Family;
export const flapFitting = { ...switched, Own: FlapFitting } as const satisfies Family;

/** It has an element for each direction. */
export const lift = {
  ...switched,
  stopsByItself: true,
  elementCount: () => 2,
  bind: bindByPlan(() => [
    [0, GENERIC_ON_OFF_SERVER],
    [1, GENERIC_ON_OFF_SERVER],
  ]),
  Own: TVLift,
} as const satisfies Family;

export const lock = {
  ...switched,
  bind: bindByPlan(() => [withScenes]),
  Output: LockOutput,
} as const satisfies Family;
export const closingLock = { ...lock, Output: ClosingLockOutput } as const satisfies Family;

/** A socket or relay. One behind another element is driven by the relay at the start of its node. */
export const socket = {
  canBeFavorited: true,
  hasSchedules: true,
  elementCount: () => 1,
  bind: bindByPlan(() => [withScenes], { from: ({ nodeMeshAddress }) => nodeMeshAddress }),
} as const satisfies Family;

/** A relay with a switch beside it, which comes next in its node. */
export const relayWithSwitch = { ...socket, partsStartAt: 1 } as const satisfies Family;
