import type { Translate } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import type { Scene } from '@/network/scenes/Scene';

export function useSceneName(scene: Scene): string {
  const { t } = useTranslation();
  return sceneName(scene, t);
}

/** A preset that nobody has named is called by the light it gives, in the language of the app. */
export function sceneName({ name, light }: Scene, t: Translate): string {
  return light && !light.hasCustomName ? t(tk.device.control.preset[light.lightPreset.name]) : name;
}
