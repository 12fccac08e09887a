import { Schema } from 'effect';
import { encodeAddress } from '@/mesh/formats/addressText';

const PHONES = 200;

const decodePrepared = Schema.decodeUnknownSync(
  Schema.Struct({ provisionerAddress: Schema.Int, nordic: Schema.Record(Schema.String, Schema.Unknown) }),
);

/** Gives each phone that downloads a prepared network an address of its own to send from. */
export function lowerProvisionerAddress(document: unknown, count: number): object {
  const { provisionerAddress, nordic } = decodePrepared(document);
  const own = provisionerAddress - ((count + 1) % PHONES);
  return {
    ...(document as object),
    provisionerAddress: own,
    nordic: { ...nordic, unicastAddress: encodeAddress(own) },
  };
}
