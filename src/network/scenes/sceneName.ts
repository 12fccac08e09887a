import type { Translate } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { Scene } from './Scene';

/** A preset that nobody has named is called by the light it gives, in the language of the app. */
export function sceneName({ name, light }: Pick<Scene, 'name' | 'light'>, t: Translate): string {
  return light && !light.hasCustomName ? t(tk.device.control.preset[light.lightPreset.name]) : name;
}
