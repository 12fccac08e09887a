import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { bindByPlan, sceneServers } from '../bindByPlan';
import type { Family } from '../Family';
import { JUNG_VENDOR_MODEL } from './jungProtocol';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

export const jungRelay = {
  canBeFavorited: true,
  hasSchedules: true,
  elementCount: () => 1,
  bind: bindByPlan(() => [[0, GENERIC_ON_OFF_SERVER, ...sceneServers]]),
} as const satisfies Family;

export const jungSocket = {
  ...jungRelay,
  elementCount: ({ node }) => node.elements.length,
  bind: bindByPlan(() => [
    [0, GENERIC_ON_OFF_SERVER, ...sceneServers, JUNG_VENDOR_MODEL.adminPropertyServer],
  ]),
} as const satisfies Family;
