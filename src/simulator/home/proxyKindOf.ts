import type { ProxyKind } from '@/bluetooth-mesh/stack/proxy/ProxyServer';
import { firmwareEspFileName, ownFirmware } from '@/catalogue/firmware';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';

/** What is to be expected of a type: of other makers' devices, nobody knows with what they were built. */
export function proxyKindOf(type: DeviceType): ProxyKind {
  const { firmware } = vendorMap.get(type);
  if (firmware === firmwareEspFileName) return 'old';
  return ownFirmware.has(firmware) ? 'sound' : 'newer';
}
