import { v4 } from '@/core/stdlib/uuid';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '../formats/deviceRecord';

const SENSOR = 'de.rozize.lighting.pad.sensor';
const PORTS = [4, 5];

const sensorModule: KvoDeviceModuleJson = {
  id: 0,
  icon: 'devices/motionSensor',
  target: { type: 'self' },
  current: { type: 'self' },
  sceneIdList: null,
  publishRetransmitCount: 0,
  publishRetransmitIntervalSteps: 0,
};

/** The sensors of a lighting pad are devices of their own by now. */
export function splitLightingPad(devices: KvoDeviceJson[]): KvoDeviceJson[] {
  const [pad, ...others] = devices;
  if (pad?.type !== 'de.rozize.lighting.pad') return devices;
  const stored = pad.modules?.filter(({ id }) => id === 0) ?? [];
  const modules = PORTS.map((_, index) => stored[index] ?? sensorModule);
  const sensors = PORTS.map((port, index) => ({
    ...pad,
    boxConfiguration: [],
    icon: 'devices/genericDimmer',
    id: v4(),
    meshAddress: (pad.meshAddress ?? 0) + port,
    name: `S${index} ${pad.name}`,
    modules: [modules[index]!],
    type: SENSOR,
  }));
  const boxConfiguration = [
    ...(pad.boxConfiguration ?? []),
    ...PORTS.map((port) => ({ configurable: false, ports: [port], type: SENSOR })),
  ];
  const lightingPadSensor = modules.every(({ target }) => target !== null);
  return [{ ...pad, lightingPadSensor, boxConfiguration }, ...others, ...sensors];
}
