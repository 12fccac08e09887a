import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';

/** The scene is deleted, and nothing is left to do but to have the last devices forget it. */
export function isGivenUp(
  { sceneNumber, deviceSettings }: Pick<KvoSceneJson, 'sceneNumber' | 'deviceSettings'>,
  deletedNumbers: readonly number[] = [],
): boolean {
  const settings = Object.values(deviceSettings);
  return (
    deletedNumbers.includes(sceneNumber) &&
    settings.length > 0 &&
    settings.every(({ status }) => status === 'deleting')
  );
}
