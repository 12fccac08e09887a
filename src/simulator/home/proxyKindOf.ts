import type { ProxyKind } from '@/bluetooth-mesh/stack/proxy/ProxyServer';
import { isLikelySoundProxy } from '@/catalogue/deviceTypes';
import { firmwareEspFileName } from '@/catalogue/firmware';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';

/** What is to be expected of a type. */
export function proxyKindOf(type: DeviceType): ProxyKind {
  if (vendorMap.get(type).firmware === firmwareEspFileName) return 'old';
  return isLikelySoundProxy(type) ? 'sound' : 'newer';
}
