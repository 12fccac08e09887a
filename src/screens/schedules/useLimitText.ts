import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useScheduledDevicesLimit } from '../selection/useScheduledDevicesLimit';

/** What a row has to say, and to refuse, when some of its devices can't take another schedule, or none can take any. */
export function useLimitText(devices: readonly Device[]) {
  const tokens = useDrawnColors();
  const { t } = useTranslation();
  const { someFull, label } = useScheduledDevicesLimit(devices);
  const isUnable = devices.length > 0 && devices.every(({ schedules }) => !schedules);
  if (!someFull && !isUnable) return undefined;
  return {
    disabled: true,
    secondary: isUnable ? t(tk.schedule.problems.unable) : label,
    secondaryProps: { numberOfLines: 1, style: { color: tokens['md.sys.color.error'] } },
  };
}
