/*
 * Turns a device's power management setting into one translated line, using the same titles as the
 * options on the power page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';

const texts = tk.power_settings;
const titles = {
  defaultValues: texts.default.title,
  lastState: texts.remember.title,
  turnOff: texts.turn.off.title,
};

/** What the device does after a power outage. */
export function usePowerSettingsDescription(device: Device): string {
  const { t } = useTranslation();
  if (!device.isPowerManagementSupported) return t(texts.not_supported_short);
  // Comes before the title, so a setting that is still open isn't presented as what the device
  // does.
  if (device.settings.isOpen('powerManagementDefault')) return t(tk.device.wallswitch.unsaved.title);
  return t(titles[device.powerManagementDefault]);
}
