import type { IconKind } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useCustomTokens } from '../color/useCustomTokens';

interface SceneLook {
  icon: IconKind;
  color: string;
}

/** A preset without a colour of its own has one for each theme. */
export function useSceneIcon(scene: Scene): SceneLook {
  const custom = useCustomTokens();
  const { icon, color, light } = scene;
  if (!light || light.hasCustomColor) return { icon, color };
  return { icon, color: custom[light.lightPreset.colorToken as keyof typeof custom] ?? color };
}
