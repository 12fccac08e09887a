import { isLightType } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import { sceneRegisterCount } from '@/devices/parts/place/DevicePlace';

export interface SceneEntry {
  sceneNumber: number;
  sceneValue: readonly number[];
}

const logger = new Logger('utils:scene', { level: 'debug' });

const LIGHT_MARKER = 0;

/** The low byte first. */
export const encodeSceneRestoreValue = (value: number): number[] => [value & 0xff, (value & 0xff00) >> 8];

/** The whole memory of a device for scenes, in one record. What it has no register for is left out. */
export function calculateRestoreValue(entries: readonly SceneEntry[], deviceType: string): number[] {
  const stored = [...entries].sort((a, b) => a.sceneNumber - b.sceneNumber).slice(0, sceneRegisterCount);
  logger.debug('sorted scene list', stored);
  const end = isLightType(deviceType) ? [LIGHT_MARKER] : [];
  return [
    stored.length,
    ...stored.flatMap(({ sceneNumber, sceneValue }) => [
      ...[sceneNumber, ...sceneValue].flatMap(encodeSceneRestoreValue),
      ...end,
    ]),
  ];
}
