/*
 * Turns a device's type and output into one line of text, with the parts of a lit lamp joined by
 * dots.
 */
import { isPushlockType } from '@/catalogue/deviceTypes';
import { percentText } from '@/core/translation/percent';
import { dynamicText, type Translate, type TranslatedText } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { tk } from '@/i18n/tk';

export type DeviceState = Pick<Device['output'], 'isDeviceOn' | 'lightness' | 'temperature'>;
type KnownDevice = Pick<Device, 'type' | 'isLightness' | 'isCtl'>;

const FULL = 65535;

/** What a device does: on or off, and how bright a light is. */
export function deviceStateLabel(
  device: KnownDevice,
  { isDeviceOn, lightness, temperature }: DeviceState,
  isExtended: boolean,
  t: Translate,
): TranslatedText {
  const { on, off } = tk.device_settings.controls;
  // Locks come first, since they would otherwise read as on or off.
  if (!device.isLightness && isPushlockType(device.type)) {
    const { locked, unlocked } = tk.device.control.lock;
    return t(isDeviceOn ? unlocked : locked);
  }
  // A lamp that is off keeps its `lightness`, but 65535 still reads "Off". Past this line the
  // device is a lit lamp.
  if (!isDeviceOn || !device.isLightness) return t(isDeviceOn ? on : off);
  const parts: string[] = [t(on), percentText(lightness / FULL, t)];
  if (isExtended && device.isCtl) parts.push(`${temperature} K`);
  return dynamicText(parts.join(' • '));
}
