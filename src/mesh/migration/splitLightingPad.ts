import { getConfiguration, isLightingPadSensorType, isLightingPadType } from '@/catalogue/deviceTypes';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '../formats/deviceRecord';
import type { IdMaker } from './legacyValues';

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
export function splitLightingPad(devices: KvoDeviceJson[], idOf: IdMaker): KvoDeviceJson[] {
  const [pad, ...others] = devices;
  if (!pad || !isLightingPadType(pad.type)) return devices;
  const wired = getConfiguration(pad.type).filter(({ type }) => isLightingPadSensorType(type));
  const stored = pad.modules?.filter(({ id }) => id === 0) ?? [];
  const modules = wired.map((_, index) => stored[index] ?? sensorModule);
  const sensors = wired.map(({ type, ports: [port = 0] }, index) => ({
    ...pad,
    boxConfiguration: [],
    icon: 'devices/genericDimmer',
    id: idOf(`${pad.id} ${port}`),
    meshAddress: (pad.meshAddress ?? 0) + port,
    name: `S${index} ${pad.name}`,
    modules: [modules[index]!],
    type,
  }));
  const boxConfiguration = [
    ...(pad.boxConfiguration ?? []),
    ...wired.map(({ type, ports }) => ({ configurable: false, ports, type })),
  ];
  const lightingPadSensor = modules.every(({ target }) => target !== null);
  return [{ ...pad, lightingPadSensor, boxConfiguration }, ...others, ...sensors];
}
