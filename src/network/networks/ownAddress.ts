import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { randomBytes } from '@/platform/random';

/** What the phone that created a network sends from. Phones that it shares the network with get those below. */
export const FIRST_OWN_ADDRESS = MeshAddress.fromNumber(0x7fff);
const LAST_SHARED = 0x7f00;
/** Devices are given addresses up to 0x1000. */
const FIRST_FREE = 0x1001;

/** A file may claim all addresses for one phone. */
const ATTEMPTS = 1000;

/** Who may have an address already: whoever gives it out, and whoever has it. */
export interface AddressBook {
  isClaimed(address: number): boolean;
  isUsed(address: number): boolean;
}

/**
 * For another phone, or for this one to move to. Only the phone that created the network counts down: any other
 * would hand out what the creator hands out as well.
 */
export function nextOwnAddress(
  { asNumber: own }: MeshAddress,
  shareCount: number,
  book: AddressBook,
): MeshAddress {
  let next = own - shareCount - 1;
  // A restored copy counts fewer than have got one.
  while (book.isUsed(next)) next -= 1;
  const isCounting = own === FIRST_OWN_ADDRESS.asNumber && next >= LAST_SHARED;
  return MeshAddress.fromNumber(isCounting ? next : drawOwnAddress(book));
}

/**
 * For whoever can't know what other phones have handed out since, such as a phone with a copy of another one's
 * network: an address from all those between the devices and the phones that the creator counts.
 */
function drawOwnAddress({ isClaimed, isUsed }: AddressBook): number {
  for (const isTaken of [isClaimed, isUsed]) {
    for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
      const [high = 0, low = 0] = randomBytes(2);
      const address = ((high & 0x7f) << 8) | low;
      if (address >= FIRST_FREE && address < LAST_SHARED && !isTaken(address)) return address;
    }
  }
  throw new Error('The network has no address left');
}
