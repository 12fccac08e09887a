/*
 * Words a number of devices: 0 and 1 have texts of their own, while 5 becomes "5", a space and the
 * plural text.
 */
import { dynamicText, type Translate, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';

export function deviceCountLabel(count: number, translations: Translate): TranslatedText {
  const { none, single, multiple } = tk.group_management.device.count.label;
  if (count === 0) return translations(none);
  if (count === 1) return translations(single);
  return dynamicText(`${count} ${translations(multiple)}`);
}
