import { asTranslatedText, type Translate, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import { vendorMap } from './vendorMap';

/** The name that a device of this type shows until its user gives it another. */
export function getLocalizedDeviceDefaultName(type: string | null | undefined, t: Translate): TranslatedText {
  const name = vendorMap.get(type)?.name ?? tk.data.device_name.unknown;
  return typeof name === 'string' ? t(name) : asTranslatedText(name.text);
}
