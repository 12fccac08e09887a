import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { randomBytes } from '@/platform/random';

/** What the phone that created a network sends from. Phones that it shares the network with get those below. */
export const FIRST_OWN_ADDRESS = MeshAddress.fromNumber(0x7fff);
const LAST_SHARED = 0x7f00;
/** Devices are given addresses up to 0x1000. */
const FIRST_FREE = 0x1001;

/**
 * For another phone, or for this one to move to. Only the phone that created the network counts down: any other
 * would hand out what the creator hands out as well.
 */
export function nextOwnAddress(
  { asNumber: own }: MeshAddress,
  shareCount: number,
  isTaken: (address: number) => boolean,
): MeshAddress {
  const next = own - shareCount - 1;
  const isCounting = own === FIRST_OWN_ADDRESS.asNumber && next >= LAST_SHARED;
  return isCounting ? MeshAddress.fromNumber(next) : drawOwnAddress(isTaken);
}

/**
 * For whoever can't know what other phones have handed out since, such as a phone with a copy of another one's
 * network: an address from all those between the devices and the phones that the creator counts.
 */
export function drawOwnAddress(isTaken: (address: number) => boolean): MeshAddress {
  for (;;) {
    const [high = 0, low = 0] = randomBytes(2);
    const address = ((high & 0x7f) << 8) | low;
    if (address >= FIRST_FREE && address < LAST_SHARED && !isTaken(address)) {
      return MeshAddress.fromNumber(address);
    }
  }
}
