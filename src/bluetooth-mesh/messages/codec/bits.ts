import type { Bytes } from '../../values/bytes';

/** Reads fields of any width: each starts at the lowest free bit, so that whole bytes come out low byte first. */
export class BitReader {
  private position = 0;
  /** Whether a field reached beyond the end or held what it may not. */
  failed = false;

  constructor(private readonly bytes: Bytes) {}

  /** The number of unread bits. */
  get left(): number {
    return this.bytes.length * 8 - this.position;
  }

  take(width: number): number {
    if (width > this.left) {
      this.fail();
      return 0;
    }
    let value = 0;
    for (let done = 0; done < width; ) {
      const offset = this.position % 8;
      const count = Math.min(8 - offset, width - done);
      const part = (this.bytes[(this.position - offset) / 8]! >> offset) & (2 ** count - 1);
      value += part * 2 ** done;
      done += count;
      this.position += count;
    }
    return value;
  }

  /** Gives the message up; nothing is left to read. */
  fail(): void {
    this.failed = true;
    this.position = this.bytes.length * 8;
  }
}

export class BitWriter {
  readonly bytes: number[] = [];
  private position = 0;

  /** Takes fractions, which sliders give, to the nearest whole number. */
  put(value: number, width: number): void {
    const whole = Math.round(value);
    if (!(whole >= 0 && whole < 2 ** width)) throw new RangeError(`${value} doesn't fit ${width} bits`);
    for (let done = 0; done < width; ) {
      const offset = this.position % 8;
      const count = Math.min(8 - offset, width - done);
      if (offset === 0) this.bytes.push(0);
      const part = Math.floor(whole / 2 ** done) % 2 ** count;
      this.bytes[this.bytes.length - 1]! += part * 2 ** offset;
      done += count;
      this.position += count;
    }
  }
}
