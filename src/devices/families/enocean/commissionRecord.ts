import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import type { EnoceanTeachedIn } from '@/mesh/formats/deviceSettings';

/** The box has yet to hear the button at the bottom left, to know how the switch hangs. Greater numbers say no more. */
export const UNKNOWN_ORIENTATION = 4;

const SEQUENCE_START = [0, 0, 0, 0];

/** What a box is told of a switch. */
export const commissionRecord = ({ address, secret, bottomLeft }: Required<EnoceanTeachedIn>): number[] => [
  ...fromHex(address).reverse(),
  ...SEQUENCE_START,
  ...fromHex(secret),
  bottomLeft,
];

const [ADDRESS, SEQUENCE, KEY, ORIENTATION] = [2, 8, 12, 28];

/** What a box tells of a switch that it knows: nothing but how many those are, if there is none of this number. */
export function readCommissioned(value: readonly number[]): Required<EnoceanTeachedIn> | undefined {
  const orientation = value[ORIENTATION];
  if (orientation === undefined) return undefined;
  const hex = (bytes: readonly number[]) => toHex(bytes).toLowerCase();
  return {
    address: hex(value.slice(ADDRESS, SEQUENCE).reverse()),
    secret: hex(value.slice(KEY, ORIENTATION)),
    bottomLeft: Math.min(orientation, UNKNOWN_ORIENTATION),
  };
}
