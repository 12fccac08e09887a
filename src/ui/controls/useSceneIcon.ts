import type { IconKind } from '@/design-system';
import { isColorToken, isPresetScene } from '@/network/presets/PresetScene';
import type { Scene } from '@/network/scenes/Scene';
import { useCustomTokens } from '../color/useCustomTokens';

interface SceneLook {
  icon: IconKind;
  color: string;
}

/** A preset without a colour of its own has one for each theme. */
export function useSceneIcon(scene: Scene): SceneLook {
  const custom = useCustomTokens();
  if (!isPresetScene(scene)) return { icon: scene.icon, color: scene.color };
  const { icon, colorOrDefault } = scene;
  if (!isColorToken(colorOrDefault)) return { icon, color: colorOrDefault.color };
  return { icon, color: custom[colorOrDefault.colorToken as keyof typeof custom] ?? scene.color };
}
