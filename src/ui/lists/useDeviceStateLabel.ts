import { isPushlockType } from '@/catalogue/typePredicates';
import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';
import { tk } from '@/i18n/tk';
import { useAppStore } from '../stores/storeHooks';

type LightState = Pick<Device, 'isDeviceOn' | 'lightness' | 'temperature'>;

const lock = tk.device.control.lock;
const { on, off } = tk.device_settings.controls;

/** How a device stands, or how it would stand in another state, as that of a scene. */
export function useDeviceStateLabel(device: Device, state: LightState = device): string {
  const { t } = useTranslation();
  const { deviceDetailExtended } = useAppStore();
  const { isDeviceOn, lightness, temperature } = state;
  if (!device.isLightness) {
    if (isPushlockType(device.type)) return t(isDeviceOn ? lock.unlocked : lock.locked);
    return t(isDeviceOn ? on : off);
  }
  if (!isDeviceOn) return t(off);
  const parts = [t(on), `${Math.round((lightness / 0xffff) * 100)}%`];
  if (deviceDetailExtended && device.isCtl) parts.push(`${Math.round(temperature / 100) / 10} K`);
  return parts.join(' • ');
}
