import type { Bytes } from '../values/bytes';

const RESERVED = 0x7f;

/** Splits an access message into its opcode of one to three octets and its parameters. */
export function parsePdu(bytes: Bytes): { opcode: number; payload: number[] } | undefined {
  const first = bytes[0];
  if (first === undefined || first === RESERVED) return undefined;
  const length = first < 0x80 ? 1 : first < 0xc0 ? 2 : 3;
  if (bytes.length < length) return undefined;
  const octets = Array.from(bytes);
  return {
    opcode: octets.slice(0, length).reduce((value, octet) => value * 256 + octet),
    payload: octets.slice(length),
  };
}

export const encodePdu = (opcode: number, payload: Bytes): number[] => [
  ...opcodeOctets(opcode),
  ...Array.from(payload),
];

/** A company's opcode: its own number (0 to 63), then the company's id, low byte first. */
export const vendorOpcode = (companyId: number, number: number): number =>
  (0xc0 + number) * 0x10000 + (companyId % 256) * 256 + Math.floor(companyId / 256);

export const opcodeOctets = (opcode: number): number[] =>
  [opcode >> 16, opcode >> 8, opcode]
    .slice(opcode > 0xffff ? 0 : opcode > 0xff ? 1 : 2)
    .map((part) => part & 0xff);
