import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';

/** Adds to a question which switches go with a device: those that only it hears, and that hang somewhere else. */
export function useLostSwitches(question: TranslatedText, device: Device | undefined): TranslatedText {
  const { t } = useTranslation();
  const switches = device?.isRealDevice ? device.getVirtualDevices().filter(isEnoceanSwitch) : [];
  if (switches.length === 0) return question;
  const names = listText(switches.map(({ nameLabel }) => nameLabel));
  return dynamicText([question, t(tk.group_management.delete.deleted_with_it, { names })].join('\n\n'));
}
