import { Schema, SchemaTransformation } from 'effect';

/** Takes what parseInt takes, so long as it finds a digit. */
const HexNumber = Schema.String.check(
  Schema.isPattern(/^\s*[+-]?(?:0x(?=[0-9a-f])|(?!0x))[0-9a-f]/i, {
    message: 'Failed to parse Base 16 encoded number',
  }),
);

const AddressFromHexString = HexNumber.pipe(
  Schema.decodeTo(
    Schema.Int,
    SchemaTransformation.transform({
      decode: (text) => Number.parseInt(text, 16),
      encode: (address) => address.toString(16).toUpperCase().padStart(4, '0'),
    }),
  ),
);

/** A mesh address, or another 16-bit number, as records and logs write it: C000. */
export const encodeAddress = Schema.encodeSync(AddressFromHexString);
export const decodeAddress = Schema.decodeSync(AddressFromHexString);

/** A mesh address as a plain number, as pages pass it on. */
export type MeshAddressNumber = number & { readonly MeshAddressNumber: unique symbol };
export const MeshAddressNumber = (address: number): MeshAddressNumber => address as MeshAddressNumber;
