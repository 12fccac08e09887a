/*
 * Names a scene for display by handing the translation function of the current render to
 * sceneName.
 */
import { useTranslation } from '@/core/translation/translations';
import type { Scene } from '@/network/scenes/Scene';
import { sceneName } from '@/network/scenes/sceneName';

export function useSceneName(scene: Scene): string {
  const { t } = useTranslation();
  return sceneName(scene, t);
}
