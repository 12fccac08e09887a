import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { randomBytes } from '@/platform/random';

/** What the phone that created a network sends from. Phones that it shares the network with count down from there. */
export const FIRST_OWN_ADDRESS = MeshAddress.fromNumber(0x7fff);
const LAST_SHARED = 0x7f00;
/** Devices are given addresses up to 0x1000. */
const FIRST_FREE = 0x1001;

/** The lowest address that a phone at the given one may take or hand to another phone. */
export const lowestAddressFrom = ({ asNumber }: MeshAddress): number =>
  asNumber >= LAST_SHARED ? LAST_SHARED : FIRST_FREE;

/**
 * For a phone that got a copy of another one's network. It can't know what that phone has handed out since, nor
 * who else has the copy, so it draws an address from all those between the devices and the other phones.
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
