import { type Bytes, toHex } from './bytes';

/** The value of a device property, whose format depends on the property. */
export class PropertyValue {
  constructor(readonly raw: Bytes) {}

  /** A text, filled up to the width of its property. */
  static fromText(text: string, width: number): PropertyValue {
    const utf8 = new TextEncoder().encode(text);
    const raw = new Uint8Array(width);
    raw.set(utf8.subarray(0, width));
    return new PropertyValue(raw);
  }

  /** The value of a property that holds text, without what fills it up. */
  nonScalar(): string {
    return new TextDecoder().decode(Uint8Array.from(Array.from(this.raw))).replace(/\0+$/, '');
  }

  toJSON(): string {
    return toHex(this.raw);
  }
}
