import { integerBetween } from './integerBetween';

/** A 16-bit address of the mesh: an element, a group, a virtual label or all nodes. */
export class MeshAddress {
  private constructor(readonly asNumber: number) {}

  static fromNumber(value: number): MeshAddress {
    return new MeshAddress(integerBetween(0, 0xffff, value, 'mesh address'));
  }

  static fromString(text: string): MeshAddress {
    if (!/^[0-9a-f]{4}$/i.test(text)) throw new RangeError(`"${text}" is no mesh address`);
    return new MeshAddress(Number.parseInt(text, 16));
  }

  /** Four upper-case hexadecimal digits, as stored records hold it. */
  get asString(): string {
    return this.asNumber.toString(16).toUpperCase().padStart(4, '0');
  }

  /** The high byte first, as node identities and the lower layers use it. */
  get asUInt16BE(): Uint8Array {
    return Uint8Array.of(this.asNumber >> 8, this.asNumber & 0xff);
  }

  withOffset(offset: number): MeshAddress {
    return MeshAddress.fromNumber(this.asNumber + offset);
  }

  toString(): string {
    return this.asString;
  }

  toJSON(): string {
    return this.asString;
  }
}
