import { fromHex } from '@/bluetooth-mesh/values/bytes';

const HEX_BYTES = /^(?:[0-9A-F]{2})+$/i;

/**
 * The bytes of a maker's advertisement data, or nothing when the text is another maker's, no hexadecimal
 * text, or shorter than the maker's record.
 */
export function readManufacturerData(
  hex: string | null | undefined,
  company: string,
  length: number,
): DataView | undefined {
  if (!hex?.startsWith(company) || !HEX_BYTES.test(hex) || hex.length < 2 * length) return undefined;
  return new DataView(Uint8Array.from(fromHex(hex)).buffer);
}
