import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';

export type SceneIdList = NonNullable<KvoDeviceModuleJson['sceneIdList']>;
export type SceneChoice = NonNullable<KvoDeviceModuleJson['sceneChoice']>;

export const NO_SCENES: SceneIdList = [0, 0, 0, 0];

/** Changes what somebody wishes for the buttons of a remote. Nothing if no wish is left. */
export function changeChoice(
  former: SceneChoice | undefined,
  change: (sceneNumber: number | null, button: number) => number | null,
): SceneChoice | undefined {
  const choice = NO_SCENES.map((_, button) => change(former?.[button] ?? null, button));
  return choice.some((sceneNumber) => sceneNumber !== null) ? choice : undefined;
}
