import { useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useScheduledDevicesLimit } from '../selection/useScheduledDevicesLimit';

/** What a row has to say, and to refuse, when some of its devices can't take another schedule. */
export function useLimitText(devices: readonly Device[]) {
  const tokens = useDrawnColors();
  const { someFull, label } = useScheduledDevicesLimit(devices);
  if (!someFull) return undefined;
  return {
    disabled: true,
    secondary: label,
    secondaryProps: { numberOfLines: 1, style: { color: tokens['md.sys.color.error'] } },
  };
}
