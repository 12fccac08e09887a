/**
 * The bytes of a maker's advertisement data, or nothing when the text is another maker's, no hexadecimal
 * text, or shorter than the maker's record.
 */
export function readManufacturerData(
  hex: string | null | undefined,
  company: string,
  length: number,
): DataView | undefined {
  if (!hex?.startsWith(company)) return undefined;
  const bytes = hex.match(/[0-9A-F]{2}/gi) ?? [];
  if (bytes.length < length || bytes.length * 2 !== hex.length) return undefined;
  return new DataView(Uint8Array.from(bytes, (byte) => Number.parseInt(byte, 16)).buffer);
}
