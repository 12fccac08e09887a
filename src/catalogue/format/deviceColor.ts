import { isBoxType, isLightingPadType } from '../deviceTypes';
import { vendorMap } from '../vendorMap';
import { colorForCTL } from './colorForCTL';

const TRANSPARENT = 'hsla(0, 0%, 96%, 0)';
const FULL = 65535;

interface ColoredDevice {
  type?: string | null;
  /** Lightness, then kelvin or hue and saturation. */
  value?: readonly number[] | null;
}

/** The colour in which a device is drawn: that of its light, the paler the more it is dimmed. */
export function getDeviceColor(device: ColoredDevice | null | undefined): string {
  const entry = vendorMap.get(device?.type);
  const value = device?.value;
  if (!entry || !value?.length) return TRANSPARENT;

  const lightness = value[0] / FULL;
  switch (entry.color) {
    case 'white':
      return `hsla(53, 100%, 50%, ${lightness.toFixed(2)})`;
    case 'tunableWhite': {
      const { kelvinMin, kelvinMax } = entry;
      const kelvin = value[1] ?? kelvinMin;
      return colorForCTL((kelvin - kelvinMin) / (kelvinMax - kelvinMin), lightness);
    }
    case 'rgb': {
      const [, hue, saturation] = value.length === 3 ? value : [0, 0, 0];
      const degrees = Math.round((hue / FULL) * 360);
      const percent = Math.round((saturation / FULL) * 100);
      return `hsla(${degrees}, ${percent}%, 50%, ${lightness.toFixed(2)})`;
    }
    default:
      return TRANSPARENT;
  }
}

/** The ground of a device's tile: boxes have a light of their own only in their parts. */
export function getDeviceBackgrounColor(device: ColoredDevice | null | undefined): string {
  if (!device?.type || !device.value) return TRANSPARENT;
  return isBoxType(device.type) || isLightingPadType(device.type) ? 'white' : TRANSPARENT;
}
